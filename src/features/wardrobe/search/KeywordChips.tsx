import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface KeywordChipsProps {
  keywords: readonly string[];
  onKeywordPress: (keyword: string) => void;
}

export function KeywordChips({ keywords, onKeywordPress }: KeywordChipsProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      {keywords.map((keyword) => (
        <PressArea key={keyword} style={styles.chip} onPress={() => onKeywordPress(keyword)}>
          <Text numberOfLines={1} style={styles.word}>
            {keyword}
          </Text>
        </PressArea>
      ))}
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', gap: s(12) },
    chip: {
      maxWidth: '100%',
      paddingHorizontal: s(22),
      paddingVertical: s(12),
      borderRadius: s(12),
      backgroundColor: 'rgba(15, 14, 17, 0.06)',
    },
    word: { fontSize: s(26), lineHeight: s(36), color: appPalette.ink },
  });
