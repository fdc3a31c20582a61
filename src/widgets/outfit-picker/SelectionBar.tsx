/*
 * Lays a bar over the bottom of its parent with a count, a sideways scrolling row of thumbnails
 * and a confirm button beside it. The parent owns the selection: a cross reports the key of its
 * item, and the count and the row follow from the next items passed in. With no items the bar
 * stays and counts 0.
 */
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { SideScroller } from '../../design/scroll/SideScroller';
import { PressArea } from '../../design/touch/PressArea';
import { useLeavingTapGuard } from '../../design/touch/useTapGuard';
import { RemovableThumbnail } from './RemovableThumbnail';
import type { Thumbnail } from './thumbnail';

interface SelectionBarProps {
  /** What is counted: "件衣物", "套穿搭". */
  unit: string;
  /**
   * Keys must be unique: they tell the thumbnails apart between renders and are what onRemovePress
   * hands back.
   */
  items: readonly Thumbnail[];
  /** In design units. */
  sideInset: number;
  /**
   * In design units, and a minimum only: a longer label can widen the button.
   */
  confirmWidth: number;
  confirmLabel?: string;
  /**
   * Not derived from items, so a caller that wants no empty selection confirmed has to set it.
   */
  confirmDisabled?: boolean;
  onRemovePress: (key: string) => void;
  onConfirmPress: () => void;
}

/**
 * The bar takes its own height from this too, so room reserved with it matches what is drawn. The
 * bottom inset is added unscaled. Of the 256 units, 21 + 34 + 16 + 130 = 201 go to the top
 * padding, count, gap and row, which leaves 55 below the row.
 */
export const calcSelectionBarHeight = ({ s, insets }: ScreenScale) => insets.bottom + s(256);

/** What has been picked, across the foot of the window. */
export function SelectionBar({
  unit,
  items,
  sideInset,
  confirmWidth,
  confirmLabel = '确定',
  confirmDisabled = false,
  onRemovePress,
  onConfirmPress,
}: SelectionBarProps) {
  // The bar spans its parent, while its content is layoutWidth less the side inset on both sides,
  // and is centred.
  const { s, layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  useLeavingTapGuard();
  return (
    <View style={styles.bar}>
      <View style={{ width: layoutWidth - 2 * s(sideInset) }}>
        <Text accessibilityLiveRegion="polite" style={styles.count}>{`已选择${items.length}${unit}`}</Text>
        <View style={styles.row}>
          <SideScroller contentContainerStyle={styles.thumbnails}>
            {items.map(({ key, label, uri }) => (
              <RemovableThumbnail
                key={key}
                look="bar"
                label={label}
                image={uri ? { uri } : undefined}
                onRemovePress={() => onRemovePress(key)}
              />
            ))}
          </SideScroller>
          <PressArea
            disabled={confirmDisabled}
            style={[styles.confirm, { minWidth: s(confirmWidth) }, confirmDisabled && styles.disabled]}
            onPress={onConfirmPress}
          >
            <Text style={styles.confirmLabel}>{confirmLabel}</Text>
          </PressArea>
        </View>
      </View>
    </View>
  );
}

/**
 * Takes the whole screen scale, not just s, because the height needs the insets as well. The row's
 * height of 130 fits a thumbnail in the bar look exactly: a tile of 120 under 10 of padding.
 */
const createStyles = (screen: ScreenScale) => {
  const { s } = screen;
  return StyleSheet.create({
    bar: {
      position: 'absolute',
      bottom: 0,
      width: '100%',
      height: calcSelectionBarHeight(screen),
      alignItems: 'center',
      paddingTop: s(21),
      backgroundColor: '#D8D8D8',
    },
    count: { fontSize: s(24), lineHeight: s(34), color: appPalette.ink },
    row: { flexDirection: 'row', alignItems: 'center', gap: s(16), height: s(130), marginTop: s(16) },
    thumbnails: { gap: s(2) },
    confirm: {
      height: s(72),
      alignItems: 'center',
      justifyContent: 'center',
      marginTop: s(10),
      borderRadius: s(52),
      backgroundColor: appPalette.ink,
    },
    disabled: { opacity: 0.45 },
    confirmLabel: { fontSize: s(28), lineHeight: s(40), color: appPalette.white },
  });
};
