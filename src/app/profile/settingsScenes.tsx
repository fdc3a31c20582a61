/*
 * Connects the settings, about and home-mall screens to the app's cells and flows. These scenes
 * hold no state of their own: they read busy flags from the cells and turn each press into a flow
 * call, a toast or a step back.
 */
import { profileExtraAssets } from '../../assets/figma/profile-extra/profileExtraAssets';
import { AboutScreen } from '../../features/profile/settings/AboutScreen';
import { HomeMallScreen } from '../../features/profile/settings/HomeMallScreen';
import { ProfileSettingsScreen } from '../../features/profile/settings/ProfileSettingsScreen';
import { useCells } from '../coordinator/cells';
import { useApp, useFlow } from '../coordinator/useFlow';
import * as documents from '../first-run/documents';
import { useGoBack } from '../navigation/useGoBack';
import * as deactivation from './deactivation';
import * as profileMenu from './profileMenu';

export function ProfileSettingsScene() {
  // Only these two flags are selected, and their names go to the screen unchanged through the
  // spread below.
  const busy = useCells(({ deactivating, signingOut }) => ({ deactivating, signingOut }));
  const { showToast } = useApp();
  const { handleProfileMenu } = useFlow(profileMenu);
  const { openLegalDocument } = useFlow(documents);
  // Three entries share this toast, so they stay pressable without leading anywhere.
  const comingSoon = () => showToast('即将开放');
  // Two of the props call hooks inside the JSX. That holds only while this return is reached on
  // each render, so put no early return or condition before it.
  return (
    <ProfileSettingsScreen
      {...busy}
      onBackPress={useGoBack()}
      onAppSettingsPress={comingSoon}
      onAccountSecurityPress={() => handleProfileMenu('account')}
      onAboutPress={() => handleProfileMenu('about')}
      onDeactivatePress={useFlow(deactivation).deactivateAccount}
      onUserAgreementPress={() => openLegalDocument('userAgreement')}
      onGuidePress={comingSoon}
      onPrivacyPolicyPress={() => openLegalDocument('privacyPolicy')}
      onAiTermsPress={() => openLegalDocument('aiToolTerms')}
      onPermissionGuidePress={comingSoon}
      onLogoutPress={() => handleProfileMenu('logout')}
    />
  );
}

/** Its button leads to the settings, though the back key leads to the profile. */
export function AboutScene() {
  const { openProfileSettings } = useFlow(profileMenu);
  return <AboutScreen appIcon={profileExtraAssets.about.appIcon} onBackPress={openProfileSettings} />;
}

export function HomeMallScene() {
  return <HomeMallScreen onBackPress={useGoBack()} />;
}
