// Reads the area files: which pictures an area owns, and which picture stands behind each key of its table.
import { readdir } from 'node:fs/promises';

const files = await readdir(new URL('./areas/', import.meta.url));
export const areaNames = files.map((file) => file.replace('.mjs', ''));
/**
 * The top-level await makes importers wait until every area is loaded, so the functions below can
 * stay synchronous.
 */
const sources = new Map(
  await Promise.all(areaNames.map(async (area) => [area, await import(`./areas/${area}.mjs`)])),
);

/** Grouped tables hold records of pictures, flat ones the pictures themselves. */
function groupsOf({ pictures }) {
  // One entry without a `kind` makes the whole table count as grouped.
  const flat = Object.values(pictures).every((entry) => entry.kind);
  return flat ? [['', pictures]] : Object.entries(pictures);
}
/**
 * `guide` and `icon1` give `guideIcon1`; the empty group leaves the key as it is.
 */
const exportName = (group, key) => (group ? group + key[0].toUpperCase() + key.slice(1) : key);

/**
 * Follows `same` entries until a drawn picture is reached, so `owner` and `name` are those of the
 * original. A chain of aliases must therefore end in a real picture.
 */
function find(area, name) {
  for (const [group, pictures] of groupsOf(sources.get(area))) {
    for (const [key, picture] of Object.entries(pictures)) {
      if (exportName(group, key) !== name) continue;
      if (picture.kind !== 'same') return { owner: area, name, picture };
      // `home.tabHome` reversed gives the key, then the area; without a dot the area stays the
      // current one.
      const [otherKey, otherArea = area] = picture.key.split('.').reverse();
      return find(otherArea, otherKey);
    }
  }
  throw new Error(`No picture called ${name} in ${area}`);
}

export function readArea(area) {
  const { table, singles = {} } = sources.get(area);
  const groups = groupsOf(sources.get(area)).map(([group, pictures]) => [
    group,
    Object.keys(pictures).map((key) => ({ key, ...find(area, exportName(group, key)) })),
  ]);
  const entries = groups.flatMap(([, group]) => group);
  // An alias within the area yields the same name twice, so only the first entry is kept.
  const owned = entries.filter(
    (entry, i) => entry.owner === area && entries.findIndex((other) => other.name === entry.name) === i,
  );
  return {
    area,
    table,
    groups,
    owned,
    singles: Object.entries(singles).map(([name, picture]) => ({ name, picture })),
  };
}
