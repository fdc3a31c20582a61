import type { ScreenScale } from '../../../design/scale/createScreenScale';

/** Of the deck, and of the ask box under it. */
export const cardWidth = ({ layoutWidth, s }: ScreenScale) => layoutWidth - s(36);
