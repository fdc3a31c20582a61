// The native halves of the libraries that are built on Nitro: the image tools and the camera.
import { createRequire } from 'node:module';
import sharp from 'sharp';
import { lengthOf, savePicture } from './pictures.mjs';

const { version } = createRequire(import.meta.url)('react-native-nitro-modules/package.json');

export function createNitro({ files, inTurn, camera, lacksCamera, granted }) {
  /** Knows its size only. Like a bitmap, it has at least one pixel and is of no use once disposed. */
  function image(width, height) {
    if (!(width >= 1 && height >= 1)) throw new Error(`A picture can't be ${width} × ${height}`);
    let isDisposed = false;
    const methods = {
      resizeAsync: image,
      cropAsync: (left, top, right, bottom) => image(right - left, bottom - top),
      rotateAsync(degrees) {
        const [cos, sin] = [Math.cos, Math.sin].map((of) => Math.abs(of((degrees * Math.PI) / 180)));
        return image(Math.round(width * cos + height * sin), Math.round(width * sin + height * cos));
      },
      mirrorHorizontallyAsync: () => image(width, height),
      renderIntoAsync(drawn) {
        if (drawn.isDisposed()) throw new Error('A disposed picture was drawn');
        return image(width, height);
      },
      toRawPixelDataAsync: () => ({
        width,
        height,
        buffer: new Uint8Array(width * height * 4).fill(255).buffer,
      }),
      toEncodedImageDataAsync: (_format, quality) => ({
        buffer: new ArrayBuffer(lengthOf(width, height, quality)),
      }),
      saveToTemporaryFileAsync: (format, quality) =>
        inTurn(() => savePicture(files, width, height, format, quality)),
    };
    const guarded = Object.entries(methods).map(([name, method]) => [
      name,
      async (...args) => {
        if (isDisposed) throw new Error(`${name} was called on a disposed picture`);
        return method(...args);
      },
    ]);
    const dispose = () => {
      isDisposed = true;
    };
    return { width, height, dispose, isDisposed: () => isDisposed, ...Object.fromEntries(guarded) };
  }
  const decode = (bytes) =>
    inTurn(() => sharp(bytes).metadata()).then(({ width, height }) => image(width, height));

  const subscription = () => ({ remove() {} });
  const hybrid = (members) =>
    new Proxy(members, { get: (_, key) => (key in members || key === 'then' ? members[key] : subscription) });
  const device = { id: '0', position: 'back', physicalDevices: [], supportsFocusMetering: true };
  const hybrids = {
    ImageFactory: {
      loadFromFileAsync: (uri) => decode(files.get(uri)),
      loadFromEncodedImageDataAsync: ({ buffer }) => decode(Buffer.from(buffer)),
      loadFromResourcesAsync: async () => image(600, 800),
      loadFromRawPixelDataAsync: async ({ width, height }) => image(width, height),
      createBlankImageAsync: async (width, height) => image(width, height),
    },
    CameraFactory: {
      get cameraPermissionStatus() {
        return granted.has('android.permission.CAMERA') ? 'authorized' : 'not-determined';
      },
      createDeviceFactory: async () => hybrid({ cameraDevices: [device], getDefaultCamera: () => device }),
      createOrientationManager: () => hybrid({ currentOrientation: 'up' }),
      createPhotoOutput: () => ({
        capturePhoto: async () => ({ toImageAsync: async () => image(3000, 4000), dispose() {} }),
      }),
      createCameraSession: async () =>
        hybrid({ ...camera.session, configure: async () => [hybrid(camera.controller)] }),
    },
  };

  const hasHybridObject = (name) => name in hybrids && !(lacksCamera && name === 'CameraFactory');

  return {
    version,
    hasHybridObject,
    createHybridObject(name) {
      if (name in hybrids && !hasHybridObject(name)) throw new Error(`${name} has not been registered`);
      return hybrid(hybrids[name] ?? {});
    },
  };
}
