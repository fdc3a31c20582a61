/*
 * Draws the feed's filters as a sideways-scrolling group of radio chips. The selection lives in
 * the parent: it passes the active key in, a press hands the pressed chip's key back, and the
 * highlight moves only when the parent renders again with that key.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { PressArea } from '../../../design/touch/PressArea';
import { COMMUNITY_FEED_FILTERS } from './feedContent';
import { useFeedStyles } from './useFeedStyles';

interface FilterChipsProps {
  /**
   * Compared strictly with the filter keys. As a plain string it may match none of them, and then
   * no chip is checked or highlighted.
   */
  activeFilter: string;
  /**
   * Runs on a press of the active chip too, so the same key may come twice in a row.
   */
  onFilterChange: (key: string) => void;
}

export function FilterChips({ activeFilter, onFilterChange }: FilterChipsProps) {
  const styles = useFeedStyles(createStyles);
  return (
    <View role="radiogroup" aria-label="场合" style={styles.strip}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {COMMUNITY_FEED_FILTERS.map(({ key, label }) => (
          <PressArea
            key={key}
            role="radio"
            aria-checked={key === activeFilter}
            style={styles.chip}
            onPress={() => onFilterChange(key)}
          >
            <Text style={[styles.label, key === activeFilter && styles.activeLabel]}>{label}</Text>
          </PressArea>
        ))}
      </ScrollView>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    strip: { paddingVertical: s(10), backgroundColor: appPalette.white },
    row: { gap: s(20) },
    chip: { alignItems: 'center', justifyContent: 'center', minWidth: s(108), height: s(52) },
    label: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.mutedWarm },
    activeLabel: { color: appPalette.ink },
  });
