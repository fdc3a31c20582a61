/*
 * Draws two screens with the same form look: a phone number box, a code box beside a button, and a
 * confirm button in the footer. Both exported screens only supply texts and pass their callbacks
 * through to StaticCodePage, which does the layout inside AccountPage. Nothing is stored here, and
 * the callbacks are called without any form values.
 */
import { StyleSheet, View } from 'react-native';
import { profileExtraAssets } from '../../../assets/figma/profile-extra/profileExtraAssets';
import { AccountCodeButton } from '../../../design/form/AccountCodeButton';
import { AccountInputField } from '../../../design/form/AccountInputField';
import { AccountPrimaryButton } from '../../../design/form/AccountPrimaryButton';
import { FormHeading } from '../../../design/form/FormHeading';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { AccountPage } from './AccountPage';

const pictures = profileExtraAssets.accountFlow;

/**
 * The presses that both screens report. They are spread into StaticCodePage, so a handler added
 * here reaches both screens but must also be wired up there.
 */
interface Actions {
  onCodePress: () => void;
  onConfirmPress: () => void;
  onBackPress: () => void;
}

/**
 * Gives no title, so AccountPage receives undefined for it; the heading inside the column names
 * the step.
 */
export const AccountPhoneChangeScreen = (actions: Actions) => (
  <StaticCodePage
    {...actions}
    heading="请输入新手机号"
    subheading="更换手机号之后，可以使用新的手机号及当前的密码登录"
    buttonLabel="确认修改"
  />
);

export const AccountPhoneVerificationScreen = (actions: Actions) => (
  <StaticCodePage
    {...actions}
    title="手机验证"
    heading="请输入手机号"
    subheading="请输入手机号，填写验证码以验证身份"
    buttonLabel="确定"
  />
);

interface StaticCodePageProps extends Actions {
  title?: string;
  heading: string;
  subheading: string;
  buttonLabel: string;
}

/** The look of a form with a number and a code. Its boxes take no typing. */
function StaticCodePage({
  title,
  heading,
  subheading,
  buttonLabel,
  onCodePress,
  onConfirmPress,
  onBackPress,
}: StaticCodePageProps) {
  // Needed for the sizes that the boxes and buttons take as props; createStyles gets the same
  // scale by itself.
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <AccountPage
      title={title}
      onBackPress={onBackPress}
      footer={<AccountPrimaryButton label={buttonLabel} width={s(630)} onPress={onConfirmPress} />}
    >
      <View style={styles.column}>
        <FormHeading heading={heading} subheading={subheading} />
        <AccountInputField
          width="100%"
          height={s(98)}
          background={pictures.inputBackground}
          prefixLabel="+86"
          prefixIcon={pictures.phoneArrow}
          showDivider
          dividerIcon={pictures.phoneDivider}
          placeholder="请输入手机号"
          style={styles.phone}
        />
        <View style={styles.codeRow}>
          <AccountInputField
            width={s(409)}
            height={s(98)}
            background={pictures.codeInputBackground}
            placeholder="请输入验证码"
            rightText="56s"
          />
          <AccountCodeButton
            label="获取验证码"
            width={s(192)}
            height={s(86)}
            background={pictures.codeButtonBackground}
            onPress={onCodePress}
          />
        </View>
      </View>
    </AccountPage>
  );
}

/**
 * The column is as wide as the confirm button in the footer, 630, so their edges line up. In
 * `codeRow` the box takes 409 and the button 192, together 601, and space-between turns the
 * remaining 29 into the gap. Widening either one eats into that gap.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    column: { width: s(630), marginTop: s(70) },
    phone: { marginTop: s(40) },
    codeRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: s(30),
    },
  });
