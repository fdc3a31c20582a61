/*
 * Leads through sign-in by phone in up to three steps, showing one entry at a time: the offered
 * number, a field for typing a number, then the code. The first move is local, as onContinue sets
 * phoneEntryVisible; the move to the code is made by the parent through showCodeInput. The typed
 * digits live here and are reported up on each change, while the code, the errors and the sending
 * flags come down as props. The agreement row stays below in all steps.
 */
import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, Text, View } from 'react-native';
import { authAssets } from '../../../assets/figma/auth/authAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { normalizePhoneDigits } from '../../../services/phoneNumber';
import type { AgreementSegment } from '../../../widgets/consent/ConsentText';
import { AuthAgreementRow } from '../form/AuthAgreementRow';
import { CodeEntry } from './CodeEntry';
import { OneTapEntry } from './OneTapEntry';
import { PhoneEntry } from './PhoneEntry';

type PictureKey = 'background' | 'brandLogo' | 'socialWechat' | 'socialApple';

/**
 * The Record type demands a default for each key, so adding a PictureKey without a picture here
 * fails to compile.
 */
const pictures: Record<PictureKey, ImageSource> = {
  background: authAssets.quick.backgroundNew,
  brandLogo: authAssets.splash.brandLogo,
  socialWechat: authAssets.quick.socialWechatNew,
  socialApple: authAssets.quick.socialAppleNew,
};

/**
 * Each key is also a PictureKey: as const keeps the literal types, which lets icons[key]
 * type-check. The label goes to PressArea because these buttons show a picture and no text.
 */
const socialEntries = [
  { key: 'socialWechat', label: '微信登录' },
  { key: 'socialApple', label: 'Apple登录' },
] as const;

interface AuthQuickLoginScreenProps {
  /** As shown: masked. */
  phoneNumber: string;
  phonePlaceholder?: string;
  /**
   * Shown in the step where a number is typed; the one-tap and code steps don't receive it.
   */
  phoneErrorText: string | null;
  /** The next three belong to the layout that offers the phone's own number. */
  heading?: string;
  buttonLabel?: string;
  otherLoginLabel?: string;
  otherLoginEntryLabel?: string;
  agreementSegments: readonly AgreementSegment[];
  agreementChecked: boolean;
  iconSources?: Partial<Record<PictureKey, ImageSource>>;
  codeValue: string;
  codeCountdownLabel: string | undefined;
  codeErrorText: string | null;
  codeSending: boolean;
  submitting: boolean;
  /** The code entry instead of the number. */
  showCodeInput: boolean;
  /** Asks for a number at once instead of offering the phone's own. */
  initialPhoneEntryVisible: boolean;
  /**
   * Independent of the step: the entry appears under whichever of the three is shown. The social
   * entries differ, as they are hidden during code entry even when their flag is set.
   */
  showOtherLoginEntry: boolean;
  showSocialLoginEntries: boolean;
  onPhoneChange: (digits: string) => void;
  onLoginPress: () => void;
  onCodeChange: (text: string) => void;
  onCodePress: () => void;
  /** Also raised by itself, once for each complete code. */
  onSubmitCodePress: () => void;
  onOtherLoginPress: () => void;
  onSocialLoginPress: () => void;
  onAgreementToggle: () => void;
}

