/*
 * Draws one suggested look: a scene badge, a board of overlapping pictures, a description and
 * three buttons. The same markup serves two sizes, chosen by `compact`, which swaps the style
 * sheet and nothing else. The card, save and try-on handlers get the look itself. Whether saving
 * and trying on are possible is read from flags on the look, at the moment of the press.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tryonAssets } from '../../../assets/figma/tryon/tryonAssets';
import { centred } from '../../../design/geometry/centred';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { AiOutfitRecommendation } from '../../../widgets/ai-looks/looks';
import { getRecommendationImages } from './boardPictures';

export interface LookActions {
  /** Anywhere but on a button. */
  onCardPress: (look: AiOutfitRecommendation) => void;
  /**
   * Not called while the look's `saveDisabled` is set.
   */
  onSavePress: (look: AiOutfitRecommendation) => void;
  /**
   * Not called while the look's `tryOnDisabled` is set.
   */
  onTryOnPress: (look: AiOutfitRecommendation) => void;
  /**
   * Gets no look, unlike the others; a parent that needs to know which card it was must bind that
   * itself.
   */
  onMorePress: () => void;
}

interface AiOutfitRecommendationCardProps extends LookActions {
  recommendation: AiOutfitRecommendation;
  /** In points. */
  width: number;
  /** For the grid. */
  compact?: boolean;
}

/**
 * The badge's background repeats this colour as rgba(81,71,217,0.1), since hex 51, 47, D9 is 81,
 * 71, 217. Change both together.
 */
const VIOLET = '#5147D9';
/**
 * Each name is also a key in the styles, and its index picks the picture: `pictures[0]` goes to
 * `main`, `pictures[1]` to `topRight`. Reordering the names moves pictures to other frames and
 * changes which lies on top. Pictures after the fifth aren't drawn.
 */
const FRAMES = ['main', 'topRight', 'bottomLeft', 'accent', 'bottomRight'] as const;

export function AiOutfitRecommendationCard({
  recommendation: look,
  width,
  compact = false,
  ...actions
}: AiOutfitRecommendationCardProps) {
  const { s } = useScreenScale();
  // `useStyles` takes a function of the screen alone, so `compact` picks between two factories.
  const styles = useStyles(compact ? createCompactStyles : createRegularStyles);
  const pictures = getRecommendationImages(look);
  return (
    <PressArea
      role="group"
      label={`${look.sceneLabel}搭配`}
      style={[styles.card, { width }]}
      pressedStyle={null}
      onPress={() => actions.onCardPress(look)}
    >
      <View style={styles.scene}>
        <FigmaImage source={tryonAssets.sparkle} style={styles.sparkle} />
        <Text style={styles.sceneLabel}>{look.sceneLabel}</Text>
      </View>
      <View style={styles.board}>
        {FRAMES.map((frame, index) => (
          <FigmaImage
            key={frame}
            source={pictures[index]}
            resizeMode="contain"
            style={[styles.picture, styles[frame]]}
          />
        ))}
      </View>
      <Text style={styles.description}>{look.description}</Text>
      <View style={styles.actions}>
        <PressArea label="更多操作" margin={s(8)} style={styles.more} onPress={actions.onMorePress}>
          <Text style={styles.moreLabel}>...</Text>
        </PressArea>
        {/* Dimmed buttons still take the press, or it would fall through to the card. */}
        <PressArea
          style={[styles.button, look.saveDisabled && styles.disabled]}
          onPress={() => look.saveDisabled || actions.onSavePress(look)}
        >
          <Text style={styles.buttonLabel}>保存穿搭</Text>
        </PressArea>
        <PressArea
          style={[styles.button, styles.tryOn, look.tryOnDisabled && styles.disabled]}
          onPress={() => look.tryOnDisabled || actions.onTryOnPress(look)}
        >
          <Text style={[styles.buttonLabel, styles.tryOnLabel]}>套装试穿</Text>
        </PressArea>
      </View>
    </PressArea>
  );
}

/**
 * Defined at module level, so each factory stays the same function from one render to the next; an
 * inline arrow in the component would be a new one every time.
 */
const createRegularStyles = (screen: ScreenScale) => createCardStyles(screen, false);
const createCompactStyles = (screen: ScreenScale) => createCardStyles(screen, true);

function createCardStyles({ s }: ScreenScale, compact: boolean) {
  // Takes the measure for both sizes and scales the one that applies: `size(28, 16)` is s(28) on a
  // regular card and s(16) on a compact one.
  const size = (regular: number, small: number) => s(compact ? small : regular);
  // The frames are absolute and don't stretch the board, so its height must hold the lowest of
  // them: `bottomLeft` ends at 262 + 310 = 572 of 574, or 145 + 171 = 316 of 320 when compact.
  // `main` ends at 14 + 293 = 307, so `bottomLeft`, drawn later, covers its last 45 units where
  // they meet. `flexGrow` on the description takes up the spare height of a card held open by
  // `minHeight`, which keeps the buttons at the bottom.
  return StyleSheet.create({
    card: {
      minHeight: size(834, 480),
      paddingTop: size(28, 16),
      paddingBottom: size(34, 18),
      paddingHorizontal: size(24, 14),
      borderRadius: size(44, 30),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${size(12, 8)}px ${size(24, 14)}px rgba(15,14,17,0.06)`,
    },
    scene: {
      ...centred,
      alignSelf: 'flex-start',
      flexDirection: 'row',
      gap: size(8, 6),
      minWidth: size(138, 80),
      minHeight: size(58, 34),
      paddingHorizontal: size(20, 12),
      borderWidth: 1,
      borderColor: VIOLET,
      borderRadius: s(58),
      backgroundColor: 'rgba(81,71,217,0.1)',
    },
    sparkle: { width: size(20, 14), height: size(20, 14), color: VIOLET },
    sceneLabel: { fontSize: size(28, 20), lineHeight: size(34, 26), color: VIOLET },
    board: { height: size(574, 320), marginVertical: size(14, 8) },
    picture: { position: 'absolute' },
    main: { left: size(82, 45), top: size(14, 8), width: size(195, 108), height: size(293, 162) },
    topRight: { right: size(12, 7), top: 0, width: size(267, 148), height: size(288, 159) },
    bottomLeft: { left: size(96, 53), top: size(262, 145), width: size(202, 112), height: size(310, 171) },
    accent: { right: size(40, 22), top: size(452, 250), width: size(168, 93), height: size(116, 64) },
    bottomRight: { right: size(36, 20), top: size(288, 160), width: size(163, 90), height: size(90, 50) },
    description: {
      flexGrow: 1,
      paddingHorizontal: size(36, 16),
      fontSize: size(24, 18),
      lineHeight: size(34, 26),
      fontWeight: '500',
      textAlign: 'center',
      color: appPalette.ink,
    },
    actions: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      rowGap: s(8),
      marginTop: size(34, 16),
      paddingHorizontal: size(44, 14),
    },
    more: { ...centred, width: size(56, 36), height: size(56, 36) },
    moreLabel: {
      fontSize: size(32, 22),
      fontWeight: '700',
      letterSpacing: size(2, 1),
      color: appPalette.ink,
    },
    button: {
      ...centred,
      minWidth: size(177, 96),
      minHeight: size(66, 42),
      paddingHorizontal: size(16, 6),
      borderRadius: size(34, 22),
      backgroundColor: appPalette.fill,
    },
    tryOn: { backgroundColor: appPalette.ink },
    disabled: { opacity: 0.45 },
    buttonLabel: { fontSize: size(28, 20), lineHeight: size(36, 28), color: appPalette.ink },
    tryOnLabel: { color: appPalette.white },
  });
}
