import { type ComponentType, lazy } from 'react';

const loaders = new Map<ComponentType, () => Promise<ComponentType>>();
const loaded = new Map<ComponentType, ComponentType>();

/** The scenes of a file that loads with the first of them. */
export const scenesOf =
  <Name extends string>(load: () => Promise<Record<Name, ComponentType>>) =>
  (name: Name): ComponentType => {
    const fetch = async () => {
      const content: ComponentType = (await load())[name];
      loaded.set(scene, content);
      return content;
    };
    const scene: ComponentType = lazy(async () => ({ default: await fetch() }));
    loaders.set(scene, fetch);
    return scene;
  };

export const isSceneLoaded = (scene: ComponentType) => !loaders.has(scene) || loaded.has(scene);

/** Loads a scene before it is shown. */
export const loadScene = async (scene: ComponentType) => loaders.get(scene)?.();

/** What draws a scene: itself once it has been loaded, which spares React another wait. */
export const contentOf = (scene: ComponentType) => loaded.get(scene) ?? scene;
