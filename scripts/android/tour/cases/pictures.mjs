// Android empties a picture's view when its address changes, until the next picture has loaded.
import assert from 'node:assert/strict';
import { controlLike, middleOf, operate } from '../controls.mjs';
import { ownersOf, PICTURE_MS } from '../phone.mjs';

const STEP_MS = PICTURE_MS / 5;

/** `isFigure` tells the views that show the figure. The steps lead to `ask`, which begins the try-on. */
const figureStays = (start, isFigure, steps, ask) => ({
  start,
  async play(phone) {
    for (const step of steps) await operate(phone, step);
    /** When each view got its address. */
    const since = new Map();
    const isFigureSeen = (time) => {
      const figures = phone
        .views()
        .filter(isFigure)
        .map(({ tag, props }) => ({ key: `${tag} ${props.source[0].uri}`, opacity: props.opacity }));
      for (const { key } of figures) if (!since.has(key)) since.set(key, time);
      return figures.some(
        ({ key, opacity }) => opacity !== 0 && time - since.get(key) >= PICTURE_MS - STEP_MS,
      );
    };
    isFigureSeen(-PICTURE_MS);
    await phone.touch(...middleOf(controlLike(phone, ask).view));
    for (let time = 0; time < 9000; time += STEP_MS) {
      assert(isFigureSeen(time), `After ${time} ms there is no figure`);
      await phone.wait(STEP_MS);
    }
    assert(since.size > 1, 'The try-on brought no new figure');
  },
});

export const cases = {
  'the figure on the stage stays until it can be seen dressed': figureStays(
    'dnaTryOn',
    ({ parent }) => /数字形象|试穿结果/.test(parent?.props.accessibilityLabel),
    [/StageControls/, /PanelCell/],
    /GenerateButton/,
  ),
  'the figure on the try-on page stays until it can be seen dressed': figureStays(
    'tryOn',
    ({ view, fiber }) => view === 'RCTImageView' && ownersOf(fiber).includes('ModelBackdrop'),
    [/PanelTabs.*我的衣服/],
    /press CardGrid.* 1$/,
  ),
};
