import { openAiConversation, openAiHome } from '../ai/openAiConversation';
import type { App } from '../coordinator/app';
import type { RouteId, TabKey } from './routeIds';

const TAB_ROOT_KEYS = ['ai', 'clothesHome', 'communityFeed', 'profile'] as const;

/** The screens behind the tabs. Of these, "ai" is one only while it shows the AI home. */
export type TabRoot = (typeof TAB_ROOT_KEYS)[number];

export const isTabRoot = (screen: RouteId): screen is TabRoot =>
  TAB_ROOT_KEYS.some((root) => root === screen);

export function handleTabPress(app: App, tab: TabKey) {
  switch (tab) {
    case 'home':
      return openAiHome(app);
    case 'wardrobe':
      return app.navigate('clothesHome', { tab });
    case 'ai':
      return openAiConversation(app);
    case 'community':
      return app.navigate('communityFeed', { tab });
    case 'profile':
      return app.navigate('profile', { tab });
  }
}
