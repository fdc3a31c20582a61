import { accountRoutes } from '../account/routes';
import { aiRoutes } from '../ai/routes';
import { bodyProfileRoutes } from '../body-profile/routes';
import { communityRoutes } from '../community/routes';
import { firstRunRoutes } from '../first-run/routes';
import { garmentCaptureRoutes } from '../garment-capture/routes';
import { garmentDetailRoutes } from '../garment-detail/routes';
import { onboardingRoutes } from '../onboarding/routes';
import { outfitsRoutes } from '../outfits/routes';
import { pictureEditorRoutes } from '../picture-editor/routes';
import { profileRoutes } from '../profile/routes';
import { signInRoutes } from '../sign-in/routes';
import { tryOnRoutes } from '../try-on/routes';
import { wardrobeRoutes } from '../wardrobe/routes';
import type { Route } from './route';
import type { RouteId } from './routeIds';

/** Every place in the app: what it shows, and where the back key leads from there. */
export const routes: Record<RouteId, Route> = {
  ...accountRoutes,
  ...aiRoutes,
  ...bodyProfileRoutes,
  ...communityRoutes,
  ...firstRunRoutes,
  ...garmentCaptureRoutes,
  ...garmentDetailRoutes,
  ...onboardingRoutes,
  ...outfitsRoutes,
  ...pictureEditorRoutes,
  ...profileRoutes,
  ...signInRoutes,
  ...tryOnRoutes,
  ...wardrobeRoutes,
};
