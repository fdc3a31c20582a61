/*
 * Draws one sign-in form that serves two modes, password and code, over a full-screen picture. All
 * values, errors and the mode itself belong to the parent: typing or pressing raises a callback,
 * and the form changes when new props come back. The mode picks the second field, the link below
 * it, the button's label and the callback that logs in. Button and keyboard key share one disabled
 * rule, so neither can submit an empty secret or a second request while one is loading.
 */
import { KeyboardAvoidingView, ScrollView, StyleSheet, Text, View } from 'react-native';
import { authAssets } from '../../../assets/figma/auth/authAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { AccountPrimaryButton } from '../../../design/form/AccountPrimaryButton';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { AgreementSegment } from '../../../widgets/consent/ConsentText';
import { AuthAgreementRow } from '../form/AuthAgreementRow';
import { codeButtonText } from '../form/codeButtonText';
import { Wordmark } from '../Wordmark';
import { FieldCard } from './FieldCard';

/**
 * The mode shown is the parent's. Pressing the link passes the opposite mode to onSwitchModePress,
 * and the field changes after the parent has handed that mode back.
 */
type LoginMode = 'password' | 'code';

interface AuthLoginScreenProps {
  subheading?: string;
  mode: LoginMode;
  phonePrefix?: string;
  accountPlaceholder?: string;
  accountValue: string;
  /**
   * Null means no error. The text also sets the gap below the card: 22 with an error and 30
   * without. An empty string counts as no error for that gap.
   */
  accountErrorText: string | null;
  passwordPlaceholder?: string;
  passwordValue: string;
  passwordErrorText: string | null;
  /**
   * True hides the password and labels the toggle 显示; false shows it and labels the toggle 隐藏. The
   * parent must flip this on onPasswordEyePress, as nothing here does.
   */
  passwordSecure: boolean;
  codePlaceholder?: string;
  codeValue: string;
  codeErrorText: string | null;
  codeButtonLabel?: string;
  codeCountdownLabel: string | undefined;
  codeSending: boolean;
  agreementSegments: readonly AgreementSegment[];
  /**
   * Not part of loginDisabled: the button works without the tick, so the login callbacks have to
   * check it.
   */
  agreementChecked: boolean;
  loginLabel?: string;
  codeLoginLabel?: string;
  switchToCodeLabel?: string;
  switchToPasswordLabel?: string;
  forgotPasswordLabel?: string;
  loginLoading: boolean;
  /**
   * The background is the one picture that can be replaced; without it,
   * authAssets.quick.background is used.
   */
  iconSources?: { background?: ImageSource };
  onAccountChange: (text: string) => void;
  onPasswordChange: (text: string) => void;
  onPasswordEyePress: () => void;
  onCodeChange: (text: string) => void;
  onCodePress: () => void;
  /** With the mode to switch to. */
  onSwitchModePress: (mode: LoginMode) => void;
  onForgotPasswordPress: () => void;
  /** The main button, with a password and with a code. */
  onLoginPress: () => void;
  onSubmitCodePress: () => void;
  onAgreementToggle: () => void;
}

