/*
 * Draws the canvas card: the draggable garments, a message in the middle for loading, failure or
 * emptiness, a delete zone and an add button. Garment positions belong to the owner, and each
 * garment reports its drop or removal straight to the owner's actions. The only state here is how
 * many garments are being held, which decides whether the delete zone shows.
 */
import { useCallback, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { LoadStatus } from '../../../services/loads/loadStatus';
import { RetryButton } from '../../../widgets/list-state/RetryButton';
import type { CanvasLayout } from './canvasLayout';
import { type CanvasItemActions, DraggableCanvasItem, LIFTED_LEVEL } from './DraggableCanvasItem';
import type { OutfitCanvasItem } from './itemFrame';

/**
 * Also the card's own fill, so it is what shows between the garments.
 */
export const CANVAS_BACKGROUND = appPalette.white;

interface CanvasCardProps extends CanvasItemActions {
  /**
   * Shared with each garment, which uses its `factor` to turn a dropped position back into canvas
   * units and its `deleteZone` to test the drop. The zone drawn here has to come from the same
   * object, or garments would vanish beside it.
   */
  layout: CanvasLayout;
  raised: boolean;
  /**
   * Drawn whatever the status is, so garments already placed can still be dragged while others
   * load or after a failure.
   */
  items: OutfitCanvasItem[];
  /** Of the garments that belong on the card but aren't among the items yet. */
  status: LoadStatus;
  /**
   * Reachable only through the retry button, which shows while the status is "failed".
   */
  onReloadPress: () => void;
  /** Without it the add button is hidden. */
  onAddPress: (() => void) | undefined;
}

/** The card that the outfit's picture is made of. */
export function CanvasCard({
  layout,
  raised,
  items,
  status,
  onReloadPress,
  onAddPress,
  ...actions
}: CanvasCardProps) {
  const styles = useStyles(createStyles);
  // A count and not a flag, because two fingers can hold two garments. It then goes 0, 1, 2, and
  // letting go of one leaves 1, so the delete zone stays for the other.
  const [heldCount, setHeldCount] = useState(0);
  // The updater form needs no outside value, so the callback keeps its identity. A new one on
  // every render would make each memoised garment render again whenever the count changes.
  const countHeld = useCallback((active: boolean) => setHeldCount((count) => count + (active ? 1 : -1)), []);

  return (
    <View
      role="group"
      aria-label="搭配画布"
      style={[styles.card, raised && styles.raised, layout.card, { top: layout.top }]}
    >
      {items.map((item) => (
        <DraggableCanvasItem
          key={item.key}
          {...actions}
          item={item}
          layout={layout}
          onDragActiveChange={countHeld}
        />
      ))}
      <View pointerEvents="box-none" style={styles.middle}>
        {status === 'loading' && (
          <ActivityIndicator accessibilityLabel="衣物加载中" color={appPalette.violet} />
        )}
        {status === 'failed' && <RetryButton onPress={onReloadPress} />}
        {status === 'loaded' && items.length === 0 && (
          <>
            <FigmaImage source={wardrobeClothesAssets.noSimilarClothes} style={styles.emptyPicture} />
            <Text style={styles.emptyText}>暂无单品～</Text>
          </>
        )}
      </View>
      {heldCount > 0 && (
        <View role="img" aria-label="拖到这里删除" style={[styles.deleteZone, layout.deleteZone]}>
          <FigmaImage source={communityAssets.canvasDeleteDropIcon} style={styles.deleteIcon} />
        </View>
      )}
      <PressArea
        label="添加单品"
        // Hidden and not gone, since the keyboard and a screen reader go back to it when the drawer closes.
        style={[styles.add, !onAddPress && styles.hidden]}
        onPress={onAddPress}
      >
        <FigmaImage
          source={communityAssets.canvasAddGarmentButton}
          resizeMode="contain"
          style={styles.addIcon}
        />
      </PressArea>
    </View>
  );
}

/**
 * Stacking from the bottom: resting garments at their own level, the middle message at 98, a held
 * garment at 99, the add button at 100 and the delete zone at 101. A resting garment needs a level
 * of 98 or less to stay below the message.
 */
const createStyles = ({ s }: ScreenScale) => {
  // `as const` keeps the literal types; widened to `string`, these values would not fit the style
  // types once spread.
  const centred = { position: 'absolute', alignItems: 'center', justifyContent: 'center' } as const;
  return StyleSheet.create({
    card: {
      position: 'absolute',
      alignSelf: 'center',
      overflow: 'hidden',
      borderRadius: s(24),
      backgroundColor: CANVAS_BACKGROUND,
    },
    raised: { boxShadow: `0px ${s(10)}px ${s(20)}px rgba(0,0,0,0.05), 0px 0px ${s(4)}px rgba(0,0,0,0.06)` },
    middle: {
      ...StyleSheet.absoluteFill,
      ...centred,
      zIndex: LIFTED_LEVEL - 1,
      gap: s(28),
      paddingHorizontal: s(80),
    },
    emptyPicture: { width: s(60), height: s(60), color: appPalette.hintWarm },
    emptyText: { fontSize: s(28), lineHeight: s(40), color: appPalette.hintWarm },
    deleteZone: { ...centred, zIndex: LIFTED_LEVEL + 2, pointerEvents: 'none' },
    deleteIcon: { width: s(74), height: s(74) },
    add: { position: 'absolute', right: s(28), bottom: s(28), zIndex: LIFTED_LEVEL + 1 },
    hidden: { display: 'none' },
    addIcon: { width: s(112), height: s(112) },
  });
};
