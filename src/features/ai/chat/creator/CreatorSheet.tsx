import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { aiAssets } from '../../../../assets/figma/ai/aiAssets';
import type { ImageSource } from '../../../../assets/imageSource';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { SlideUpSheet } from '../../../../widgets/dialogs/SlideUpSheet';
import { chatPalette } from '../chatPalette';
import { ChatField } from '../dock/ChatField';
import { SendButton } from '../dock/SendButton';
import { useChatScale, useChatStyles } from '../useChatStyles';
import { CloseButton } from './CloseButton';
import { CREATOR_NAMES, type CreatorKind } from './creatorQuestion';
import { ReferenceCard } from './ReferenceCard';

/** Measures in design units. */
const looks = {
  picture: { corner: 30, header: 76, body: 268, options: 116, side: 24 },
  video: { corner: 36, header: 82, body: 262, options: 110, side: 44 },
};

interface CreatorSheetProps {
  kind: CreatorKind;
  visible: boolean;
  keyboardVisible: boolean;
  /** The panel is then out of reach, for a screen reader too. */
  menuOpen: boolean;
  /** The picture that the request starts from. */
  imageUrl: string | undefined;
  options: ReactNode;
  prompt: string;
  sendButtonIcon: ImageSource | undefined;
  sendDisabled: boolean;
  onReferencePress: () => void;
  onPromptChange: (text: string) => void;
  onSend: () => void;
  onClose: () => void;
  /** Menus and pickers. */
  children: ReactNode;
}

export function CreatorSheet({
  kind,
  visible,
  keyboardVisible,
  onClose,
  children,
  ...sheet
}: CreatorSheetProps) {
  const { s, insets } = useChatScale();
  const styles = useChatStyles(createStyles);
  const { corner, header, body, options, side } = looks[kind];
  const panel = {
    paddingHorizontal: s(side),
    paddingBottom: s(14) + (keyboardVisible ? s(8) : insets.bottom),
    borderTopLeftRadius: s(corner),
    borderTopRightRadius: s(corner),
  };
  return (
    <SlideUpSheet
      label={CREATOR_NAMES[kind]}
      visible={visible}
      distance={s(640) + insets.bottom}
      backdropColor="rgba(122,102,196,0.28)"
      style={styles.room}
      onBackdropPress={onClose}
    >
      <View
        aria-hidden={sheet.menuOpen}
        pointerEvents={sheet.menuOpen ? 'none' : 'auto'}
        style={[styles.panel, panel]}
      >
        <View style={[styles.header, { height: s(header) }]}>
          <Text role="heading" style={styles.title}>
            {CREATOR_NAMES[kind]}
          </Text>
          <CloseButton color={chatPalette.quiet} onPress={onClose} />
        </View>
        <View style={[styles.body, { height: s(body) }]}>
          <ReferenceCard kind={kind} imageUrl={sheet.imageUrl} onPress={sheet.onReferencePress} />
        </View>
        <View style={[styles.options, { minHeight: s(options) }]}>{sheet.options}</View>
        <View style={styles.inputRow}>
          <ChatField
            aria-label="创作描述"
            placeholder="描述你想要创造的内容..."
            value={sheet.prompt}
            maxHeight={110}
            onChangeText={sheet.onPromptChange}
          />
          <View style={styles.microphone}>
            <FigmaImage source={aiAssets.chatVoiceMode} style={styles.microphoneIcon} />
          </View>
          <SendButton
            icon={sheet.sendButtonIcon}
            arrowSize={26}
            disabled={sheet.sendDisabled}
            onPress={sheet.onSend}
          />
        </View>
      </View>
      {children}
    </SlideUpSheet>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    // Clear room above the panel: a menu reaches into it, and so stays inside the view that takes its touches.
    room: { paddingTop: s(140), backgroundColor: 'transparent', pointerEvents: 'box-none' },
    panel: { paddingTop: s(8), backgroundColor: appPalette.white },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    title: { fontSize: s(30), lineHeight: s(42), fontWeight: '700', color: appPalette.ink },
    body: { justifyContent: 'center' },
    options: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      alignContent: 'center',
      gap: s(12),
      paddingVertical: s(12),
    },
    inputRow: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: s(74),
      gap: s(8),
      paddingLeft: s(24),
      paddingRight: s(8),
      borderRadius: s(37),
      backgroundColor: chatPalette.pageMiddle,
    },
    microphone: { width: s(58), height: s(58), alignItems: 'center', justifyContent: 'center' },
    microphoneIcon: { width: s(44), height: s(44) },
  });
