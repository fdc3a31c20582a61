import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

/** The conversation fills the window's width, however high the window is. */
export const useChatScale = () => useScreenScale({ scaleMode: 'width' });

export const useChatStyles = <Styles>(factory: (screen: ScreenScale) => Styles) =>
  useStyles(factory, useChatScale());
