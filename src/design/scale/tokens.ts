import { appPalette } from '../palette';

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

/** The bottom padding that keeps a tab root's scrolling content clear of the tab bar. */
export function calcBottomTabPadding(scale: number, bottomInset: number, extra = 30): number {
  return calcBottomTabBarHeight(scale) + bottomInset + Math.round(extra * scale);
}
