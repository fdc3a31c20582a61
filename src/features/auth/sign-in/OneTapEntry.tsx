import { StyleSheet, Text, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { AccountPrimaryButton } from '../../../design/form/AccountPrimaryButton';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { Wordmark } from '../Wordmark';

interface OneTapEntryProps {
  logo: ImageSource;
  phoneNumber: string;
  hint: string;
  buttonLabel: string;
  changeLabel: string;
  /** Both the button and the link lead to the number field. */
  onContinue: () => void;
}

/** Offers the phone's own number. */
export function OneTapEntry({
  logo,
  phoneNumber,
  hint,
  buttonLabel,
  changeLabel,
  onContinue,
}: OneTapEntryProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <>
      <View style={styles.brand}>
        <FigmaImage source={logo} resizeMode="contain" style={styles.logo} />
        <Wordmark height={56} />
      </View>
      <View style={styles.main}>
        <View style={styles.number}>
          <Text style={styles.phoneNumber}>{phoneNumber}</Text>
          <PressArea margin={s(12)} style={styles.change} onPress={onContinue}>
            <Text style={styles.changeLabel}>{changeLabel}</Text>
          </PressArea>
        </View>
        <Text style={styles.hint}>{hint}</Text>
        <AccountPrimaryButton
          label={buttonLabel}
          width={s(498)}
          height={s(90)}
          style={styles.button}
          onPress={onContinue}
        />
      </View>
    </>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    brand: { height: s(420), marginTop: insets.top + s(322), alignItems: 'center' },
    logo: { width: s(120), height: s(120), marginBottom: s(24) },
    main: { alignItems: 'center' },
    number: { flexDirection: 'row', alignItems: 'center' },
    phoneNumber: { fontSize: s(52), lineHeight: s(64), fontWeight: '700', color: appPalette.inkWarm },
    change: { marginLeft: s(20) },
    changeLabel: { fontSize: s(26), lineHeight: s(36), fontWeight: '500', color: appPalette.amber },
    hint: { marginTop: s(16), fontSize: s(24), lineHeight: s(32), color: appPalette.mutedWarm },
    button: { marginTop: s(56) },
  });
