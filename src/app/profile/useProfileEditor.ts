/*
 * Gathers what the profile editor shows and does into one object. The stored values and the
 * person's edits are selected together and merged into a draft, while the picked picture, the
 * submit state and the flows' steps travel beside it.
 */
import { useMemo } from 'react';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import { profileDraft, storedAvatar } from './profileDraft';
import * as profileEditor from './profileEditor';
import * as profileSave from './profileSave';

/** The one draft that the editor's two pages and its dialog show. */
export function useProfileEditor() {
  const sources = useCells(({ currentUser, dnaProfile, styleTags, profileEdits }) => ({
    currentUser,
    dnaProfile,
    styleTags,
    profileEdits,
  }));
  // The file is split off because it also decides the avatar below: a picked picture hides the
  // stored one until the cell is empty again.
  const { file, ...status } = useCells((state) => ({
    file: state.profileEditAvatarFile,
    submitting: state.profileEditSubmitting,
    nicknameErrorText: state.profileEditNicknameErrorText,
    birthdayErrorText: state.profileEditBirthdayErrorText,
    avatarErrorText: state.profileEditAvatarErrorText,
  }));
  return {
    sources,
    draft: useMemo(() => profileDraft(sources), [sources]),
    status,
    file,
    avatar: file ? { uri: file.uri } : storedAvatar(sources.currentUser),
    steps: useFlow(profileEditor),
    save: useFlow(profileSave).submitProfileEdit,
  };
}
