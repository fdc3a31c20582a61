import { accountFormsSlice } from './accountForms';
import { closetsSlice } from './closets';
import { dictionariesSlice } from './dictionaries';
import { feedbackSlice } from './feedback';
import { garmentFilterSlice } from './garmentFilter';
import { garmentUploadSlice } from './garmentUpload';
import { navigationSlice } from './navigation';
import { onboardingSlice } from './onboarding';
import { outfitCanvasSlice } from './outfitCanvas';
import { profileSlice } from './profile';
import { promptsSlice } from './prompts';
import { sessionSlice } from './session';
import { signInSlice } from './signIn';
import type { Slice } from './slice';
import { startupSlice } from './startup';
import { wardrobeSlice } from './wardrobe';

/** Every slice of the app, each listed once: the start values and the reset at sign-out both follow from it. */
const slices = [
  navigationSlice,
  startupSlice,
  sessionSlice,
  feedbackSlice,
  promptsSlice,
  signInSlice,
  accountFormsSlice,
  onboardingSlice,
  profileSlice,
  closetsSlice,
  wardrobeSlice,
  garmentFilterSlice,
  garmentUploadSlice,
  dictionariesSlice,
  outfitCanvasSlice,
] as const;

type CellsOf<S> = S extends Slice<infer Cells> ? (cells: Cells) => void : never;
type AllOf<Union> = Union extends (cells: infer Cells) => void ? Cells : never;
type Intersection<Union> = (Union extends unknown ? (member: Union) => void : never) extends (
  member: infer All,
) => void
  ? All
  : never;

export type AppState = Intersection<AllOf<CellsOf<(typeof slices)[number]>>>;

export function initialState(): AppState {
  return Object.assign({}, ...slices.map((slice) => slice.initial()));
}

/** What the end of a session puts back: every cell that its slice does not keep. */
export function resetCells(): Partial<AppState> {
  return Object.assign({}, ...slices.map((slice) => slice.reset()));
}
