import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FieldInput } from '../../../design/form/FieldInput';
import { useFocusAfter } from '../../../design/form/useFocusAfter';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';
import { appPalette } from '../../../design/palette';
import { calcContentWidth, type ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { CLOSET_NAME_HINT, isNameLengthExceeded, nameLengthMessage } from '../closet-form/closetName';
import { LocalToast, useLocalToast } from '../closet-form/LocalToast';
import { NAME_TAKEN, resolveWardrobeNameError } from './renameError';

/** Android gives no keyboard to a field whose window is still opening. */
const FOCUS_DELAY_MS = 220;

interface RenameFormProps {
  name: string;
  submitting: boolean;
  errorText?: string;
  onSubmit: (name: string) => Promise<void>;
  onClose: () => void;
}

/** It closes by itself once the new name is accepted. Each opening starts from the closet's name. */
export function RenameCard({ visible, ...form }: RenameFormProps & { visible: boolean }) {
  return (
    <ModalOverlay
      label="修改衣橱名字"
      visible={visible}
      backdropColor="rgba(0,0,0,0.32)"
      onBackdropPress={form.onClose}
    >
      <RenameForm key={form.name} {...form} />
    </ModalOverlay>
  );
}

function RenameForm({ name, submitting, errorText, onSubmit, onClose }: RenameFormProps) {
  const styles = useStyles(createStyles);
  const [text, setText] = useState(name);
  const [submitError, setSubmitError] = useState<string>();
  const input = useFocusAfter(FOCUS_DELAY_MS);
  const { toast, warn } = useLocalToast();
  const entered = text.trim();
  const changed = entered !== name;
  const tooLong = isNameLengthExceeded(text);
  const error = changed && tooLong ? nameLengthMessage(text) : (submitError ?? errorText);
  const disabled = submitting || !entered || !changed || tooLong || error === NAME_TAKEN;

  const handleChange = (typed: string) => {
    setText(typed);
    setSubmitError(undefined);
    if (isNameLengthExceeded(typed)) warn(nameLengthMessage(typed));
  };

  const handleSubmit = async () => {
    setSubmitError(undefined);
    try {
      await onSubmit(entered);
      onClose();
    } catch (reason) {
      setSubmitError(resolveWardrobeNameError(reason));
    }
  };

  return (
    <>
      <View style={styles.card}>
        <Text role="heading" style={styles.title}>
          修改衣橱名字
        </Text>
        <View style={[styles.field, error !== undefined && styles.wrongField]}>
          <FieldInput
            ref={input}
            accessibilityLabel="衣橱名称"
            placeholder="请输入衣橱名称"
            value={text}
            onChangeText={handleChange}
          />
        </View>
        <Text accessibilityLiveRegion="polite" style={[styles.hint, error !== undefined && styles.error]}>
          {error ?? CLOSET_NAME_HINT}
        </Text>
        <View style={styles.buttons}>
          <PressArea style={[styles.button, styles.cancel]} onPress={onClose}>
            <Text style={styles.cancelLabel}>取消</Text>
          </PressArea>
          <PressArea
            disabled={disabled}
            style={[styles.button, styles.confirm, disabled && styles.disabled]}
            onPress={handleSubmit}
          >
            <Text style={styles.confirmLabel}>{submitting ? '提交中...' : '确定'}</Text>
          </PressArea>
        </View>
      </View>
      <LocalToast text={toast} />
    </>
  );
}

const createStyles = ({ s, scale, layoutWidth }: ScreenScale) => {
  const buttonLabel = { fontSize: s(30), lineHeight: s(42), fontWeight: '500' } as const;
  return StyleSheet.create({
    card: {
      width: calcContentWidth(layoutWidth, scale) - s(40),
      padding: s(40),
      borderRadius: s(28),
      backgroundColor: appPalette.white,
    },
    title: {
      marginBottom: s(32),
      fontSize: s(34),
      lineHeight: s(48),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.inkNavy,
    },
    field: {
      height: s(88),
      paddingHorizontal: s(24),
      borderWidth: 1,
      borderColor: '#E4DFF0',
      borderRadius: s(16),
    },
    wrongField: { borderColor: '#E56A6A' },
    hint: {
      minHeight: s(44),
      marginTop: s(12),
      marginBottom: s(24),
      fontSize: s(24),
      lineHeight: s(34),
      color: appPalette.mutedCool,
    },
    error: { color: '#E56A6A' },
    buttons: { flexDirection: 'row', gap: s(18) },
    button: { flex: 1, height: s(84), alignItems: 'center', justifyContent: 'center', borderRadius: s(20) },
    cancel: { borderWidth: 1, borderColor: '#E4DFF0', backgroundColor: appPalette.white },
    confirm: { backgroundColor: appPalette.inkNavy },
    disabled: { backgroundColor: '#D7D2E1' },
    cancelLabel: { ...buttonLabel, color: appPalette.inkNavy },
    confirmLabel: { ...buttonLabel, color: appPalette.white },
  });
};
