/*
 * Renders the three dialogs of the profile page, whose visibility comes from the flags
 * dnaCreateModalVisible, wardrobeAddVisible and profileEditVisible in the shared cells. The small
 * components below each subscribe to their own flag, so opening one doesn't redraw the parent. The
 * invitation and the wardrobe dialog lower their flags here, while the edit dialog leaves that to
 * closeProfileEdit and to a save that succeeds.
 */
import { memo, useDeferredValue } from 'react';
import { DnaUploadModal } from '../../features/profile/modals/DnaUploadModal';
import { ProfileEditModal } from '../../features/profile/modals/ProfileEditModal';
import { WardrobeAddModal } from '../../features/profile/modals/WardrobeAddModal';
import * as bodyProfile from '../body-profile/openDnaProfile';
import { useCells } from '../coordinator/cells';
import { useApp, useFlow } from '../coordinator/useFlow';
import * as closetActions from '../wardrobe/closetActions';
import { useProfileEditor } from './useProfileEditor';

/** What opens over the profile tab. Nothing offers the last two yet. */
export const ProfileDialogs = memo(function ProfileDialogs() {
  // All closed at first, they don't keep the page waiting.
  const drawn = useDeferredValue(true, false);
  // The first render ends here with false; React then renders again in the background with true
  // and mounts the dialogs.
  if (!drawn) return null;
  return (
    <>
      <AvatarInvitation />
      <WardrobeAdd />
      <ProfileEdit />
    </>
  );
});

function AvatarInvitation() {
  const { cells } = useApp();
  return (
    <DnaUploadModal
      visible={useCells((state) => state.dnaCreateModalVisible)}
      onConfirmPress={useFlow(bodyProfile).confirmDnaCreate}
      onCancelPress={() => cells.set({ dnaCreateModalVisible: false })}
    />
  );
}

function WardrobeAdd() {
  const { cells, showToast } = useApp();
  const { openClosetAddForm } = useFlow(closetActions);
  // The modal follows this flag alone, so both choices and the backdrop have to lower it
  // themselves.
  const close = () => cells.set({ wardrobeAddVisible: false });
  return (
    <WardrobeAddModal
      visible={useCells((state) => state.wardrobeAddVisible)}
      onScanPress={() => {
        close();
        showToast('即将开放');
      }}
      onIdPress={() => {
        close();
        openClosetAddForm();
      }}
      onBackdropPress={close}
    />
  );
}

/**
 * The avatar label prefers the name of a newly picked file, then a hint that a picture is already
 * set, then the plain prompt.
 */
function ProfileEdit() {
  const { draft, status, file, avatar, steps, save } = useProfileEditor();
  return (
    <ProfileEditModal
      {...status}
      visible={useCells((state) => state.profileEditVisible)}
      nicknameValue={draft.profileEditNicknameValue}
      genderValue={draft.profileEditGenderValue}
      birthdayValue={draft.profileEditBirthdayValue}
      avatarLabel={file?.name ?? (avatar ? '已选择当前头像，可点击重新选择' : '点击选择头像图片')}
      onNicknameChange={steps.changeNickname}
      onGenderChange={(profileEditGenderValue) => steps.editProfile({ profileEditGenderValue })}
      onBirthdayChange={steps.changeBirthday}
      onAvatarPickPress={steps.pickProfileAvatar}
      onCancelPress={steps.closeProfileEdit}
      onConfirmPress={save}
    />
  );
}
