/*
 * Renders a placeholder page for whichever screen is current. Whether that screen is the root of a
 * tab decides its frame: a root gets the bottom tab bar, any other screen gets a header with a
 * back button, and never both.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ScreenHeader } from '../../design/frame/ScreenHeader';
import { BottomTabBar } from '../../design/tab-bar/BottomTabBar';
import { backKey } from '../../platform/back-key/backKey';
import { useInsets } from '../../platform/window/window';
import { useCells } from '../coordinator/cells';
import { useApp, useFlow } from '../coordinator/useFlow';
import * as tabs from '../navigation/tabs';

/** Stands where a screen is still to come: a way back, or the tabs. */
export function PlainScene() {
  const app = useApp();
  const { screen, activeTab } = useCells((state) => ({
    screen: state.currentScreen,
    activeTab: state.activeBottomTab,
  }));
  const { pressTab } = useFlow(tabs);
  const { top } = useInsets();
  const isTabRoot = tabs.isTabRoot(screen);
  // The button first acts like the back key. If press() reports that nothing took it, the person
  // lands in the home tab's chat, so the button leads somewhere even without a handler.
  const goBack = () => {
    if (!backKey.press()) app.navigate('ai', { tab: 'home', aiView: 'chat' });
  };
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      {!isTabRoot && <ScreenHeader title="" onBackPress={goBack} />}
      <View style={styles.content}>
        <Text style={styles.title}>即将开放</Text>
        <Text style={styles.text}>这个页面正在精心准备中</Text>
      </View>
      {isTabRoot && <BottomTabBar activeKey={activeTab} onTabPress={pressTab} />}
    </View>
  );
}

/**
 * The bottom padding of 80 lifts the centred text by 40.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFF6EC' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 80 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '700', color: '#3D3127' },
  text: { marginTop: 8, fontSize: 14, lineHeight: 20, color: '#8D7E74' },
});
