import assert from 'node:assert/strict';
import { controlLike, operate } from '../controls.mjs';
import { compose, HIDDEN_PASSWORD, SHOWN_PASSWORD } from '../keyboard.mjs';

export const cases = {
  'a shown password keeps the keyboard without candidates': {
    start: 'authLogin',
    async play(phone) {
      const types = () => controlLike(phone, /^fill .*密码/).view.inputTypes;
      for (let times = 0; times < 2; times++) {
        assert.deepEqual(types(), [HIDDEN_PASSWORD]);
        await operate(phone, /显示/);
        assert.deepEqual(types(), [SHOWN_PASSWORD]);
        await operate(phone, /隐藏/);
      }
    },
  },

  'a limited field takes a word whose pinyin is too long, and what fits of a long text': {
    start: 'profileIdentityEdit',
    async play(phone) {
      const field = controlLike(phone, /^fill .*昵称/).view;
      const type = (text) => phone.type(phone.find(field), text);
      async function shows(text) {
        await phone.wait(0);
        assert.equal(phone.find(field).props.text, text);
      }
      phone.focus(field);
      type('');
      await shows('');
      await compose(phone, field, 'xiwanggengyoujingshen', '希望更有精神');
      await shows('希望更有精神');

      const fitting = '每天都想穿得好看一点的人今天也很努力呀';
      type(`${fitting}👗`);
      await shows(`${fitting}👗`);
      phone.focus(undefined);
      await shows(fitting);
      phone.app().cells.set({ profileEdits: { profileEditNicknameValue: '小美' } });
      await shows('小美');
    },
  },
};