/** Sign-in by mobile number with a password or an SMS code. */
export function AuthLoginScreen({
  subheading = '带你告别百搭日常的烦恼，开启一键智搭',
  mode,
  phonePrefix = '+86',
  accountPlaceholder = '请输入手机号',
  accountValue,
  accountErrorText,
  passwordPlaceholder = '请输入密码',
  passwordValue,
  passwordErrorText,
  passwordSecure,
  codePlaceholder = '请输入验证码',
  codeValue,
  codeErrorText,
  codeButtonLabel = '获取验证码',
  codeCountdownLabel,
  codeSending,
  agreementSegments,
  agreementChecked,
  loginLabel = '密码登录',
  codeLoginLabel = '验证码登录',
  switchToCodeLabel = '验证码登录',
  switchToPasswordLabel = '密码登录',
  forgotPasswordLabel = '忘记密码？',
  loginLoading,
  iconSources,
  onAccountChange,
  onPasswordChange,
  onPasswordEyePress,
  onCodeChange,
  onCodePress,
  onSwitchModePress,
  onForgotPasswordPress,
  onLoginPress,
  onSubmitCodePress,
  onAgreementToggle,
}: AuthLoginScreenProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const byCode = mode === 'code';
  // A non-empty countdown label locks the code button, as does a request on its way. With
  // codeSending false and a label such as "59s" it is disabled; once the label is undefined or
  // empty it can be pressed again.
  const codeDisabled = codeSending || Boolean(codeCountdownLabel);
  // Tests the secret of the current mode alone. In code mode with codeValue '' and passwordValue
  // 'abc', !'' is true and login stays disabled; switching to password mode gives !'abc', which is
  // false, and enables it. The account number isn't looked at, so onLoginPress and
  // onSubmitCodePress may run with an empty one.
  const loginDisabled = loginLoading || !(byCode ? codeValue : passwordValue);
  // Names the current mode's way of logging in, while the link names the other one. By default the
  // two texts trade places when the mode changes.
  const idleLabel = byCode ? codeLoginLabel : loginLabel;
  const logIn = byCode ? onSubmitCodePress : onLoginPress;
  // The keyboard's submit key isn't covered by the button's disabled prop, so the handler itself
  // is withheld while login is disabled. The arrow function drops the key event, so the callback
  // runs without arguments.
  const logInByKey = loginDisabled ? undefined : () => logIn();

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <FigmaImage
        source={iconSources?.background ?? authAssets.quick.background}
        resizeMode="cover"
        style={pictureFill}
      />
      <ScrollView
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <View role="heading" style={styles.heading}>
          <Wordmark height={92} />
        </View>
        <Text style={styles.subheading}>{subheading}</Text>

        <FieldCard
          label={phonePrefix}
          placeholder={accountPlaceholder}
          value={accountValue}
          errorText={accountErrorText}
          keyboardType="phone-pad"
          autoComplete="tel"
          onChangeText={onAccountChange}
        />
        <View style={accountErrorText ? styles.afterError : styles.afterCard} />
        {/* Keys, for a field each: Android may show a password openly where the code was typed before. */}
        {byCode ? (
          <FieldCard
            key="code"
            label="验证码"
            placeholder={codePlaceholder}
            value={codeValue}
            errorText={codeErrorText}
            keyboardType="number-pad"
            autoComplete="one-time-code"
            onChangeText={onCodeChange}
            onSubmitEditing={logInByKey}
          >
            <PressArea
              disabled={codeDisabled}
              style={[styles.codeButton, codeDisabled && styles.disabled]}
              onPress={onCodePress}
            >
              <Text style={styles.codeButtonLabel}>
                {codeButtonText(codeSending, codeCountdownLabel, codeButtonLabel)}
              </Text>
            </PressArea>
          </FieldCard>
        ) : (
          <FieldCard
            key="password"
            label="密码"
            placeholder={passwordPlaceholder}
            value={passwordValue}
            errorText={passwordErrorText}
            secureTextEntry={passwordSecure}
            onChangeText={onPasswordChange}
            onSubmitEditing={logInByKey}
          >
            <PressArea margin={8} style={styles.eye} onPress={onPasswordEyePress}>
              <Text style={styles.link}>{passwordSecure ? '显示' : '隐藏'}</Text>
            </PressArea>
          </FieldCard>
        )}

        <View style={styles.links}>
          <PressArea margin={8} onPress={() => onSwitchModePress(byCode ? 'password' : 'code')}>
            <Text style={styles.link}>{byCode ? switchToPasswordLabel : switchToCodeLabel}</Text>
          </PressArea>
          {!byCode && (
            <PressArea margin={8} onPress={onForgotPasswordPress}>
              <Text style={styles.link}>{forgotPasswordLabel}</Text>
            </PressArea>
          )}
        </View>
        <AccountPrimaryButton
          label={loginLoading ? '登录中...' : idleLabel}
          width={s(670)}
          height={s(96)}
          disabled={loginDisabled}
          style={[styles.login, loginDisabled && styles.disabledLogin]}
          onPress={logIn}
        />
        <AuthAgreementRow
          segments={agreementSegments}
          checked={agreementChecked}
          iconSize={28}
          style={styles.agreement}
          textStyle={styles.agreementText}
          onToggle={onAgreementToggle}
        />
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

/**
 * The widths depend on each other: 750 less a padding of 40 on both sides leaves 670, the width
 * given to the login button. Change one and the others must follow. Since content grows but isn't
 * fixed in height, a small screen or an open keyboard makes it scroll.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    screen: { flex: 1 },
    content: {
      flexGrow: 1,
      width: s(750),
      alignSelf: 'center',
      // 34 to the content, an empty bar of 32, and 160 to the brand's name.
      paddingTop: insets.top + s(34 + 32 + 160),
      paddingBottom: insets.bottom + s(38),
      paddingHorizontal: s(40),
    },
    heading: { alignItems: 'center' },
    subheading: {
      marginTop: s(12),
      marginBottom: s(146),
      fontSize: s(20),
      lineHeight: s(28),
      textAlign: 'center',
      color: appPalette.mutedWarm,
    },
    afterCard: { height: s(30) },
    afterError: { height: s(22) },
    codeButton: {
      minWidth: s(164),
      height: s(64),
      marginLeft: s(12),
      paddingHorizontal: s(16),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(32),
      backgroundColor: '#FFF1DE',
    },
    disabled: { opacity: 0.72 },
    codeButtonLabel: { fontSize: s(24), lineHeight: s(32), fontWeight: '500', color: appPalette.accentSoft },
    eye: { minWidth: s(64), marginLeft: s(12), alignItems: 'flex-end' },
    links: { flexDirection: 'row', justifyContent: 'space-between', marginTop: s(24) },
    link: { fontSize: s(26), lineHeight: s(36), fontWeight: '500', color: appPalette.mutedWarm },
    login: { marginTop: s(38) },
    // Over the picture a paler pill reads better than the grey one.
    disabledLogin: { ...linearGradient('right', [appPalette.amberLight, appPalette.amber]), opacity: 0.72 },
    agreement: { marginTop: s(48) },
    agreementText: { textAlign: 'left' },
  });
