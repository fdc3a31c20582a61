import type { ViewStyle } from 'react-native';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { chatPalette } from '../chatPalette';

/** The pale frame around a picture or a video, `width` design units wide. */
export const attachmentFrame = (s: ScreenScale['s'], width: number): ViewStyle => ({
  width: s(width),
  maxWidth: '100%',
  marginTop: s(14),
  marginBottom: s(10),
  padding: s(12),
  borderRadius: s(26),
  backgroundColor: chatPalette.lilac,
});
