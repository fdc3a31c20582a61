import { Component, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../design/palette';
import { PressArea } from '../../design/touch/PressArea';
import { appControl } from '../../platform/app-control/appControl';
import { log } from '../../platform/log/log';

/** Keeps a screen that can't be loaded or drawn from taking the whole app with it. */
export class SceneBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: unknown) {
    log.error('app', 'screen failed', { error });
  }

  private readonly retry = () => {
    // A browser keeps the failure of a script that it couldn't load: only a new page asks again.
    appControl.reload();
    this.setState({ failed: false });
  };

  override render() {
    if (!this.state.failed) return this.props.children;
    return (
      <View style={styles.page}>
        <Text style={styles.title}>页面打开失败</Text>
        <Text style={styles.text}>请检查网络后重试</Text>
        <PressArea style={styles.button} onPress={this.retry}>
          <Text style={styles.label}>重试</Text>
        </PressArea>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: appPalette.baseWarm },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '700', color: appPalette.textPrimary },
  text: { marginTop: 6, fontSize: 14, lineHeight: 20, color: appPalette.mutedWarm },
  button: {
    marginTop: 20,
    borderRadius: 22,
    paddingHorizontal: 32,
    paddingVertical: 11,
    backgroundColor: appPalette.ink,
  },
  label: { fontSize: 15, lineHeight: 22, fontWeight: '600', color: appPalette.white },
});
