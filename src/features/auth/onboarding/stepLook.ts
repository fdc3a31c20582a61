import { onboardingAssets } from '../../../assets/figma/onboarding/onboardingAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { appPalette } from '../../../design/palette';

/** The pictures that every step shows. */
export const stepPictures = {
  back: onboardingAssets.shared.back,
  titleStar: onboardingAssets.shared.titleStar,
  footerNextArrow: onboardingAssets.shared.footerNextArrow,
} satisfies Record<string, ImageSource>;

/** From the top down. */
export const stepGround = ['#FFF1E0', '#FFFAF5 36%', appPalette.white];
