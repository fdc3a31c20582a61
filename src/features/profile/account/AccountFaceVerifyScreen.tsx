/*
 * Lays out the page that comes before a face check: heading, instruction, a picture of the frame
 * and three tips, with the consent text and the start button in the footer. It doesn't run the
 * check. The start button calls onStartPress, and the caller takes it from there. Nothing is kept
 * in state, and the check mark beside the consent is a fixed picture.
 */
import { StyleSheet, Text, View } from 'react-native';
import { profileExtraAssets } from '../../../assets/figma/profile-extra/profileExtraAssets';
import { AccountPrimaryButton } from '../../../design/form/AccountPrimaryButton';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { type AgreementSegment, ConsentText } from '../../../widgets/consent/ConsentText';
import { AccountPage } from './AccountPage';

const pictures = profileExtraAssets.accountFlow;

/**
 * Shown from left to right in this order. The text is also the React key, so no two tips may have
 * the same one.
 */
const tips = [
  { icon: pictures.faceTipLight, text: '保持光线充足' },
  { icon: pictures.faceTipFrame, text: '脸在取景框内' },
  { icon: pictures.faceTipAlign, text: '面部正对屏幕' },
];

interface AccountFaceVerifyScreenProps {
  /**
   * The wording and its parts come from the caller; this screen only sets the colours and the
   * size.
   */
  consentSegments: readonly AgreementSegment[];
  onStartPress: () => void;
  onBackPress: () => void;
}

/** The way into a check of the person's face. */
export function AccountFaceVerifyScreen({
  consentSegments,
  onStartPress,
  onBackPress,
}: AccountFaceVerifyScreenProps) {
  // Needed beside the styles because the button takes its width and height as props, which are
  // scaled here before they are passed.
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <AccountPage
      title="人脸识别"
      onBackPress={onBackPress}
      footer={
        <>
          <View style={styles.consent}>
            <FigmaImage source={pictures.faceCheck} resizeMode="contain" style={styles.check} />
            <ConsentText
              segments={consentSegments}
              highlightColor={appPalette.accent}
              style={styles.consentText}
            />
          </View>
          <AccountPrimaryButton label="开始识别" width={s(360)} height={s(80)} onPress={onStartPress} />
        </>
      }
    >
      <Text role="heading" style={styles.heading}>
        确认本人操作
      </Text>
      <Text style={styles.subheading}>请保持正脸在取景框中根据屏幕指示完成识别</Text>
      <FigmaImage source={pictures.faceFrame} resizeMode="contain" style={styles.frame} />
      <View style={styles.tips}>
        {tips.map(({ icon, text }) => (
          <View key={text} style={styles.tip}>
            <FigmaImage source={icon} resizeMode="contain" style={styles.tipIcon} />
            <Text style={styles.tipText}>{text}</Text>
          </View>
        ))}
      </View>
    </AccountPage>
  );
}

/**
 * The three tips are 160 wide in a row of 630, which leaves 630 − 480 = 150, or 75 for each of the
 * two gaps. A fourth tip would need 640 and no longer fit. The check mark's top margin of 4
 * centres its 24 on the first line of the consent, which is 32 high: (32 − 24) / 2 = 4. The
 * consent text may shrink, so it wraps beside the mark instead of running past the maximum width.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    heading: {
      marginTop: s(60),
      fontSize: s(40),
      lineHeight: s(52),
      fontWeight: '700',
      color: appPalette.inkWarm,
    },
    subheading: {
      marginTop: s(20),
      fontSize: s(24),
      lineHeight: s(43),
      textAlign: 'center',
      color: appPalette.mutedWarm,
    },
    frame: { width: s(380), height: s(380), marginTop: s(80) },
    tips: { width: s(630), flexDirection: 'row', justifyContent: 'space-between', marginTop: s(100) },
    tip: { width: s(160), alignItems: 'center', gap: s(16) },
    tipIcon: { width: s(68), height: s(68) },
    tipText: { fontSize: s(24), lineHeight: s(34), textAlign: 'center', color: appPalette.mutedWarm },
    consent: { maxWidth: s(720), flexDirection: 'row', gap: s(10), marginBottom: s(26) },
    check: { width: s(24), height: s(24), marginTop: s(4) },
    consentText: { flexShrink: 1, fontSize: s(22), lineHeight: s(32), color: appPalette.mutedWarm },
  });
