/*
 * Shows a height and a weight slider inside the common step page. The parent owns both values as
 * text; each section parses its text into a number, shows it rounded and passes the slider's new
 * text up unchanged. While `submitting` is set, the next button is disabled, dimmed and shows
 * dots.
 */
import { StyleSheet, Text, View } from 'react-native';
import { onboardingAssets } from '../../../assets/figma/onboarding/onboardingAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { ErrorText } from '../../../design/form/ErrorText';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { MetricSlider } from './MetricSlider';
import { heightRange, type MetricRange, parseMetricValue, weightRange } from './metricRange';
import { StepFooter } from './StepFooter';
import { StepPage } from './StepPage';
import { stepPictures } from './stepLook';

/**
 * The common step pictures plus the three that the sliders need. `iconSources` uses the same keys,
 * so a caller can replace a single picture.
 */
type PictureKey = keyof typeof stepPictures | 'heightScale' | 'weightScale' | 'indicator';

/**
 * One track picture serves both sliders by default, yet each slider has its own key, so a caller
 * can replace the ruler for weight and leave the one for height.
 */
const { scaleTrack, indicator } = onboardingAssets.metrics;
const pictures: Record<PictureKey, ImageSource> = {
  ...stepPictures,
  heightScale: scaleTrack,
  weightScale: scaleTrack,
  indicator,
};

interface OnboardingBodyMetricsScreenProps {
  title?: string;
  subtitle?: string;
  progressLabel?: string;
  heightLabel?: string;
  weightLabel?: string;
  heightUnit?: string;
  weightUnit?: string;
  heightValue: string;
  weightValue: string;
  submitting: boolean;
  /**
   * Shown below the height slider, apart from the weight error, so both can stand at once.
   */
  heightErrorText: string | null;
  weightErrorText: string | null;
  iconSources?: Partial<Record<PictureKey, ImageSource>>;
  onBackPress: () => void;
  onHeightChange: (text: string) => void;
  onWeightChange: (text: string) => void;
  onNextPress: () => void;
}

/** The third question: how tall and how heavy are you. */
export function OnboardingBodyMetricsScreen({
  title = '请选择身高和体重',
  subtitle = '请左右滑动设置',
  progressLabel = '3 / 3步引导',
  heightLabel = '身高',
  weightLabel = '体重',
  heightUnit = 'cm',
  weightUnit = 'kg',
  heightValue,
  weightValue,
  submitting,
  heightErrorText,
  weightErrorText,
  iconSources,
  onBackPress,
  onHeightChange,
  onWeightChange,
  onNextPress,
}: OnboardingBodyMetricsScreenProps) {
  const styles = useStyles(createStyles);
  // The caller's pictures are spread last and win over the defaults. A key that is present but
  // undefined would win as well, so leave a key out to keep its default.
  const icons = { ...pictures, ...iconSources };
  // The progress is set by hand to match the default label, 3 of 3 giving 1. A caller that changes
  // `progressLabel` doesn't move it.
  return (
    <StepPage
      title={title}
      subtitle={subtitle}
      progressLabel={progressLabel}
      progress={1}
      icons={icons}
      onBackPress={onBackPress}
      footer={
        <StepFooter
          icons={icons}
          nextDisabled={submitting}
          nextStyle={submitting && styles.busy}
          onBackPress={onBackPress}
          onNextPress={onNextPress}
        >
          {submitting && <Text style={styles.busyText}>...</Text>}
        </StepFooter>
      }
    >
      <MetricSection
        label={heightLabel}
        unit={heightUnit}
        text={heightValue}
        range={heightRange}
        errorText={heightErrorText}
        scale={icons.heightScale}
        indicator={icons.indicator}
        onChange={onHeightChange}
      />
      <MetricSection
        label={weightLabel}
        unit={weightUnit}
        text={weightValue}
        range={weightRange}
        errorText={weightErrorText}
        scale={icons.weightScale}
        indicator={icons.indicator}
        onChange={onWeightChange}
      />
    </StepPage>
  );
}

interface MetricSectionProps {
  label: string;
  unit: string;
  text: string;
  range: MetricRange;
  errorText: string | null | undefined;
  scale: ImageSource;
  indicator: ImageSource;
  onChange: (text: string) => void;
}

function MetricSection({
  label,
  unit,
  text,
  range,
  errorText,
  scale,
  indicator,
  onChange,
}: MetricSectionProps) {
  const styles = useStyles(createStyles);
  // The slider gets the unrounded number for the marker's place, while the text above it rounds.
  // Parsing on each render means there is no second copy of the value to keep in step with the
  // parent.
  const value = parseMetricValue(text, range);
  return (
    <View style={styles.section}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.valueRow}>
        <Text style={styles.value}>{Math.round(value)}</Text>
        <Text style={styles.unit}>{unit}</Text>
      </View>
      <MetricSlider
        label={label}
        value={value}
        range={range}
        trackSource={scale}
        indicatorSource={indicator}
        onChange={onChange}
      />
      <ErrorText text={errorText} style={styles.error} />
    </View>
  );
}

/**
 * Tabular figures give each digit the same width, so the unit beside the number doesn't jitter
 * while the slider runs through numbers of equal length.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    section: { marginTop: s(64) },
    label: { fontSize: s(30), lineHeight: s(42), fontWeight: '600', color: appPalette.inkPlum },
    valueRow: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'center',
      marginTop: s(8),
      marginBottom: s(28),
    },
    value: {
      minWidth: s(120),
      fontSize: s(76),
      lineHeight: s(92),
      fontWeight: '700',
      fontVariant: ['tabular-nums'],
      color: appPalette.inkPlum,
      textAlign: 'right',
    },
    unit: {
      marginLeft: s(10),
      marginBottom: s(14),
      fontSize: s(30),
      lineHeight: s(42),
      color: appPalette.mutedWarm,
    },
    error: { marginTop: s(14) },
    busy: { opacity: 0.55 },
    busyText: { fontSize: s(36), lineHeight: s(44), fontWeight: '700', color: appPalette.white },
  });
