// How a field gets the focus on Android, and what the person sees of it then.
import { viewAt } from './mounted.mjs';
import { KEYBOARD_HEIGHT, ownersOf } from './phone.mjs';

/** Of a tall field the first lines are enough. */
const FIRST_LINES = 60;
const SCROLL_STEP = 20;

const scrollerOf = (view) =>
  view.isWindow ? undefined : view.view === 'RCTScrollView' ? view : scrollerOf(view.parent);

/** A field behind boxes that show its digits is not meant to be seen. */
const isUnseen = ({ width, props }) => width < 2 || props.opacity < 0.1;

const viewOver = (phone, { x, y, width, height }) =>
  viewAt(phone.topWindow(), x + width / 2, y + Math.min(height, FIRST_LINES) / 2);

/** The worst start: the person scrolls down no further than until a finger reaches the field. */
function scrollWithinReach(phone, view) {
  const scroller = scrollerOf(view);
  if (!scroller || isUnseen(view)) return;
  phone.scrollBy(scroller, -Infinity);
  for (let room = scroller.children[0].height; room > 0; room -= SCROLL_STEP) {
    const field = phone.find(view);
    if (!field || viewOver(phone, field)?.tag === view.tag) return;
    phone.scrollBy(scroller, SCROLL_STEP);
  }
}

/** A scroller brings its focused child to its own edge, whatever lies over that: ReactScrollView.java. */
function scrollAsAndroid(phone, field) {
  const scroller = scrollerOf(field);
  if (!scroller) return;
  const [above, below] = [scroller.y - field.y, field.y + field.height - scroller.y - scroller.height];
  if (above > 0) phone.scrollBy(scroller, -above);
  else if (below > 0) phone.scrollBy(scroller, Math.min(below, -above));
}

/** Focuses a field, and reports it if the person would type blind. Gives the field, unless it has gone. */
export async function focusField(phone, { view, label }) {
  if (phone.focused()?.tag !== view.tag) {
    phone.focus(undefined);
    await phone.wait(500);
    if (phone.find(view)) scrollWithinReach(phone, phone.find(view));
    await phone.wait(0);
    phone.focus(phone.find(view));
  }
  // Until whatever rises with the keyboard has risen.
  await phone.wait(500);
  if (phone.find(view)) scrollAsAndroid(phone, phone.find(view));
  await phone.wait(0);

  const field = phone.find(view);
  if (!field) return undefined;
  const over = viewOver(phone, field);
  if (field.y + Math.min(field.height, FIRST_LINES) > phone.window.height - KEYBOARD_HEIGHT + 1)
    phone.report(`The keyboard covers the field "${label}"`);
  else if (field.y < 0) phone.report(`The keyboard pushes the field "${label}" out of the window`);
  else if (over?.tag !== field.tag && !isUnseen(field))
    phone.report(`The focused field "${label}" lies under a view of ${ownersOf(over?.fiber)[0]}`);
  return field;
}
