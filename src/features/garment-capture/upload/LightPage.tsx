/*
 * Lays out a white page with one scrolling column: title, subtitle and then the caller's content.
 * The background picture, header button and dock go to ScreenContainer apart from that column, so
 * they don't scroll with it. Whether a dock is given also decides how much room is left at the
 * column's end.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { ScreenContainer } from '../../../design/frame/ScreenContainer';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { sparkleIcon } from './glyphs';

interface LightPageProps {
  topBackground: ImageSource;
  title: string;
  subtitle: string;
  /** Stays in its place while the page scrolls. */
  headerButton?: ReactNode;
  /** Along the foot of the screen. */
  dock?: ReactNode;
  /**
   * Scroll together with the title, between side paddings of 30 units.
   */
  children: ReactNode;
}

/** The white page under everything but the camera's photo. */
export function LightPage({ topBackground, title, subtitle, headerButton, dock, children }: LightPageProps) {
  const { layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  // Taps persist when handled, so a button in the column works at the first tap while the keyboard
  // is open, instead of just closing it. The dock is tested against undefined, so null would still
  // get the larger padding.
  return (
    <ScreenContainer
      layoutWidth={layoutWidth}
      style={styles.page}
      outerChildren={<FigmaImage source={topBackground} resizeMode="stretch" style={styles.background} />}
      overlayChildren={
        <>
          {headerButton}
          {dock}
        </>
      }
    >
      {/* The dock stays under the keyboard. Above it, it would cover the field that is typed in. */}
      <KeyboardAvoidingView behavior="padding" style={styles.column}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, dock !== undefined && styles.aboveDock]}
        >
          <View style={styles.header}>
            <View style={styles.titleRow}>
              <FigmaImage source={sparkleIcon} style={styles.sparkle} />
              <Text role="heading" style={styles.title}>
                {title}
              </Text>
              <FigmaImage source={sparkleIcon} style={[styles.sparkle, styles.mirrored]} />
            </View>
            <Text style={styles.subtitle}>{subtitle}</Text>
          </View>
          {children}
        </ScrollView>
      </KeyboardAvoidingView>
    </ScreenContainer>
  );
}

/**
 * The padding of aboveDock replaces that of the content and isn't added to it: 150 units over the
 * inset, not 190. The header's minimum of 188 is just what single lines need, 90 + 52 + 10 + 36,
 * so a subtitle that wraps makes it grow.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    page: { backgroundColor: appPalette.white },
    column: { flex: 1 },
    background: { position: 'absolute', top: 0, width: '100%', height: s(176) },
    content: {
      paddingTop: insets.top + s(14),
      paddingBottom: insets.bottom + s(40),
      paddingHorizontal: s(30),
    },
    aboveDock: { paddingBottom: insets.bottom + s(150) },
    header: { minHeight: s(188), paddingTop: s(90), alignItems: 'center' },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: s(14) },
    sparkle: { width: s(42), height: s(34) },
    mirrored: { transform: [{ scaleX: -1 }] },
    title: { fontSize: s(38), lineHeight: s(52), fontWeight: '700', color: appPalette.ink },
    subtitle: { marginTop: s(10), fontSize: s(24), lineHeight: s(36), color: appPalette.mutedCool },
  });
