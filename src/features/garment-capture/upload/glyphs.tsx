import { Circle, Path } from 'react-native-svg';
import { drawing, lineDrawing } from '../../../assets/drawing';

export const leafIcon = lineDrawing(
  'M11 20A7 7 0 0 1 9.8 6.1C15.5 5 17 4.48 19 2c1 2 2 4.18 2 8 0 5.5-4.78 10-10 10ZM2 21c0-3 1.85-5.36 5.08-6C9.5 14.52 12 13 13 12',
);

export const bagIcon = lineDrawing(
  'M6 2 3 6v14a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2V6l-3-4ZM3 6h18M16 10a4 4 0 0 1-8 0',
);

/** Stands beside the title, and mirrored on its other side. */
export const sparkleIcon = drawing(
  '42 34',
  <>
    <Path d="M25 4L32 17L25 30L18 17Z" fill="#9B7BFF" />
    <Path d="M10 13L14.5 21L10 29L5.5 21Z" fill="#C4B2FF" />
    <Circle cx="37" cy="7" r="2.6" fill="#C4B2FF" />
    <Circle cx="12" cy="5" r="2" fill="#9B7BFF" />
  </>,
);
