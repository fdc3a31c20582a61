/*
 * Animates a sheet between its place at the foot of the screen and a place `distance` below it. A
 * change of `visible` starts a slide of one animated fraction, and the sheet's offset is that
 * fraction times the distance. The overlay gets the same `visible`, together with the time that
 * the slide out takes.
 */
import { type ReactNode, useEffect } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, useAnimatedValue, type ViewStyle } from 'react-native';
import { ModalOverlay } from '../../design/frame/ModalOverlay';
import { nativeDriver } from '../../design/motion/nativeDriver';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';

interface SlideUpSheetProps {
  /** For screen readers. */
  label: string;
  visible: boolean;
  /** How far it slides, in points: at least its own height. */
  distance: number;
  backdropColor?: string;
  style?: StyleProp<ViewStyle>;
  onBackdropPress: () => void;
  children: ReactNode;
}

/**
 * In milliseconds. The slide and the overlay share it, so that the overlay can reckon with the
 * whole way down.
 */
const CLOSING_TIME = 250;

/** A white sheet that slides up from the foot of the screen. */
export function SlideUpSheet({
  label,
  visible,
  distance,
  backdropColor,
  style,
  onBackdropPress,
  children,
}: SlideUpSheetProps) {
  const styles = useStyles(createStyles);
  // 1 is fully down and 0 is fully up. Starting at 1 lets a sheet that is mounted visible slide in
  // as well.
  const hidden = useAnimatedValue(1);

  useEffect(() => {
    const slide = Animated.timing(hidden, {
      toValue: visible ? 0 : 1,
      duration: visible ? 300 : CLOSING_TIME,
      easing: visible ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic),
      useNativeDriver: nativeDriver,
    });
    // A change of `visible` halfway stops this slide, and the next one starts from where the sheet
    // then is.
    slide.start();
    return () => slide.stop();
  }, [visible, hidden]);

  // With a distance of 600 and a fraction of 0.5, the sheet stands 300 points below its place. A
  // new distance takes effect without another slide.
  const translateY = Animated.multiply(hidden, distance);
  return (
    <ModalOverlay
      label={label}
      visible={visible}
      backdropColor={backdropColor}
      atFoot
      closingTime={CLOSING_TIME}
      onBackdropPress={onBackdropPress}
    >
      <Animated.View style={[styles.sheet, style, { transform: [{ translateY }] }]}>{children}</Animated.View>
    </ModalOverlay>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    sheet: {
      width: '100%',
      borderTopLeftRadius: s(32),
      borderTopRightRadius: s(32),
      backgroundColor: appPalette.white,
    },
  });
