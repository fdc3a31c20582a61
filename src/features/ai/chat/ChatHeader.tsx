import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { aiAssets } from '../../../assets/figma/ai/aiAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { PressArea } from '../../../design/touch/PressArea';
import { chatPalette } from './chatPalette';
import { useChatScale, useChatStyles } from './useChatStyles';

export const ChatHeader = memo(
  ({ onBack, onHistoryPress }: { onBack: () => void; onHistoryPress: () => void }) => {
    const { s } = useChatScale();
    const styles = useChatStyles(createStyles);
    return (
      <View style={styles.header}>
        <PressArea label="返回" margin={s(12)} style={styles.button} onPress={onBack}>
          <FigmaImage source={aiAssets.chatBack} style={styles.backIcon} />
        </PressArea>
        <View style={styles.titles}>
          <Text role="heading" numberOfLines={1} style={styles.title}>
            NABRO助理
          </Text>
          <Text style={styles.subtitle}>内容由AI生成</Text>
        </View>
        <PressArea label="历史对话" margin={s(12)} style={styles.button} onPress={onHistoryPress}>
          <FigmaImage source={aiAssets.chatHistory} style={styles.historyIcon} />
        </PressArea>
      </View>
    );
  },
);

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      height: s(104),
      marginTop: insets.top,
      paddingHorizontal: s(18),
    },
    button: { width: s(68), height: s(68), alignItems: 'center', justifyContent: 'center' },
    backIcon: { width: s(20), height: s(36) },
    historyIcon: { width: s(42), height: s(42) },
    titles: { flex: 1, alignItems: 'center' },
    title: { fontSize: s(32), lineHeight: s(44), fontWeight: '700', color: appPalette.ink },
    subtitle: { fontSize: s(20), lineHeight: s(28), color: chatPalette.quiet },
  });
