import { StatusBar } from 'react-native';
import { WindowProvider } from '../platform/window/window';
import { AppCoordinator } from './AppCoordinator';

export function AppEntry() {
  return (
    <WindowProvider>
      <StatusBar barStyle="light-content" translucent backgroundColor="transparent" />
      <AppCoordinator />
    </WindowProvider>
  );
}
