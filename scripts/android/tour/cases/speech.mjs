// Where TalkBack is led, and what it can come upon there.
import assert from 'node:assert/strict';
import { operate } from '../controls.mjs';
import { textOf } from '../layout.mjs';

const isHidden = ({ props, parent }) =>
  props.importantForAccessibility === 'no-hide-descendants' || Boolean(parent && isHidden(parent));

function assertReaderAt(phone, name) {
  const view = phone.readerAt();
  assert.equal(view && (view.props.accessibilityLabel ?? textOf(view.node)), name);
  assert(!isHidden(view), `"${name}" is hidden from a screen reader`);
}

export const cases = {
  'a menu and its question are entered, and lead back to their opener': {
    start: 'dnaTryOnHistory',
    async play(phone) {
      await operate(phone, /HistoryCard.* 0$/);
      const opener = phone.views().find(({ props }) => props.accessibilityLabel === '更多操作');
      assertReaderAt(phone, '删除试穿记录');
      await operate(phone, /删除试穿记录/);
      assertReaderAt(phone, '再想想');
      assert(isHidden(phone.find(opener)), 'The history can be heard beneath its question');
      await operate(phone, /再想想/);
      assertReaderAt(phone, '更多操作');
    },
  },
  'a panel is entered, and leads back to the button that it hides': {
    start: 'dnaTryOn',
    async play(phone) {
      await operate(phone, /展开面板/);
      assertReaderAt(phone, '收起面板');
      await operate(phone, /收起面板/);
      assertReaderAt(phone, '展开面板');
    },
  },
};
