/*
 * Lays out a form page that collects a phone number and a code and hands the confirm press to the
 * parent. The screen holds none of the form's values: the fields' props are gathered by the rest
 * pattern and go on to PhoneAndCodeFields unchanged. While submitting is true, the button is
 * disabled and shows a waiting label. Empty fields don't block it here, so checking them is left
 * to onConfirmPress.
 */
import { authAssets } from '../../../assets/figma/auth/authAssets';
import { sharedAssets } from '../../../assets/figma/shared/sharedAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { AccountPrimaryButton } from '../../../design/form/AccountPrimaryButton';
import { FormHeading } from '../../../design/form/FormHeading';
import { ScreenHeader } from '../../../design/frame/ScreenHeader';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { FormPage } from '../form/FormPage';
import { PhoneAndCodeFields, type PhoneAndCodeProps } from '../form/PhoneAndCodeFields';

const pictures = { ...authAssets.form, backIcon: sharedAssets.navBack };

interface AuthBindPhoneScreenProps extends PhoneAndCodeProps {
  title?: string;
  heading?: string;
  subheading?: string;
  buttonLabel?: string;
  submitting: boolean;
  iconSources?: Partial<Record<keyof typeof pictures, ImageSource>>;
  onBackPress: () => void;
  onConfirmPress: () => void;
}

/** Asks for a mobile number after a sign-in through another service. */
export function AuthBindPhoneScreen({
  title = '绑定手机号',
  heading = '请输入手机号',
  subheading = '根据《中华人民共和国网络安全法》要求，使用互联网服务需要进行账号实名认证，请绑定你的常用手机号。',
  buttonLabel = '确定',
  submitting,
  iconSources,
  onBackPress,
  onConfirmPress,
  ...phoneAndCode
}: AuthBindPhoneScreenProps) {
  const { s } = useScreenScale();
  // The later spread wins, so a caller can replace single pictures and keep the rest. A key given
  // explicitly as undefined overrides its default too.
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
          onPress={onConfirmPress}
        />
      }
    >
      <PhoneAndCodeFields icons={icons} {...phoneAndCode} />
    </FormPage>
  );
}