/** Sign-in by mobile number and SMS code. */
export function AuthQuickLoginScreen({
  phoneNumber,
  phonePlaceholder = '请输入手机号',
  phoneErrorText,
  heading = '认证服务由联通/移动/电信统一认证提供',
  buttonLabel = '一键登录',
  otherLoginLabel = '换号',
  otherLoginEntryLabel = '其他登录',
  agreementSegments,
  agreementChecked,
  iconSources,
  codeValue,
  codeCountdownLabel,
  codeErrorText,
  codeSending,
  submitting,
  showCodeInput,
  initialPhoneEntryVisible,
  showOtherLoginEntry,
  showSocialLoginEntries,
  onPhoneChange,
  onLoginPress,
  onCodeChange,
  onCodePress,
  onSubmitCodePress,
  onOtherLoginPress,
  onSocialLoginPress,
  onAgreementToggle,
}: AuthQuickLoginScreenProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  // The prop is read on the first render alone, so changing it later doesn't move a mounted
  // screen. Nothing here sets the state back to false; to offer the phone's own number again, the
  // parent has to mount the screen anew.
  const [phoneEntryVisible, setPhoneEntryVisible] = useState(initialPhoneEntryVisible);
  // Held above PhoneEntry, so the digits survive while CodeEntry takes its place and are there
  // again if the parent turns showCodeInput off. It starts empty and isn't filled from
  // phoneNumber, which is masked.
  const [phone, setPhone] = useState('');
  const icons = { ...pictures, ...iconSources };
  // The three conditions exclude each other, with showCodeInput first. With phoneEntryVisible
  // false and showCodeInput false the one-tap entry shows; true and false gives PhoneEntry; once
  // showCodeInput is true, CodeEntry shows whatever the other flag says.
  const oneTap = !phoneEntryVisible && !showCodeInput;

  // Normalizes before storing, so the field and the parent get the same digits, and text that
  // normalization drops doesn't stay in the field.
  const handlePhoneChange = (text: string) => {
    const digits = normalizePhoneDigits(text);
    setPhone(digits);
    onPhoneChange(digits);
  };

  // Reports the number once more before the request, so the parent has been told the field's
  // present value by the time onLoginPress runs, even if the user never typed. The order matters:
  // the other way round, the request would come before the number. An untouched field reports an
  // empty string.
  const handleCodeRequest = () => {
    onPhoneChange(phone);
    onLoginPress();
  };

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      {oneTap && <FigmaImage source={icons.background} resizeMode="cover" style={pictureFill} />}
      {oneTap && (
        <OneTapEntry
          logo={icons.brandLogo}
          phoneNumber={phoneNumber}
          hint={heading}
          buttonLabel={buttonLabel}
          changeLabel={otherLoginLabel}
          onContinue={() => setPhoneEntryVisible(true)}
        />
      )}
      {phoneEntryVisible && !showCodeInput && (
        <PhoneEntry
          phone={phone}
          placeholder={phonePlaceholder}
          errorText={phoneErrorText}
          codeSending={codeSending}
          onPhoneChange={handlePhoneChange}
          onCodeRequest={handleCodeRequest}
        />
      )}
      {showCodeInput && (
        <CodeEntry
          phoneNumber={phoneNumber}
          code={codeValue}
          countdownLabel={codeCountdownLabel}
          errorText={codeErrorText}
          codeSending={codeSending}
          submitting={submitting}
          agreementChecked={agreementChecked}
          onCodeChange={onCodeChange}
          onResendPress={onCodePress}
          onSubmitPress={onSubmitCodePress}
        />
      )}
      {showOtherLoginEntry && (
        <PressArea margin={s(12)} style={styles.otherLogin} onPress={onOtherLoginPress}>
          <Text style={styles.otherLoginLabel}>{otherLoginEntryLabel}</Text>
        </PressArea>
      )}
      {/* Keeps the rest at the bottom, but never over the entry when the keyboard takes the room. */}
      <View style={styles.spacer} />
      {showSocialLoginEntries && !showCodeInput && (
        <View style={styles.social}>
          {socialEntries.map(({ key, label }) => (
            <PressArea key={key} label={label} onPress={onSocialLoginPress}>
              <FigmaImage source={icons[key]} resizeMode="contain" style={styles.socialIcon} />
            </PressArea>
          ))}
        </View>
      )}
      <AuthAgreementRow
        segments={agreementSegments}
        checked={agreementChecked}
        iconSize={32}
        iconRadius={8}
        style={styles.agreement}
        textStyle={styles.agreementText}
        onToggle={onAgreementToggle}
      />
    </KeyboardAvoidingView>
  );
}

/**
 * Only the bottom inset is added here, so the step entries start at the top edge of the screen.
 * The hidden overflow cuts off whatever reaches past the screen.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    screen: { flex: 1, overflow: 'hidden', backgroundColor: appPalette.white },
    otherLogin: { alignSelf: 'center', marginTop: s(32) },
    otherLoginLabel: { fontSize: s(26), lineHeight: s(36), fontWeight: '500', color: appPalette.mutedWarm },
    spacer: { flex: 1, minHeight: s(32) },
    social: { flexDirection: 'row', alignSelf: 'center', gap: s(48), marginBottom: s(70) },
    socialIcon: { width: s(80), height: s(80) },
    agreement: {
      width: '100%',
      minHeight: s(68),
      marginBottom: insets.bottom + s(64),
      paddingHorizontal: s(60),
    },
    agreementText: { flex: 1, marginLeft: s(6), textAlign: 'left' },
  });
