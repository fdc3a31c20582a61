import { scenesOf } from '../navigation/lateScenes';
import type { Routes } from '../navigation/route';
import { unlessSubmitting } from './back';

const onboarding = scenesOf(() => import('./onboardingScenes'));

export const onboardingRoutes = {
  onboardingWelcome: { scene: onboarding('OnboardingWelcomeScene'), tab: 'wardrobe' },
  onboardingProfileBasic: {
    scene: onboarding('OnboardingProfileBasicScene'),
    tab: 'wardrobe',
    back: 'onboardingWelcome',
  },
  onboardingStyle: {
    scene: onboarding('OnboardingStyleScene'),
    tab: 'wardrobe',
    back: 'onboardingProfileBasic',
  },
  onboardingBodyMetrics: {
    scene: onboarding('OnboardingBodyMetricsScene'),
    tab: 'wardrobe',
    back: unlessSubmitting('onboardingStyle'),
  },
  onboardingPhotoUpload: {
    scene: onboarding('OnboardingPhotoUploadScene'),
    tab: 'wardrobe',
    back: unlessSubmitting('onboardingBodyMetrics'),
  },
  onboardingNotification: {
    scene: onboarding('OnboardingNotificationScene'),
    tab: 'wardrobe',
    back: unlessSubmitting('onboardingPhotoUpload'),
  },
  onboardingReady: {
    scene: onboarding('OnboardingReadyScene'),
    tab: 'wardrobe',
    back: 'onboardingNotification',
  },
} satisfies Routes;
