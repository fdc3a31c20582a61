/*
 * Shows a guide page without movement: three tilted list cards, a title, a subtitle and a button
 * that calls onNextPress at the first press. The background picture lies outside the ScrollView
 * and stays in place while the rest scrolls over it. The skip control is placed by itself instead
 * of through GuideHeader, and scrolls with the content.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { authAssets } from '../../../assets/figma/auth/authAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { AccountPrimaryButton } from '../../../design/form/AccountPrimaryButton';
import { GradientView } from '../../../design/gradient/GradientView';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { GuideListCard } from './GuideListCard';
import { SkipControl, type SkipProps } from './SkipControl';

type PictureKey = 'background' | 'listIcon1' | 'listIcon2' | 'listIcon3' | 'indicator';

/**
 * From top to bottom. A negative angle tilts a card anticlockwise, a positive one clockwise. `as
 * const` keeps the icon names as literals, without which they could not index `iconSources`.
 */
const cards = [
  { icon: 'listIcon1', tint: '#FFF0D3', rotate: '-6.23deg' },
  { icon: 'listIcon2', tint: '#F4E9FF', rotate: '-2.3deg' },
  { icon: 'listIcon3', tint: '#F5F5F5', rotate: '3.83deg' },
] as const;

interface AuthGuideThreeScreenProps extends SkipProps {
  title?: string;
  subtitle?: string;
  buttonLabel?: string;
  /** All but the background are drawn only when given. */
  iconSources?: Partial<Record<PictureKey, ImageSource>>;
  onNextPress: () => void;
}

/**
 * `iconSources` defaults to an empty object because its keys are read directly. A background that
 * is missing or undefined falls back to the built-in picture.
 */
export function AuthGuideThreeScreen({
  title = '收纳整理，告别衣物杂乱',
  subtitle = '智能归类，一键解锁整洁衣橱',
  buttonLabel = '进入体验',
  iconSources = {},
  onNextPress,
  ...skip
}: AuthGuideThreeScreenProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <GradientView colors={[appPalette.baseWarm, '#FFFBF7', appPalette.white]} style={styles.page}>
      <FigmaImage
        source={iconSources.background ?? authAssets.guide.background}
        resizeMode="cover"
        style={styles.background}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <SkipControl {...skip} margin={10} style={styles.skip} />
        <View style={styles.list}>
          {cards.map(({ icon, tint, rotate }) => (
            <GuideListCard key={icon} icon={iconSources[icon]} iconBackground={tint} rotate={rotate} />
          ))}
        </View>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
        <FigmaImage source={iconSources.indicator} resizeMode="contain" style={styles.indicator} />
        <AccountPrimaryButton
          label={buttonLabel}
          width={s(360)}
          height={s(90)}
          style={styles.button}
          series="guides"
          onPress={onNextPress}
        />
      </ScrollView>
    </GradientView>
  );
}

/**
 * The background is placed from the screen's edge, so half of the space beside the layout is added
 * first: with a width of 800 and a layoutWidth of 400 it starts at 200 + s(47), and with equal
 * widths at s(47). Its radius of 311 is just over half of 621, which makes it a circle. The list
 * comes after the skip control and its top padding reaches up to the same area, so `zIndex` keeps
 * the control above it and open to presses.
 */
const createStyles = ({ s, insets, width, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1 },
    background: {
      position: 'absolute',
      left: (width - layoutWidth) / 2 + s(47),
      top: s(165),
      width: s(621),
      height: s(621),
      borderRadius: s(311),
    },
    content: { flexGrow: 1, alignItems: 'center' },
    skip: { position: 'absolute', top: s(88), right: s(20), zIndex: 1 },
    list: { width: s(606), alignItems: 'center', gap: s(40), paddingTop: insets.top + s(190) },
    title: {
      marginTop: s(60),
      fontSize: s(44),
      lineHeight: s(60),
      fontWeight: '700',
      color: appPalette.inkPlum,
      textAlign: 'center',
    },
    subtitle: {
      marginTop: s(20),
      fontSize: s(28),
      lineHeight: s(40),
      color: appPalette.mutedWarm,
      textAlign: 'center',
    },
    indicator: { width: s(91), height: s(12), marginTop: s(30) },
    button: { marginBottom: insets.bottom + s(60) },
  });
