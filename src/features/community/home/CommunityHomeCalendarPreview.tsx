/*
 * Shows today's temperature and a row of day cards inside a home section. The content arrives
 * ready made, with labels, covers and emphasis already decided, so this component only picks
 * styles and pictures. A day with a cover shows it, and a day without one shows a plus sign.
 */
import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { CommunityHomeSection } from './CommunityHomeSection';
import type { CommunityHomeCalendarContent } from './homeContent';

interface CommunityHomeCalendarPreviewProps {
  /**
   * The days are drawn in the order given, and each `date` doubles as the React key, so a date
   * must not occur twice.
   */
  content: CommunityHomeCalendarContent;
  /**
   * Shared by the section's pill and by each day card. It carries no date, so the receiver can't
   * tell which of them was pressed.
   */
  onPress: () => void;
}

export function CommunityHomeCalendarPreview({ content, onPress }: CommunityHomeCalendarPreviewProps) {
  const styles = useStyles(createStyles);
  // An empty cover URL counts as no cover, both for the picture and for the spoken label, so the
  // two agree. The label joins the day's name with whether there is an outfit or one can be added.
  return (
    <CommunityHomeSection title="穿搭日历" actionLabel="查看日历" onActionPress={onPress}>
      <View style={styles.now}>
        <Text style={styles.label}>今天</Text>
        <View style={styles.weather}>
          <FigmaImage source={communityAssets.communityHomeWeatherCloud} style={styles.cloud} />
          <Text style={styles.temperature}>{content.temperatureLabel}</Text>
        </View>
      </View>
      <View style={styles.days}>
        {content.days.map(({ date, label, coverImageUrl, emphasis }) => (
          <View key={date} style={styles.column}>
            <Text style={[styles.label, emphasis === 'today' && styles.todayLabel]}>{label}</Text>
            <PressArea
              label={`${label}，${coverImageUrl ? '已有穿搭' : '添加穿搭'}`}
              style={[styles.card, emphasis && styles[emphasis]]}
              onPress={onPress}
            >
              {coverImageUrl ? (
                <FigmaImage source={{ uri: coverImageUrl }} resizeMode="cover" style={pictureFill} />
              ) : (
                <FigmaImage source={communityAssets.communityHomeCalendarPlus} style={styles.plus} />
              )}
            </PressArea>
          </View>
        ))}
      </View>
    </CommunityHomeSection>
  );
}

/**
 * `today` and `side` are looked up by the value of `emphasis`, so their names must match it. They
 * come after `card` in the style list and override its size: 104 × 138 for today and 84 × 100 for
 * the outer days, against 94 × 124 for the rest. `flex-end` on the row keeps the bottoms of these
 * unequal cards on one line.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    now: { alignItems: 'center' },
    weather: { flexDirection: 'row', alignItems: 'center', gap: s(10) },
    cloud: { width: s(56), height: s(56) },
    temperature: { fontSize: s(32), lineHeight: s(44), fontWeight: '600', color: appPalette.ink },
    days: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: s(20) },
    column: { flex: 1, alignItems: 'center', gap: s(10) },
    label: { fontSize: s(24), lineHeight: s(34), color: appPalette.mutedWarm },
    todayLabel: { fontWeight: '600', color: appPalette.ink },
    card: {
      alignItems: 'center',
      justifyContent: 'center',
      width: s(94),
      height: s(124),
      overflow: 'hidden',
      borderRadius: s(18),
      backgroundColor: appPalette.baseWarm,
    },
    today: { width: s(104), height: s(138), borderWidth: s(3), borderColor: appPalette.ink },
    side: { width: s(84), height: s(100) },
    plus: { width: s(32), height: s(32) },
  });
