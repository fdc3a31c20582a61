/*
 * Finds out whether a style sheet inside a parsed drawing sets a colour through a selector that
 * the drawing may use.
 */
import type { XmlAST } from 'react-native-svg';

const COLOUR = /(^|[\s;])(fill|stroke|stop-color|color)\s*:/i;

/** Style sheets aren't read: a drawing that takes its colours from one would come out black. */
export function isColouredBySheet(root: XmlAST): boolean {
  // The list grows while the loop walks it, which is how it reaches every depth.
  const elements = [root];
  for (const { children } of elements) {
    for (const child of children) if (typeof child !== 'string') elements.push(child);
  }
  const classes = new Set(elements.flatMap(({ props }) => String(props.class).split(/\s+/)));
  // A selector without a class, such as `circle`, counts as used, since `every` holds for an empty
  // list.
  const isUsed = (selector: string) =>
    (selector.match(/\.[\w-]+/g) ?? []).every((name) => classes.has(name.slice(1)));

  const sheets = elements.filter(({ tag }) => tag === 'style').map(({ children }) => children.join(''));
  return sheets
    .join('}')
    .split('}')
    .some((rule) => {
      const [declarations = '', selectors = ''] = rule.split('{').reverse();
      return COLOUR.test(declarations) && selectors.split(',').some(isUsed);
    });
}
