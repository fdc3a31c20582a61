import { links } from '../../platform/links/links';
import { showAlert } from './showAlert';

/** Leads to where a refused permission can be given. Where the app can't lead there, it says the way. */
export const openAppSettings = () =>
  links.openSettings().catch(() => showAlert('提示', '请在系统设置中开启权限后重试'));
