/*
 * Builds the registration form: phone and code, a password with its repetition, the agreement and
 * two ways out, to register or to return. The parent owns the values and the tick, and this screen
 * passes them down and the events up. The props left over after destructuring are spread into both
 * field groups, each of which picks what it needs. Submitting disables the register button but not
 * the return link.
 */
import { StyleSheet, Text } from 'react-native';
import { authAssets } from '../../../assets/figma/auth/authAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { AccountPrimaryButton } from '../../../design/form/AccountPrimaryButton';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { AgreementSegment } from '../../../widgets/consent/ConsentText';
import { AuthAgreementRow } from '../form/AuthAgreementRow';
import { AuthBrandHeader } from '../form/AuthBrandHeader';
import { FormPage } from '../form/FormPage';
import { PasswordFields, type PasswordProps } from '../form/PasswordFields';
import { PhoneAndCodeFields, type PhoneAndCodeProps } from '../form/PhoneAndCodeFields';

const pictures = { ...authAssets.form, logo: authAssets.login.logo };

/**
 * The agreement keys are allowed for the caller but have no default in pictures; when absent,
 * AuthAgreementRow receives undefined for them.
 */
type PictureKey = keyof typeof pictures | 'agreementIcon' | 'agreementCheckedIcon';

/**
 * A prop added here and not taken out in the destructuring ends up in fields, and so reaches both
 * PhoneAndCodeFields and PasswordFields. Take it out by name if it's meant for the screen itself.
 */
interface AuthRegisterScreenProps extends PhoneAndCodeProps, PasswordProps {
  heading?: string;
  subheading?: string;
  passwordPlaceholder?: string;
  /**
   * Handed to PasswordFields as value, since that component has one neutral name for the password.
   */
  passwordValue: string;
  agreementSegments: readonly AgreementSegment[];
  agreementChecked: boolean;
  buttonLabel?: string;
  returnLabel?: string;
  submitting: boolean;
  iconSources?: Partial<Record<PictureKey, ImageSource>>;
  onAgreementToggle: () => void;
  /**
   * Neither empty fields, differing passwords nor an unset tick disable the button, so this
   * callback has to deal with them.
   */
  onRegisterPress: () => void;
  onReturnPress: () => void;
}

/** A new account by mobile number, SMS code and password. */
export function AuthRegisterScreen({
  heading = '欢迎来到智能衣橱',
  subheading = '智能衣橱，轻松搞定每日穿搭',
  passwordPlaceholder = '请输入密码',
  passwordValue,
  confirmPasswordPlaceholder = '请重复密码',
  agreementSegments,
  agreementChecked,
  buttonLabel = '注册并登录',
  returnLabel = '返回登录',
  submitting,
  iconSources,
  onAgreementToggle,
  onRegisterPress,
  onReturnPress,
  ...fields
}: AuthRegisterScreenProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const icons = { ...pictures, ...iconSources };

  return (
    <FormPage
      gradientTo="bottom"
      heading={<AuthBrandHeader logo={icons.logo} title={heading} subtitle={subheading} />}
      actions={
        <>
          <AuthAgreementRow
            segments={agreementSegments}
            checked={agreementChecked}
            icon={iconSources?.agreementIcon}
            checkedIcon={iconSources?.agreementCheckedIcon}
            style={styles.agreement}
            onToggle={onAgreementToggle}
          />
          <AccountPrimaryButton
            label={submitting ? '提交中...' : buttonLabel}
            width={s(630)}
            height={s(90)}
            disabled={submitting}
            onPress={onRegisterPress}
          />
          <PressArea margin={s(20)} style={styles.return} onPress={onReturnPress}>
            <Text style={styles.returnLabel}>{returnLabel}</Text>
          </PressArea>
        </>
      }
    >
      <PhoneAndCodeFields {...fields} icons={icons} />
      <PasswordFields
        {...fields}
        placeholder={passwordPlaceholder}
        value={passwordValue}
        confirmPasswordPlaceholder={confirmPasswordPlaceholder}
        height={100}
        eyeSize={40}
        eyeIcon={icons.eyeIcon}
        style={styles.password}
        confirmStyle={[styles.password, styles.repeat]}
      />
    </FormPage>
  );
}

/**
 * The radius of 50 is half the height of 100 given to PasswordFields, which makes the ends fully
 * round, so change the two together. The repeated field takes password first and then repeat,
 * which adds a border and a white ground.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    // As round as the framed fields above.
    password: { borderRadius: s(50) },
    repeat: { borderWidth: 1, borderColor: '#E8E0D8', backgroundColor: appPalette.white },
    agreement: { maxWidth: s(630), marginBottom: s(30) },
    return: { marginTop: s(30) },
    returnLabel: { fontSize: s(28), lineHeight: s(38), fontWeight: '500', color: appPalette.mutedWarm },
  });
