export type Permission = 'camera' | 'microphone' | 'position' | 'pictures';

/** What the person must allow before the app may use it. A browser asks by itself, when it comes to it. */
export interface Permissions {
  /** True as well where nothing has to be asked. */
  isGranted(permission: Permission): Promise<boolean>;
  /** Opens the system's dialog. Any answer but "granted" is false. */
  request(permission: Permission): Promise<boolean>;
}
