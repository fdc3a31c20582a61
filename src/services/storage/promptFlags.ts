import { keyValueStore } from '../../platform/key-value/keyValueStore';
import { log } from '../../platform/log/log';
import { secureJson } from './secureJson';

/** Which first-run prompts were answered. */
export interface PermissionPopupState {
  wifiPopupShown: boolean;
  warmTipPopupShown: boolean;
  warmTipAgreed: boolean;
  notificationPopupShown: boolean;
  /** Reserved for a location prompt. */
  locationPopupShown: boolean;
}

const NOTHING_SHOWN: PermissionPopupState = {
  wifiPopupShown: false,
  warmTipPopupShown: false,
  warmTipAgreed: false,
  notificationPopupShown: false,
  locationPopupShown: false,
};

const INSTALL_MARKER = 'vombrelle_app_install_marker';

const flags = secureJson<PermissionPopupState>(
  'com.vombrelle.app.permission_popup',
  'permission_popup_state',
);

export async function getPermissionPopupState(): Promise<PermissionPopupState> {
  return (await flags.load()) ?? NOTHING_SHOWN;
}

export async function updatePermissionPopupState(
  changes: Partial<PermissionPopupState>,
): Promise<PermissionPopupState> {
  // Entries that moved here from another phone can never be read: they are written anew.
  await flags.load().catch((error: unknown) => log.warn('prompts', 'answers not readable', { error }));
  // From memory: another update may have come while this one waited.
  const state = { ...(flags.current() ?? NOTHING_SHOWN), ...changes };
  await flags.set(state);
  return state;
}

export const setPermissionPopupState = (state: PermissionPopupState): Promise<void> => flags.set(state);

export const clearPermissionPopupState = (): Promise<void> => flags.clear();

/** A keystore can outlive the app that wrote to it; the marker goes with the app. True on the first start. */
export async function resetPermissionPopupStateIfNewInstall(): Promise<boolean> {
  try {
    if (await keyValueStore.read(INSTALL_MARKER)) return false;
    await clearPermissionPopupState();
    await keyValueStore.write(INSTALL_MARKER, 'installed');
    return true;
  } catch (error) {
    log.warn('auth', 'install marker unusable', { error });
    return false;
  }
}
