/*
 * Guards account deletion behind a phrase the user must type, built on the shared question dialog.
 * The typed text lives here, while visibility and the running deletion belong to the parent.
 * Confirming only calls the parent, which reports progress back through `deactivating`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldInput } from '../../../design/form/FieldInput';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { ButtonPair } from '../ButtonPair';
import { QuestionDialog } from './QuestionDialog';

interface DeactivateDialogProps {
  visible: boolean;
  deactivating: boolean;
  onConfirmPress: () => void;
  onClose: () => void;
}

/**
 * Used in the message, the placeholder and the comparison, so what the user is told to type can't
 * drift from what is accepted.
 */
const PHRASE = '确认注销';

/** Asks for a typed phrase before the account is deleted. It stays open while that runs, and when it fails. */
export function DeactivateDialog({ visible, deactivating, onConfirmPress, onClose }: DeactivateDialogProps) {
  const styles = useStyles(createStyles);
  const [phrase, setPhrase] = useState('');
  // The backdrop also leads here, so disabling the cancel button alone would not keep the dialog
  // open during deletion. The phrase is cleared because this component can stay mounted while
  // hidden; otherwise reopening it would show the confirm button already unlocked.
  const closeDeactivateConfirm = () => {
    if (deactivating) return;
    setPhrase('');
    onClose();
  };
  // Surrounding spaces are trimmed before comparing, so " 确认注销 " passes, while "确认" does not.
  // After a failure the phrase is still there, so confirming again needs no retyping.
  return (
    <QuestionDialog
      visible={visible}
      title="确认注销账号？"
      message={`注销后账号资料将被删除且无法恢复。请在下方输入“${PHRASE}”后继续。`}
      onClose={closeDeactivateConfirm}
    >
      <View style={styles.field}>
        <FieldInput
          aria-label="注销确认语"
          placeholder={`请输入：${PHRASE}`}
          value={phrase}
          readOnly={deactivating}
          style={styles.input}
          onChangeText={setPhrase}
        />
      </View>
      <ButtonPair
        destructive
        confirmLabel={deactivating ? '注销中...' : '确认注销'}
        cancelDisabled={deactivating}
        confirmDisabled={deactivating || phrase.trim() !== PHRASE}
        onCancelPress={closeDeactivateConfirm}
        onConfirmPress={onConfirmPress}
      />
    </QuestionDialog>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    field: {
      height: s(88),
      flexDirection: 'row',
      marginTop: s(28),
      borderRadius: s(20),
      backgroundColor: appPalette.fill,
    },
    input: { paddingHorizontal: s(24) },
  });
