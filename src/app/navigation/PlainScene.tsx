import { StyleSheet, Text, View } from 'react-native';
import { ScreenHeader } from '../../design/frame/ScreenHeader';
import { appPalette } from '../../design/palette';
import { BottomTabBar } from '../../design/tab-bar/BottomTabBar';
import { backKey } from '../../platform/back-key/backKey';
import { useInsets } from '../../platform/window/window';
import { useCells } from '../coordinator/cells';
import { isTabRoot } from './tabs';
import { useBottomTabs } from './useBottomTabs';

/** Stands where a screen is still to come: a way back, or the tabs. */
export function PlainScene() {
  const hasTabs = useCells((state) => isTabRoot(state.currentScreen));
  const { activeBottomTab, onTabPress } = useBottomTabs();
  const { top } = useInsets();
  const goBack = () => {
    if (!backKey.press()) onTabPress('home');
  };
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      {!hasTabs && <ScreenHeader title="" onBackPress={goBack} />}
      <View style={styles.content}>
        <Text style={styles.title}>即将开放</Text>
        <Text style={styles.text}>这个页面正在精心准备中</Text>
      </View>
      {hasTabs && <BottomTabBar activeKey={activeBottomTab} onTabPress={onTabPress} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appPalette.baseWarm },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 80 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '700', color: appPalette.textPrimary },
  text: { marginTop: 8, fontSize: 14, lineHeight: 20, color: appPalette.textSecondary },
});
