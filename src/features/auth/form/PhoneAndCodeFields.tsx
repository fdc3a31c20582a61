/*
 * Draws a phone number field and, below it, a row with the SMS code field and the button that
 * requests a code. Values, errors and the progress of a request come from the caller, and changes
 * and presses go back through the callbacks. The button's text comes from codeButtonText, while
 * its disabled state is worked out here from the same two values, so a change to one has to be
 * matched in the other.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { AccountCodeButton } from '../../../design/form/AccountCodeButton';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { AuthInputField } from './AuthInputField';
import { codeButtonText } from './codeButtonText';

/** What every form that confirms a number by SMS shows and reports. */
export interface PhoneAndCodeProps {
  phonePrefix?: string;
  phonePlaceholder?: string;
  phoneValue: string;
  phoneErrorText: string | null | undefined;
  codePlaceholder?: string;
  codeValue: string;
  codeErrorText: string | null | undefined;
  /** The button's text while neither a request nor a countdown runs. */
  codeButtonLabel?: string;
  /**
   * Undefined and an empty string both mean that no countdown runs. Any other text, such as '42s',
   * replaces the idle label and disables the button.
   */
  codeCountdownLabel: string | undefined;
  /**
   * Disables the button too, and its text wins over a countdown passed at the same time.
   */
  codeSending: boolean;
  /** Without it the number is only shown. */
  onPhoneChange: ((text: string) => void) | undefined;
  onCodeChange: (text: string) => void;
  onCodePress: () => void;
}

type PictureKey =
  'inputBackground' | 'phoneArrow' | 'phoneDivider' | 'codeInputBackground' | 'codeButtonBackground';

interface PhoneAndCodeFieldsProps extends PhoneAndCodeProps {
  /**
   * A picture is required for each key; there are no defaults to fall back on.
   */
  icons: Record<PictureKey, ImageSource>;
}

export function PhoneAndCodeFields({
  icons,
  phonePrefix = '+86',
  phonePlaceholder = '请输入手机号',
  phoneValue,
  phoneErrorText,
  codePlaceholder = '请输入验证码',
  codeValue,
  codeErrorText,
  codeButtonLabel = '获取验证码',
  codeCountdownLabel,
  codeSending,
  onPhoneChange,
  onCodeChange,
  onCodePress,
}: PhoneAndCodeFieldsProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <>
      <AuthInputField
        width={s(630)}
        height={s(98)}
        background={icons.inputBackground}
        prefixLabel={phonePrefix}
        prefixIcon={icons.phoneArrow}
        showDivider
        dividerIcon={icons.phoneDivider}
        placeholder={phonePlaceholder}
        value={phoneValue}
        errorText={phoneErrorText}
        editable={onPhoneChange !== undefined}
        keyboardType="phone-pad"
        autoComplete="tel"
        onChangeText={onPhoneChange}
      />
      <View style={styles.codeRow}>
        <AuthInputField
          width={s(409)}
          height={s(98)}
          background={icons.codeInputBackground}
          placeholder={codePlaceholder}
          value={codeValue}
          errorText={codeErrorText}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          onChangeText={onCodeChange}
        />
        <AccountCodeButton
          label={codeButtonText(codeSending, codeCountdownLabel, codeButtonLabel)}
          width={s(192)}
          height={s(86)}
          background={icons.codeButtonBackground}
          disabled={codeSending || Boolean(codeCountdownLabel)}
          style={styles.codeButton}
          onPress={onCodePress}
        />
      </View>
    </>
  );
}

/**
 * The row is as wide as the phone field: 409 + 29 + 192 = 630 design units. The button is 86 high
 * beside an input of 98, so a top margin of (98 - 86) / 2 = 6 centres it on the input. Aligning to
 * the top rather than the centre keeps it there if the code field's box grows taller than the
 * input.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    codeRow: { flexDirection: 'row', alignItems: 'flex-start' },
    codeButton: { marginLeft: s(29), marginTop: s(6) },
  });
