/*
 * Connects the profile page to the shared cells and to the flows its buttons start. The user is
 * turned into a name and a picture by displayName and storedAvatar, so a missing user still gives
 * a placeholder name and no picture. Loading, error and checking flags pass straight through, and
 * the dialogs are drawn beside the page.
 */
import { ProfileScreen } from '../../features/profile/home/ProfileScreen';
import * as bodyProfile from '../body-profile/openDnaProfile';
import { useCells } from '../coordinator/cells';
import { useApp, useFlow } from '../coordinator/useFlow';
import { useBottomTabs } from '../navigation/useBottomTabs';
import { ProfileDialogs } from './ProfileDialogs';
import { displayName, storedAvatar } from './profileDraft';
import * as profileEditor from './profileEditor';
import * as profileMenu from './profileMenu';

export function ProfileScene() {
  // Taking currentUser out leaves status with just the props the screen expects, under their own
  // names.
  const { currentUser, ...status } = useCells((state) => ({
    currentUser: state.currentUser,
    profileLoading: state.profileLoading,
    profileErrorText: state.profileErrorText,
    dnaChecking: state.avatarProfileChecking,
  }));
  const { showToast } = useApp();
  const menu = useFlow(profileMenu);
  return (
    <>
      <ProfileScreen
        {...status}
        {...useBottomTabs()}
        userName={displayName(currentUser)}
        avatar={storedAvatar(currentUser)}
        onProfileEditOpen={useFlow(profileEditor).openProfileDetails}
        onSettingsPress={menu.openProfileSettings}
        onMenuPress={menu.handleProfileMenu}
        onDnaPress={useFlow(bodyProfile).openDnaProfile}
        onUnavailableFeaturePress={showToast}
        onHomeMallPress={menu.openHomeMall}
        onProfileRetryPress={menu.refreshProfile}
      />
      <ProfileDialogs />
    </>
  );
}
