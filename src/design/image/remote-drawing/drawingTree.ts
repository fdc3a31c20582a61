import { camelCase, parse, type XmlAST } from 'react-native-svg';
import { isColouredBySheet } from './styleSheets';
import { ELEMENTS, WORDS } from './vocabulary';

/** An element of a drawing, with known attributes and children only. */
export interface DrawingNode {
  tag: string;
  id?: string;
  attributes: Record<string, string | undefined>;
  children: DrawingNode[];
  /** Of a node that is only words. */
  words?: string;
}

/** Elements that draw what they hold, as a group does. */
const WRAPPERS = ['a', 'switch'];

/** Throws when the text is no drawing, or one that can't be read. */
export function readDrawingTree(xml: string): DrawingNode {
  let tree: DrawingNode | undefined;
  parse(xml, (root) => {
    if (isColouredBySheet(root)) throw new Error('A style sheet colours the drawing');
    // An error page may hold a drawing too.
    if (root.tag === 'svg') tree = readElement(root, root.tag);
    return root;
  });
  if (!tree) throw new Error('No drawing');
  return tree;
}

function readElement({ props, children }: XmlAST, tag: string): DrawingNode {
  const { attributes: cleaners = {}, children: allowed = [] } = ELEMENTS[tag] ?? {};
  const style = typeof props.style === 'object' ? props.style : {};
  const given: Record<string, unknown> = { href: props.xlinkHref, ...props };
  const attributes: DrawingNode['attributes'] = {};
  for (const [name, clean] of Object.entries(cleaners)) {
    // The style wins over the attribute, where it can be read.
    for (const value of [given[camelCase(name)], style[camelCase(name)]]) {
      const text = String(value ?? '').trim();
      attributes[name] = (text && clean(text)) || attributes[name];
    }
  }
  return {
    tag,
    id: typeof props.id === 'string' ? props.id : undefined,
    attributes,
    children: children.flatMap((child): DrawingNode[] => {
      if (typeof child === 'string') {
        return allowed.includes(WORDS) ? [{ tag: WORDS, words: child, attributes: {}, children: [] }] : [];
      }
      const childTag = WRAPPERS.includes(child.tag) ? 'g' : child.tag;
      return allowed.includes(childTag) ? [readElement(child, childTag)] : [];
    }),
  };
}
