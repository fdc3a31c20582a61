// The modules that the app reads: drawings as components, bitmaps with their sizes, and the table over both.
import { fileType, pixels } from './render.mjs';

const note = '// Drawn by `npm run art`: change art/areas instead.\n';
/**
 * Lowercasing comes last because both patterns need the capitals: `tryOnButton` gives
 * `try-on-button` and `icon24Hour` gives `icon-24-hour`. A run of capitals isn't split.
 */
const kebab = (name) =>
  name
    .replace(/([a-z])([A-Z0-9])/g, '$1-$2')
    .replace(/([0-9])([A-Z])/g, '$1-$2')
    .toLowerCase();
/**
 * The generated imports take their paths from here, so a bitmap must be saved under this very
 * name.
 */
export const fileName = (name, picture) => `${kebab(name)}.${fileType(picture)}`;
/**
 * Escapes nothing: the text must be free of single quotes, backslashes and line breaks.
 */
const quote = (text) => `'${text}'`;

/** SVG shapes as JSX. Ids are shared by a whole web page, so each drawing gets its own. */
function jsx(content, prefix, used) {
  const name = (id) => `${prefix}-${id}`;
  // Rewrites tag by tag and leaves text between tags as it is. An attribute value containing `>`
  // would end the match too early.
  return content.replace(/<(\/?)([a-zA-Z]+)([^>]*?)\s*(\/?)>/g, (_, closing, tag, attributes, empty) => {
    const element = tag[0].toUpperCase() + tag.slice(1);
    // Closing tags are added too, but the set keeps one of each. `drawingsModule` builds its
    // import from it.
    used.add(element);
    const props = attributes.replace(/\s*([\w-]+)="([^"]*)"/g, (_all, key, value) => {
      // An id and the references to it must get the same prefix, or fills lose their gradient:
      // `beam` and `url(#beam)` both become `auth-code-beam` under the prefix `auth-code`.
      const named =
        key === 'id' ? name(value) : value.replace(/url\(#(\w+)\)/, (_url, id) => `url(#${name(id)})`);
      return ` ${key.replace(/-(\w)/g, (_dash, letter) => letter.toUpperCase())}="${named}"`;
    });
    return `<${closing}${element}${props}${empty && ' /'}>`;
  });
}

function drawingCode(area, name, picture, used) {
  // A plain stroke is written as path data without calling `draw`. Options equal to the values
  // compared here are left out, so these must agree with the defaults of `lineDrawing`. A width of
  // 2 alone gives `{ width: 2 }`.
  if (picture.stroke) {
    const { d, grid, color, width } = picture.stroke;
    const options = [
      color !== '#0f0e11' && `color: ${quote(color)}`,
      width !== 1.6 && `width: ${width}`,
      grid.join() !== '24,24' && `grid: ${quote(grid.join(' '))}`,
    ].filter(Boolean);
    return `lineDrawing(${quote(d)}${options.length ? `, { ${options.join(', ')} }` : ''})`;
  }
  // Expects a single svg root; anything else makes the match null and throws. The `s` flag lets
  // the content span lines.
  const [, root, content] = picture.draw().match(/^<svg([^>]*)>(.*)<\/svg>$/s);
  if (/filter|clip-path|<style/.test(content))
    throw new Error(`${name}: a drawing can't use filters, clips or styles`);
  const attribute = (key) => root.match(new RegExp(`${key}="([^"]*)"`))?.[1];
  const shapes = jsx(content, kebab(area + name[0].toUpperCase() + name.slice(1)), used);
  const color = attribute('color');
  const whole = /^<[^>]*\/>$/.test(shapes) ? shapes : `<>${shapes}</>`;
  // `slice(4)` drops the leading `0 0 ` and leaves width and height, `198 76` for instance, so the
  // view box has to start at the origin.
  return `drawing(${quote(attribute('viewBox').slice(4))}, ${whole}${color ? `, ${quote(color)}` : ''})`;
}

export function drawingsModule(area, drawings) {
  const used = new Set();
  // Building the lines also fills `used`, so this has to run before `elements` is put together.
  const lines = drawings.map(
    ({ name, picture }) =>
      `export const ${name} = /* @__PURE__ */ ${drawingCode(area, name, picture, used)};\n`,
  );
  // The space before the name keeps `lineDrawing(` from counting as `drawing(`.
  const makers = ['drawing', 'lineDrawing'].filter((maker) =>
    lines.some((text) => text.includes(` ${maker}(`)),
  );
  const elements = used.size ? `import { ${[...used].sort().join(', ')} } from 'react-native-svg';\n` : '';
  return `${note}${elements}import { ${makers.join(', ')} } from '../../drawing';\n\n${lines.join('')}`;
}

const bitmapCode = (name, picture) => `bitmap(${name}File, ${pixels(picture).join(', ')})`;
const fileImport = (name, picture) => `import ${name}File from './${fileName(name, picture)}';\n`;

export const bitmapsModule = (bitmaps) =>
  `${note}import { bitmap } from '../../imageSource';\n${bitmaps.map((b) => fileImport(b.name, b.picture)).join('')}\n${bitmaps
    .map(({ name, picture }) => `export const ${name} = /* @__PURE__ */ ${bitmapCode(name, picture)};\n`)
    .join('')}`;

/** A bitmap in a module of its own, for a screen that must not wait for a table. */
export const singleModule = (name, picture) =>
  `${note}import { bitmap } from '../../imageSource';\n${fileImport(name, picture)}\nexport const ${name} = ${bitmapCode(name, picture)};\n`;

/** `groups` are [group, entries], flat tables having one without a name; an entry's `owner` is its picture's area. */
export function tableModule(area, table, groups) {
  // Import paths by alias, filled by `value` while the body is built.
  const modules = new Map();
  const value = ({ owner, name, picture }) => {
    if (picture.kind === 'inline') return `{ xml: ${quote(picture.draw())} }`;
    const file = picture.kind === 'drawing' ? 'drawings' : 'bitmaps';
    // An entry from another area gets its owner in the alias, so two `drawings` modules don't
    // clash: owner `kit` gives `kitDrawings` from `../kit/drawings`.
    const alias = owner === area ? file : `${owner}${file[0].toUpperCase()}${file.slice(1)}`;
    modules.set(alias, owner === area ? `./${file}` : `../${owner}/${file}`);
    return `${alias}.${name}`;
  };
  const record = (entries, indent) =>
    entries.map((entry) => `${indent}${entry.key}: ${value(entry)},\n`).join('');
  const body = groups
    .map(([group, entries]) =>
      group ? `  ${group}: {\n${record(entries, '    ')}  },\n` : record(entries, '  '),
    )
    .join('');
  // Has to follow `body`, since the map is empty until then. Sorting by path keeps the imports
  // steady when entries change their order.
  const imports = [...modules].sort(([, a], [, b]) => a.localeCompare(b));
  return `${note}${imports.map(([alias, from]) => `import * as ${alias} from '${from}';\n`).join('')}\nexport const ${table} = {\n${body}} as const;\n`;
}
