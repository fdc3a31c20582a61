import assert from 'node:assert/strict';
import { operate } from '../controls.mjs';

export const cases = {
  'the back key closes a sheet': {
    start: 'clothesHome',
    async play(phone) {
      await operate(phone, /筛选/);
      assert(phone.topWindow().fiber, 'The sheet did not open');
      phone.back();
      await phone.wait(900);
      assert(!phone.topWindow().fiber, 'The sheet is still open');
    },
  },
};
