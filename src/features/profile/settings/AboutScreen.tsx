/*
 * Draws the about page: a back button, the app tile with its version text, and an update button
 * that opens a notice. One boolean controls the notice; the update button sets it, and each way
 * out of the dialog clears it through the same function. Leaving the page is left to the parent
 * through `onBackPress`.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { sharedAssets } from '../../../assets/figma/shared/sharedAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { ButtonPair } from '../ButtonPair';
import { QuestionDialog } from './QuestionDialog';

interface AboutScreenProps {
  /** Without it, the app's initial stands in the tile. */
  appIcon: ImageSource | undefined;
  /**
   * Called by the back button alone; closing the notice stays inside this screen and doesn't reach
   * the parent.
   */
  onBackPress: () => void;
}

export function AboutScreen({ appIcon, onBackPress }: AboutScreenProps) {
  const styles = useStyles(createStyles);
  const [noticeOpen, setNoticeOpen] = useState(false);
  // Shared by the dialog's own close event and both of its buttons, because the notice asks for no
  // decision: cancelling and confirming have the same effect.
  const closeUpdateModal = () => setNoticeOpen(false);
  return (
    <View style={styles.page}>
      <PressArea label="返回" margin={10} style={styles.back} onPress={onBackPress}>
        <FigmaImage source={sharedAssets.navBack} resizeMode="contain" style={styles.backIcon} />
      </PressArea>
      <View style={styles.app}>
        <View style={styles.tile}>
          {appIcon ? (
            <FigmaImage source={appIcon} resizeMode="cover" style={pictureFill} />
          ) : (
            <Text style={styles.initial}>N</Text>
          )}
        </View>
        <Text style={styles.version}>v0.2</Text>
      </View>
      <PressArea style={styles.update} onPress={() => setNoticeOpen(true)}>
        <Text style={styles.updateLabel}>检查更新</Text>
      </PressArea>
      <QuestionDialog
        visible={noticeOpen}
        title="发现新版本"
        message="当前已是最新版本，后续更新会第一时间通知你"
        onClose={closeUpdateModal}
      >
        <ButtonPair
          confirmLabel="知道了"
          onCancelPress={closeUpdateModal}
          onConfirmPress={closeUpdateModal}
        />
      </QuestionDialog>
    </View>
  );
}

/**
 * The three page blocks are absolutely positioned, so none of them pushes another: the app block
 * starts 32% down the page, while the back and update buttons add the safe-area insets to their
 * offsets to stay clear of system bars. The tile needs `overflow: 'hidden'` so that a square icon
 * is clipped to its rounded corners. Padding makes the back button larger than its picture: 36 + 2
 * × 14 gives 64 units a side.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1, alignItems: 'center', backgroundColor: appPalette.baseLight },
    back: { position: 'absolute', top: insets.top + s(24), left: s(12), padding: s(14) },
    backIcon: { width: s(36), height: s(36) },
    app: { position: 'absolute', top: '32%', alignItems: 'center', gap: s(28) },
    tile: {
      width: s(160),
      height: s(160),
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: s(38),
      backgroundColor: appPalette.amber,
    },
    initial: { fontSize: s(80), fontWeight: '700', color: appPalette.white },
    version: { fontSize: s(28), lineHeight: s(40), color: appPalette.mutedWarm },
    update: { position: 'absolute', bottom: insets.bottom + s(72), padding: s(24) },
    updateLabel: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.accent },
  });
