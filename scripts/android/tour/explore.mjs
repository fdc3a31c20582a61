// One visit: gets to a place, and uses each of its controls once.
import { checkLayout, controlsOf, sightsOf, use } from './controls.mjs';
import { textOf } from './layout.mjs';

/** A place is a route, or this second face of the route "ai". */
export const CONVERSATION = 'ai/conversation';

/** Some screens never run out of controls: a calendar has always another month. */
const MOST_CONTROLS = 150;

function placeOf(phone) {
  const { currentScreen, aiView } = phone.app().cells.get();
  return currentScreen === 'ai' && aiView === 'conversation' ? CONVERSATION : currentScreen;
}

const controlOf = (phone, wanted) => controlsOf(phone).find(({ key }) => key === wanted);

/** Shows a place anew, with nothing open. */
export async function open(phone, place) {
  const { navigate } = phone.app();
  const [route, aiView = 'chat'] = place.split('/');
  phone.focus(undefined);
  navigate(route === 'about' ? 'profile' : 'about');
  await phone.wait(300);
  for (let tries = 0; tries < 3 && phone.topWindow().fiber; tries++) {
    phone.back();
    await phone.wait(400);
  }
  navigate(route, { tab: phone.exported('routes')[route].tab, aiView });
  await phone.wait(600);
  checkLayout(phone);
}

/** Repeats former presses: until the control `goal` is in sight, or all of them. Gives those that it took. */
async function retrace(phone, way, goal) {
  const taken = [];
  for (const step of way) {
    const controls = controlsOf(phone);
    if (controls.some(({ key }) => key === goal)) break;
    const control = controls.find(({ key }) => key === step);
    if (!control) continue;
    await use(phone, control);
    taken.push(step);
  }
  return taken;
}

/** From the job's start along its legs, each the presses that led from one place to the next. */
async function enter(phone, { start, legs, takesEveryStep }) {
  await open(phone, start);
  for (const { way } of legs) {
    if (takesEveryStep) await retrace(phone, way);
    else {
      await retrace(phone, way.slice(0, -1), way.at(-1));
      await retrace(phone, way.slice(-1));
    }
  }
}

/** Gives what was seen at the place, and the `exits`: where presses led, and what was seen there. */
export async function explore(given, { newPhone, onUse }) {
  let job = given;
  let phone;
  const isHere = () => placeOf(phone) === job.place;
  const startAnew = async () => {
    phone = await newPhone();
    await enter(phone, job);
  };

  await startAnew();
  if (!isHere() && job.legs.length > 0) {
    job = { ...job, takesEveryStep: true };
    await startAnew();
  }
  if (job.mustSay && !textOf(phone.topWindow().node).includes(job.mustSay)) {
    phone.report(`The screen doesn't say "${job.mustSay}"`);
  }

  const sights = new Set();
  const exits = [];
  const used = new Set();
  const waysTo = new Map();
  let way = [];

  /** Of those in sight, one that the last press brought comes first: it may be gone after the next. */
  function nextInSight() {
    if (!isHere()) return undefined;
    for (const sight of sightsOf(phone)) sights.add(sight);
    const fresh = controlsOf(phone).filter(({ key }) => !used.has(key));
    const news = fresh.filter(({ key }) => !waysTo.has(key));
    for (const { key } of news) waysTo.set(key, way);
    return (news.length > 0 ? news : fresh).toSorted((a, b) => a.rank - b.rank)[0];
  }

  /** By the presses that led to it; on a new phone if the session has ended, or what it needs is gone. */
  async function findAgain(key) {
    const hasSignedOut = placeOf(phone).startsWith('auth') && !job.start.startsWith('auth');
    for (const getHere of hasSignedOut ? [startAnew] : [() => enter(phone, job), startAnew]) {
      await getHere();
      way = await retrace(phone, waysTo.get(key), key);
      const control = isHere() && controlOf(phone, key);
      if (control) return control;
    }
    return undefined;
  }

  while (used.size < MOST_CONTROLS) {
    const inSight = nextInSight();
    const key = inSight?.key ?? [...waysTo.keys()].find((one) => !used.has(one));
    if (!key) break;
    used.add(key);
    const control = inSight ?? (await findAgain(key));
    phone.count(control ? 'controls' : 'not found again');
    if (!control) continue;
    way = [...way, key];
    onUse(key);
    await use(phone, control);
    if (isHere()) continue;
    // Until the toast has gone.
    await phone.wait(3000);
    exits.push({
      place: placeOf(phone),
      leg: { from: job.place, way },
      sights: [...new Set(sightsOf(phone))],
    });
  }
  phone.back();
  await phone.wait(6000);
  return { sights: [...sights], exits };
}
