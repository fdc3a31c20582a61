/*
 * Shows a scannable picture in a decorated frame below a heading, with a back button as the one
 * action. The pictures come from iconSources or the bundled set and are drawn as given, without
 * any scan state being tracked here. They are stacked in source order: the backgrounds lie under
 * the header, and the overlay lies on top of the code.
 */
import { StyleSheet, Text, View } from 'react-native';
import { authAssets } from '../../../assets/figma/auth/authAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { ScreenHeader } from '../../../design/frame/ScreenHeader';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

interface AuthScanLoginScreenProps {
  title?: string;
  heading?: string;
  iconSources?: Partial<Record<keyof typeof authAssets.scan, ImageSource>>;
  onBackPress: () => void;
}

/** Shows a code for another device to scan. */
export function AuthScanLoginScreen({
  title = '扫码登录',
  heading = '请用其他设备扫码登录',
  iconSources,
  onBackPress,
}: AuthScanLoginScreenProps) {
  const styles = useStyles(createStyles);
  const icons = { ...authAssets.scan, ...iconSources };
  // Lets a picture fill its box even if the proportions differ; the second property does the same
  // for SVG content. The code itself uses contain instead, so its squares aren't distorted.
  const stretched = { resizeMode: 'stretch', svgPreserveAspectRatio: 'none' } as const;

  return (
    <View style={styles.screen}>
      <FigmaImage {...stretched} source={icons.background} style={pictureFill} />
      <FigmaImage {...stretched} source={icons.topBackground} style={styles.topBackground} />
      <ScreenHeader title={title} backIcon={icons.backIcon} onBackPress={onBackPress} />
      <Text role="heading" style={styles.heading}>
        {heading}
      </Text>
      <View style={styles.code}>
        <FigmaImage {...stretched} source={icons.qrBorder} style={pictureFill} />
        <FigmaImage source={icons.qr} resizeMode="contain" style={styles.qr} />
        <FigmaImage {...stretched} source={icons.overlay} style={styles.overlay} />
      </View>
    </View>
  );
}

/**
 * The overlay covers the same columns as the code: 14% on the left plus 72% leaves 14% on the
 * right. Its top of 171 and height of 189 end at 360 of the 470 box. In topBackground, height must
 * follow the spread so that it wins over a height in pictureFill.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    screen: { flex: 1, alignItems: 'center', paddingTop: insets.top, backgroundColor: appPalette.white },
    topBackground: { ...pictureFill, height: s(176) },
    heading: {
      marginTop: s(120),
      marginBottom: s(60),
      fontSize: s(32),
      lineHeight: s(44),
      fontWeight: '700',
      color: appPalette.inkWarm,
    },
    code: { width: s(470), height: s(470), alignItems: 'center', justifyContent: 'center' },
    qr: { width: '72%', height: '72%' },
    overlay: { position: 'absolute', top: s(171), left: '14%', width: '72%', height: s(189) },
  });
