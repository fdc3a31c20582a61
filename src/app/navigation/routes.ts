import type { ComponentType } from 'react';
import type { App } from '../coordinator/app';
import { StartupScene } from '../first-run/StartupScene';
import { abandonUpload, leaveGarmentCamera, leaveUploadScreen } from '../garment-capture/back';
import { QuickSignInScene } from '../sign-in/QuickSignInScene';
import { returnToPhoneEntry } from '../sign-in/quickSignIn';
import type { BackTarget } from './back';
import { scenesOf } from './lateScenes';
import type { RouteId, TabKey } from './routeIds';

interface Route {
  scene: ComponentType;
  /** The tab that is lit when the route is entered by its address. */
  tab?: TabKey;
  /** Where the back key leads; by default the system closes the app. */
  back?: BackTarget | ((app: App) => BackTarget);
  /** False where the browser's address can't lead. */
  inAddress?: false;
  /** Entering it adds an entry to the browser's history. */
  pushesHistory?: true;
}

const signIn = scenesOf(() => import('../sign-in/signInScenes'));
const guide = scenesOf(() => import('../first-run/guideScenes'));
const onboarding = scenesOf(() => import('../onboarding/onboardingScenes'));
const wardrobe = scenesOf(() => import('../wardrobe/wardrobeScenes'));
const closetManagement = scenesOf(() => import('../wardrobe/closetManagementScenes'));
const homeDevice = scenesOf(() => import('../wardrobe/homeDeviceScenes'));
const capture = scenesOf(() => import('../garment-capture/captureScenes'));

const ClothesHomeScene = scenesOf(() => import('../wardrobe/ClothesHomeScene'))('ClothesHomeScene');
const PlainScene = scenesOf(() => import('./PlainScene'))('PlainScene');

const leaveBindPhone = ({ cells }: App): BackTarget => {
  cells.set(({ bindForm }) => ({ bindForm: { ...bindForm, errors: {} } }));
  return 'authQuickLogin';
};

const toProfile = ({ cells }: App): BackTarget => {
  cells.set({ activeBottomTab: 'profile' });
  return 'profile';
};

const leaveOutfitCalendar = ({ cells }: App): BackTarget => {
  const fromProfile = cells.get().calendarOrigin === 'profile';
  cells.set({ activeBottomTab: fromProfile ? 'profile' : 'home' });
  return fromProfile ? 'profile' : 'communityFeed';
};

const leaveClosetForm = ({ cells }: App): BackTarget => {
  cells.set({ closetFormEditing: false, closetCoverFile: null });
  return 'clothesHome';
};

const leavePhysicalWardrobe = ({ cells }: App): BackTarget => {
  const { physicalPlaceholderOrigin: origin } = cells.get();
  cells.set({ activeBottomTab: origin === 'profile' ? 'profile' : 'wardrobe' });
  return origin;
};

const unlessSubmitting =
  (target: RouteId) =>
  ({ cells }: App): BackTarget =>
    cells.get().onboardingSubmitting ? 'stay' : target;

