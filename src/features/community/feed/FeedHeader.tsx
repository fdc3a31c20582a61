import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { PressArea } from '../../../design/touch/PressArea';
import { COMMUNITY_FEED_TABS, type FeedTabKey } from './feedContent';
import { useFeedStyles } from './useFeedStyles';

interface FeedHeaderProps {
  activeTab: FeedTabKey;
  onTabChange: (tab: FeedTabKey) => void;
  onMenuPress: () => void;
}

export function FeedHeader({ activeTab, onTabChange, onMenuPress }: FeedHeaderProps) {
  const styles = useFeedStyles(createStyles);
  return (
    <View style={styles.header}>
      <View role="radiogroup" aria-label="动态" style={styles.tabs}>
        {COMMUNITY_FEED_TABS.map(({ key, label }) => (
          <PressArea
            key={key}
            role="radio"
            aria-checked={key === activeTab}
            margin={{ left: 10, right: 10 }}
            style={styles.tab}
            onPress={() => onTabChange(key)}
          >
            <Text style={[styles.label, key === activeTab && styles.activeLabel]}>{label}</Text>
            {key === activeTab && <View style={styles.accent} />}
          </PressArea>
        ))}
      </View>
      <PressArea label="搜索" margin={10} style={styles.search} onPress={onMenuPress}>
        <FigmaImage source={communityAssets.communityFeedSearchIcon} style={styles.searchIcon} />
      </PressArea>
    </View>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    header: {
      paddingTop: insets.top,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: appPalette.fill,
      backgroundColor: appPalette.white,
    },
    tabs: { flexDirection: 'row', justifyContent: 'center', gap: s(50), height: s(88) },
    tab: { alignItems: 'center', justifyContent: 'center', minWidth: s(72) },
    label: { fontSize: s(30), lineHeight: s(48), color: appPalette.ink, opacity: 0.6 },
    activeLabel: { fontSize: s(34), fontWeight: '600', opacity: 1 },
    accent: {
      position: 'absolute',
      bottom: s(10),
      width: s(23),
      height: s(4),
      borderRadius: s(2),
      backgroundColor: appPalette.violet,
    },
    search: {
      position: 'absolute',
      right: s(32),
      bottom: s(20),
      alignItems: 'center',
      justifyContent: 'center',
      width: s(48),
      height: s(48),
    },
    searchIcon: { width: s(40), height: s(40) },
  });
