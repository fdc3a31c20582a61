/*
 * Provides the frame for pages made of cards, and the card itself. CardPage scrolls the header
 * together with its children, which it spaces evenly, so cards need no outer margins of their own.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '../../assets/imageSource';
import { ScreenHeader } from '../../design/frame/ScreenHeader';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { cardShadow } from '../../design/shadow/cardShadow';

interface CardPageProps {
  title: string;
  backIcon: ImageSource;
  onBackPress: () => void;
  children: ReactNode;
}

/** A scrolling page of white cards under a title. */
export function CardPage({ title, backIcon, onBackPress, children }: CardPageProps) {
  // With "handled", a tap on a button while the keyboard is open reaches the button instead of
  // only closing the keyboard.
  const styles = useStyles(createStyles);
  return (
    <View style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
        <ScreenHeader title={title} backIcon={backIcon} onBackPress={onBackPress} />
        <View style={styles.cards}>{children}</View>
      </ScrollView>
    </View>
  );
}

/**
 * The caller's style comes last and so wins over the card's. The card has no vertical padding: its
 * content brings its own.
 */
export function Card({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return <View style={[useStyles(createStyles).card, style]}>{children}</View>;
}

/**
 * The top inset pads the fixed page, so scrolled content stays below it. The bottom inset is
 * inside the scrolled content, so the last card can be scrolled clear of it.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1, paddingTop: insets.top + s(12), backgroundColor: appPalette.baseLight },
    cards: { gap: s(24), paddingTop: s(24), paddingHorizontal: s(30), paddingBottom: insets.bottom + s(48) },
    card: {
      paddingHorizontal: s(30),
      borderRadius: s(28),
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'low'),
    },
  });
