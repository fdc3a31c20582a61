import { useEffect, useMemo } from 'react';
import { OnboardingBodyMetricsScreen } from '../../features/auth/onboarding/OnboardingBodyMetricsScreen';
import { OnboardingNotificationScreen } from '../../features/auth/onboarding/OnboardingNotificationScreen';
import { OnboardingPhotoUploadScreen } from '../../features/auth/onboarding/OnboardingPhotoUploadScreen';
import { OnboardingProfileBasicScreen } from '../../features/auth/onboarding/OnboardingProfileBasicScreen';
import { OnboardingReadyScreen } from '../../features/auth/onboarding/OnboardingReadyScreen';
import { OnboardingStyleScreen } from '../../features/auth/onboarding/OnboardingStyleScreen';
import { OnboardingWelcomeScreen } from '../../features/auth/onboarding/OnboardingWelcomeScreen';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import { resolveStylesOptions } from '../dictionaries/styles';
import { useGoBack } from '../navigation/useGoBack';
import * as onboarding from './onboarding';

/** Each step asks for the style words unless they are there: the first one early enough for the second. */
function useOnboardingSteps() {
  const steps = useFlow(onboarding);
  useEffect(() => steps.hydrateOnboardingStyles(), [steps]);
  return { ...steps, goBack: useGoBack() };
}

export function OnboardingWelcomeScene() {
  const { startOnboarding } = useOnboardingSteps();
  return <OnboardingWelcomeScreen onStartPress={startOnboarding} />;
}

export function OnboardingProfileBasicScene() {
  const answers = useCells((state) => ({
    selectedGender: state.onboardingGender,
    birthdayValue: state.onboardingBirthday,
    birthdayErrorText: state.onboardingBirthdayErrorText,
  }));
  const steps = useOnboardingSteps();
  return (
    <OnboardingProfileBasicScreen
      {...answers}
      onBackPress={steps.goBack}
      onGenderChange={steps.chooseOnboardingGender}
      onBirthdayChange={steps.editOnboardingBirthday}
      onNextPress={steps.submitOnboardingBasics}
    />
  );
}

export function OnboardingStyleScene() {
  const { styleTags, selectedStyles } = useCells((state) => ({
    styleTags: state.styleTags,
    selectedStyles: state.onboardingStyles,
  }));
  const stylesOptions = useMemo(() => resolveStylesOptions(styleTags), [styleTags]);
  const steps = useOnboardingSteps();
  return (
    <OnboardingStyleScreen
      stylesOptions={stylesOptions}
      selectedStyles={selectedStyles}
      onBackPress={steps.goBack}
      onToggleStyle={steps.toggleOnboardingStyle}
      onNextPress={steps.submitOnboardingStyles}
    />
  );
}

export function OnboardingBodyMetricsScene() {
  const answers = useCells((state) => ({
    heightValue: state.onboardingHeight,
    weightValue: state.onboardingWeight,
    submitting: state.onboardingSubmitting,
    heightErrorText: state.onboardingHeightErrorText,
    weightErrorText: state.onboardingWeightErrorText,
  }));
  const steps = useOnboardingSteps();
  return (
    <OnboardingBodyMetricsScreen
      {...answers}
      onBackPress={steps.goBack}
      onHeightChange={steps.editOnboardingHeight}
      onWeightChange={steps.editOnboardingWeight}
      onNextPress={steps.submitOnboardingProfile}
    />
  );
}

export function OnboardingPhotoUploadScene() {
  const answers = useCells((state) => ({
    selectedPhoto: state.onboardingPhoto,
    submitting: state.onboardingSubmitting,
    errorText: state.onboardingPhotoErrorText,
  }));
  const steps = useOnboardingSteps();
  return (
    <OnboardingPhotoUploadScreen
      {...answers}
      onBackPress={steps.goBack}
      onSkipPress={steps.skipOnboardingPhoto}
      onPhotoChange={steps.changeOnboardingPhoto}
      onNextPress={steps.submitOnboardingPhoto}
      onRequestFeedback={steps.reportOnboardingPhoto}
    />
  );
}

export function OnboardingNotificationScene() {
  const { goBack, openOnboardingReady } = useOnboardingSteps();
  return (
    <OnboardingNotificationScreen
      onBackPress={goBack}
      onEnablePress={openOnboardingReady}
      onSkipPress={openOnboardingReady}
    />
  );
}

export function OnboardingReadyScene() {
  const { submitOnboardingProfile } = useOnboardingSteps();
  return <OnboardingReadyScreen onStartPress={submitOnboardingProfile} />;
}
