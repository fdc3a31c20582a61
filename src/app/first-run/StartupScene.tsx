/*
 * Shows the startup screen and lets the session's startup flow take over when it finishes.
 */
import { AuthStartupScreen } from '../../features/auth/start/AuthStartupScreen';
import { useFlow } from '../coordinator/useFlow';
import * as startup from '../session/startup';

export function StartupScene() {
  const { finishStartup } = useFlow(startup);
  return <AuthStartupScreen onFinish={finishStartup} />;
}
