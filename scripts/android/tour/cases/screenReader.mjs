// What a screen reader such as TalkBack does besides pressing.
import assert from 'node:assert/strict';
import { controlLike, middleOf, operate, use } from '../controls.mjs';
import { isScroller, textOf } from '../layout.mjs';

export const cases = {
  'scrolling through the categories picks none, as a finger does': {
    start: 'clothesHome',
    async play(phone) {
      await operate(phone, /press ClothesItemCard/);
      const view = phone.views().find(({ props }) => /^分类：/.test(props.accessibilityLabel));
      await use(phone, { ...controlLike(phone, /press FieldRow/), view });
      const wheel = phone.views().find((one) => isScroller(one) && /^上装/.test(textOf(one.node)));
      const categories = () => phone.find(wheel).children[0].children;
      const picked = () => textOf(categories().find(({ props }) => props.accessibilityState.checked).node);
      const middle = () => middleOf(phone.find(wheel));
      const inBand = () =>
        textOf(categories().find(({ y, height }) => y <= middle()[1] && middle()[1] < y + height).node);

      const before = picked();
      phone.scrollBy(wheel, wheel.height);
      await phone.wait(900);
      assert.equal(picked(), before, 'Scrolling alone picked a category');
      const found = inBand();
      assert.notEqual(found, before, 'The wheel took away the row that was being read');
      await phone.touch(...middle());
      await phone.wait(900);
      assert.equal(picked(), found, 'A press on the row that was read did not pick it');
      phone.fling(phone.find(wheel));
      await phone.wait(900);
      assert.equal(
        picked(),
        textOf(categories().at(-1).node),
        'A finger turned the wheel and picked nothing',
      );
    },
  },
};
