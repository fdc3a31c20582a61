import { type RefObject, useLayoutEffect, useRef } from 'react';
import { type HostInstance, Platform, type View } from 'react-native';
import { screenReader } from '../../platform/screen-reader/screenReader';
import { lastPressed } from './useTapGuard';

/** A phone mounts views a moment after React has. A browser mustn't wait, or the next key gets lost. */
const MOUNTING_MS = Platform.OS === 'web' ? 0 : 100;

/** Where the screen reader is about to go. */
let next: { control: HostInstance; timer: ReturnType<typeof setTimeout> } | undefined;

/** What opens now decides where it goes instead. */
function takeNext() {
  clearTimeout(next?.timer);
  const control = next?.control;
  next = undefined;
  return control;
}

function soon(control: HostInstance, go: () => void) {
  takeNext();
  const timer = setTimeout(() => {
    next = undefined;
    if (control.isConnected) go();
  }, MOUNTING_MS);
  next = { control, timer };
}

function returnSoon(opener: HostInstance) {
  soon(opener, () => {
    const pressed = lastPressed();
    // Whoever has pressed something else that is still there has gone on from it.
    if (pressed === opener || !pressed?.isConnected) screenReader.returnTo(opener);
  });
}

/**
 * For a menu, a panel or a question that opens inside a screen: a screen reader would come to it last, after all that
 * it covers. Its first control takes the ref, and is gone to at once; afterwards it goes back to what was pressed.
 */
export function useLayerFocus(): RefObject<View | null> {
  const first = useRef<View>(null);
  useLayoutEffect(() => {
    // A question takes over the way back of the menu that led to it.
    const opener = takeNext() ?? lastPressed();
    const control = first.current;
    // What came with its page wasn't opened by anything on it.
    if (!control || !opener?.isConnected) return;
    soon(control, () => screenReader.goTo(control));
    return () => returnSoon(opener);
  }, []);
  return first;
}

/** For a window, which only has to take over the way back of the menu that led to it. */
export function useWayBack() {
  useLayoutEffect(() => {
    const opener = takeNext();
    return () => {
      if (opener) returnSoon(opener);
    };
  }, []);
}
