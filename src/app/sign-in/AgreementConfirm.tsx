/*
 * Shows the dialog that stands between a sign-in step and the missing agreement. The dialog keeps
 * no state of its own: it appears and goes with one cell, which askForAgreement sets together with
 * the step it holds back. The confirm button sets the tick and runs that step; the cancel button
 * and a press on the backdrop both drop it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ModalOverlay } from '../../design/frame/ModalOverlay';
import { appPalette } from '../../design/palette';
import { PressArea } from '../../design/touch/PressArea';
import { ConsentText } from '../../widgets/consent/ConsentText';
import { useCells } from '../coordinator/cells';
import { useApp, useFlow } from '../coordinator/useFlow';
import * as agreement from './agreement';

/** Asks for the agreement when a sign-in step needs it and the tick is missing. */
export function AgreementConfirm() {
  const visible = useCells((state) => state.agreementConfirmVisible);
  const app = useApp();
  // In the agreement module both functions take the app as their first parameter, so as press
  // handlers they have to come through useFlow. consentLine is called during rendering and gets
  // the app by hand.
  const { cancelAgreementModal, confirmAgreementModal } = useFlow(agreement);
  return (
    <ModalOverlay
      label="用户协议及隐私保护政策"
      visible={visible}
      backdropColor="rgba(0, 0, 0, 0.54)"
      contentStyle={styles.content}
      onBackdropPress={cancelAgreementModal}
    >
      <View style={styles.card}>
        <Text style={styles.title}>用户协议及隐私保护政策</Text>
        <ConsentText
          segments={agreement.consentLine(app, '我已阅读并同意')}
          highlightColor="#7C5BFF"
          style={styles.body}
        />
        <View style={styles.buttons}>
          <PressArea style={[styles.button, styles.cancel]} onPress={cancelAgreementModal}>
            <Text style={styles.cancelText}>取消</Text>
          </PressArea>
          <PressArea style={[styles.button, styles.confirm]} onPress={confirmAgreementModal}>
            <Text style={styles.confirmText}>同意并登录</Text>
          </PressArea>
        </View>
      </View>
    </ModalOverlay>
  );
}

/**
 * The two buttons share the row by flex, not by their text. In a card 360 wide, 48 of padding and
 * the gap of 12 leave 300, which 1 to 1.36 splits into about 127 and 173.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 24 },
  card: {
    width: '100%',
    maxWidth: 540,
    borderRadius: 24,
    paddingHorizontal: 24,
    paddingTop: 28,
    paddingBottom: 24,
    backgroundColor: appPalette.white,
  },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '700', color: '#111111', textAlign: 'center' },
  body: { marginTop: 16, fontSize: 15, lineHeight: 25, color: '#4A4A4A' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 26 },
  button: { height: 50, borderRadius: 25, alignItems: 'center', justifyContent: 'center' },
  cancel: { flex: 1, backgroundColor: '#F3F2F0' },
  confirm: { flex: 1.36, backgroundColor: '#111111' },
  cancelText: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: '#4A4A4A' },
  confirmText: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: appPalette.white },
});
