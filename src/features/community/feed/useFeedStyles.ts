import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

/** The feed scrolls, so it fills the window's width whatever its height. */
export const useFeedStyles = <Styles>(createStyles: (screen: ScreenScale) => Styles) =>
  useStyles(createStyles, useScreenScale({ scaleMode: 'width' }));
