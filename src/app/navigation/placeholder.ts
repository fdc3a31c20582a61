import { scenesOf } from './lateScenes';

/** The scene of a route whose screen is still to come. */
export const placeholder = scenesOf(() => import('./PlainScene'))('PlainScene');
