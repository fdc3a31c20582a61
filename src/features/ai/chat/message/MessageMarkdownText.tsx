import { memo } from 'react';
import { StyleSheet, Text, type TextStyle } from 'react-native';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { chatPalette } from '../chatPalette';
import { useChatStyles } from '../useChatStyles';
import { parseMarkdownText } from './markdownText';

/** Empty lines at either end are left out: beside a picture they would only be a hole in the bubble. */
export const MessageMarkdownText = memo(({ text, isUser }: { text: string; isUser: boolean }) => {
  const styles = useChatStyles(createStyles);
  const lines = text.replace(/^\n+/, '').trimEnd();
  if (!lines) return null;
  return (
    <Text style={[styles.text, isUser && styles.question]}>
      {parseMarkdownText(lines).map((run) =>
        run.bold ? <Bold key={run.key} text={run.text} style={styles.bold} /> : run.text,
      )}
    </Text>
  );
});

/** A long answer has hundreds of these, and only the last one changes. */
const Bold = memo(({ text, style }: { text: string; style: TextStyle }) => <Text style={style}>{text}</Text>);

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    text: { fontSize: s(26), lineHeight: s(40), color: appPalette.charcoal },
    question: { fontWeight: '600', color: appPalette.white },
    bold: { fontWeight: '700', color: chatPalette.indigo },
  });
