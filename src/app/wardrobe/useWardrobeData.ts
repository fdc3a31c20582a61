import { useContext, useEffect } from 'react';
import { SceneVisible } from '../../design/frame/SceneVisible';
import { useApp } from '../coordinator/useFlow';
import { startWardrobeData } from './wardrobeData';

/** For every scene that shows closets, garments, outfits or their dictionaries. */
export function useWardrobeData() {
  const app = useApp();
  const visible = useContext(SceneVisible);
  useEffect(() => (visible ? startWardrobeData(app) : undefined), [app, visible]);
}
