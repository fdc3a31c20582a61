/*
 * Joins the AI home screen to the bottom tabs, to the actions that ask a question or open the
 * weather, and to the teen mode guard. It reads no cells itself and passes no handler for
 * dismissing teen mode.
 */
import { AiLeadScreen } from '../../features/ai/home/AiLeadScreen';
import * as teenMode from '../account/openTeenModeGuard';
import { useFlow } from '../coordinator/useFlow';
import { useBottomTabs } from '../navigation/useBottomTabs';
import * as homeActions from './homeActions';

export function AiHomeScene() {
  const tabs = useBottomTabs();
  const { askFromHome, openWeatherDetail } = useFlow(homeActions);
  const { openTeenModeGuardFromAi } = useFlow(teenMode);
  return (
    <AiLeadScreen
      {...tabs}
      teenModeVisible={false}
      onNewChatPress={askFromHome}
      onWeatherPress={openWeatherDetail}
      onTeenModeDismiss={undefined}
      onTeenModeActivate={openTeenModeGuardFromAi}
    />
  );
}
