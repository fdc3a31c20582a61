/*
 * Binds the details page and the nickname page to one shared profile draft from useProfileEditor.
 * Input on either page goes through steps into that draft, and save sends it from whichever page
 * is open. The details page also draws on the style tags and the area lists, which it requests
 * once somebody is signed in and again when its sheets ask for them.
 */
import { useEffect } from 'react';
import { profileAssets } from '../../assets/figma/profile/profileAssets';
import { ProfileDetailsScreen } from '../../features/profile/details/ProfileDetailsScreen';
import { ProfileIdentityEditScreen } from '../../features/profile/details/ProfileIdentityEditScreen';
import { placeName } from '../../services/place/placeName';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import { useGoBack } from '../navigation/useGoBack';
import { displayName, styleNames } from './profileDraft';
import * as profileOptions from './profileOptions';
import { useProfileEditor } from './useProfileEditor';

export function ProfileDetailsScene() {
  const { sources, draft, status, avatar, steps, save } = useProfileEditor();
  const areaLists = useCells((state) => state.areaLists);
  const { hydrateProfileAreas, hydrateProfileStyles } = useFlow(profileOptions);
  // Area lists are keyed by the code of their parent, with the empty key for the provinces. A city
  // list therefore needs provinceCode and a district list needs cityCode; without the code the
  // options stay empty.
  const { provinceCode, provinceName, cityCode, cityName, districtName } = draft.regionSelection;
  // Kept apart to add the unit for display: a draft of 52 shows as 52kg, while an empty weight
  // stays empty instead of showing a bare unit.
  const weight = draft.profileEditWeightValue;

  // After a reload of the browser the page is there before the session.
  const signedIn = sources.currentUser !== null;
  // Depends on signedIn, so the lists are requested when the session arrives later than the page.
  useEffect(() => {
    if (!signedIn) return;
    hydrateProfileStyles();
    hydrateProfileAreas();
  }, [signedIn, hydrateProfileStyles, hydrateProfileAreas]);

  return (
    <ProfileDetailsScreen
      {...status}
      userName={displayName(sources.currentUser)}
      avatar={avatar}
      nicknameValue={draft.profileEditNicknameValue}
      genderValue={draft.profileEditGenderValue}
      birthdayValue={draft.profileEditBirthdayValue}
      heightValue={draft.profileEditHeightValue}
      weightValue={weight && `${weight}kg`}
      regionValue={placeName([provinceName, cityName, districtName])}
      regionSelection={draft.regionSelection}
      provinceOptions={areaLists[''] ?? []}
      cityOptions={(provinceCode && areaLists[provinceCode]) || []}
      districtOptions={(cityCode && areaLists[cityCode]) || []}
      styleValues={styleNames(sources)}
      styleOptions={sources.styleTags}
      selectedStyleIds={draft.selectedStyleIds}
      onBackPress={useGoBack()}
      onAvatarPress={steps.pickProfileAvatar}
      onIdentityEditPress={steps.openProfileIdentityEdit}
      onNicknameChange={steps.changeNickname}
      onGenderChange={(profileEditGenderValue) => steps.editProfile({ profileEditGenderValue })}
      onBirthdayChange={steps.changeBirthday}
      onHeightChange={(profileEditHeightValue) => steps.editProfile({ profileEditHeightValue })}
      onWeightChange={(profileEditWeightValue) => steps.editProfile({ profileEditWeightValue })}
      onRegionChange={(regionSelection) => steps.editProfile({ regionSelection })}
      onAreasNeeded={hydrateProfileAreas}
      onStylesNeeded={hydrateProfileStyles}
      onStyleIdsChange={steps.changeStyles}
      onSubmitPress={save}
    />
  );
}

export function ProfileIdentityEditScene() {
  const { sources, draft, status, file, avatar, steps, save } = useProfileEditor();
  // Compared trimmed for hasChanges, because a save trims it too: spaces added around the stored
  // name don't count as a change, but a picked file does.
  const nickname = draft.profileEditNicknameValue;
  return (
    <ProfileIdentityEditScreen
      {...status}
      nicknameValue={nickname}
      avatar={avatar}
      avatarLabel={file?.name}
      cameraIcon={profileAssets.detailsEditIcon}
      hasChanges={file !== null || nickname.trim() !== (sources.currentUser?.nickname ?? '')}
      onBackPress={useGoBack()}
      onAvatarPress={steps.pickProfileAvatar}
      onNicknameChange={steps.changeNickname}
      onSavePress={save}
    />
  );
}
