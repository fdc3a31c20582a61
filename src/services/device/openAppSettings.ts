import { links } from '../../platform/links/links';
import { showAlert } from './showAlert';

/** Says whether it led there: a browser can't. */
export const tryAppSettings = () =>
  links.openSettings().then(
    () => true,
    () => false,
  );

/** Leads to where a refused permission can be given. Where the app can't lead there, it says the way. */
export async function openAppSettings() {
  if (!(await tryAppSettings())) showAlert('提示', '请在系统设置中开启权限后重试');
}
