import { useContext } from 'react';
import { StatusBar } from 'react-native';
import { SceneVisible } from './SceneVisible';

/** Drawn anywhere in a screen whose top is dark: clock and battery are light for as long as it is shown. */
export function LightStatusBar() {
  return useContext(SceneVisible) ? <StatusBar barStyle="light-content" /> : null;
}
