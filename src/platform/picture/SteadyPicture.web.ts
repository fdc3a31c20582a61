import { Picture } from './Picture';
import type * as types from './types';

/** A browser keeps the last picture by itself. */
export const SteadyPicture: types.Picture = Picture;
