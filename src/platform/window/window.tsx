import { useWindowDimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import type * as types from './types';

export const WindowProvider: types.WindowProvider = ({ children }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>
);

export const useWindowSize: types.UseWindowSize = useWindowDimensions;

export const useInsets: types.UseInsets = useSafeAreaInsets;

export const isNarrowPage: types.IsNarrowPage = () => false;
