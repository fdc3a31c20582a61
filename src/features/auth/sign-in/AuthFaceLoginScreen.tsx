/*
 * Shows how to hold the face for recognition and offers a button to start it; the recognition
 * itself is left to the parent. The parent also holds the agreement tick and passes it down, and
 * toggling or starting just calls back to it. Default pictures are merged with the caller's, and
 * the result feeds the header, the frame and the default tips. The whole page scrolls, so the
 * footer stays within reach on a low screen.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { authAssets } from '../../../assets/figma/auth/authAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { AccountPrimaryButton } from '../../../design/form/AccountPrimaryButton';
import { ScreenHeader } from '../../../design/frame/ScreenHeader';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import type { AgreementSegment } from '../../../widgets/consent/ConsentText';
import { AuthAgreementRow } from '../form/AuthAgreementRow';

/**
 * The two agreement keys have no default in authAssets.face. They are read straight from
 * iconSources, so AuthAgreementRow gets undefined for them when the caller gives none.
 */
type PictureKey = keyof typeof authAssets.face | 'agreementIcon' | 'agreementCheckedIcon';

interface AuthFaceLoginScreenProps {
  title?: string;
  heading?: string;
  subheading?: string;
  /**
   * Replaces the whole default row of three. Labels double as React keys, so they must differ
   * within the list. An empty array is kept and shows no tips, since only null or undefined falls
   * back to the defaults.
   */
  tips?: readonly { icon: ImageSource; label: string }[];
  agreementSegments: readonly AgreementSegment[];
  agreementChecked: boolean;
  buttonLabel?: string;
  iconSources?: Partial<Record<PictureKey, ImageSource>>;
  onBackPress: () => void;
  onAgreementToggle: () => void;
  /**
   * Raised whatever agreementChecked says, so the parent has to look at the tick before it goes
   * on.
   */
  onStartPress: () => void;
}

/** The way into a sign-in by face. */
export function AuthFaceLoginScreen({
  title = '人脸登录',
  heading = '请将脸部放在框内识别登录',
  subheading = '请保持正脸在取景框中根据屏幕指示完成识别',
  tips,
  agreementSegments,
  agreementChecked,
  buttonLabel = '开始识别',
  iconSources,
  onBackPress,
  onAgreementToggle,
  onStartPress,
}: AuthFaceLoginScreenProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const icons = { ...authAssets.face, ...iconSources };
  // Built from the merged icons, so a tipLight in iconSources changes the first default tip. Once
  // tips is given, the three tip keys have no effect.
  const shownTips = tips ?? [
    { icon: icons.tipLight, label: '光线充足' },
    { icon: icons.tipFrame, label: '正对镜头' },
    { icon: icons.tipAlign, label: '五官清晰' },
  ];

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <ScreenHeader title={title} backIcon={icons.backIcon} onBackPress={onBackPress} />
      <Text role="heading" style={styles.heading}>
        {heading}
      </Text>
      <Text style={styles.subheading}>{subheading}</Text>
      <FigmaImage source={icons.frame} resizeMode="contain" style={styles.frame} />
      <View style={styles.tips}>
        {shownTips.map(({ icon, label }) => (
          <View key={label} style={styles.tip}>
            <FigmaImage source={icon} resizeMode="contain" style={styles.tipIcon} />
            <Text style={styles.tipLabel}>{label}</Text>
          </View>
        ))}
      </View>
      <View style={styles.footer}>
        <AuthAgreementRow
          segments={agreementSegments}
          checked={agreementChecked}
          icon={iconSources?.agreementIcon}
          checkedIcon={iconSources?.agreementCheckedIcon}
          onToggle={onAgreementToggle}
        />
        <AccountPrimaryButton
          label={buttonLabel}
          width={s(630)}
          height={s(90)}
          style={styles.start}
          onPress={onStartPress}
        />
      </View>
    </ScrollView>
  );
}

/**
 * Content and footer both grow, so on a tall screen the footer takes the spare height and flex-end
 * pushes the agreement and the button to the bottom. When the parts are taller than the screen,
 * there is no spare height and the page scrolls instead.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: appPalette.white },
    content: {
      flexGrow: 1,
      alignItems: 'center',
      paddingTop: insets.top,
      paddingBottom: insets.bottom + s(64),
    },
    heading: {
      marginTop: s(60),
      fontSize: s(36),
      lineHeight: s(48),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.inkWarm,
    },
    subheading: {
      marginTop: s(14),
      fontSize: s(24),
      lineHeight: s(36),
      textAlign: 'center',
      color: appPalette.mutedCool,
    },
    frame: { width: s(420), height: s(520), marginTop: s(60) },
    tips: { width: s(630), flexDirection: 'row', marginTop: s(60) },
    tip: { flex: 1, alignItems: 'center' },
    tipIcon: { width: s(80), height: s(80) },
    tipLabel: {
      marginTop: s(16),
      fontSize: s(26),
      lineHeight: s(36),
      fontWeight: '500',
      color: appPalette.mutedWarm,
    },
    footer: {
      flexGrow: 1,
      maxWidth: s(630),
      justifyContent: 'flex-end',
      alignItems: 'center',
      marginTop: s(60),
    },
    start: { marginTop: s(30) },
  });
