/*
 * Shows the chosen garments as a row of removable thumbnails with a count above and a done button
 * beside them. The list belongs to the owner: a removal only reports the garment's key, and the
 * row changes once new items come in.
 */
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { SideScroller } from '../../../design/scroll/SideScroller';
import { PressArea } from '../../../design/touch/PressArea';
import { RemovableThumbnail } from '../../../widgets/outfit-picker/RemovableThumbnail';
import { garmentPicture, type Thumbnail } from '../../../widgets/outfit-picker/thumbnail';
import { MAX_OUTFIT_GARMENTS } from '../garmentLimits';

interface ChosenGarmentsProps {
  /**
   * Its length is the count shown. `MAX_OUTFIT_GARMENTS` is only printed here, so the limit must
   * be kept where garments are added.
   */
  items: readonly Thumbnail[];
  onRemovePress: (key: string) => void;
  onDonePress: () => void;
}

/** The foot of the tall drawer: all that is chosen, whatever category is shown above it. */
export function ChosenGarments({ items, onRemovePress, onDonePress }: ChosenGarmentsProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.panel}>
      <Text
        accessibilityLiveRegion="polite"
        style={styles.count}
      >{`已选择${items.length}/${MAX_OUTFIT_GARMENTS}件衣物`}</Text>
      <View style={styles.row}>
        <SideScroller contentContainerStyle={styles.tiles}>
          {items.map(({ key, label, uri }) => (
            <RemovableThumbnail
              key={key}
              look="drawer"
              label={label}
              image={garmentPicture(uri)}
              onRemovePress={() => onRemovePress(key)}
            />
          ))}
        </SideScroller>
        <PressArea style={styles.done} onPress={onDonePress}>
          <Text style={styles.doneLabel}>完成</Text>
        </PressArea>
      </View>
    </View>
  );
}

/**
 * The panel spans the window while its content keeps to the centred layout column. With a window
 * of 800, a column of 600 and s(46) equal to 30, each side is padded by 100 + 30 = 130. The bottom
 * padding is s(42) at least, and the inset takes over once it exceeds s(26): if s halves its
 * input, an inset of 34 gives max(21, 34 + 8) = 42.
 */
const createStyles = ({ s, insets, width, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    panel: {
      alignSelf: 'center',
      width,
      minHeight: s(260),
      gap: s(24),
      paddingTop: s(28),
      paddingBottom: Math.max(s(42), insets.bottom + s(16)),
      paddingHorizontal: (width - layoutWidth) / 2 + s(46),
      borderTopWidth: 1,
      borderColor: appPalette.fill,
      backgroundColor: appPalette.white,
    },
    count: { fontSize: s(24), lineHeight: s(34), color: appPalette.ink },
    row: { flexDirection: 'row', alignItems: 'center', gap: s(24), height: s(110) },
    tiles: { gap: s(10) },
    done: {
      minWidth: s(178),
      height: s(76),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(52),
      backgroundColor: appPalette.ink,
    },
    doneLabel: { fontSize: s(28), lineHeight: s(40), color: appPalette.white },
  });
