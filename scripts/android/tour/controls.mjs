// What can be pressed, dragged or typed into on a phone's screen, and how a person does it.
import { focusField } from './fields.mjs';
import { isScroller, textOf } from './layout.mjs';
import { viewAt } from './mounted.mjs';
import { KEYBOARD_HEIGHT, ownersOf } from './phone.mjs';

const around = (view) => (view.isWindow ? [view] : [view, ...around(view.parent)]);
const propsOf = (view) => view.fiber.stateNode.canonical?.currentProps ?? {};
export const middleOf = (view) => [view.x + view.width / 2, view.y + view.height / 2];

const isControl = (view) =>
  view.fiber && propsOf(view).onResponderRelease && !isScroller(view) && !view.view.startsWith('RNSVG');
const linksIn = (node) =>
  node.children.flatMap((child) => (child.props.isPressable ? [child] : linksIn(child)));
const isForHolding = ({ onLongPress, onPressOut, onPress }) => onLongPress || (onPressOut && !onPress);
const takesLongPress = (fiber, depth = 0) =>
  depth < 4 && (isForHolding(fiber.memoizedProps ?? {}) || takesLongPress(fiber.return, depth + 1));
const overflows = ({ children: [content], width, height }) =>
  content?.width > width + 1 || content?.height > height + 1;

/** A sideways scroller keeps its offset when its content shrinks: ReactHorizontalScrollView.java. */
const isPastItsEnd = ({ view, x, width, children: [content] }) =>
  view === 'AndroidHorizontalScrollView' &&
  width > 0 &&
  x - content.x > Math.max(content.width - width, 0) + 1;

function gesturesOf(view) {
  if (takesLongPress(view.fiber)) return [press, hold];
  return propsOf(view).onClick ? [press] : [drag, swipe];
}

/** Fields first, and last what closes or removes something. */
function rankOf({ act, label }) {
  if (act === fill) return 0;
  return /^$|返回|取消|关闭|删除|跳过|稍后|退出|注销/.test(label) ? 2 : 1;
}

/** The controls of the top window. Of a long row of its kind, the first two. */
export function controlsOf(phone) {
  const top = phone.topWindow();
  const controls = phone.views().flatMap((view) => {
    const outer = around(view);
    const isOff = outer.some(({ props }) => props.pointerEvents === 'none' || props.display === 'none');
    if (outer.at(-1) !== top || isOff || view.props.accessibilityState?.disabled) return [];
    const label = view.props.accessibilityLabel ?? view.props.placeholder ?? textOf(view.node).slice(0, 12);
    if (view.view === 'AndroidTextInput') return [{ view, label, act: fill }];
    if (isScroller(view)) return overflows(view) ? [{ view, label: '', act: scroll }] : [];
    if (isControl(view)) return gesturesOf(view).map((act) => ({ view, label, act }));
    if (view.view !== 'RCTText') return [];
    return linksIn(view.node).map((link) => ({ view, link, label: textOf(link), act: follow }));
  });
  const kindOf = ({ view, act }) => `${act.name} ${ownersOf(view.fiber).slice(0, 3).join('<')}`;
  const kinds = new Map();
  for (const control of controls) {
    const kind = kindOf(control);
    kinds.set(kind, [...(kinds.get(kind) ?? []), control]);
  }
  return [...kinds].flatMap(([kind, kin]) =>
    (kin.length > 6 ? kin.slice(0, 2) : kin).map((control, index) => ({
      ...control,
      rank: rankOf(control),
      key: `${kind} ${kin.length > 6 ? index : control.label.replace(/\d+/g, '0')}`,
    })),
  );
}

const hasGround = ({ backgroundColor, borderWidth, experimental_backgroundImage: gradients }) =>
  backgroundColor || borderWidth > 0 || gradients?.length > 0;
const fadesInParts = ({ props: { opacity, needsOffscreenAlphaCompositing } }) =>
  opacity > 0 && opacity < 1 && !needsOffscreenAlphaCompositing;
/** Android fades each view by itself, so the ground shines through the label on it: ReactViewGroup.kt. */
const losesLabel = (view) => hasGround(view.props) && textOf(view.node) && around(view).some(fadesInParts);

