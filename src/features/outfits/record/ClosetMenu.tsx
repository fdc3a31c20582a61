/*
 * Shows a menu of closets of which one can be marked as chosen. The entries come from the caller,
 * and a press hands back the closet itself. While there are no closets, a single entry stands for
 * all of them and hands back undefined.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { WardrobeCloset } from '../../../services/api/wardrobe';

interface ClosetMenuProps {
  visible: boolean;
  closets: readonly WardrobeCloset[];
  chosenId: number | undefined;
  /**
   * Doesn't close the menu by itself: onClose comes from the backdrop alone, so the caller closes
   * the menu on a choice.
   */
  onChoose: (closet: WardrobeCloset | undefined) => void;
  onClose: () => void;
}

/** With no closet chosen, the garments of all closets show under "我的衣橱". */
export const closetName = (closet: WardrobeCloset | undefined) => closet?.name || '我的衣橱';

/** Hangs under the closet pill. */
export function ClosetMenu({ visible, closets, chosenId, onChoose, onClose }: ClosetMenuProps) {
  const styles = useStyles(createStyles);
  // An empty list becomes one undefined entry, so the menu is never blank. Its React key is 0, and
  // it counts as checked while chosenId is undefined too.
  const entries = closets.length > 0 ? closets : [undefined];
  // The dividing line belongs to the top of an entry, so the first one has none.
  return (
    <ModalOverlay
      label="选择衣橱"
      visible={visible}
      backdropColor="transparent"
      fadesContent
      onBackdropPress={onClose}
    >
      <View role="radiogroup" style={styles.menu}>
        <ScrollView style={styles.list}>
          {entries.map((closet, index) => (
            <PressArea
              key={closet?.id ?? 0}
              role="radio"
              aria-checked={closet?.id === chosenId}
              style={[styles.entry, index > 0 && styles.divided]}
              onPress={() => onChoose(closet)}
            >
              <Text numberOfLines={1} style={[styles.name, closet?.id === chosenId && styles.chosen]}>
                {closetName(closet)}
              </Text>
            </PressArea>
          ))}
        </ScrollView>
      </View>
    </ModalOverlay>
  );
}

/**
 * The left edge is measured from the centred layout, not from the window: with a width of 800, a
 * layout of 400 and s(128) at 64 it is 200 + 64 = 264. The list is at most s(198) high, which is
 * three entries of s(66); further ones scroll.
 */
const createStyles = ({ s, insets, width, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    menu: {
      position: 'absolute',
      top: insets.top + s(204),
      left: (width - layoutWidth) / 2 + s(128),
      width: s(240),
      overflow: 'hidden',
      borderRadius: s(32),
      backgroundColor: 'rgba(255,255,255,0.96)',
      boxShadow: `0px ${s(8)}px ${s(28)}px rgba(15,14,17,0.14)`,
    },
    list: { maxHeight: s(198) },
    entry: { minHeight: s(66), justifyContent: 'center', paddingHorizontal: s(24) },
    divided: { borderTopWidth: 1, borderColor: appPalette.fill },
    name: { fontSize: s(24), lineHeight: s(34), textAlign: 'center', color: appPalette.ink },
    chosen: { color: appPalette.violet },
  });
