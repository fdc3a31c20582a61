/*
 * Shows how far the avatar has come: a ring with the percentage beside a status title, a bar and a
 * line of detail. It runs no timer and asks for nothing; the numbers and texts arrive as props,
 * and new ones redraw it. Leaving is reported through `onBackPress`. The whole view stands on a
 * dark gradient, so the header and texts are given light colours.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LightStatusBar } from '../../../design/frame/LightStatusBar';
import { GradientView } from '../../../design/gradient/GradientView';
import { announced } from '../../../design/notice/announced';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { FlowHeader } from './FlowHeader';

/** The accent, light enough for the dark ground. */
const LILAC = '#B9A6FF';

interface ProgressViewProps {
  /**
   * Expected between 0 and 100, because it goes unchanged into four places: the ring's text, the
   * accessibility value, the bar's width and the progress line. For example, 42 gives `42%` in the
   * ring and fills 42% of the track. Rounding and limiting are up to the caller.
   */
  percent: number;
  title: string;
  detail: string;
  onBackPress: () => void;
}

/**
 * The two glows come before the content, so they are painted beneath it. The ring is one
 * accessible element with the progress role, while the title next to it carries the announcement
 * props, so a change of title can be spoken apart from the number.
 */
export function ProgressView({ percent, title, detail, onBackPress }: ProgressViewProps) {
  const styles = useStyles(createStyles);
  return (
    <GradientView colors={['#1D1838', appPalette.ink, '#161A2E']} to="bottom right" style={styles.view}>
      <LightStatusBar />
      <View style={[styles.glow, styles.upperGlow]} />
      <View style={[styles.glow, styles.lowerGlow]} />
      <FlowHeader
        title="生成数字形象"
        color={appPalette.white}
        onBackPress={onBackPress}
        onInfoPress={undefined}
      />
      <View style={styles.row}>
        <View
          accessible
          role="progressbar"
          aria-label="生成进度"
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={percent}
          style={styles.ring}
        >
          <Text style={styles.percent}>
            {percent}
            <Text style={styles.percentSign}>%</Text>
          </Text>
          <View style={styles.dot} />
          <View style={[styles.dot, styles.smallDot]} />
        </View>
        <View role="status" style={styles.status}>
          <Text {...announced} style={styles.title}>
            {title}
          </Text>
          <View style={styles.track}>
            <View style={[styles.fill, { width: `${percent}%` }]} />
          </View>
          <View style={styles.details}>
            <Text style={[styles.detail, styles.accent]}>{`进度 ${percent}%`}</Text>
            <Text style={styles.detail}>{detail}</Text>
          </View>
        </View>
      </View>
    </GradientView>
  );
}

/**
 * `glow` builds a `boxShadow` string of horizontal shift, vertical shift, blur, spread and colour.
 * The sign of the shift has to point back into the screen: 340 moves the left circle's shadow to
 * the right, and -320 moves the right circle's shadow to the left.
 */
const createStyles = ({ s, insets }: ScreenScale) => {
  // Only the shadow is seen: the circle itself lies outside the screen.
  const glow = (shift: number, color: string) => `${s(shift)}px 0px ${s(260)}px ${s(60)}px ${color}`;
  // Each glow circle is 420 wide and starts 430 beyond its edge, so it ends 10 units outside the
  // screen. `smallDot` is applied on top of `dot` and overrides its corner: the ring's inner width
  // is 128 - 2 × 5 = 118, so a `right` of 126 puts the dot just past the left side, and a `top` of
  // 112 sets it near the bottom. Scaling by 0.65 shrinks it from 14 to about 9 units.
  return StyleSheet.create({
    view: { flex: 1, overflow: 'hidden' },
    glow: {
      position: 'absolute',
      width: s(420),
      height: s(420),
      borderRadius: s(210),
      pointerEvents: 'none',
    },
    upperGlow: { top: s(220), left: -s(430), boxShadow: glow(340, 'rgba(109,75,249,0.38)') },
    lowerGlow: { bottom: s(160), right: -s(430), boxShadow: glow(-320, 'rgba(75,141,249,0.24)') },
    row: {
      position: 'absolute',
      top: insets.top + s(775),
      left: s(130),
      right: s(86),
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(40),
    },
    ring: {
      width: s(128),
      height: s(128),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(64),
      borderWidth: s(5),
      borderColor: LILAC,
    },
    percent: { fontSize: s(40), lineHeight: s(52), fontWeight: '700', color: appPalette.white },
    percentSign: { fontSize: s(20), fontWeight: '400' },
    dot: {
      position: 'absolute',
      top: -s(14),
      right: -s(12),
      width: s(14),
      height: s(14),
      borderRadius: s(7),
      backgroundColor: LILAC,
    },
    smallDot: { top: s(112), right: s(126), transform: [{ scale: 0.65 }] },
    status: { flex: 1, gap: s(16) },
    title: { fontSize: s(30), lineHeight: s(42), fontWeight: '600', color: appPalette.white },
    track: { height: s(10), borderRadius: s(5), backgroundColor: 'rgba(255,255,255,0.16)' },
    fill: { height: '100%', borderRadius: s(5), backgroundColor: LILAC },
    details: { flexDirection: 'row', flexWrap: 'wrap', columnGap: s(14) },
    detail: { flexShrink: 1, fontSize: s(22), lineHeight: s(32), color: 'rgba(255,255,255,0.64)' },
    accent: { color: LILAC },
  });
};
