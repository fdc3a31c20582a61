/*
 * Works out where the canvas card, its delete zone and the drawer lie on a given screen. The
 * presentation picks one of two card shapes; the card's size then gives the factor that carries
 * places from the canvas's own space onto the card. Nothing is stored, so the same screen and
 * arguments give the same layout.
 */
import type { Frame, Size } from '../../../design/geometry/containFrame';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { CANVAS_SPACES, type CanvasPresentation, type Point } from './canvasSpace';

/** In points. */
export interface CanvasLayout {
  /** From the top of the screen to the card. */
  top: number;
  card: Size;
  /** From the canvas's own space to the card. */
  factor: Point;
  /**
   * Measured from the card's corner, not the screen's. On a card 686 high, with lengths unscaled,
   * its top is 686 - 28 - 108 = 550.
   */
  deleteZone: Frame;
}

export function calcCanvasLayout(
  screen: ScreenScale,
  presentation: CanvasPresentation,
  drawerCollapsed: boolean,
): CanvasLayout {
  const { s } = screen;
  const { top, ...card } = (presentation === 'community' ? tallCard : squareCard)(screen, drawerCollapsed);
  const space = CANVAS_SPACES[presentation];
  return {
    top,
    card,
    factor: { x: card.width / space.width, y: card.height / space.height },
    deleteZone: { left: s(28), top: card.height - s(28) - s(108), width: s(108), height: s(108) },
  };
}

function squareCard({ s, insets, layoutWidth }: ScreenScale, drawerCollapsed: boolean) {
  const side = Math.min(layoutWidth - s(32), s(686));
  const belowHeader = insets.top + s(116);
  // The card moves up while the drawer is open, but never above the header: with an inset of 100
  // and lengths unscaled, 216 wins over 203.
  return { top: Math.max(s(drawerCollapsed ? 439 : 203), belowHeader), width: side, height: side };
}

function tallCard({ s, insets, layoutWidth, height }: ScreenScale, drawerCollapsed: boolean) {
  const top = Math.max(s(70), insets.top);
  const below = drawerCollapsed
    ? Math.max(insets.bottom + s(8), s(28))
    : Math.max(insets.bottom + s(4), s(16));
  return { top, width: layoutWidth - s(12), height: height - top - below };
}

/**
 * A drawer taller than the room below the top inset is cut to that room: with a height of 1500 and
 * an inset of 100, 1400 replaces 1510.
 */
export const resolvedDrawerHeight = ({ s, insets, height }: ScreenScale, presentation: CanvasPresentation) =>
  Math.min(s(presentation === 'community' ? 1510 : 643), height - insets.top);
