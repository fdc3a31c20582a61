/*
 * Shows a dialog with a scrolling list of closets as radio buttons, or a text in its place when
 * there are none, above a cancel and a confirm button. The choice isn't kept here: a press reports
 * the key through `onSelect`, and the mark moves when the parent passes a new `selectedKey` or new
 * `options`. The parent also runs the move itself and reports it back through `confirmBusy`, which
 * changes the confirm button.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { ScrollGroup } from '../../../design/scroll/ScrollGroup';
import { PressArea } from '../../../design/touch/PressArea';
import { DialogButtons } from '../../../widgets/dialogs/DialogButtons';
import { DialogCard } from '../../../widgets/dialogs/DialogCard';

/** A closet that garments can move to. */
export interface ClothesMoveOption {
  /**
   * Must be unique among the options: it identifies the row for React and is what `onSelect` gets.
   */
  key: string;
  label: string;
  /** Decides by itself; without it the row whose key is the selected one shows as chosen. */
  selected?: boolean;
}

interface ClothesMoveModalProps {
  visible: boolean;
  title?: string;
  message: string;
  options: ClothesMoveOption[];
  /**
   * Leave it out while nothing is chosen. It has no effect on an option that brings its own
   * `selected`.
   */
  selectedKey?: string;
  cancelLabel?: string;
  confirmLabel?: string;
  confirmBusyLabel?: string;
  /**
   * Takes the place of the whole list when `options` is empty.
   */
  emptyLabel?: string;
  /**
   * The parent decides this alone. Neither an empty list nor a missing choice disables the button
   * here, so both cases have to be covered by this flag.
   */
  confirmDisabled: boolean;
  /** A move is running. */
  confirmBusy: boolean;
  /**
   * Also called for the row that is already chosen; the press isn't filtered.
   */
  onSelect: (key: string) => void;
  /**
   * Cancel and backdrop presses are still passed on while a move is running, so the parent must be
   * ready for them then.
   */
  onCancelPress: () => void;
  onConfirmPress: () => void;
  onBackdropPress: () => void;
}

/** Picks the closet that the selected garments move to. */
export function ClothesMoveModal({
  visible,
  title = '移动到',
  message,
  options,
  selectedKey,
  cancelLabel = '取消',
  confirmLabel = '确定',
  confirmBusyLabel = '移动中...',
  emptyLabel = '暂无可移动的衣橱',
  confirmDisabled,
  confirmBusy,
  onSelect,
  onCancelPress,
  onConfirmPress,
  onBackdropPress,
}: ClothesMoveModalProps) {
  const styles = useStyles(createStyles);
  // The default for `selected` can use `key` because `key` is destructured before it. It applies
  // only when `selected` is undefined: with `selectedKey` 'a', the option { key: 'a', selected:
  // false } stays unchosen. Nothing here keeps two options from both being marked, so options that
  // set `selected` themselves must agree on one. While busy, the confirm button changes its label
  // and is disabled even if `confirmDisabled` is false, which keeps a second press from starting
  // the move again.
  return (
    <DialogCard
      label={title}
      visible={visible}
      height={560}
      maxWidth={560}
      background={wardrobeClothesAssets.modalStorageBackground}
      style={styles.card}
      onBackdropPress={onBackdropPress}
    >
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.message}>{message}</Text>
      <View style={styles.panel}>
        {options.length > 0 ? (
          <ScrollGroup role="radiogroup" aria-label={title}>
            <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.rows}>
              {options.map(({ key, label, selected = key === selectedKey }) => (
                <PressArea
                  key={key}
                  role="radio"
                  aria-checked={selected}
                  style={[styles.row, selected && styles.chosenRow]}
                  onPress={() => onSelect(key)}
                >
                  <Text numberOfLines={1} style={[styles.label, selected && styles.chosenLabel]}>
                    {label}
                  </Text>
                  <FigmaImage
                    source={
                      selected ? wardrobeClothesAssets.selectChecked : wardrobeClothesAssets.selectEmpty
                    }
                    style={styles.mark}
                  />
                </PressArea>
              ))}
            </ScrollView>
          </ScrollGroup>
        ) : (
          <Text style={styles.empty}>{emptyLabel}</Text>
        )}
      </View>
      <DialogButtons
        tone="plain"
        cancelLabel={cancelLabel}
        confirmLabel={confirmBusy ? confirmBusyLabel : confirmLabel}
        confirmDisabled={confirmDisabled || confirmBusy}
        onCancelPress={onCancelPress}
        onConfirmPress={onConfirmPress}
      />
    </DialogCard>
  );
}

/**
 * The panel takes the height that the title, the message and the buttons leave over, so a message
 * that wraps makes the list shorter and not the card taller. Rows need at least 84 units each,
 * with gaps of 16 and a padding of 18 at both ends: three of them come to 3 * 84 + 2 * 16 + 36 =
 * 320. The card's height of 560 is also given to `DialogCard` as a prop; change both together.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    // A fixed height: the rows scroll.
    card: { height: s(560), paddingTop: s(40), paddingBottom: s(34), paddingHorizontal: s(34) },
    title: {
      fontSize: s(34),
      lineHeight: s(46),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.ink,
    },
    message: {
      marginTop: s(10),
      marginBottom: s(24),
      fontSize: s(26),
      lineHeight: s(36),
      fontWeight: '500',
      textAlign: 'center',
      color: appPalette.mutedWarm,
    },
    panel: {
      flex: 1,
      justifyContent: 'center',
      marginBottom: s(28),
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: appPalette.fill,
      borderRadius: s(22),
      backgroundColor: 'rgba(255,255,255,0.92)',
    },
    rows: { gap: s(16), padding: s(18) },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: s(84),
      paddingHorizontal: s(24),
      borderWidth: 1,
      borderColor: appPalette.fill,
      borderRadius: s(18),
      backgroundColor: appPalette.white,
    },
    chosenRow: { borderColor: 'rgba(234,160,77,0.32)', backgroundColor: 'rgba(234,160,77,0.12)' },
    label: { flex: 1, fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.inkWarm },
    chosenLabel: { fontWeight: '700', color: appPalette.ink },
    mark: { width: s(34), height: s(34), marginLeft: s(16) },
    empty: { fontSize: s(26), lineHeight: s(36), textAlign: 'center', color: appPalette.hintLight },
  });
