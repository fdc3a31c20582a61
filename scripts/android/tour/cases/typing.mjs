import assert from 'node:assert/strict';
import { controlLike, operate } from '../controls.mjs';
import { compose, HIDDEN_PASSWORD, SHOWN_PASSWORD } from '../keyboard.mjs';

const askedQuestion = ({ chatMessages }) => chatMessages[0]?.text;

/** The keyboard's send key brings the last word with it. */
const lastWord = (start, sentText, ...way) => ({
  start,
  async play(phone) {
    for (const step of way) await operate(phone, step);
    const field = controlLike(phone, /^fill /).view;
    phone.focus(field);
    phone.type(field, '今天');
    await phone.wait(0);
    phone.typeAndSend(phone.find(field), '今天穿什么');
    await phone.wait(900);
    assert.equal(sentText(phone.app().cells.get()), '今天穿什么');
  },
});

/** In the upper half of a split screen the keyboard lies under the window. */
const splitScreen = (start, ...way) => ({
  start,
  size: '360x400',
  below: 400,
  async play(phone) {
    for (const step of way) await operate(phone, step);
    const field = controlLike(phone, /^fill /).view;
    const before = phone.find(field).y;
    phone.focus(field);
    await phone.wait(900);
    const { y } = phone.find(field);
    assert.ok(Math.abs(y - before) < 20, `The field moved from ${before} to ${y}`);
  },
});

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
      await operate(phone, /验证码登录/);
      await operate(phone, /密码登录/);
      assert.deepEqual(types(), [HIDDEN_PASSWORD]);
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

  "the home's question has its last word": lastWord('ai', askedQuestion),
  "the chat's question has its last word": lastWord('ai/conversation', askedQuestion, /切换到键盘输入/),
  "the community's question has its last word": lastWord('community', askedQuestion),
  "the home's field stays in the upper half of a split screen": splitScreen('ai'),
  "the chat's field stays in the upper half of a split screen": splitScreen(
    'ai/conversation',
    /切换到键盘输入/,
  ),
  'the menu of a picture is whole after its description was typed': {
    start: 'ai/conversation',
    size: '360x640',
    async play(phone) {
      await operate(phone, /AI生图/);
      phone.focus(controlLike(phone, /^fill .*创作描述/).view);
      await phone.wait(900);
      await operate(phone, /比例/);
      const { y } = controlLike(phone, /^press OptionMenu/).view;
      assert.ok(y >= 0, `The first ratio lies at ${y}`);
    },
  },
  'a search has its last word': lastWord('clothesSearch', ({ appliedSearchKeyword }) => appliedSearchKeyword),
};
