import { type DrawingNode, readDrawingTree } from './drawingTree';
import { checkDrawable, type FindTarget, isReference, resolveReferences } from './references';

/** In characters. A longer file is no icon. */
const MAX_LENGTH = 200_000;

/** In a browser all drawings of a page share their ids, so every id is given anew. */
let idsGiven = 0;

/**
 * Writes a drawing from a server anew, of known shapes, colours, gradients, clips and masks only. The renderer takes
 * every attribute as a prop, and on Android a value that it can't read ends the app. What is left fetches nothing and
 * keeps to its box. Throws when it can't be drawn.
 */
export function sanitizeRemoteSvgXml(xml: string): string {
  if (xml.length > MAX_LENGTH) throw new Error('The drawing is too long');
  const root = readDrawingTree(xml);
  const find = resolveReferences(root);
  checkDrawable(root, find);

  // The root is a view of the app, whose size and look are the screen's to say: the drawing's own go to a group.
  const { width, height, viewBox = canvasOf(width, height), ...look } = root.attributes;
  const group = { tag: 'g', attributes: look, children: root.children };
  const attributes = { xmlns: 'http://www.w3.org/2000/svg', viewBox };
  return createWriter(find)({ tag: 'svg', attributes, children: [group] });
}

function canvasOf(width = '%', height = '%') {
  if (width.endsWith('%') || height.endsWith('%')) return undefined;
  return `0 0 ${Number.parseFloat(width)} ${Number.parseFloat(height)}`;
}

function createWriter(find: FindTarget) {
  const ids = new Map<DrawingNode, string>();
  function idOf(node: DrawingNode) {
    if (!ids.has(node)) ids.set(node, `remote-${++idsGiven}`);
    return ids.get(node);
  }

  function writeAttribute([name, value]: [string, string | undefined]): string {
    if (value === undefined) return '';
    // React gives a browser this one only as a style.
    if (name === 'mask-type') return ` style="${name}:${value}"`;
    const isPaint = name === 'fill' || name === 'stroke';
    if (!isReference(name) || (isPaint && !value.startsWith('url('))) return ` ${name}="${value}"`;
    const target = find(name, value);
    if (!target) return isPaint ? ` ${name}="none"` : '';
    return name === 'href' ? ` href="#${idOf(target)}"` : ` ${name}="url(#${idOf(target)})"`;
  }

  return function write(node: DrawingNode): string {
    const { tag, words, children } = node;
    if (words !== undefined) return words.replaceAll('<', '');
    const attributes = {
      ...node.attributes,
      ...(node.id && tag !== 'stop' && { id: idOf(node) }),
      // Android throws when it looks for the current colour beyond a mask among the definitions.
      ...(tag === 'mask' && { color: 'black' }),
    };
    return `<${tag}${Object.entries(attributes).map(writeAttribute).join('')}>${children.map(write).join('')}</${tag}>`;
  };
}
