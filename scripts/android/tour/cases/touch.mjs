import assert from 'node:assert/strict';
import { controlLike, controlsOf, middleOf, operate, textsOf } from '../controls.mjs';

const hasOpenWindow = (phone) => Boolean(phone.topWindow().fiber);
const spotOf = (phone, pattern) => middleOf(controlLike(phone, pattern).view);

async function tap(phone, spot, gesture) {
  await phone.touch(...spot, gesture);
  await phone.wait(900);
}

async function back(phone) {
  phone.back();
  await phone.wait(900);
}

/** A first tap, and a second touch on the same spot after `gap`. */
async function touchTwice(phone, spot, gap, second) {
  await phone.touch(...spot);
  await phone.wait(gap);
  await tap(phone, spot, second);
}

/** A question that only its buttons and the back key close. */
const question = (start, ...way) => ({
  start,
  async play(phone) {
    for (const step of way) await operate(phone, step);
    assert(hasOpenWindow(phone), 'The question was not asked');
    await tap(phone, [20, 740]);
    assert(hasOpenWindow(phone), 'A tap beside the question closed it');
    await back(phone);
    assert(!hasOpenWindow(phone), 'The back key did not close the question');
  },
});

/** A window that a tap beside it closes, but not a tap on the blank just above the control `below`. */
const blankPart = (below, ...way) => ({
  start: 'clothesHome',
  async play(phone) {
    for (const step of way) await operate(phone, step);
    const { x, y, width } = controlLike(phone, below).view;
    await tap(phone, [x + width / 2, y - 3]);
    assert(hasOpenWindow(phone), 'A tap on the blank part closed the window');
    await tap(phone, [20, 60]);
    assert(!hasOpenWindow(phone), 'A tap on the backdrop did not close the window');
  },
});

/** The first tick brings a bar at the foot, and nothing under the finger. */
const tickNeighbours = (start, ...way) => ({
  start,
  async play(phone) {
    for (const step of way) await operate(phone, step);
    const isTicked = ({ props }) => props.accessibilityState?.checked ?? props.accessibilityState?.selected;
    const cards = (ticked) =>
      phone.views().filter((view) => view.props.role !== 'tab' && isTicked(view) === ticked);
    const [left, right] = cards(false);
    const [, y] = middleOf(left);
    await phone.touch(left.x + left.width - 8, y);
    await phone.wait(150);
    await tap(phone, [right.x + 8, y]);
    assert.equal(cards(true).length, 2, 'The second tick was lost');
  },
});

/** Two quick taps on `control` both count: they leave the screen as `hasDoneBoth` expects. */
const quickTaps = (start, way, control, hasDoneBoth) => ({
  start,
  async play(phone) {
    for (const step of way) await operate(phone, step);
    await touchTwice(phone, spotOf(phone, control), 150);
    assert(await hasDoneBoth(phone), `The second tap on ${control} was lost`);
  },
});

/** The layer that closes the keyboard lies over `control`, which leads elsewhere. */
const keyboardCloser = (start, control, ...way) => ({
  start,
  async play(phone) {
    for (const step of way) await operate(phone, step);
    const spot = spotOf(phone, control);
    await operate(phone, /^fill /);
    const { currentScreen, chatMessages } = phone.app().cells.get();
    await touchTwice(phone, spot, 150);
    assert(!phone.focused(), 'The first tap did not close the keyboard');
    const after = phone.app().cells.get();
    assert.deepEqual([after.currentScreen, after.chatMessages], [currentScreen, chatMessages]);
  },
});

const offers = (phone, label) => controlsOf(phone).some((control) => control.label === label);

export const cases = {
  'a tap beside the consent does nothing, and the back key declines': {
    start: 'authStartup',
    async play(phone) {
      await tap(phone, [180, 740]);
      assert(hasOpenWindow(phone) && !phone.hasEnded(), 'A tap beside the consent declined it');
      await back(phone);
      assert(phone.hasEnded(), 'The back key did not decline');
    },
  },
  'a tap beside the question before a try-on does nothing': question(
    'dnaTryOn',
    /选择衣物/,
    /我的搭配/,
    /PanelCell/,
  ),
  'a tap beside the question on unsaved measurements does nothing': question(
    'dnaProfile',
    /编辑身型信息/,
    /drag.*身高/,
    /返回/,
  ),
  'a tap between the import buttons does nothing': blankPart(/ImportButtons.*拍照/, /上传衣物/),
  'a tap on the blank of the success card does nothing': blankPart(
    /OpenOverlay<SuccessOverlay.* ./,
    /上传衣物/,
    /相册导入/,
    /开始上传/,
  ),

  'two neighbours are ticked quickly for a day': tickNeighbours('communityOutfitRecord'),
  'two neighbours are ticked quickly among the favourites': tickNeighbours('clothesFavoriteAll', /编辑/),

  'the next garment takes quick taps': quickTaps(
    'clothesHome',
    [/press ClothesItemCard/],
    /下一件/,
    async (phone) => {
      await operate(phone, /上一件/);
      return offers(phone, '上一件');
    },
  ),
  'undo takes quick taps': quickTaps(
    'clothesHome',
    [/press ClothesItemCard/, /HeroCard.*编辑/, /EditorFooter.* 旋转/, /左右翻转/, /向右旋转/],
    /撤销/,
    (phone) => !offers(phone, '撤销'),
  ),
  'the next month takes quick taps': quickTaps('communityOutfitCalendarMonth', [], /下个月/, (phone) =>
    textsOf(phone)
      .join()
      .includes(`年${((new Date().getMonth() + 2) % 12) + 1}月`),
  ),
  "the guides' forward button takes quick taps": quickTaps(
    'authGuide1',
    [/下一步/],
    /下一步/,
    async (phone) => {
      // The second guide takes two presses, and the first of them has been made.
      await operate(phone, /立即体验/);
      return phone.app().cells.get().currentScreen !== 'authGuide2';
    },
  ),

  "a double tap beside the home's field only closes the keyboard": keyboardCloser('ai', /^press .*天气/),
  "a double tap beside the chat's field only closes the keyboard": keyboardCloser(
    'ai/conversation',
    /SuggestionPanel/,
    /切换到键盘输入/,
  ),

  'the tap after a double tap that closed a window works': {
    start: 'clothesHome',
    async play(phone) {
      const opener = spotOf(phone, /筛选/);
      // Some of these second fingers are still down when the window has faded.
      for (const gap of [40, 120, 200, 240, 300]) {
        await tap(phone, opener);
        assert(hasOpenWindow(phone), 'The tap was lost');
        await touchTwice(phone, spotOf(phone, /确定/), gap, { hold: 80 });
        assert(!hasOpenWindow(phone), 'The second tap opened something');
        assert.equal(phone.app().cells.get().currentScreen, 'clothesHome');
      }
    },
  },

  'a second tap on the centre tab records nothing, but a hold there does': {
    start: 'ai',
    async play(phone) {
      const { x, y, width, height } = controlLike(phone, /BottomTabBar.* NABRO/).view;
      // The chat's "按住说话" comes to lie on the tab's lower half.
      const spot = [x + width / 2, y + height * 0.8];
      const { cells } = phone.app();
      let hasRecorded = false;
      cells.subscribe(() => {
        hasRecorded ||= cells.get().voiceRecording;
      });
      await touchTwice(phone, spot, 150);
      assert(!hasRecorded, 'The second tap began a recording');
      await operate(phone, /返回/);
      await touchTwice(phone, spot, 150, { hold: 1500 });
      assert(hasRecorded, 'The hold began no recording');
    },
  },
};
