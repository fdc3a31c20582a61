/*
 * Collects a phone number, a code and a new password typed twice, and raises onSubmitPress for the
 * parent to carry out the change. Values, errors and handlers come from the parent; the leftover
 * props are spread into both field groups, and the props written after the spread win over it. The
 * button is blocked while submitting and by nothing else, so the parent checks the input.
 */
import { authAssets } from '../../../assets/figma/auth/authAssets';
import { sharedAssets } from '../../../assets/figma/shared/sharedAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { AccountPrimaryButton } from '../../../design/form/AccountPrimaryButton';
import { FormHeading } from '../../../design/form/FormHeading';
import { ScreenHeader } from '../../../design/frame/ScreenHeader';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { FormPage } from '../form/FormPage';
import { PasswordFields, type PasswordProps } from '../form/PasswordFields';
import { PhoneAndCodeFields, type PhoneAndCodeProps } from '../form/PhoneAndCodeFields';

/**
 * The back picture is shared with other screens and isn't part of authAssets.form, so it's added
 * here to make it replaceable through iconSources like the rest.
 */
const pictures = { ...authAssets.form, backIcon: sharedAssets.navBack };

interface AuthResetPasswordScreenProps extends PhoneAndCodeProps, PasswordProps {
  title?: string;
  heading?: string;
  subheading?: string;
  newPasswordPlaceholder?: string;
  /**
   * Named for this screen and passed on as value, the name PasswordFields expects.
   */
  newPasswordValue: string;
  buttonLabel?: string;
  submitting: boolean;
  iconSources?: Partial<Record<keyof typeof pictures, ImageSource>>;
  onBackPress: () => void;
  onSubmitPress: () => void;
}

/** A new password, confirmed by an SMS code. */
export function AuthResetPasswordScreen({
  title = '修改密码',
  heading = '修改密码',
  subheading = '修改密码须先验证手机号',
  newPasswordPlaceholder = '请输入新密码',
  newPasswordValue,
  confirmPasswordPlaceholder = '请再次确认密码',
  buttonLabel = '返回登录',
  submitting,
  iconSources,
  onBackPress,
  onSubmitPress,
  ...fields
}: AuthResetPasswordScreenProps) {
  const { s } = useScreenScale();
  // A picture missing from iconSources keeps its default. The same merged set serves the header,
  // the phone and code fields, and the password fields' eye and background.
  const icons = { ...pictures, ...iconSources };

  return (
    <FormPage
      gradientTo="bottom right"
      header={<ScreenHeader title={title} backIcon={icons.backIcon} onBackPress={onBackPress} />}
      heading={<FormHeading heading={heading} subheading={subheading} />}
      actions={
        <AccountPrimaryButton
          label={submitting ? '提交中...' : buttonLabel}
          width={s(630)}
          disabled={submitting}
          onPress={onSubmitPress}
        />
      }
    >
      <PhoneAndCodeFields {...fields} icons={icons} />
      <PasswordFields
        {...fields}
        placeholder={newPasswordPlaceholder}
        value={newPasswordValue}
        confirmPasswordPlaceholder={confirmPasswordPlaceholder}
        height={98}
        eyeSize={28}
        eyeIcon={icons.eyeIcon}
        background={icons.inputBackground}
      />
    </FormPage>
  );
}
