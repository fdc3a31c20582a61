// Android empties a picture's view when its address changes, until the next picture has loaded.
import assert from 'node:assert/strict';
import { controlLike, middleOf, operate } from '../controls.mjs';
import { PICTURE_MS } from '../phone.mjs';

const STEP_MS = PICTURE_MS / 5;

export const cases = {
  'the figure stays until it can be seen dressed': {
    start: 'dnaTryOn',
    async play(phone) {
      await operate(phone, /StageControls/);
      await operate(phone, /PanelCell/);
      /** When each view got its address. */
      const since = new Map();
      const isFigureSeen = (time) => {
        const figures = phone
          .views()
          .filter(({ parent }) => /数字形象|试穿结果/.test(parent?.props.accessibilityLabel))
          .map(({ tag, props }) => ({ key: `${tag} ${props.source[0].uri}`, opacity: props.opacity }));
        for (const { key } of figures) if (!since.has(key)) since.set(key, time);
        return figures.some(
          ({ key, opacity }) => opacity !== 0 && time - since.get(key) >= PICTURE_MS - STEP_MS,
        );
      };
      isFigureSeen(-PICTURE_MS);
      await phone.touch(...middleOf(controlLike(phone, /GenerateButton/).view));
      for (let time = 0; time < 9000; time += STEP_MS) {
        assert(isFigureSeen(time), `After ${time} ms there is no figure`);
        await phone.wait(STEP_MS);
      }
      assert.equal(since.size, 2, 'The try-on brought no new figure');
    },
  },
};
