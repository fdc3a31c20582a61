/*
 * Maps the account pages to their scenes, to the page that going back leads to and, for account
 * security, to the loading of its data. Scene modules are named through import functions, so this
 * table can be read without pulling in their code.
 */
import { scenesOf } from '../navigation/lateScenes';
import type { Routes, UserLoad } from '../navigation/route';

const TeenModeGuardScene = scenesOf(() => import('./TeenModeGuardScene'))('TeenModeGuardScene');
const AccountSecurityScene = scenesOf(() => import('./AccountSecurityScene'))('AccountSecurityScene');
const AccountPasswordScene = scenesOf(() => import('./AccountPasswordScene'))('AccountPasswordScene');
/**
 * Gives a scene by its export name, so the phone pages share one module and a renamed export must
 * be renamed in the table too.
 */
const phone = scenesOf(() => import('./phoneChangeScenes'));
const comingSoon = scenesOf(() => import('./comingSoonScenes'));

/**
 * The loader is imported inside load for the same reason as the scenes.
 */
const loadsUser: UserLoad = {
  load: async (app, signal) => (await import('./accountSecurity')).reloadForAccountSecurity(app, signal),
  reloadKey: (state) => state.accountSecurityReloadKey,
};

/**
 * From accountNewPhoneCode, back runs through accountNewPhone, accountPhoneCode and
 * accountPhoneVerify to accountSecurity.
 */
export const accountRoutes = {
  teenModeGuard: { scene: TeenModeGuardScene, tab: 'profile', back: 'profileSettings', inAddress: false },
  accountSecurity: { scene: AccountSecurityScene, back: 'profile', loadsUser },
  accountPhone: { scene: phone('BoundPhoneScene'), back: 'accountSecurity' },
  accountPhoneVerify: { scene: phone('OldPhoneVerifyScene'), back: 'accountSecurity' },
  accountPhoneCode: { scene: phone('OldPhoneCodeScene'), back: 'accountPhoneVerify' },
  accountNewPhone: { scene: phone('NewPhoneScene'), back: 'accountPhoneCode' },
  accountNewPhoneCode: { scene: phone('NewPhoneCodeScene'), back: 'accountNewPhone' },
  accountPassword: { scene: AccountPasswordScene, back: 'accountSecurity' },
  accountPhoneChange: { scene: comingSoon('PhoneChangeScene'), back: 'accountPhoneVerify' },
  accountPhoneVerification: { scene: comingSoon('PhoneVerificationScene'), back: 'accountPhoneChange' },
  accountFaceVerify: { scene: comingSoon('FaceVerifyScene'), back: 'accountSecurity' },
} satisfies Routes;
