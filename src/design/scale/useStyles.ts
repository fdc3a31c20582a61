import type { ScreenScale } from './createScreenScale';
import { useScreenScale } from './useScreenScale';

type StyleFactory<Styles> = (screen: ScreenScale) => Styles;

const tables = new WeakMap<ScreenScale, WeakMap<StyleFactory<unknown>, unknown>>();

/**
 * A component's style table for the shown window. It is built once for each window, however many components
 * draw with it, so `factory` has to be a function of the module, not one made while drawing:
 *
 *     const createStyles = ({ s }: ScreenScale) => StyleSheet.create({ title: { fontSize: s(36) } });
 *
 * `screen` is for components of a screen that asked for a scale of its own.
 */
export function useStyles<Styles>(factory: StyleFactory<Styles>, screen?: ScreenScale): Styles {
  const windowScale = useScreenScale();
  const scale = screen ?? windowScale;
  let stylesOfScale = tables.get(scale);
  if (!stylesOfScale) {
    stylesOfScale = new WeakMap();
    tables.set(scale, stylesOfScale);
  }
  if (!stylesOfScale.has(factory)) stylesOfScale.set(factory, factory(scale));
  return stylesOfScale.get(factory) as Styles;
}
