/*
 * Shows the community feed with the bottom tabs, and answers its menu and its posts with a toast.
 */
import { useCallback } from 'react';
import { CommunityFeedScreen } from '../../features/community/feed/CommunityFeedScreen';
import { useApp } from '../coordinator/useFlow';
import { useBottomTabs } from '../navigation/useBottomTabs';

export function CommunityFeedScene() {
  const { showToast } = useApp();
  // Stays the same function between redraws as long as showToast does.
  const comingSoon = useCallback(() => showToast('即将开放'), [showToast]);
  return <CommunityFeedScreen {...useBottomTabs()} onMenuPress={comingSoon} onPostPress={comingSoon} />;
}
