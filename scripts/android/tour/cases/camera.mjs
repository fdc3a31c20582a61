import assert from 'node:assert/strict';
import { operate, textsOf } from '../controls.mjs';

const shown = (phone) => textsOf(phone).join(' ');
const tapPreview = (phone, y) => phone.touch(phone.window.width / 2, y);

const plays = {
  async 'stops in the background, and takes a photo after the return'(phone, route) {
    assert(phone.camera.isRunning(), 'The camera did not start');
    await tapPreview(phone, 350);
    phone.setInFront(false);
    await phone.wait(1000);
    assert(!phone.camera.isRunning(), 'The camera runs in the background');

    phone.setInFront(true);
    await phone.wait(500);
    assert(phone.camera.isRunning(), 'The camera did not start again');
    assert.doesNotMatch(shown(phone), /失败/);
    await operate(phone, /拍照/);
    assert.notEqual(phone.app().cells.get().currentScreen, route, 'No photo was taken');
  },

  async 'tells of a focus that failed, but not of one that the next tap cancelled'(phone) {
    await tapPreview(phone, 350);
    await tapPreview(phone, 450);
    await phone.wait(100);
    assert.doesNotMatch(shown(phone), /失败/);
    phone.camera.failFocus('IllegalArgumentException: None of the metering points is supported');
    await phone.wait(100);
    assert.match(shown(phone), /点击对焦失败/);
  },

  async "tells its failure in the app's own words"(phone) {
    phone.camera.fail('java.lang.Error: Camera is disabled, probably due to a device policy!');
    await phone.wait(100);
    assert.doesNotMatch(shown(phone), /java/);
    assert.match(shown(phone), /相机启动失败/);
  },
};

export const cases = {};
for (const start of ['clothesCamera', 'myPhotoCapture']) {
  for (const [name, play] of Object.entries(plays)) {
    cases[`${start} ${name}`] = {
      start,
      async play(phone) {
        // Until the permission is granted and the preview runs.
        await phone.wait(2000);
        await play(phone, start);
      },
    };
  }
}
