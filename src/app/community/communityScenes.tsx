/*
 * Connects the community's home and the detail of a post to navigation. The home leads on to the
 * AI conversation, the week calendar and the feed.
 */
import { CommunityScreen } from '../../features/community/home/CommunityScreen';
import { CommunityPostDetailScreen } from '../../features/community/post/CommunityPostDetailScreen';
import * as aiConversation from '../ai/openAiConversation';
import { useFlow } from '../coordinator/useFlow';
import { useBottomTabs } from '../navigation/useBottomTabs';
import { useGoBack } from '../navigation/useGoBack';
import * as outfitCalendar from './openOutfitCalendar';

export function CommunityHomeScene() {
  const tabs = useBottomTabs();
  // Goes through the tab bar's own handler, so this button does the same as a press on the
  // community tab.
  const openCommunityFeed = () => tabs.onTabPress('community');
  return (
    <CommunityScreen
      {...tabs}
      onOpenAiPress={useFlow(aiConversation).openAiConversation}
      onOpenCalendarPress={useFlow(outfitCalendar).openOutfitCalendarWeek}
      onOpenCommunityPress={openCommunityFeed}
    />
  );
}

export function PostDetailScene() {
  return <CommunityPostDetailScreen onBackPress={useGoBack()} />;
}
