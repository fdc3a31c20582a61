/*
 * Connects the greeting and the guide pages to the flows in guides. The seconds until skipping
 * live in a cell that the pages share, so the second page counts on from where the first one
 * stopped.
 */
import { useEffect } from 'react';
import { AuthGuideOneScreen } from '../../features/auth/guides/AuthGuideOneScreen';
import { AuthGuideThreeScreen } from '../../features/auth/guides/AuthGuideThreeScreen';
import { AuthGuideTwoScreen } from '../../features/auth/guides/AuthGuideTwoScreen';
import { AuthSplashScreen } from '../../features/auth/start/AuthSplashScreen';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import * as guides from './guides';

function useSkipControl() {
  const seconds = useCells((state) => state.guideSkipCountdown);
  const { skipGuides } = useFlow(guides);
  // The button stays disabled while seconds remain, and skipGuides checks the same cell again.
  return {
    skipCountdown: `${seconds}s`,
    skipLabel: '跳过',
    skipDisabled: seconds > 0,
    onSkipPress: skipGuides,
  };
}

/** Runs while the page is shown. */
function useSkipCountdown() {
  const seconds = useCells((state) => state.guideSkipCountdown);
  const { countGuideDown } = useFlow(guides);
  // Each new value sets one timer for one second: 5 leads to 4, and so on down to 0, where no
  // further timer is set. The cleanup drops a timer that is still waiting when the page goes, so a
  // page that is gone doesn't count on.
  useEffect(() => {
    if (seconds === 0) return;
    const timer = setTimeout(countGuideDown, 1000);
    return () => clearTimeout(timer);
  }, [seconds, countGuideDown]);
}

export const GreetingScene = () => <AuthSplashScreen onPress={useFlow(guides).openFirstGuide} />;

export function GuideOneScene() {
  useSkipCountdown();
  return <AuthGuideOneScreen {...useSkipControl()} onNextPress={useFlow(guides).openSecondGuide} />;
}

export function GuideTwoScene() {
  useSkipCountdown();
  return <AuthGuideTwoScreen {...useSkipControl()} onNextPress={useFlow(guides).finishGuides} />;
}

export const GuideThreeScene = () => (
  <AuthGuideThreeScreen {...useSkipControl()} onNextPress={useFlow(guides).finishGuides} />
);
