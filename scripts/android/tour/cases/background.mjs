import assert from 'node:assert/strict';
import { controlLike, middleOf, operate, textsOf } from '../controls.mjs';

const TASK_PATH = '/ai/tryon/tasks/';
/** Longer than any poll's limit. */
const LONG_ABSENCE_MS = 200_000;
const DAY_MS = 86_400_000;

/** Gives the data of the service's next answer to the account below `path`. */
const answerNext = ({ origin, number }, path, data) =>
  fetch(`${origin}/control/faults`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ method: 'GET', path: `${path}*`, phone: number, data, times: 1 }),
  });

/** The try-on is unfinished when the person leaves, and has succeeded long before they are back. */
const tryOnWhileAway = ({ leavesDuringRequest }) => ({
  start: 'dnaTryOn',
  async play(phone, service) {
    let asked = 0;
    phone.onRequest((url) => {
      if (!url.includes(TASK_PATH)) return;
      asked += 1;
      if (asked === 1 && leavesDuringRequest) phone.setInFront(false);
    });
    await answerNext(service, TASK_PATH, { status: 'RUNNING' });
    for (const control of [/选择衣物/, /PanelCell/, /生成换装图片/]) await operate(phone, control);
    phone.setInFront(false);
    await phone.wait(LONG_ABSENCE_MS);
    assert.equal(
      asked,
      1,
      'The task is asked for once before the person leaves, and not while they are away',
    );

    const result = `${service.origin}/result.png`;
    for (const path of [TASK_PATH, '/ai/tasks/'])
      await answerNext(service, path, { status: 'SUCCEEDED', outputUrls: [result] });
    phone.setInFront(true);
    await phone.wait(2500);
    assert.doesNotMatch(textsOf(phone).join(' '), /超时|失败/);
    assert(
      phone.views().some(({ props }) => props.source?.[0]?.uri === result),
      'The result is not shown',
    );
  },
});

export const cases = {
  'a poll asks again on return': tryOnWhileAway({ leavesDuringRequest: false }),
  'a poll asks again on return, after an answer that waited': tryOnWhileAway({ leavesDuringRequest: true }),

  'a composed outfit is still there in a new activity': {
    start: 'clothesOutfitCanvas',
    async play(phone) {
      await operate(phone, /DrawerTile.* 0/);
      phone.setInFront(false);
      phone.remakeActivity();
      phone.setInFront(true);
      // A start would show its picture, and then the home.
      await phone.wait(3000);
      assert(controlLike(phone, /DraggableCanvasItem/), 'The garment has left the canvas');
    },
  },

  'what another device has deleted meanwhile is gone, also in a new activity': {
    start: 'clothesHome',
    async play(phone, { origin }) {
      const idsOf = () => [...phone.app().cells.get().closetGarmentIds];
      const [gone, ...others] = idsOf();
      phone.setInFront(false);
      await fetch(`${origin}/api/v1/wardrobe_new/garments/${gone}`, {
        method: 'DELETE',
        headers: { authorization: phone.exported('getAuthorizationHeader')() },
      });
      await phone.wait(11 * 60_000);
      phone.remakeActivity();
      phone.setInFront(true);
      await phone.wait(1000);
      assert.deepEqual(idsOf(), others);
    },
  },

  'words that were recognised meanwhile are not too late': {
    start: 'ai/conversation',
    async play(phone) {
      phone.onRequest((url) => url.includes('audio') && phone.setInFront(false));
      await phone.touch(...middleOf(controlLike(phone, /按住说话/).view), { hold: 2000 });
      await phone.wait(LONG_ABSENCE_MS);
      phone.setInFront(true);
      await phone.wait(500);
      assert.doesNotMatch(textsOf(phone).join(' '), /超时|失败/);
      assert.equal(phone.app().cells.get().chatMessages[0]?.variant, 'user', 'The question was not asked');
    },
  },

  'the home shows the day of the return': {
    start: 'ai',
    async play(phone) {
      const date = () => /\d+月\d+日/.exec(textsOf(phone).join(' '))?.[0];
      const before = date();
      assert(before, 'The home shows no date');
      phone.setInFront(false);
      await phone.wait(DAY_MS);
      assert.equal(date(), before);
      phone.setInFront(true);
      await phone.wait(500);
      assert.notEqual(date(), before);
      assert.match(textsOf(phone).join(' '), /\d℃/, "The new day's weather is missing");
    },
  },

  'the wait for a new SMS code goes on': {
    start: 'authQuickLogin',
    async play(phone) {
      for (const control of [/请输入手机号/, /获取验证码/, /同意并登录/]) await operate(phone, control);
      const secondsLeft = () => Number(/(\d+)s后/.exec(textsOf(phone).join(' '))?.[1]);
      const before = secondsLeft();
      phone.setInFront(false);
      await phone.wait(40_000);
      phone.setInFront(true);
      await phone.wait(0);
      assert.equal(secondsLeft(), before - 40);
    },
  },
};
