import { type ComponentType, memo, Suspense, useDeferredValue, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SceneVisible } from '../../design/frame/SceneVisible';
import { appPalette } from '../../design/palette';
import { useTapGuard } from '../../design/touch/useTapGuard';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import { SplashScene } from '../first-run/SplashScene';
import * as back from './back';
import { contentOf, isSceneLoaded } from './lateScenes';
import type { AiView, RouteId } from './routeIds';
import { routes } from './routes';
import { SceneBoundary } from './SceneBoundary';
import { isTabRoot, type TabRoot } from './tabs';
import { GoBack } from './useGoBack';

const TAB_ROOT_EVICTION_DELAY_MS = 5000;

/** What is kept mounted: the AI home is a tab root, the conversation on the same route is not. */
const tabRootOf = (screen: RouteId, aiView: AiView): TabRoot | null =>
  isTabRoot(screen) && (screen !== 'ai' || aiView === 'chat') ? screen : null;

function sceneOf(screen: RouteId, aiView: AiView): ComponentType {
  const { scene, conversation = scene } = routes[screen];
  return aiView === 'conversation' ? conversation : scene;
}

export function SceneHost() {
  const wanted = useCells((state) => ({
    screen: state.currentScreen,
    aiView: state.aiView,
    covered: state.authBootstrapping && state.currentScreen !== 'authStartup',
  }));
  useTapGuard(`${wanted.screen} ${wanted.aiView}`);
  // The former scene stays until the next one has been loaded.
  const ready = useDeferredValue(wanted);
  const { screen, aiView, covered } = isSceneLoaded(sceneOf(wanted.screen, wanted.aiView)) ? wanted : ready;
  const shown = covered ? null : tabRootOf(screen, aiView);
  const scene = sceneOf(screen, aiView);
  const kept = useKeptTabRoots(shown);

  if (covered) return <SplashScene />;
  return (
    <Suspense fallback={<View style={styles.loading} />}>
      {shown ? (
        <TabRoots kept={kept} shown={shown} />
      ) : (
        // A scene that is about to go keeps its last look, though its data may be gone already.
        <SceneVisible.Provider value={screen === wanted.screen && scene === sceneOf(screen, wanted.aiView)}>
          <Scene key={scene === routes[screen].scene ? screen : 'conversation'} scene={scene} />
        </SceneVisible.Provider>
      )}
    </Suspense>
  );
}

function TabRoots({ kept, shown }: { kept: TabRoot[]; shown: TabRoot }) {
  return (
    <View style={styles.host}>
      {kept.map((root) => (
        <SceneVisible.Provider key={root} value={root === shown}>
          <View
            style={[StyleSheet.absoluteFill, root === shown ? styles.shown : styles.hidden]}
            pointerEvents={root === shown ? 'auto' : 'none'}
            aria-hidden={root !== shown}
          >
            <Scene scene={routes[root].scene} />
          </View>
        </SceneVisible.Provider>
      ))}
    </View>
  );
}

/** The host draws three times for one change of tab. Its scenes, shown or hidden, needn't follow. */
const Scene = memo(function Scene({ scene }: { scene: ComponentType }) {
  const [Content] = useState(() => contentOf(scene));
  const { handleHardwareBack } = useFlow(back);
  return (
    <SceneBoundary>
      <GoBack value={handleHardwareBack}>
        <Content />
      </GoBack>
    </SceneBoundary>
  );
});

/**
 * The tab roots to keep mounted, the shown one included. One that was left goes after its delay, whatever tabs
 * are visited meanwhile; a route that is no tab root drops them all.
 */
function useKeptTabRoots(shown: TabRoot | null): TabRoot[] {
  const [kept, setKept] = useState<TabRoot[]>([]);
  const timers = useRef(new Map<TabRoot, ReturnType<typeof setTimeout>>());

  useEffect(() => {
    const pending = timers.current;
    if (!shown) {
      for (const timer of pending.values()) clearTimeout(timer);
      pending.clear();
      setKept([]);
      return;
    }
    clearTimeout(pending.get(shown));
    pending.delete(shown);
    setKept((roots) => (roots.includes(shown) ? roots : [...roots, shown]));
    return () => {
      const timer = setTimeout(() => {
        pending.delete(shown);
        setKept((roots) => roots.filter((root) => root !== shown));
      }, TAB_ROOT_EVICTION_DELAY_MS);
      pending.set(shown, timer);
    };
  }, [shown]);

  useEffect(() => {
    const pending = timers.current;
    return () => {
      for (const timer of pending.values()) clearTimeout(timer);
    };
  }, []);

  return !shown || kept.includes(shown) ? kept : [...kept, shown];
}

const styles = StyleSheet.create({
  host: { flex: 1, overflow: 'hidden' },
  shown: { opacity: 1, zIndex: 1 },
  hidden: { opacity: 0, zIndex: 0, visibility: 'hidden' } as object,
  loading: { flex: 1, backgroundColor: appPalette.baseWarm },
});
