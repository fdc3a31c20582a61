/*
 * Greets the person in the middle of the chat's free space, followed by one fixed line of
 * introduction. Without a nickname, whether it is undefined or empty, the greeting stands alone
 * and its comma goes too. `flexGrow` does the centring, so the parent must have height to spare.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { chatPalette } from '../chatPalette';
import { useChatStyles } from '../useChatStyles';

export function SimpleIntro({ nickname }: { nickname: string | undefined }) {
  const styles = useChatStyles(createStyles);
  return (
    <View style={styles.intro}>
      <Text role="heading" style={styles.title}>
        {nickname ? `你好，${nickname}` : '你好'}
      </Text>
      <Text style={styles.line}>我是Vombrelle的AI穿搭助手，今天你想穿什么？助你灵感无限</Text>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    intro: { flexGrow: 1, justifyContent: 'center', gap: s(20), paddingHorizontal: s(70) },
    title: {
      fontSize: s(48),
      lineHeight: s(66),
      fontWeight: '700',
      textAlign: 'center',
      color: chatPalette.indigo,
    },
    line: { fontSize: s(26), lineHeight: s(42), textAlign: 'center', color: chatPalette.quiet },
  });
