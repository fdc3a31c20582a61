import type { DrawingNode } from './drawingTree';
import { pathHasArea } from './geometry';
import { GRADIENTS, SHAPES } from './vocabulary';

/** What each attribute may point to. */
const TARGETS = {
  fill: GRADIENTS,
  stroke: GRADIENTS,
  'clip-path': ['clipPath'],
  mask: ['mask'],
  href: [...SHAPES, 'g', 'symbol', 'use'],
};
export type Reference = keyof typeof TARGETS;
export const isReference = (name: string): name is Reference => name in TARGETS;

/** The element that an attribute's value points to, if the drawing has it and it is of the right kind. */
export type FindTarget = (name: Reference, value: string | undefined) => DrawingNode | undefined;

/** No icon nests deeper or draws more. References that run in a circle end here too. */
const MAX_DEPTH = 32;
const MAX_DRAWN = 2000;

/** Also gives each gradient what it takes from another one, as Android doesn't follow that reference. */
export function resolveReferences(root: DrawingNode): FindTarget {
  const byId = new Map<string, DrawingNode>();
  const gradients: DrawingNode[] = [];
  // Android doesn't find a shape that lies within a clip or a mask.
  const unusable = new Set<DrawingNode>();
  const collect = (node: DrawingNode, isEnclosed: boolean) => {
    if (node.id && !byId.has(`#${node.id}`)) byId.set(`#${node.id}`, node);
    if (GRADIENTS.includes(node.tag)) gradients.push(node);
    if (isEnclosed && TARGETS.href.includes(node.tag)) unusable.add(node);
    for (const child of node.children) collect(child, isEnclosed || ['clipPath', 'mask'].includes(node.tag));
  };
  collect(root, false);

  const find: FindTarget = (name, value = '') => {
    const target = byId.get(value.replace(/^url\((.*)\)$/, '$1'));
    return target && TARGETS[name].includes(target.tag) && !unusable.has(target) ? target : undefined;
  };
  const inherit = (gradient: DrawingNode) => {
    const model = find('fill', gradient.attributes.href);
    gradient.attributes.href = undefined;
    if (!model) return;
    inherit(model);
    for (const name in gradient.attributes) gradient.attributes[name] ??= model.attributes[name];
    if (gradient.children.length === 0) gradient.children = model.children;
  };
  gradients.forEach(inherit);
  return find;
}

/** These are drawn only where something points to them. */
const DEFINITIONS = ['defs', 'symbol', 'clipPath', 'mask'];

/** Follows the drawing as Android would. Throws where Android would throw, and when nothing would be seen. */
export function checkDrawable(root: DrawingNode, find: FindTarget) {
  let drawn = 0;
  let showsSomething = false;

  function follow(node: DrawingNode, inherited: DrawingNode['attributes'], isShown: boolean, depth: number) {
    drawn += 1;
    if (depth > MAX_DEPTH || drawn > MAX_DRAWN) throw new Error('The drawing has no end');
    const { fill = inherited.fill, stroke = inherited.stroke, href } = node.attributes;
    const enter = (next: DrawingNode, shown: boolean) => follow(next, { fill, stroke }, shown, depth + 1);

    if (SHAPES.includes(node.tag)) {
      for (const paint of [fill, stroke]) {
        const gradient = find('fill', paint);
        if (gradient && isSizedByShape(gradient) && !hasArea(node))
          throw new Error('A gradient has no radius');
        if (isShown && (gradient || (paint !== 'none' && !paint?.startsWith('url(')))) showsSomething = true;
      }
    }
    if (node.tag === 'use') {
      const template = find('href', href);
      if (!template) throw new Error('A part of the drawing is missing');
      enter(template, isShown);
    }
    for (const name of ['clip-path', 'mask'] as const) {
      const target = find(name, node.attributes[name]);
      if (target) enter(target, false);
    }
    for (const child of node.children) enter(child, isShown && !DEFINITIONS.includes(child.tag));
  }

  follow(root, { fill: 'black', stroke: 'none' }, true, 0);
  if (!showsSomething) throw new Error('The drawing is empty');
}

const isSizedByShape = ({ tag, attributes }: DrawingNode) =>
  tag === 'radialGradient' && attributes.gradientUnits !== 'userSpaceOnUse';

function hasArea({ tag, attributes: { d, points, r, rx = r, ry = r, width, height } }: DrawingNode) {
  const path = d ?? (points && `M${points}`);
  if (path) return pathHasArea(path);
  const sides = tag === 'rect' ? [width, height] : [rx, ry];
  return sides.every((side = '') => Number.parseFloat(side) > 0);
}
