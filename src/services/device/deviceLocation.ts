import { locateDevice } from '../../platform/position/locateDevice';
import type { PositionFailure } from '../../platform/position/types';
import { requestAndroidPermission } from './requestAndroidPermission';

/** In degrees, to six decimals. */
export interface DeviceLocation {
  longitude: number;
  latitude: number;
  /** "121.4737,31.2304", as the weather service reads it. */
  coordinates: string;
}

const REASON = '为提供更贴合当地天气的穿搭推荐，我们需获取您的位置信息。';
const REFUSED = '定位权限被拒绝，请在系统设置中开启位置权限后重试';
const UNAVAILABLE = '当前无法获取定位，请确认系统定位服务已开启，并允许手机使用网络或 GPS 定位';
const TIMED_OUT = '获取定位超时，请确认系统定位服务正常后重试';
const FAILED = '定位失败，请确认已开启位置权限和系统定位服务';

const REFUSED_CODE = 1;
const MESSAGES = new Map([
  [REFUSED_CODE, REFUSED],
  [2, UNAVAILABLE],
  [3, TIMED_OUT],
]);

const BALANCED = { highAccuracy: false, timeoutMs: 12_000, maximumAgeMs: 300_000 };
const HIGH_ACCURACY = { highAccuracy: true, timeoutMs: 20_000, maximumAgeMs: 60_000 };

/** It is the person's will. Any other failure may pass. */
export const isPositionRefused = (error: unknown) => error instanceof Error && error.message === REFUSED;

const formatGeolocationErrorMessage = ({ code, message }: PositionFailure) =>
  MESSAGES.get(code) ?? (message || FAILED);

const formatCoordinate = (degrees: number) => Number(degrees.toFixed(6));

/** Where the device is now. Fails with a message for the person. */
export async function getDeviceLocation(): Promise<DeviceLocation> {
  await requestAndroidPermission('position', REASON, REFUSED);
  let found = await locateDevice(BALANCED);
  // A closer look may succeed where the rough one failed, but not against the person's will.
  if ('code' in found && found.code !== REFUSED_CODE) found = await locateDevice(HIGH_ACCURACY);
  if ('code' in found) throw new Error(formatGeolocationErrorMessage(found));

  const longitude = formatCoordinate(found.longitude);
  const latitude = formatCoordinate(found.latitude);
  return { longitude, latitude, coordinates: `${longitude},${latitude}` };
}
