import { permissions } from '../../platform/permissions/permissions';
import type { Permission } from '../../platform/permissions/types';
import { hidePermissionBanner, showPermissionBanner } from './permissionBanner';

/**
 * Goes on once the person has allowed `permission`, and fails with the text `refusal` if not. The banner tells
 * the reason while the system asks; systems that ask by themselves show neither.
 */
export async function requestAndroidPermission(permission: Permission, reason: string, refusal: string) {
  if (await permissions.isGranted(permission)) return;
  await showPermissionBanner({ message: reason });
  const isGranted = await permissions.request(permission).finally(hidePermissionBanner);
  if (!isGranted) throw new Error(refusal);
}

export const CAMERA_REFUSED = '未获得相机权限，请在系统设置中开启后重试';

/** For the system's camera and for the app's own. */
export const requestCameraPermission = () =>
  requestAndroidPermission(
    'camera',
    '为了便于您上传衣服或模特照片，体验试衣、搭配等服务，需要获取您的相机访问权限',
    CAMERA_REFUSED,
  );
