/*
 * Joins the state slices of the feature folders into one flat state and takes the state's type and
 * its shared helpers from the result. The store in createCells starts from initialState, and flows
 * and scenes then read and patch the cells by their bare names, such as state.dnaProfileView. No
 * slice name stands in front of a cell, so two slices mustn't use the same cell name. A new slice
 * has to be imported and added to the list before its cells exist in the state.
 */
import { accountPasswordSlice, accountSecuritySlice, phoneChangeSlice, teenModeSlice } from './account/state';
import { chatSlice, weatherSlice } from './ai/state';
import { bodyProfileSlice } from './body-profile/state';
import { closetsSlice } from './closets/state';
import { calendarSlice } from './community/state';
import { joinSlices } from './coordinator/slice';
import { feedbackSlice } from './coordinator/state';
import { dictionariesSlice } from './dictionaries/state';
import { guidesSlice, promptsSlice } from './first-run/state';
import { garmentUploadSlice } from './garment-capture/state';
import { garmentDetailSlice } from './garment-detail/state';
import { favoritesSlice, garmentsSlice } from './garments/state';
import { navigationSlice } from './navigation/state';
import { onboardingSlice } from './onboarding/state';
import { aiLooksSlice, outfitCanvasSlice, outfitListSlice, outfitWorkSlice } from './outfits/state';
import { pictureEditorSlice } from './picture-editor/state';
import { profileSlice } from './profile/state';
import { startupSlice } from './session/startupState';
import { sessionSlice } from './session/state';
import { accountFormsSlice } from './sign-in/accountFormsState';
import { signInSlice } from './sign-in/state';
import { tryOnPageSlice, tryOnStageSlice } from './try-on/state';
import { garmentFilterSlice } from './wardrobe/filterState';
import { wardrobeSlice } from './wardrobe/state';

/** Every slice of the app, by the alphabet: start values, the reset at sign-out and countdowns follow from it. */
const all = joinSlices([
  accountFormsSlice,
  accountPasswordSlice,
  accountSecuritySlice,
  aiLooksSlice,
  bodyProfileSlice,
  calendarSlice,
  chatSlice,
  closetsSlice,
  dictionariesSlice,
  favoritesSlice,
  feedbackSlice,
  garmentDetailSlice,
  garmentFilterSlice,
  garmentUploadSlice,
  garmentsSlice,
  guidesSlice,
  navigationSlice,
  onboardingSlice,
  outfitCanvasSlice,
  outfitWorkSlice,
  outfitListSlice,
  phoneChangeSlice,
  pictureEditorSlice,
  profileSlice,
  promptsSlice,
  sessionSlice,
  signInSlice,
  startupSlice,
  teenModeSlice,
  tryOnPageSlice,
  tryOnStageSlice,
  wardrobeSlice,
  weatherSlice,
]);

/**
 * Inferred from the start values, so a cell that is added to a joined slice is part of this type
 * without a change here.
 */
export type AppState = ReturnType<typeof all.initial>;

/**
 * The functions are taken off the joined object and called without it, so they mustn't rely on
 * `this`. The store calls initialState once when it is created, which is why each createApp begins
 * with start values of its own.
 */
export const { initial: initialState, reset: resetCells, countdowns } = all;
