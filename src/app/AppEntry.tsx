/*
 * Draws the coordinator inside the window provider, beneath a see-through status bar with dark
 * content.
 */
import { StatusBar } from 'react-native';
import { WindowProvider } from '../platform/window/window';
import { AppCoordinator } from './AppCoordinator';

export function AppEntry() {
  return (
    <WindowProvider>
      <StatusBar barStyle="dark-content" translucent backgroundColor="transparent" />
      <AppCoordinator />
    </WindowProvider>
  );
}
