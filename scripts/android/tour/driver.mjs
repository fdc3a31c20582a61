// The native animation driver: it moves nothing here, but knows which views it has taken over.
import { source } from './rules.mjs';

const SPRING_MS = 300;

const allowlist = source('Libraries/Animated/NativeAnimatedAllowlist.js');
/** The keys of one of its tables, without those behind a feature flag. Only a debug build checks them. */
const keysOf = (table) =>
  new RegExp(`const ${table}\\b[^]*?(\\n\\};|FeatureFlags)`).exec(allowlist)[0].match(/\w+(?=: true,)/g);
const ANIMATABLE = ['SUPPORTED_COLOR_STYLES', 'SUPPORTED_STYLES', 'SUPPORTED_TRANSFORMS'].flatMap(keysOf);

/** Once the driver has set one of these on a view, its value overrides every commit: SurfaceMountingManager.kt. */
const KEPT = ['transform', 'opacity'];

export function createNativeDriver({ later, fail }) {
  const nodes = new Map();
  const animations = new Map();
  /** By the tag of a props node: the view that it drives now, and which styles of it. */
  const connections = new Map();
  /** By the tag of a view: the styles that the driver has ever set. */
  const taken = new Map();

  // NativeAnimatedNodesManager.kt throws, and with that ends the app, when it is given a node that it hasn't.
  const known = (...tags) => tags.every((tag) => nodes.has(tag)) || fail('An animated node does not exist');
  const finish = (id, result) => {
    animations.get(id)?.(result);
    animations.delete(id);
  };

  const NativeAnimatedModule = {
    createAnimatedNode(tag, config) {
      nodes.set(tag, config);
      const { style = {}, transforms = [] } = config;
      for (const name of [...Object.keys(style), ...transforms.map(({ property }) => property)]) {
        if (!ANIMATABLE.includes(name)) fail(`The native driver can't animate ${name}`);
      }
    },
    dropAnimatedNode: (tag) => void nodes.delete(tag),
    connectAnimatedNodes: known,
    disconnectAnimatedNodes: known,
    connectAnimatedNodeToView(tag, view) {
      if (!known(tag)) return;
      const styles = Object.keys(nodes.get(nodes.get(tag).props.style)?.style ?? {});
      connections.set(tag, { view, styles });
      taken.set(view, new Set([...(taken.get(view) ?? []), ...styles]));
    },
    disconnectAnimatedNodeFromView: (tag) => void connections.delete(tag),
    setAnimatedNodeValue: (tag) => known(tag),
    getValue: (tag) => known(tag),
    startAnimatingNode(id, tag, { frames = [], toValue }, onEnd) {
      known(tag);
      animations.set(id, onEnd);
      later(() => finish(id, { finished: true, value: toValue }), frames.length * 16 || SPRING_MS);
    },
    stopAnimation: (id) => later(() => finish(id, { finished: false })),
  };

  const drives = (tag, name) =>
    [...connections.values()].some(({ view, styles }) => view === tag && styles.includes(name));

  /** Props from JavaScript, by a commit or by `setNativeProps`. While the driver has the view, they only repeat it. */
  function checkChanges({ tag, fiber }, changes) {
    for (const name of KEPT) {
      if (!(name in changes) || !taken.get(tag)?.has(name)) continue;
      // The same commit may yet hand the view to another node of the driver, or take it away.
      later(() => {
        if (drives(tag, name) || !isMounted(fiber)) return;
        fail(`JavaScript can't change the ${name} that the native driver has set`, fiber);
      });
    }
  }

  return { NativeAnimatedModule, checkChanges };
}

/** React cuts a removed view off from its parent. */
const isMounted = (fiber) => fiber.return !== null;
