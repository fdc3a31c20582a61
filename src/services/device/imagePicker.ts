import { photoPicker } from '../../platform/photo-picker/photoPicker';
import type { PickerResponse } from '../../platform/photo-picker/types';
import { measurePicture } from '../../platform/picture/measurePicture';
import { requestAndroidPermission, requestCameraPermission } from './requestAndroidPermission';
import type { UploadFile } from './uploadFile';

/** A cancelled pick fails with one of these. Callers stay silent then. */
export const LIBRARY_CANCELLED = '你已取消选择图片';
export const CAMERA_CANCELLED = '你已取消拍照';

/** One photo from the phone's library. */
export async function pickSingleImageFromLibrary(): Promise<UploadFile> {
  await requestAndroidPermission(
    'pictures',
    '为了便于您上传衣服或模特照片，体验试衣、搭配等服务，需要获取您的相册访问权限',
    '未获得相册权限，请在系统设置中开启后重试',
  );
  return resolvePickedImage(await photoPicker.openLibrary(), 'image', LIBRARY_CANCELLED);
}

/** One photo taken with the system's camera. */
export async function pickSingleImageFromCamera(): Promise<UploadFile> {
  await requestCameraPermission();
  return resolvePickedImage(await photoPicker.openCamera(), 'camera', CAMERA_CANCELLED);
}

/** One photo for the profile. The system's picker hands it over without any permission. */
export async function pickAvatarImage(): Promise<UploadFile> {
  return resolvePickedImage(await photoPicker.openLibrary(), 'avatar', LIBRARY_CANCELLED);
}

/** For a photo that no service gets to see: a picker hands over any file that is named like a picture. */
export async function ensureReadablePicture(photo: UploadFile): Promise<UploadFile> {
  await measurePicture(photo.uri).catch((cause: unknown) => {
    throw new Error('无法读取这张图片，请重新选择', { cause });
  });
  return photo;
}

function resolvePickedImage(response: PickerResponse, prefix: string, cancelText: string): UploadFile {
  if (response.didCancel) throw new Error(cancelText);
  if (response.errorMessage) throw new Error(response.errorMessage);
  const asset = response.assets?.[0];
  if (!asset) throw new Error('未选择图片');
  if (!asset.uri) throw new Error('未获取到图片地址');
  return {
    uri: asset.uri,
    name: asset.fileName || `${prefix}-${Date.now()}.jpg`,
    type: asset.type || 'image/jpeg',
    fileSize: asset.fileSize,
  };
}
