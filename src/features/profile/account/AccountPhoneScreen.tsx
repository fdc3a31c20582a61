/*
 * Shows the phone number an account is bound to, with a button that leads on to changing it. The
 * component keeps no state: the number is drawn exactly as it comes in, and both presses go
 * straight out through the callbacks. The button travels in the footer slot of AccountPage, so it
 * sits below the growing body and not right under the number.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AccountPrimaryButton } from '../../../design/form/AccountPrimaryButton';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { AccountPage } from './AccountPage';

interface AccountPhoneScreenProps {
  phoneMasked: string;
  onChangePress: () => void;
  onBackPress: () => void;
}

/** The bound number, and the way to change it. */
export function AccountPhoneScreen({ phoneMasked, onChangePress, onBackPress }: AccountPhoneScreenProps) {
  // The scale is needed here besides createStyles, because the button takes its width and height
  // as props and not from its style.
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <AccountPage
      title="账号安全"
      onBackPress={onBackPress}
      footer={
        <AccountPrimaryButton
          label="更换手机号码"
          width={s(376)}
          height={s(85)}
          style={styles.change}
          onPress={onChangePress}
        />
      }
    >
      <Text style={styles.label}>已绑定手机号码</Text>
      <View style={styles.row}>
        <Text style={styles.phone}>{phoneMasked}</Text>
        <Text style={styles.reveal}>显示</Text>
      </View>
    </AccountPage>
  );
}

/**
 * The margin under `change` adds to the bottom padding of AccountPage, so the button ends s(200) +
 * s(40) above the bottom inset.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    label: { marginTop: s(220), fontSize: s(28), lineHeight: s(40), color: appPalette.mutedWarm },
    row: { flexDirection: 'row', alignItems: 'center', gap: s(16), marginTop: s(20) },
    phone: { fontSize: s(44), lineHeight: s(60), fontWeight: '700', color: appPalette.inkWarm },
    reveal: { fontSize: s(24), lineHeight: s(34), color: appPalette.accent },
    change: { marginBottom: s(200) },
  });
