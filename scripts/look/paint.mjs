// Takes a view's steps on a phone that runs the app's own bundle, and paints what its screen shows then.
import { controlsOf, middleOf, use } from '../android/tour/controls.mjs';
import { secretsOf } from '../android/tour/device.mjs';
import { open } from '../android/tour/explore.mjs';
import { focusField } from '../android/tour/fields.mjs';
import { textOf } from '../android/tour/layout.mjs';
import { viewAt } from '../android/tour/mounted.mjs';
import { startPhone } from '../android/tour/phone.mjs';
import { drawPhone, fitLines, SYSTEM_BARS } from './drawPhone.mjs';
import { readView, takeSteps } from './steps.mjs';

/** Until the app has started. */
const START_MS = 5000;
/** Until what a step began has come to rest. */
const REST_MS = 1500;

process.on('unhandledRejection', (error) => {
  console.log(`  ! Unhandled: ${error?.stack ?? error}`);
  process.exitCode = 1;
});

/** Opens a view on a phone of its own. The problems are also those that the phone's tour would find on the way. */
export async function paint(browser, { url, account, view, viewport, fontScale }) {
  const [place, ...steps] = readView(view);
  const problems = new Set();
  const isNewInstall = !account && place === 'authStartup';
  const phone = startPhone({
    origin: url,
    secrets: isNewInstall ? undefined : secretsOf(account),
    window: viewport,
    insets: { ...SYSTEM_BARS, left: 0, right: 0 },
    fontScale,
    report: (problem) => problems.add(problem),
  });
  await phone.wait(START_MS);
  const settle = () => phone.wait(REST_MS);
  const way = isNewInstall ? steps : [`open:${place}`, ...steps];
  for (const problem of await takeSteps(phone, way, ways, settle)) problems.add(problem);

  const page = await browser.newPage({ viewport, deviceScaleFactor: 2 });
  await page.setContent(drawPhone(phone, url));
  await page.evaluate(fitLines);
  const picture = await page.screenshot();
  await page.close();
  return { picture, problems: [...problems] };
}

const ways = {
  open,
  tap: press,
  hold: (phone, text) => press(phone, text, { hold: 900 }),
  type: (phone, text) => phone.type(...typed(phone, text)),
  key: (phone, key) => (keys[key] ?? fail(`A phone has no key ${key}`))(phone),
  wait: (phone, time) => phone.wait(Number(time)),
  go: (phone, route) => phone.app().navigate(route),
  set: (phone, cells) => phone.app().cells.set(JSON.parse(cells)),
  end: (phone) =>
    phone
      .views()
      .filter(({ view }) => view === 'RCTScrollView')
      .forEach(phone.fling),
};

const keys = {
  // Android's back key closes the keyboard first.
  Escape: (phone) => (phone.focused() ? phone.focus(undefined) : phone.back()),
  Enter: (phone) => phone.typeAndSend(...typed(phone, '')),
};

function fail(reason) {
  throw new Error(reason);
}

/** The field that has the focus, and its text with more behind it. */
function typed(phone, text) {
  const field = phone.focused() ?? fail('No field has the focus');
  return [field, `${field.props.text ?? ''}${text}`.slice(0, field.props.maxLength)];
}

async function press(phone, text, gesture) {
  const link = controlsOf(phone).find((control) => control.link && readable(control.label) === text);
  if (link) return use(phone, link);
  const view = find(phone, text);
  if (view.view === 'AndroidTextInput') return focusField(phone, { view, label: text });
  const reached = viewAt(phone.topWindow(), ...middleOf(view));
  if (!reached || !(isWithin(reached, view) || isWithin(view, reached))) phone.reveal(view);
  await phone.wait(0);
  const taker = await phone.touch(...middleOf(phone.find(view)), gesture);
  return taker ?? fail('Nothing takes this press');
}

/** A whole match goes before a part of one; of several the last, since dialogs are drawn last. */
function find(phone, text) {
  const views = phone.views().filter((view) => isWithin(view, phone.topWindow()) && isShown(view));
  return (
    views.findLast((view) => namesOf(view).includes(text)) ??
    views.findLast((view) => namesOf(view).some((name) => name.includes(text))) ??
    fail('Nothing has this label, text or placeholder')
  );
}

const isWithin = (view, outer) => view === outer || (!view.isWindow && isWithin(view.parent, outer));
const isShown = (view) => view.props.display !== 'none' && (view.isWindow || isShown(view.parent));

const namesOf = ({ view, node, props }) =>
  [props.accessibilityLabel, props.placeholder, view === 'RCTText' && textOf(node)]
    .filter(Boolean)
    .map(readable);
/** Some texts are kept on one line by letters that nobody sees. */
const readable = (text) => text.replaceAll('\u2060', '');
