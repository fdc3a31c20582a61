import { teenModeSlice } from './account/state';
import { chatSlice } from './ai/state';
import { bodyProfileSlice } from './body-profile/state';
import { closetsSlice } from './closets/state';
import { calendarSlice } from './community/state';
import type { Slice } from './coordinator/slice';
import { feedbackSlice } from './coordinator/state';
import { dictionariesSlice } from './dictionaries/state';
import { promptsSlice } from './first-run/state';
import { garmentUploadSlice } from './garment-capture/state';
import { navigationSlice } from './navigation/state';
import { onboardingSlice } from './onboarding/state';
import { aiLooksSlice, outfitCanvasSlice } from './outfits/state';
import { profileSlice } from './profile/state';
import { startupSlice } from './session/startupState';
import { sessionSlice } from './session/state';
import { accountFormsSlice } from './sign-in/accountFormsState';
import { signInSlice } from './sign-in/state';
import { tryOnStageSlice } from './try-on/state';
import { garmentFilterSlice } from './wardrobe/filterState';
import { wardrobeSlice } from './wardrobe/state';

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
  aiLooksSlice,
  calendarSlice,
  chatSlice,
  bodyProfileSlice,
  tryOnStageSlice,
  teenModeSlice,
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
