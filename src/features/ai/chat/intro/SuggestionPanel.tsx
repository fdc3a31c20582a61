/*
 * Offers ready-made questions under a header that shows today's weekday and date. Pressing a row
 * hands its title, unchanged, to `onSuggestionPress`; the panel sends nothing itself and keeps no
 * state of its own. The day arrives from `useToday` as a string, and `formatDateLabel` makes two
 * lines of it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { aiAssets } from '../../../../assets/figma/ai/aiAssets';
import { linearGradient } from '../../../../design/gradient/linearGradient';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { PressArea } from '../../../../design/touch/PressArea';
import { WEEKDAY_LABELS, weekdayOf } from '../../../../services/dates/days';
import { useToday } from '../../../../services/dates/useToday';
import { chatPalette } from '../chatPalette';
import { useChatStyles } from '../useChatStyles';

/**
 * A title is at once the label, the React key and the question that is asked. Titles must
 * therefore differ from one another, and rewording one also changes what the caller receives.
 */
const suggestions = [
  { title: '推荐一个去海边旅游穿搭', icon: aiAssets.chatSuggestionTravel },
  { title: '搭配一套通勤穿搭', icon: aiAssets.chatSuggestionCommute },
  { title: '约会穿搭搭配什么配饰最合适', icon: aiAssets.chatSuggestionDate },
];

export interface SuggestionPanelProps {
  /**
   * Goes to the press area of each row, so the questions stay visible while they can't be chosen.
   */
  disabled: boolean;
  onSuggestionPress: (question: string) => void;
}

export function SuggestionPanel({ disabled, onSuggestionPress }: SuggestionPanelProps) {
  const styles = useChatStyles(createStyles);
  const today = useToday();
  return (
    <View style={styles.panel}>
      <View style={styles.header}>
        <View style={styles.titles}>
          <View style={styles.titleRow}>
            <Text style={styles.title}>你可能想问</Text>
            <FigmaImage source={aiAssets.chatSuggestionHint} style={styles.smallIcon} />
          </View>
          <Text style={styles.caption}>NABRO STYLE</Text>
        </View>
        <Text style={styles.today}>{'今日\n穿搭'}</Text>
        <View style={styles.divider} />
        <Text style={styles.date}>{formatDateLabel(today)}</Text>
      </View>
      {suggestions.map(({ title, icon }) => (
        <PressArea
          key={title}
          disabled={disabled}
          style={styles.row}
          onPress={() => onSuggestionPress(title)}
        >
          <FigmaImage source={icon} style={styles.icon} />
          <Text numberOfLines={1} style={styles.question}>
            {title}
          </Text>
          <FigmaImage source={aiAssets.chatSuggestionArrow} style={styles.smallIcon} />
        </PressArea>
      ))}
    </View>
  );
}

/**
 * Cuts the day by position, so it has to be written as YYYY-MM-DD. For "2031-03-07" the second
 * line is "3/07": `Number` takes the leading zero from the month, while the day keeps its own.
 */
const formatDateLabel = (day: string) =>
  `${WEEKDAY_LABELS[weekdayOf(day)]}\n${Number(day.slice(5, 7))}/${day.slice(8)}`;

/**
 * Rows have a fixed height and a question gets one line, so a title that is too long is cut short
 * rather than making its row taller. The divider's width is not scaled and stays at 1.
 */
const createStyles = ({ s }: ScreenScale) => {
  // Shared by the two small labels beside the divider, so that their lines sit level. Without `as
  // const`, 'center' would widen to `string` and no longer fit a text style.
  const note = { fontSize: s(22), lineHeight: s(30), textAlign: 'center' } as const;
  return StyleSheet.create({
    panel: {
      gap: s(4),
      padding: s(16),
      borderRadius: s(36),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(10)}px ${s(32)}px ${chatPalette.shadow}`,
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      height: s(124),
      gap: s(16),
      marginBottom: s(8),
      paddingHorizontal: s(24),
      borderRadius: s(24),
      ...linearGradient('right', [chatPalette.pageTop, chatPalette.pageMiddle]),
    },
    titles: { flex: 1 },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: s(8) },
    title: { fontSize: s(32), lineHeight: s(44), fontWeight: '700', color: chatPalette.indigo },
    caption: { fontSize: s(20), lineHeight: s(28), letterSpacing: s(3), color: chatPalette.quiet },
    today: { ...note, fontWeight: '700', color: appPalette.violet },
    divider: { width: 1, height: s(52), backgroundColor: 'rgba(109,75,249,0.24)' },
    date: { ...note, color: chatPalette.indigo },
    row: { flexDirection: 'row', alignItems: 'center', height: s(92), gap: s(20), paddingHorizontal: s(16) },
    icon: { width: s(52), height: s(52) },
    smallIcon: { width: s(32), height: s(32) },
    question: { flex: 1, fontSize: s(28), lineHeight: s(40), color: appPalette.charcoal },
  });
};
