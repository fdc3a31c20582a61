import { memo } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { aiAssets } from '../../../../assets/figma/ai/aiAssets';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { PressArea } from '../../../../design/touch/PressArea';
import { chatPalette } from '../chatPalette';
import { CREATOR_NAMES, type CreatorKind } from '../creator/creatorQuestion';
import { useChatStyles } from '../useChatStyles';

const chips = [
  { kind: 'picture', icon: aiAssets.chatActionPhoto },
  { kind: 'video', icon: aiAssets.chatActionVideo },
] as const;

export const ActionChips = memo(({ onPress }: { onPress: (kind: CreatorKind) => void }) => {
  const styles = useChatStyles(createStyles);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      style={styles.scroller}
      contentContainerStyle={styles.row}
    >
      {chips.map(({ kind, icon }) => (
        <PressArea key={kind} style={styles.chip} onPress={() => onPress(kind)}>
          <FigmaImage source={icon} style={styles.icon} />
          <Text style={styles.label}>{CREATOR_NAMES[kind]}</Text>
        </PressArea>
      ))}
    </ScrollView>
  );
});

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    scroller: { alignSelf: 'flex-start', flexGrow: 0, height: s(84), marginBottom: s(18) },
    row: { alignItems: 'flex-end', gap: s(16) },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      height: s(68),
      gap: s(10),
      paddingHorizontal: s(24),
      borderWidth: 1,
      borderColor: chatPalette.pageTop,
      borderRadius: s(34),
      backgroundColor: appPalette.white,
    },
    icon: { width: s(32), height: s(32) },
    label: { fontSize: s(25), lineHeight: s(36), fontWeight: '500', color: appPalette.charcoal },
  });
