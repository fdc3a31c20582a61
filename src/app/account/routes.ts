import { placeholder } from '../navigation/placeholder';
import type { Routes, UserLoad } from '../navigation/route';

const loadsUser: UserLoad = {
  load: async (app, signal) => (await import('./accountSecurity')).reloadForAccountSecurity(app, signal),
  reloadKey: (state) => state.accountSecurityReloadKey,
};

export const accountRoutes = {
  teenModeGuard: { scene: placeholder, tab: 'profile', back: 'profileSettings', inAddress: false },
  accountSecurity: { scene: placeholder, back: 'profile', loadsUser },
  accountPhone: { scene: placeholder, back: 'accountSecurity' },
  accountPhoneVerify: { scene: placeholder, back: 'accountSecurity' },
  accountPhoneCode: { scene: placeholder, back: 'accountPhoneVerify' },
  accountNewPhone: { scene: placeholder, back: 'accountPhoneCode' },
  accountNewPhoneCode: { scene: placeholder, back: 'accountNewPhone' },
  accountPhoneChange: { scene: placeholder, back: 'accountPhoneVerify' },
  accountPassword: { scene: placeholder, back: 'accountSecurity' },
  accountPhoneVerification: { scene: placeholder, back: 'accountPhoneChange' },
  accountFaceVerify: { scene: placeholder, back: 'accountSecurity' },
} satisfies Routes;
