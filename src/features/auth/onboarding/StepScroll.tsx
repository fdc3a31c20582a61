/*
 * Puts the children in a scroll view over the step gradient, with room for the screen's insets.
 * The gradient lies outside the scroll view, so it stays still while the content moves.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { GradientView } from '../../../design/gradient/GradientView';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { stepGround } from './stepLook';

/** The page under a step. It scrolls where the screen is too short. */
export function StepScroll({ children }: { children: ReactNode }) {
  const styles = useStyles(createStyles);
  return (
    <GradientView colors={stepGround} style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </GradientView>
  );
}

/**
 * flexGrow makes the content at least as tall as the view, which gives the footer of StepPage
 * spare height to grow into.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1 },
    content: {
      flexGrow: 1,
      paddingTop: insets.top + s(20),
      paddingBottom: insets.bottom + s(40),
      paddingHorizontal: s(42),
    },
  });
