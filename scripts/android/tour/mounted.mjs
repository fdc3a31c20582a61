// The tree as Android mounts it, and the view in it that a touch reaches.
import { isScroller } from './layout.mjs';

const isPlain = (view) => view.view === 'RCTView';
const isSeen = (colour) => colour != null && colour >>> 24 > 0;
const hasProp = (props, pattern) => Object.keys(props).some((name) => pattern.test(name) && props[name]);

/** Whether its children are mounted inside it, and not beside it: ViewShadowNode.cpp. */
export function holdsChildren(view) {
  const { props, parent } = view;
  return (
    !isPlain(view) ||
    props.collapsable === false ||
    parent.props.collapsableChildren === false ||
    props.pointerEvents === 'none' ||
    props.pointerEvents === 'box-only' ||
    props.display === 'none' ||
    props.zIndex != null ||
    (props.opacity ?? 1) !== 1 ||
    (props.overflow ?? 'visible') !== 'visible' ||
    (props.importantForAccessibility ?? 'auto') !== 'auto' ||
    props.transform?.length > 0 ||
    props.filter?.length > 0 ||
    isSeen(props.shadowColor) ||
    hasProp(props, /^(nativeID|accessible|accessibilityViewIsModal|elevation|removeClippedSubviews)$/) ||
    hasProp(props, /^on(StartShould|MoveShould|Responder|Touch|Pointer|Click)/)
  );
}

/** A view that only lays out is never mounted. */
export const isMounted = (view) =>
  holdsChildren(view) ||
  isSeen(view.props.backgroundColor) ||
  view.props.boxShadow?.length > 0 ||
  view.props.experimental_backgroundImage?.length > 0 ||
  hasProp(view.props, /^(border\w*Width|outlineWidth|testID|focusable)$/);

const mountedBelow = (view) =>
  view.children
    .filter((child) => !child.isWindow)
    .flatMap((child) => [
      ...(isMounted(child) ? [child] : []),
      ...(holdsChildren(child) ? [] : mountedBelow(child)),
    ]);

/** From the back to the front: sliceChildShadowNodeViewPairs.cpp. */
const mountedChildren = (view) =>
  holdsChildren(view) ? mountedBelow(view).sort((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0)) : [];

/** Texts, pictures and fields know neither `pointerEvents` nor `hitSlop`. */
const isViewGroup = (view) =>
  isPlain(view) || isScroller(view) || /SvgView|SafeArea|ScrollContent/.test(view.view);

/** The view that a touch reaches: TouchTargetHelper.kt. */
export function viewAt(view, x, y) {
  const { overflow, display, accessibilityState } = view.props;
  const { hitSlop, pointerEvents } = isViewGroup(view) ? view.props : {};
  const takes = pointerEvents ?? (accessibilityState?.disabled ? 'box-none' : 'auto');
  if (takes === 'none' || display === 'none') return undefined;
  const slop = (side) => (typeof hitSlop === 'number' ? hitSlop : (hitSlop?.[side] ?? 0));
  const isInside =
    x >= view.x - slop('left') &&
    x < view.x + view.width + slop('right') &&
    y >= view.y - slop('top') &&
    y < view.y + view.height + slop('bottom');
  if (takes !== 'box-only' && (isInside || (overflow ?? 'visible') === 'visible')) {
    for (const child of mountedChildren(view).reverse()) {
      const found = viewAt(child, x, y);
      if (found) return found;
    }
  }
  return isInside && takes !== 'box-none' ? view : undefined;
}
