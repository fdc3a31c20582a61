/*
 * Maps each sign-in route to its scene and to where back leads. Scenes sit behind dynamic imports,
 * so their modules need not load with this table.
 */
import { scenesOf } from '../navigation/lateScenes';
import type { Routes } from '../navigation/route';
import { leaveBindPhone, leaveQuickSignIn } from './back';

const signIn = scenesOf(() => import('./signInScenes'));
/**
 * Has a module of its own, so showing the quick sign-in does not pull in the other scenes.
 */
const QuickSignInScene = scenesOf(() => import('./QuickSignInScene'))('QuickSignInScene');

export const signInRoutes = {
  authQuickLogin: { scene: QuickSignInScene, back: leaveQuickSignIn },
  authLogin: { scene: signIn('LoginScene'), back: 'authQuickLogin' },
  authRegister: { scene: signIn('RegisterScene'), back: 'authLogin' },
  authScanLogin: { scene: signIn('ScanLoginScene'), back: 'authLogin' },
  authFaceLogin: { scene: signIn('FaceLoginScene'), back: 'authLogin' },
  authBindPhone: { scene: signIn('BindPhoneScene'), back: leaveBindPhone },
  authResetPassword: { scene: signIn('ResetPasswordScene'), back: 'authLogin' },
} satisfies Routes;
