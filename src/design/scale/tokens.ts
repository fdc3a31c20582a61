import { appPalette } from '../palette';
import type { ScreenScale } from './createScreenScale';

/** The bottom tab bar's measures in design units, and its colours. */
export const bottomTabTokens = {
  design: { width: 750, height: 112 },
  spacing: {
    paddingX: 0,
    rowCenterOffset: 0,
    labelGap: 8,
    floatInsetX: 0,
    floatInsetBottom: 0,
  },
  sizes: {
    icon: 48,
    item: 58,
    label: 24,
    activePillWidth: 176,
    activePillHeight: 88,
    activePillRadius: 44,
    fab: 80,
    fabOffset: 30,
    fabLogo: 56,
    centerButton: 188,
    centerButtonLift: 60,
  },
  colors: {
    active: appPalette.violet,
    inactive: appPalette.textSecondary,
    label: appPalette.charcoal,
    surface: 'transparent',
    activePill: '#E7E7EE',
  },
} as const;

export function calcBottomTabBarHeight(scale: number): number {
  return Math.round(bottomTabTokens.design.height * scale);
}

/**
 * The room that keeps content clear of the tab bar: the whole bar, and `extra` design units above it. The bar scales
 * by the window's width, so on a phone it is higher than the screen's own scale would make it.
 */
export function calcBottomTabPadding({ width, insets, s }: ScreenScale, extra = 30): number {
  const barScale = width / bottomTabTokens.design.width;
  const archHeight = Math.round(bottomTabTokens.sizes.centerButtonLift * barScale);
  return archHeight + calcBottomTabBarHeight(barScale) + insets.bottom + s(extra);
}