/** Where Yoga and browsers differ: a text in a row doesn't shrink, and `flex: 1` may leave nothing. */
export function checkLayout(phone) {
  for (const view of phone.views()) {
    if (losesLabel(view)) phone.report(`"${textOf(view.node)}" nearly vanishes, as it fades by itself`);
    if (isPastItsEnd(view))
      phone.report(`A strip stays scrolled past its end (in ${ownersOf(view.fiber)[0]})`);
    const isText = view.view === 'RCTText' && textOf(view.node);
    if (!isText && view.view !== 'RCTImageView' && view.view !== 'AndroidTextInput') continue;
    if (around(view).some(({ props }) => props.display === 'none')) continue;
    const name = `${isText ? `"${isText.slice(0, 12)}"` : view.view} (in ${ownersOf(view.fiber)[0]})`;
    if (view.width < 0.5 || view.height < 0.5) phone.report(`${name} has no size`);
    const beyond = view.frame.x + view.width - view.parent.width;
    if (isText && view.props.position !== 'absolute' && beyond > 4)
      phone.report(`${name} runs out of its row`);
  }
}

async function fill(phone, { view, label }) {
  phone.count('fields');
  const field = await focusField(phone, { view, label });
  if (!field) return;
  const texts = {
    手机: phone.spareNumber,
    验证码: '123456',
    密码: 'abc12345',
    日期: '2025-01-05',
    价格: '12',
  };
  phone.type(field, Object.entries(texts).find(([word]) => label.includes(word))?.[1] ?? '白色');
}

const hold = (phone, control) => press(phone, control, { hold: 1500 });
const drag = (phone, control) => press(phone, control, { hold: 1500, dx: 40, dy: 70 });
const swipe = (phone, control) => press(phone, control, { dx: -120, dy: 4 });
const scroll = (phone, { view }) => phone.fling(view);
const follow = (phone, { view, link }) => phone.touch(...middleOf(view), { target: { ...view, ...link } });

async function press(phone, { view, label }, gesture) {
  phone.reveal(view);
  await phone.wait(0);
  let control = phone.find(view);
  if (!control) return;
  if (phone.focused() && middleOf(control)[1] > phone.window.height - KEYBOARD_HEIGHT) {
    phone.focus(undefined);
    await phone.wait(500);
    control = phone.find(view);
    if (!control) return;
  }
  // Its middle may belong to a control inside it.
  const points = [0.5, 0.1, 0.9].flatMap((down) =>
    [0.5, 0.1, 0.9].map((across) => [control.x + control.width * across, control.y + control.height * down]),
  );
  const touches = points
    .filter(([, y]) => y > 0 && y < phone.window.height)
    .map((point) => ({ point, target: viewAt(phone.topWindow(), ...point) }))
    .map(({ point, target }) => ({ point, owners: target ? around(target).filter(isControl) : [] }))
    .filter(({ owners }) => owners.includes(control));
  const { point } = touches.find(({ owners }) => owners[0] === control) ?? touches[0] ?? {};
  if (!point) {
    if (label) phone.report(`No finger reaches "${label}" (in ${ownersOf(view.fiber)[0]})`);
    return;
  }
  phone.count('presses');
  const hadKeyboard = phone.focused();
  const taker = await phone.touch(...point, gesture);
  if (hadKeyboard && taker && isScroller(taker)) {
    phone.report(`With the keyboard open, the first press on "${label}" only closes it`);
  }
}

export async function use(phone, control) {
  await control.act(phone, control);
  await phone.wait(900);
  checkLayout(phone);
}

/** The first control whose key, as `--verbose` prints it, matches `pattern`. */
export function controlLike(phone, pattern) {
  const controls = controlsOf(phone);
  const control = controls.find(({ key }) => pattern.test(key));
  if (!control) throw new Error(`No control is ${pattern}: ${controls.map(({ key }) => key).join('; ')}`);
  return control;
}

export const operate = (phone, pattern) => use(phone, controlLike(phone, pattern));

/** All that can be read on the phone, toasts too. */
export const textsOf = (phone) =>
  phone.views().flatMap(({ view, node }) => (view === 'RCTText' ? [textOf(node)] : []));

/** What kinds of things the screen shows, whatever their texts. */
export const sightsOf = (phone) =>
  phone.views().flatMap(({ view, fiber }) => (fiber ? [`${view} ${ownersOf(fiber).slice(0, 2)}`] : []));
