/*
 * Shows a sample notice, three reasons to allow notices and the buttons that answer. The screen
 * asks for no permission itself: the next button calls `onEnablePress` and the rest is up to the
 * parent. The skip button at the top and the quiet one at the bottom share `onSkipPress`, so both
 * ways of declining end alike.
 */
import { StyleSheet, Text, View } from 'react-native';
import { onboardingAssets } from '../../../assets/figma/onboarding/onboardingAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { cardShadow } from '../../../design/shadow/cardShadow';
import { FurtherStepPage } from './FurtherStepPage';
import { LaterButton } from './LaterButton';
import { StepFooter } from './StepFooter';
import { stepPictures } from './stepLook';

const { logo, daily, wardrobe, style } = onboardingAssets.notification;
/**
 * `satisfies` checks that each entry is a picture but keeps the exact keys, which the type of
 * `iconSources` and the lookup by feature key depend on. Annotated as a plain `Record<string,
 * ImageSource>`, a misspelt key would pass.
 */
const pictures = { ...stepPictures, logo, daily, wardrobe, style } satisfies Record<string, ImageSource>;

/**
 * Each `key` does two jobs: it picks the picture out of `icons` and is the React key of the row,
 * so it must be unique. `as const` keeps it a literal, which lets the compiler match it against
 * the picture names. The order here is the order on the screen.
 */
const features = [
  { key: 'daily', title: '日常着装建议', text: '根据天气获取个性化服装建议' },
  { key: 'wardrobe', title: '衣柜小贴士', text: '通过服装组合和风格建议优化您的衣柜' },
  { key: 'style', title: '风格发展', text: '跟踪您的衣柜统计数据并改进您的风格' },
] as const;

interface OnboardingNotificationScreenProps {
  heroText?: string;
  skipLabel?: string;
  progressLabel?: string;
  iconSources?: Partial<Record<keyof typeof pictures, ImageSource>>;
  onBackPress: () => void;
  onEnablePress: () => void;
  onSkipPress: () => void;
}

/** Presents what a daily notice would bring. */
export function OnboardingNotificationScreen({
  heroText = '您的新服装建议已准备好！看看今日穿搭 👗 ✨',
  skipLabel = '稍后设置直接进入',
  progressLabel = '5 / 6步引导',
  iconSources,
  onBackPress,
  onEnablePress,
  onSkipPress,
}: OnboardingNotificationScreenProps) {
  const styles = useStyles(createStyles);
  const icons = { ...pictures, ...iconSources };
  return (
    <FurtherStepPage progressLabel={progressLabel} titleStar={icons.titleStar} onSkipPress={onSkipPress}>
      <View style={styles.hero}>
        <FigmaImage source={icons.logo} resizeMode="contain" style={styles.logo} />
        <Text style={styles.heroText}>{heroText}</Text>
      </View>
      <View style={styles.features}>
        {features.map(({ key, title, text }) => (
          <View key={key} style={styles.feature}>
            <FigmaImage source={icons[key]} resizeMode="contain" style={styles.icon} />
            <View style={styles.texts}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.text}>{text}</Text>
            </View>
          </View>
        ))}
      </View>
      <View style={styles.footer}>
        <StepFooter
          icons={icons}
          nextStyle={styles.next}
          onBackPress={onBackPress}
          onNextPress={onEnablePress}
        />
        <LaterButton label={skipLabel} onPress={onSkipPress} />
      </View>
    </FurtherStepPage>
  );
}

/**
 * With no grow and no shrink, `next` stays at 426 design units along its container's main axis,
 * whatever room is left. The footer does grow and sets its content at the end, so spare height
 * goes above the buttons and not below them.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    hero: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(26),
      marginTop: s(72),
      padding: s(30),
      borderRadius: s(36),
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'high'),
    },
    logo: { width: s(98), height: s(98) },
    heroText: { flex: 1, fontSize: s(30), lineHeight: s(46), fontWeight: '600', color: appPalette.inkPlum },
    features: { gap: s(48), marginTop: s(72), paddingHorizontal: s(16) },
    feature: { flexDirection: 'row', alignItems: 'center', gap: s(26) },
    icon: { width: s(80), height: s(80) },
    texts: { flex: 1 },
    title: { fontSize: s(32), lineHeight: s(44), fontWeight: '700', color: appPalette.inkPlum },
    text: { marginTop: s(6), fontSize: s(26), lineHeight: s(38), color: appPalette.mutedWarm },
    footer: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', paddingTop: s(48) },
    next: { flexGrow: 0, flexShrink: 0, flexBasis: s(426) },
  });
