import { useContext, useEffect, useEffectEvent } from 'react';
import { type BackHandler, backKey } from '../../platform/back-key/backKey';
import { SceneVisible } from './SceneVisible';

/** Lets the shown screen answer the back key before its route does. The handler says whether it used the press. */
export function useBackKey(handler: BackHandler) {
  const visible = useContext(SceneVisible);
  const answer = useEffectEvent(handler);
  useEffect(() => (visible ? backKey.add('screen', () => answer()) : undefined), [visible]);
}
