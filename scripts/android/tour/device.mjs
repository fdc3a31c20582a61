// The answers of the native modules. A method that isn't written down here returns nothing.
import { readFileSync } from 'node:fs';

/** What the person picks from the album, or takes with the system's camera. */
const PHOTO = 'local-service/pictures/garments/rose-dress.jpg';
const SHANGHAI = { latitude: 31.23, longitude: 121.47, accuracy: 20 };
/** A tenth of a second of sound. */
const SOUND = Buffer.alloc(3200, 'sound').toString('base64');

function createRecorder(later) {
  const listeners = new Set();
  let recording;
  const hear = (one) =>
    later(() => {
      if (recording !== one) return;
      for (const listener of listeners) listener(SOUND);
      hear(one);
    }, 100);
  return {
    onChunk(listener) {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
    async start() {
      if (recording) throw Object.assign(new Error('正在录音'), { code: 'already_recording' });
      recording = {};
      hear(recording);
    },
    async stop() {
      recording = undefined;
    },
  };
}

/** What the keystore holds once the app has been used: an account's tokens, unless the person is signed out. */
export const secretsOf = (tokens) => ({
  'com.vombrelle.app.permission_popup': { warmTipPopupShown: true },
  ...(tokens && { 'com.vombrelle.app.tokens': tokens }),
});

export function createDeviceModules({ secrets, files, granted, emit, inTurn, later }) {
  const stored = new Map(secrets && [['vombrelle_app_install_marker', 'installed']]);
  const keystore = new Map(
    Object.entries(secrets ?? {}).map(([service, value]) => [service, { password: JSON.stringify(value) }]),
  );

  /** Another activity comes to the front, and goes again. */
  const leaveApp = async () => {
    emit('appStateDidChange', { app_state: 'background' });
    await inTurn(() => emit('appStateDidChange', { app_state: 'active' }));
  };
  const pick = async (_options, answer) => {
    const uri = `file:///cache/photo${files.size}.jpg`;
    files.set(uri, readFileSync(PHOTO));
    await leaveApp();
    answer({
      assets: [
        {
          uri,
          fileName: 'photo.jpg',
          type: 'image/jpeg',
          width: 450,
          height: 600,
          fileSize: files.get(uri).length,
        },
      ],
    });
  };

  return {
    PlatformLocalStorage: {
      multiGet: (keys, done) =>
        done(
          null,
          keys.map((key) => [key, stored.get(key) ?? null]),
        ),
      multiSet(entries, done) {
        for (const [key, value] of entries) stored.set(key, value);
        done(null);
      },
      multiRemove(keys, done) {
        for (const key of keys) stored.delete(key);
        done(null);
      },
    },
    RNKeychainManager: {
      getGenericPasswordForOptions: async ({ service }) => keystore.get(service) ?? false,
      setGenericPasswordForOptions: async ({ service }, username, password) =>
        keystore.set(service, { username, password }),
      resetGenericPasswordForOptions: async ({ service }) => keystore.delete(service),
    },
    PermissionsAndroid: {
      checkPermission: async (name) => granted.has(name),
      async requestMultiplePermissions(names) {
        for (const name of names) granted.add(name);
        await leaveApp();
        return Object.fromEntries(names.map((name) => [name, 'granted']));
      },
    },
    ImagePicker: { launchImageLibrary: pick, launchCamera: pick },
    ImageLoader: { prefetchImage: async () => true, getSize: async () => ({ width: 600, height: 800 }) },
    // As with TalkBack.
    AccessibilityInfo: { isAccessibilityServiceEnabled: (answer) => answer(true) },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (answer) => later(() => answer({ app_state: 'active' })),
    },
    IntentAndroid: {
      openURL: leaveApp,
      openSettings: leaveApp,
      canOpenURL: async () => true,
      getInitialURL: async () => null,
    },
    // The person agrees to whatever an alert asks.
    DialogManagerAndroid: {
      getConstants: () => ({
        buttonClicked: 'clicked',
        dismissed: 'dismissed',
        buttonPositive: -1,
        buttonNegative: -2,
        buttonNeutral: -3,
      }),
      showAlert: (_texts, _onError, onAction) => later(() => onAction('clicked', -1), 300),
    },
    RNCGeolocation: {
      getCurrentPosition: (_options, answer) =>
        later(() => answer({ coords: SHANGHAI, timestamp: Date.now() }), 100),
    },
    NabroscaRecorder: createRecorder(later),
    NabroscaPhotoLibrary: { saveImageFromUrl: async () => {} },
  };
}
