// Drawn by `npm run art`: change art/areas instead.
import * as bitmaps from './bitmaps';
import * as drawings from './drawings';

export const onboardingAssets = {
  welcome: {
    background: bitmaps.welcomeBackground,
    hero: bitmaps.welcomeHero,
  },
  shared: {
    back: bitmaps.sharedBack,
    titleStar: bitmaps.sharedTitleStar,
    buttonNext: bitmaps.sharedButtonNext,
    footerNextArrow: bitmaps.sharedFooterNextArrow,
  },
  basic: {
    female: bitmaps.basicFemale,
    male: bitmaps.basicMale,
    femaleArrow: bitmaps.basicFemaleArrow,
    maleArrow: bitmaps.basicMaleArrow,
    birthdayArrow: drawings.basicBirthdayArrow,
  },
  metrics: {
    scaleTrack: bitmaps.metricsScaleTrack,
    heightScale: bitmaps.metricsHeightScale,
    weightScale: bitmaps.metricsWeightScale,
    indicator: bitmaps.metricsIndicator,
  },
  photo: {
    sideRight: bitmaps.photoSideRight,
    sideLeft: bitmaps.photoSideLeft,
    main: bitmaps.photoMain,
    avatar: bitmaps.photoAvatar,
    camera: bitmaps.photoCamera,
    gallery: bitmaps.photoGallery,
  },
  notification: {
    logo: bitmaps.notificationLogo,
    daily: bitmaps.notificationDaily,
    wardrobe: bitmaps.notificationWardrobe,
    style: bitmaps.notificationStyle,
    bell: bitmaps.notificationBell,
  },
  ready: {
    success: bitmaps.readySuccess,
    buttonIcon: bitmaps.readyButtonIcon,
  },
} as const;
