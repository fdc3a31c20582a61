import { Suspense, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { TopLayer } from '../../design/frame/TopLayer';
import { forgetTapAtBackKey, watchTouches } from '../../design/touch/useTapGuard';
import { log } from '../../platform/log/log';
import { loadScene, scenesOf } from '../navigation/lateScenes';
import { routes } from '../navigation/routes';
import { SceneBoundary } from '../navigation/SceneBoundary';
import { SceneHost } from '../navigation/SceneHost';
import { Toast } from './Toast';

// They come while the start-up picture shows: they need `Animated`, which is too large for the first script.
const overlay = scenesOf(() => import('./lateOverlays'));
const Dialogs = overlay('Dialogs');
const Banner = overlay('Banner');

const topLayer = (
  <>
    <Suspense>
      <Banner />
    </Suspense>
    <Toast />
  </>
);

/** The shown scene and, above it in this order, whatever the app itself has to say. */
export function RootView() {
  useEffect(() => {
    // A session can end at any moment, also without a network.
    loadScene(routes.authQuickLogin.scene).catch((error: unknown) =>
      log.info('app', 'sign-in not loaded ahead', { error }),
    );
  }, []);
  useEffect(forgetTapAtBackKey, []);
  return (
    <SceneBoundary>
      <TopLayer layer={topLayer}>
        <View collapsable={false} style={styles.root} {...watchTouches}>
          <SceneHost />
          <Suspense>
            <Dialogs />
          </Suspense>
        </View>
      </TopLayer>
    </SceneBoundary>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
