// Steps that bring a view to where one of the tour's rules for Android can judge it.
import assert from 'node:assert/strict';
import { controlLike, controlsOf, operate, use } from '../controls.mjs';
import { textOf } from '../layout.mjs';

const typeTheName = (size) => ({
  start: 'clothesHome',
  size,
  async play(phone) {
    await operate(phone, /FloatingButton/);
    await operate(phone, /相册/);
    await phone.wait(8000);
    await operate(phone, /^fill .*名称/);
  },
});

async function closeNotice(phone) {
  if (phone.topWindow().fiber) phone.back();
  await phone.wait(900);
}

export const cases = {
  "the home's card follows the finger at every swipe": {
    start: 'ai',
    async play(phone) {
      await closeNotice(phone);
      const deck = () => textOf(controlLike(phone, /^swipe OutfitDeck/).view.node);
      for (let swipes = 0; swipes < 3; swipes++) {
        const before = deck();
        await operate(phone, /^swipe OutfitDeck/);
        assert.notEqual(deck(), before, 'The swipe moved no card');
      }
    },
  },

  "the home's field ends before its button": {
    start: 'ai',
    async play(phone) {
      await closeNotice(phone);
      const field = controlLike(phone, /^fill /).view;
      const button = controlLike(phone, /进入 AI 对话/).view;
      assert(field.x + field.width <= button.x, 'A hint in a larger font would run under the button');
    },
  },

  "a new garment's name is seen while it is typed": typeTheName('360x800'),
  "a new garment's name is seen on a short phone": typeTheName('360x640'),

  'the button that shows the password is not disabled with the code button': {
    start: 'authLogin',
    async play(phone) {
      if (!controlsOf(phone).some(({ label }) => /密码登录/.test(label))) await operate(phone, /验证码登录/);
      await operate(phone, /^fill .*手机/);
      await operate(phone, /获取验证码/);
      await operate(phone, /密码登录/);
      await operate(phone, /显示/);
    },
  },

  'the strip of chosen garments follows its end back': {
    start: 'communityOutfitRecord',
    async play(phone) {
      const cards = phone.views().filter(({ props }) => props.accessibilityState?.checked === false);
      for (const view of cards.slice(0, 9))
        await use(phone, { ...controlLike(phone, /^press .*Grid/), view });
      await operate(phone, /^scroll .*SelectionBar/);
      const last = phone.views().findLast(({ props }) => /^移除/.test(props.accessibilityLabel));
      await use(phone, { ...controlLike(phone, /^press RemovableThumbnail/), view: last });
      assert(!phone.find(last), 'The last garment was not removed');
    },
  },
};
