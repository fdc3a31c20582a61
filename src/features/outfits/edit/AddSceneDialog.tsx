/*
 * Draws a modal card in which the user types the name of a new scene and then confirms or cancels
 * it. It keeps no state: the text comes in through the props, an edit goes out to the caller, and
 * the field shows it once the caller passes the new value back. A press on the backdrop takes the
 * same path as the cancel button.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LimitedInput } from '../../../design/form/LimitedInput';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { DialogButtons } from '../../../widgets/dialogs/DialogButtons';

export interface AddSceneDialogProps {
  /**
   * The card doesn't hide itself after a press on either button, so the caller has to turn this
   * off.
   */
  addSceneVisible: boolean;
  addSceneValue: string;
  onAddSceneChangeText: (text: string) => void;
  /**
   * Carries no text. The caller uses the value it already holds, which may be empty, since nothing
   * is checked here.
   */
  onAddSceneConfirm: () => void;
  onAddSceneCancel: () => void;
}

/** Asks for the name of a further occasion. */
export function AddSceneDialog(props: AddSceneDialogProps) {
  const styles = useStyles(createStyles);
  return (
    <ModalOverlay
      label="新增场景"
      visible={props.addSceneVisible}
      backdropColor="rgba(30,30,30,0.7)"
      onBackdropPress={props.onAddSceneCancel}
    >
      <View style={styles.card}>
        <Text role="heading" style={styles.title}>
          新增场景
        </Text>
        <View style={styles.field}>
          <LimitedInput
            aria-label="场景名"
            placeholder="请输入场景名，最多10个字"
            maxLength={10}
            value={props.addSceneValue}
            onChangeText={props.onAddSceneChangeText}
          />
        </View>
        <DialogButtons
          tone="plain"
          cancelLabel="取消"
          confirmLabel="确定"
          onCancelPress={props.onAddSceneCancel}
          onConfirmPress={props.onAddSceneConfirm}
        />
      </View>
    </ModalOverlay>
  );
}

/**
 * The card is narrower than the layout by s(60) twice: with a layout of 375 and s(60) at 30 it is
 * 315 wide.
 */
const createStyles = ({ s, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    card: {
      width: layoutWidth - 2 * s(60),
      gap: s(32),
      padding: s(40),
      borderRadius: s(28),
      backgroundColor: appPalette.white,
    },
    title: {
      fontSize: s(32),
      lineHeight: s(44),
      fontWeight: '600',
      textAlign: 'center',
      color: appPalette.ink,
    },
    field: {
      height: s(84),
      paddingHorizontal: s(24),
      borderRadius: s(16),
      backgroundColor: appPalette.pageGrey,
    },
  });
