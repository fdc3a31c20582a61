/*
 * Draws a floating card of pressable rows, with a separate backdrop that catches presses beside
 * it. The card works both as a list of commands and as a choice, depending on whether its rows
 * carry a `selected` value. It neither opens nor closes itself: the parent mounts card and
 * backdrop, places the card, and acts on the key or the dismissal it receives.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { cardShadow } from '../../design/shadow/cardShadow';
import { Backdrop } from '../../design/touch/Backdrop';
import { PressArea } from '../../design/touch/PressArea';
import { useLayerFocus } from '../../design/touch/useLayerFocus';
import { detailColors } from './detailColors';

interface MenuRow<Key> {
  /**
   * The key type is inferred from the rows, so the press handler receives the same union of
   * literals and not a plain string.
   */
  key: Key;
  label: string;
  icon: ReactNode;
  color: string;
  /** For a menu that is a choice. */
  selected?: boolean;
}

interface DropMenuProps<Key> {
  /** For screen readers. */
  label: string;
  /**
   * The first row receives the layer's focus ref; with an empty list the ref is attached to
   * nothing.
   */
  rows: readonly MenuRow<Key>[];
  /** In points. */
  rowHeight: number;
  /** Places the card. */
  style: StyleProp<ViewStyle>;
  onRowPress: (key: Key) => void;
}

/** The card of the status menu and of the more-menu. */
export function DropMenu<Key extends string>({
  label,
  rows,
  rowHeight,
  style,
  onRowPress,
}: DropMenuProps<Key>) {
  const styles = useStyles(createStyles);
  // Goes to row 0 alone, so the focus has one target however many rows there are.
  const first = useLayerFocus();
  // `selected` has three states: undefined makes a row a menu item, while true and false both make
  // it a radio. Passing false for a plain command would therefore announce it wrongly.
  return (
    <View role="menu" aria-label={label} style={[styles.card, style]}>
      {rows.map(({ key, label, icon, color, selected }, index) => (
        <PressArea
          key={key}
          ref={index === 0 ? first : undefined}
          role={selected === undefined ? 'menuitem' : 'radio'}
          aria-checked={selected}
          style={[
            styles.row,
            { minHeight: rowHeight },
            index > 0 && styles.divided,
            selected && styles.tinted,
          ]}
          pressedStyle={styles.tinted}
          onPress={() => onRowPress(key)}
        >
          <View style={styles.icon}>{icon}</View>
          <Text numberOfLines={1} style={[styles.label, { color }]}>
            {label}
          </Text>
        </PressArea>
      ))}
    </View>
  );
}

/** Lies beneath an open menu and takes the presses beside it. */
export function MenuBackdrop({ onPress }: { onPress: () => void }) {
  return <Backdrop label="关闭菜单" onPress={onPress} />;
}

/**
 * A row shares one tint for being chosen and being pressed. The card clips its rows, so the tint
 * cannot spill over corners that the caller's `style` may round; that style comes last and wins
 * over the card's own values.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      position: 'absolute',
      overflow: 'hidden',
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'high'),
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: s(20), paddingHorizontal: s(32) },
    divided: { borderTopWidth: 1, borderTopColor: detailColors.divider },
    tinted: { backgroundColor: detailColors.tint },
    icon: { width: s(28), alignItems: 'center' },
    label: { flex: 1, fontSize: s(28), lineHeight: s(40) },
  });
