// The second tap of a double tap must not press what the first one brought under the finger. There is one finger
// for all windows, so its last tap is kept here and not in a component.
import { useLayoutEffect, useState } from 'react';
import { type GestureResponderEvent, type HostInstance, Keyboard, type ViewProps } from 'react-native';
import { backKey } from '../../platform/back-key/backKey';

/** A touch that begins so soon after a tap is the second one of a double tap. */
export const DOUBLE_TAP_MS = 400;
/** A finger that stays down so long holds, and is no tap. */
export const HOLD_MS = 300;
/** How far from the first the second tap may land, in points. */
const REACH = 40;

/** Controls of one series are pressed quickly one after another on purpose, also from page to page. */
export type TapSeries = 'tabs' | 'back' | 'guides';

interface Touch {
  x: number;
  y: number;
  time: number;
}

interface Tap extends Touch {
  series: TapSeries | undefined;
  /** Another route, window or layer has come since. */
  hasChangedView: boolean;
}

/** The control that was pressed last, by whatever means. Held so that it can go with its page. */
let pressed: WeakRef<HostInstance> | undefined;
export const lastPressed = () => pressed?.deref();

/** The last tap that pressed something. */
let lastTap: Tap | undefined;
/** When the finger last came down. */
let touchedAt = 0;
/** What the finger is on, if it is there for a second tap that must do nothing. */
let strayTarget: unknown;

/** Where and when the finger was. A press by a key or a screen reader has no place. */
function touchOf({ nativeEvent, timeStamp }: GestureResponderEvent): Touch | undefined {
  if (nativeEvent?.pageX === undefined) return undefined;
  // The event's own time, as a busy app hears of two quick taps far apart. A browser's click spells it differently.
  return { x: nativeEvent.pageX, y: nativeEvent.pageY, time: nativeEvent.timestamp ?? timeStamp };
}

/** The tap that `event` makes a double tap of, if any. */
function firstTapOf(event: GestureResponderEvent): Tap | undefined {
  const touch = touchOf(event);
  if (!touch || !lastTap) return undefined;
  const isQuick = touchedAt - lastTap.time < DOUBLE_TAP_MS && touch.time - touchedAt < HOLD_MS;
  const isNear = Math.abs(touch.x - lastTap.x) <= REACH && Math.abs(touch.y - lastTap.y) <= REACH;
  return isQuick && isNear ? lastTap : undefined;
}

/** For the outermost view of each window. */
export const watchTouches = {
  onStartShouldSetResponderCapture(event) {
    touchedAt = touchOf(event)?.time ?? touchedAt;
    strayTarget = firstTapOf(event)?.hasChangedView ? event.target : undefined;
    // The touch is only noted, not claimed.
    return false;
  },
  // A text field takes the focus without asking, so it is taken away again. Anything else keeps it: a browser ends
  // the hold or the drag of what loses the focus.
  onFocus({ target }) {
    if (target !== strayTarget) return;
    strayTarget = undefined;
    Keyboard.dismiss();
  },
} satisfies ViewProps;

/** After the back key, the next tap is a first one. */
export function forgetTap() {
  lastTap = undefined;
}

/** For the app's own window; a modal one gets the key itself. Returns the stop. */
export const forgetTapAtBackKey = () =>
  backKey.add('overlay', () => {
    forgetTap();
    return false;
  });

/** For a press that moves its control's neighbour under the finger, while no layer comes or goes. */
export function noteChangeOfView() {
  if (lastTap) lastTap.hasChangedView = true;
}

/**
 * Guards the spot of the tap that brings the caller, removes it, or changes its `stage`; `false` is as if it were
 * gone. Controls that a tap has mounted need none of this: it is for those that a route, a window or a layer
 * uncovers, and for those that stay and change their meaning.
 */
export function useTapGuard(stage: string | boolean = true) {
  useLayoutEffect(() => {
    if (stage === false) return;
    noteChangeOfView();
    return noteChangeOfView;
  }, [stage]);
}

/** For a bar that comes with the first tick: the neighbours of that tick stay as they are, and take quick taps. */
export function useLeavingTapGuard() {
  useLayoutEffect(() => noteChangeOfView, []);
}

/** Tells a control whether an event is a second tap that was meant for whatever lay there before. */
export function useStrayTapTest(series?: TapSeries): (event: GestureResponderEvent) => boolean {
  const [tapBeforeMount] = useState(lastTap);
  return (event) => {
    const first = firstTapOf(event);
    if (!first || (series && series === first.series)) return false;
    return first.hasChangedView || first === tapBeforeMount;
  };
}

/** `onPress` for a pressable, without the stray second taps. */
export function useGuardedPress(onPress: (() => void) | undefined, series?: TapSeries) {
  const isStray = useStrayTapTest(series);
  if (!onPress) return undefined;
  return (event: GestureResponderEvent) => {
    if (isStray(event)) return;
    const touch = touchOf(event);
    lastTap = touch && { ...touch, series, hasChangedView: false };
    // A browser hears of keys on its document, and hands over its own event.
    pressed = new WeakRef(event.nativeEvent ? event.currentTarget : event.target);
    onPress();
  };
}
