import { useContext, useEffect, useRef } from 'react';
import { type BackHandler, backKey } from '../../platform/back-key/backKey';
import { SceneVisible } from './SceneVisible';

/** Lets the shown screen answer the back key before its route does. The handler says whether it used the press. */
export function useBackKey(handler: BackHandler) {
  const visible = useContext(SceneVisible);
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => (visible ? backKey.add('screen', () => latest.current()) : undefined), [visible]);
}
