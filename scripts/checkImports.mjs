// Who may import whom. Prints each import that breaks the rules, and each cycle, and says what to do instead.
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, normalize } from 'node:path/posix';

/**
 * What each layer may import besides itself. A layer missing from the list is forbidden: features
 * reach platform through services or design, not directly.
 */
const layers = {
  platform: [],
  assets: [],
  design: ['platform', 'assets'],
  services: ['platform'],
  widgets: ['design', 'assets', 'services'],
  features: ['widgets', 'design', 'assets', 'services'],
  app: ['features', 'widgets', 'design', 'assets', 'services', 'platform'],
};
/**
 * Replaces the plain "may not import" message for these layers.
 */
const advice = {
  widgets: 'widgets take data as props: import only types of services',
  features: 'what two features draw belongs in widgets; what the coordinator knows arrives as props',
  platform: 'platform imports libraries only',
};

/**
 * The rules below split and match paths at forward slashes, so Windows paths are turned into that
 * form first.
 */
const files = readdirSync('src', { recursive: true })
  .filter((file) => /\.tsx?$/.test(file))
  .map((file) => join('src', file.replaceAll('\\', '/')));
const layerOf = (file) => file.split('/')[1];
const featureOf = (file) => (layerOf(file) === 'features' ? file.split('/')[2] : null);

/** Both halves of a platform pair, as either build would take them. */
function resolve(from, path, web) {
  // Packages have no file here. The caller then goes by the import's path alone.
  if (!path.startsWith('.')) return undefined;
  const base = normalize(join(dirname(from), path));
  // The empty ending comes last, for paths that already name their file. As it also fits a folder,
  // the check for a real file is needed.
  const endings = ['.ts', '.tsx', '/index.ts', ''];
  const candidates = [...(web ? ['.web.ts', '.web.tsx'] : []), ...endings].map((ending) => base + ending);
  return candidates.find((file) => existsSync(file) && statSync(file).isFile());
}

/**
 * `what` can't cross a quote, so a match never runs past one statement's path into the next
 * statement.
 */
const statement = /^(?:import|export)\b(?<what>[^'"]*?)from\s+['"](?<path>[^'"]+)['"]/gms;
/** `import('./a')` and `import './a'`. As a type, `typeof import('./a')` leaves nothing. */
const withoutNames = /(?<what>typeof\s+)?\bimport\s*\(?\s*['"](?<path>[^'"]+)['"]/g;

/** `import type { A }` and `import { type A }` leave nothing in the built app. */
function isTypeOnly(what) {
  // Without braces the list is empty, and `every` would be true for it; hence the check of the
  // length. `{ type A, b }` still counts as a value import because of `b`.
  const names =
    what
      .match(/\{(.*)\}/s)?.[1]
      .split(',')
      .filter((name) => name.trim()) ?? [];
  return /^\s*type\b/.test(what) || (names.length > 0 && names.every((name) => /^\s*type\b/.test(name)));
}

function readImports(file) {
  const text = readFileSync(file, 'utf8');
  return [
    ...[...text.matchAll(statement)].map(({ groups }) => ({
      path: groups.path,
      typeOnly: isTypeOnly(groups.what),
    })),
    ...[...text.matchAll(withoutNames)].map(({ groups }) => ({
      path: groups.path,
      typeOnly: Boolean(groups.what),
    })),
  ];
}

const imports = new Map(files.map((file) => [file, readImports(file)]));

const isForTests = (file) => /\.test(ing)?\.|^(local-service|e2e)\//.test(file);

/** Components, hooks, route tables, and the two files of the core that join them to the rest. */
const knowsReact = (file) =>
  /\.tsx$|\/use[A-Z]\w*\.ts$|\/(routes|lateScenes|coordinator\/cells)\.ts$/.test(file);
const isReact = (path, target = '') =>
  /^react($|[-/])/.test(path) || /\.tsx$|\/use[A-Z]\w*\.ts$/.test(target);

/**
 * A set, so that a cycle found in the same form for both builds is reported and counted once.
 */
const faults = new Set();
for (const [file, list] of imports) {
  if (isForTests(file)) continue;
  const layer = layerOf(file);
  for (const { path, typeOnly } of list) {
    // The web file is the fallback, for modules that exist for the web alone.
    const target = resolve(file, path, false) ?? resolve(file, path, true);
    if (isForTests(target ?? '') || /^(vitest|@playwright)/.test(path)) {
      faults.add(`${file} imports ${target ?? path}: only tests and *.testing.ts may import test helpers`);
    }
    if (layer === 'app' && !knowsReact(file) && !typeOnly && isReact(path, target)) {
      faults.add(
        `${file} imports ${target ?? path}: a flow knows nothing of React; that belongs in a scene or a use… file`,
      );
    }
    if (!target?.startsWith('src/')) continue;
    const to = layerOf(target);
    const allowed = to === layer || layers[layer]?.includes(to);
    // Widgets have services in their list for the sake of types; an import of values is still a
    // fault.
    const valuesFromServices = layer === 'widgets' && to === 'services' && !typeOnly;
    const otherFeature = to === 'features' && layer === 'features' && featureOf(file) !== featureOf(target);
    if (!allowed || valuesFromServices || otherFeature) {
      faults.add(`${file} imports ${target}: ${advice[layer] ?? `${layer} may not import ${to}`}`);
    }
  }
}

// Once for each build, since a platform pair can close a cycle in one and not in the other.
for (const web of [false, true]) {
  const state = new Map();
  // Goes depth first. A file is open while it is on the trail, so meeting an open one closes a
  // cycle: from a through b and c back to b, the trail is cut at b and gives b → c → b. Done files
  // aren't walked again.
  const visit = (file, trail) => {
    if (state.get(file) === 'done') return;
    if (state.get(file) === 'open') {
      faults.add(`cycle: ${[...trail.slice(trail.indexOf(file)), file].join(' → ')}`);
      return;
    }
    state.set(file, 'open');
    for (const { path, typeOnly } of imports.get(file) ?? []) {
      // Type imports are gone at run time and can't close a cycle.
      const target = typeOnly ? undefined : resolve(file, path, web);
      if (target && imports.has(target)) visit(target, [...trail, file]);
    }
    state.set(file, 'done');
  };
  for (const file of files) visit(file, []);
}

for (const fault of faults) console.error(fault);
console.log(`${files.length} files, ${faults.size} faults`);
process.exit(faults.size > 0 ? 1 : 0);