/** Every place in the app: what it shows, and where the back key leads from there. */
export const routes: Record<RouteId, Route> = {
  authStartup: { scene: StartupScene },
  authSplash: { scene: guide('GreetingScene') },
  authGuide1: { scene: guide('GuideOneScene'), back: 'authQuickLogin' },
  authGuide2: { scene: guide('GuideTwoScene'), back: 'authQuickLogin' },
  authGuide3: { scene: guide('GuideThreeScene'), back: 'authQuickLogin' },
  authQuickLogin: {
    scene: QuickSignInScene,
    back(app) {
      if (!app.cells.get().showCodeInput) return 'system';
      returnToPhoneEntry(app);
      return 'stay';
    },
  },
  authLogin: { scene: signIn('LoginScene'), back: 'authQuickLogin' },
  authRegister: { scene: signIn('RegisterScene'), back: 'authLogin' },
  authScanLogin: { scene: signIn('ScanLoginScene'), back: 'authLogin' },
  authFaceLogin: { scene: signIn('FaceLoginScene'), back: 'authLogin' },
  authBindPhone: { scene: signIn('BindPhoneScene'), back: leaveBindPhone },
  authResetPassword: { scene: signIn('ResetPasswordScene'), back: 'authLogin' },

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

  ai: { scene: PlainScene, tab: 'home' },
  aiWeatherDetail: { scene: PlainScene, back: 'ai', inAddress: false },

  clothesHome: { scene: ClothesHomeScene, tab: 'wardrobe' },
  clothesSearch: { scene: wardrobe('ClothesSearchScene'), tab: 'wardrobe', back: 'clothesHome' },
  clothesWardrobeAdd: { scene: wardrobe('ClosetFormScene'), tab: 'wardrobe', back: leaveClosetForm },
  clothesWardrobeDetail: {
    scene: closetManagement('ClosetManagementScene'),
    tab: 'wardrobe',
    back: 'clothesHome',
  },
  clothesRecycleBin: { scene: closetManagement('RecycleBinScene'), tab: 'wardrobe', back: 'clothesHome' },
  clothesFavoriteAll: { scene: wardrobe('ClothesFavoriteAllScene'), tab: 'wardrobe', back: 'clothesHome' },
  clothesPhysicalPlaceholder: {
    scene: homeDevice('PhysicalWardrobeScene'),
    tab: 'wardrobe',
    back: leavePhysicalWardrobe,
    inAddress: false,
  },
  clothesUploadTip: { scene: PlainScene, tab: 'wardrobe', back: abandonUpload },
  clothesCamera: { scene: capture('GarmentCameraScene'), tab: 'wardrobe', back: leaveGarmentCamera },
  clothesUpload: { scene: capture('GarmentUploadScene'), tab: 'wardrobe', back: leaveUploadScreen },
  clothesDetail: { scene: PlainScene, tab: 'wardrobe', back: 'clothesHome' },
  clothesImageEditor: { scene: PlainScene, tab: 'wardrobe', back: 'clothesDetail' },
  clothesOutfitCanvas: { scene: PlainScene, tab: 'wardrobe', back: 'clothesHome' },
  clothesAiOutfit: { scene: PlainScene, tab: 'wardrobe', back: 'clothesDetail' },
  clothesAiOutfitList: { scene: PlainScene, tab: 'wardrobe', back: 'clothesAiOutfit' },
  tryOn: { scene: PlainScene, tab: 'wardrobe', back: 'clothesDetail' },
  myPhotoCapture: { scene: PlainScene, tab: 'wardrobe', back: 'myPhotoConfirm' },
  myPhotoConfirm: { scene: PlainScene, tab: 'wardrobe', back: 'tryOn' },
  wardrobeList: { scene: wardrobe('SeparateClosetFormScene'), back: 'profile' },
  wardrobeDetail: { scene: wardrobe('SeparateClosetFormScene'), back: 'clothesWardrobeAdd' },
  memberManagement: { scene: wardrobe('SeparateClosetFormScene'), back: 'clothesWardrobeAdd' },
  smartHome: { scene: homeDevice('SmartHomeScene'), tab: 'wardrobe' },

  community: { scene: PlainScene, tab: 'home' },
  communityFeed: { scene: PlainScene, tab: 'home' },
  communityPostDetail: { scene: PlainScene, back: 'communityFeed' },
  communityOutfitCalendarMonth: { scene: PlainScene, tab: 'community', back: leaveOutfitCalendar },
  communityOutfitCalendarWeek: { scene: PlainScene, tab: 'community', back: leaveOutfitCalendar },
  communityOutfitRecord: {
    scene: PlainScene,
    tab: 'community',
    back: ({ cells }) => cells.get().calendarOrigin,
  },
  communityCreatedOutfits: { scene: PlainScene, tab: 'community', back: 'communityOutfitRecord' },
  communityOutfitEdit: { scene: PlainScene, back: 'clothesOutfitCanvas' },
  iotCalendarMonth: { scene: PlainScene, back: 'ai', inAddress: false },
  iotCalendarWeek: { scene: PlainScene, back: 'ai', inAddress: false },

  profile: { scene: PlainScene, tab: 'profile' },
  homeMall: { scene: PlainScene, tab: 'profile', back: toProfile },
  profileSettings: { scene: PlainScene, tab: 'profile', back: toProfile, inAddress: false },
  teenModeGuard: { scene: PlainScene, tab: 'profile', back: 'profileSettings', inAddress: false },
  profileDetails: { scene: PlainScene, tab: 'profile', back: 'profile' },
  profileIdentityEdit: { scene: PlainScene, tab: 'profile', back: 'profileDetails' },
  accountSecurity: { scene: PlainScene, back: 'profile' },
  accountPhone: { scene: PlainScene, back: 'accountSecurity' },
  accountPhoneVerify: { scene: PlainScene, back: 'accountSecurity' },
  accountPhoneCode: { scene: PlainScene, back: 'accountPhoneVerify' },
  accountNewPhone: { scene: PlainScene, back: 'accountPhoneCode' },
  accountNewPhoneCode: { scene: PlainScene, back: 'accountNewPhone' },
  accountPhoneChange: { scene: PlainScene, back: 'accountPhoneVerify' },
  accountPassword: { scene: PlainScene, back: 'accountSecurity' },
  accountPhoneVerification: { scene: PlainScene, back: 'accountPhoneChange' },
  accountFaceVerify: { scene: PlainScene, back: 'accountSecurity' },
  about: { scene: PlainScene, back: 'profile' },
  dnaProfile: { scene: PlainScene, back: 'profile' },
  dnaTryOn: { scene: PlainScene, back: 'dnaProfile', pushesHistory: true },
  dnaTryOnHistory: { scene: PlainScene, back: 'dnaTryOn', pushesHistory: true },
};
