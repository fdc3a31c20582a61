// Draws a phone's views as HTML: clipped, stacked and faded as Android does it.
// A value that isn't set gives a rule such as "color: undefined", which browsers ignore.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pictures } from '../android/metro.mjs';
import { isScroller } from '../android/tour/layout.mjs';
import { holdsChildren } from '../android/tour/mounted.mjs';
import { KEYBOARD_HEIGHT } from '../android/tour/phone.mjs';
import { linesOf, scaleOf } from '../android/tour/text.mjs';
import { colour, drawSvg, escaped } from './drawSvg.mjs';

/** The heights of the status bar and the navigation bar. */
export const SYSTEM_BARS = { top: 24, bottom: 48 };

const SIDES = ['Top', 'Right', 'Bottom', 'Left'];
/**
 * Written so that they fit CSS, which ignores case in `border-Top-Left-radius`, and without the
 * hyphen the prop `borderTopLeftRadius`.
 */
const CORNERS = ['Top-Left', 'Top-Right', 'Bottom-Right', 'Bottom-Left'];
const BLACK = 0xff000000;

/**
 * Numbers become pixels, text such as "50%" stays, and an unset value leaves the rule empty, so
 * that it is ignored.
 */
const px = (value) => (typeof value === 'number' ? `${value}px` : (value ?? ''));

function gradient({ direction: { type, value }, colorStops }, alpha) {
  const stops = colorStops.map(({ color, position }) => `${colour(color, alpha) ?? ''} ${px(position)}`);
  // The array of stops turns into text with commas between them, as CSS wants it. A stop without a
  // colour leaves its bare position, which CSS reads as a hint for the blend.
  return `linear-gradient(${type === 'angle' ? `${value}deg` : value}, ${stops})`;
}

function shadow({ inset, offsetX, offsetY, blurRadius = 0, spreadDistance, color }, alpha) {
  const lengths = [offsetX, offsetY, blurRadius, spreadDistance].map(px).join(' ');
  return `${inset ? 'inset' : ''} ${lengths} ${colour(color, alpha)}`;
}

/**
 * The order matters: in CSS the later rule wins, so the general ones come before those of one side
 * or corner. With `padding` 8 and `paddingTop` 2, the top gets 2 and the other sides keep 8, as
 * their own rules are empty.
 */
const boxRules = (props, alpha) => `
  background-color: ${colour(props.backgroundColor, alpha)};
  background-image: ${props.experimental_backgroundImage?.map((one) => gradient(one, alpha))};
  box-shadow: ${props.boxShadow?.map((one) => shadow(one, alpha))};
  border: ${px(props.borderWidth ?? 0)} ${props.borderStyle ?? 'solid'} ${colour(props.borderColor ?? BLACK, alpha)};
  border-radius: ${px(props.borderRadius)};
  ${CORNERS.map((one) => `border-${one}-radius: ${px(props[`border${one.replace('-', '')}Radius`])};`).join(' ')}
  padding: ${px(props.padding)};
  padding-block: ${px(props.paddingVertical)};
  padding-inline: ${px(props.paddingHorizontal)};
  ${SIDES.map(
    (side) => `
      border-${side}-width: ${px(props[`border${side}Width`])};
      border-${side}-color: ${colour(props[`border${side}Color`], alpha)};
      padding-${side}: ${px(props[`padding${side}`])};`,
  ).join('')}`;

/**
 * All letters of a run share one font object, so the first speaks for the rest.
 */
function drawRun(letters) {
  const { fontSize, fontWeight, letterSpacing, color } = letters[0].font;
  const rules = `font-size: ${fontSize}px; font-weight: ${fontWeight}; letter-spacing: ${letterSpacing}px`;
  const text = letters.map(({ letter }) => letter).join('');
  return `<span style="${rules}; color: ${colour(color)}">${escaped(text)}</span>`;
}

/** The <i> holds the letters at their height, whatever fonts this machine has. */
function drawLine({ letters, width, height, baseline }) {
  // A run starts wherever the font object differs from that of the letter before. For fonts A A B
  // B B the starts are 0 and 2; the last run has no next start, and so goes to the end of the
  // line.
  const starts = letters.flatMap(({ font }, at) => (font === letters[at - 1]?.font ? [] : [at]));
  const runs = starts.map((start, index) => drawRun(letters.slice(start, starts[index + 1])));
  return `<p style="width: ${width}px; height: ${height}px">
    <i style="height: ${baseline}px"></i><span>${runs.join('')}</span></p>`;
}

/** The padding and the border. */
const edgeOf = (props, side) =>
  (props[`padding${side}`] ?? props.paddingHorizontal ?? props.padding ?? 0) +
  (props[`border${side}Width`] ?? props.borderWidth ?? 0);

const ALIGNMENTS = { center: 'center', right: 'end' };

function drawText({ view, node, props, width }, { fontScale }) {
  // Lines are broken within the padding and border: a width of 100 with 10 and 1 on both sides
  // leaves 78.
  const room = width - edgeOf(props, 'Left') - edgeOf(props, 'Right');
  const isCentred = view === 'AndroidTextInput' && props.textAlignVertical !== 'top';
  const scale = scaleOf(node, fontScale);
  // The text is laid out small and then enlarged. At a scale of 1.25 the box takes 80% of the room
  // and grows back to all of it, so lines must be broken for the smaller width too: 160 for a room
  // of 200.
  const size = `${100 / scale}%`;
  const rules = `
    display: flex; flex-direction: column; width: ${size}; height: ${size};
    transform: scale(${scale}); transform-origin: 0 0;
    align-items: ${ALIGNMENTS[props.textAlign] ?? 'start'}; justify-content: ${isCentred ? 'center' : 'start'}`;
  const lines = linesOf(node, room / scale).map(drawLine);
  return `<div style="${rules}">${lines.join('')}</div>`;
}

/** Runs in the page. Each line becomes as wide as on a phone, whatever fonts this machine has. */
export function fitLines() {
  // The computed width leaves transforms out, so a stretch already set doesn't change what is
  // measured.
  const widthOf = (element) => Number.parseFloat(getComputedStyle(element).width);
  for (const line of document.querySelectorAll('p')) {
    const text = line.lastElementChild;
    // A line of 150 px whose text came out at 120 is stretched by 1.25, from its left end.
    text.style.transform = `scaleX(${widthOf(line) / widthOf(text)})`;
  }
}

const area = (background) => `<div style="height: 100%; background: ${background}"></div>`;

function drawPage({ props: { newSource } }) {
  const content = newSource?.html ? `srcdoc="${escaped(newSource.html)}"` : `src="${newSource?.uri}"`;
  return `<iframe ${content} style="width: 100%; height: 100%; border: 0"></iframe>`;
}

/** The bundle names its own pictures by folder and file, and those made on the phone by their place there. */
function readPicture(uri, files) {
  const [, path, type] = uri.match(/^file:\/\/(.*\.(\w+))$/) ?? [];
  if (!path) return escaped(uri);
  // Pictures made on the phone are looked up by their full address first; what isn't among them is
  // read from the bundle's folder.
  const bytes = files.get(uri) ?? readFileSync(join(pictures, path));
  return `data:image/${type.replace('jpg', 'jpeg')};base64,${bytes.toString('base64')}`;
}

function drawPicture({ props: { source, tintColor, resizeMode = 'cover' } }, { files }) {
  const uri = source?.[0]?.uri;
  if (!uri) return '';
  // "cover" and "contain" mean the same as a CSS background size, but "stretch" has to be spelled
  // out.
  const size = resizeMode === 'stretch' ? '100% 100%' : resizeMode;
  const picture = `url('${readPicture(uri, files)}') center / ${size} no-repeat`;
  // With a tint the picture becomes a mask, and the colour fills its opaque parts. The test is for
  // null, since 0 is a colour too.
  return area(tintColor == null ? picture : `${colour(tintColor)}; mask: ${picture}`);
}

function drawSpinner({ props: { color } }) {
  const ring = `border: 3px solid ${colour(color)}; border-top-color: transparent; border-radius: 50%`;
  return `<div style="height: 100%; box-sizing: border-box; ${ring}"></div>`;
}

/**
 * Views that draw their own content. `draw` doesn't go on to the children of these.
 */
const leaves = {
  RCTText: drawText,
  AndroidTextInput: drawText,
  RCTImageView: drawPicture,
  AndroidProgressBar: drawSpinner,
  RNSVGSvgViewAndroid: drawSvg,
  RNCWebView: drawPage,
  PreviewView: () => area('#456'),
};

/** A step of a transform, or a filter. */
function effect(step) {
  // A step is an object with one key: `{ translateX: 10 }` gives `translateX(10px)`, while `{
  // scale: 2 }` stays without a unit.
  const [[name, value]] = Object.entries(step);
  if (name === 'dropShadow')
    return `drop-shadow(${shadow({ ...value, blurRadius: value.standardDeviation })})`;
  return `${name}(${/^(translate|perspective|blur)/.test(name) ? px(value) : value})`;
}

/** Android fades each view by itself, not together with those in it: `alpha` comes from the views around. */
function draw(phone, view, alpha) {
  const { props, frame, parent } = view;
  const drawLeaf = leaves[view.view];
  // Opacities multiply on the way down: 0.5 within 0.5 gives 0.25.
  const shade = alpha * (props.opacity ?? 1);
  // Such a view gets its shade as CSS opacity over all it holds, and its colours stay full. Any
  // other has the shade mixed into the colours of its box and hands it on to its children. Doing
  // both would fade twice.
  const fadesAsOne = drawLeaf || (props.needsOffscreenAlphaCompositing && shade < 1);
  // A scroller's offset isn't in the frame. Transforms are added by the page.
  const { x, y } = isScroller(parent) ? { x: view.x - parent.x, y: view.y - parent.y } : frame;
  // CSS counts an absolute position from inside the parent's border, but the frame from its outer
  // edge. With a border of 2, a view at 10 must get `left: 8`.
  const { borderWidth = 0, borderLeftWidth = borderWidth, borderTopWidth = borderWidth } = parent.props;
  const rules = `
    position: absolute; box-sizing: border-box; width: ${frame.width}px; height: ${frame.height}px;
    left: ${x - borderLeftWidth}px; top: ${y - borderTopWidth}px; display: ${props.display === 'none' && 'none'};
    overflow: ${fadesAsOne || (props.overflow ?? 'visible') !== 'visible' ? 'hidden' : 'visible'};
    z-index: ${props.zIndex}; isolation: ${holdsChildren(view) && 'isolate'};
    transform: ${props.transform?.map(effect).join(' ')}; filter: ${props.filter?.map(effect).join(' ')};
    opacity: ${fadesAsOne && shade}; ${boxRules(props, fadesAsOne ? 1 : shade)}`;
  const content = drawLeaf ? drawLeaf(view, phone) : drawChildren(phone, view, fadesAsOne ? 1 : shade);
  return `<div style="${rules}">${content}</div>`;
}

/**
 * Windows are left out here, because `drawPhone` puts each into a layer of its own.
 */
const drawChildren = (phone, view, alpha = 1) =>
  view.children.map((child) => (child.isWindow ? '' : draw(phone, child, alpha))).join('');

/** Shows what the system's bars cover, and whether the clock can be read. */
function drawSystemBars(phone) {
  const ink = phone.statusBarStyle() === 'light-content' ? '#fff' : '#222';
  const { top, bottom } = SYSTEM_BARS;
  return `
    <pre style="top: 0; font: bold 13px/${top}px sans-serif; color: ${ink}">    9:41</pre>
    <pre style="bottom: 0; font: 16px/${bottom}px sans-serif; text-align: center; color: #555; background: #8883"
      >◁                ○                □</pre>`;
}

/** Web pages and films come from the service's `origin`, which a built app needs in its settings. */
export function drawPhone(phone, origin) {
  // In the order of the phone's views, so that a later window covers the earlier ones.
  const windows = phone.views().filter((view) => view.isWindow);
  // `top: auto` undoes the rule that stretches the layers over the whole screen, and the keyboard
  // sits at the bottom with its own height.
  const keyboard = `<div style="top: auto; height: ${KEYBOARD_HEIGHT}px; background: #ccd"></div>`;
  return `<!doctype html>
    <base href="${origin}">
    <style>
      body { margin: 0; background: #fff6ec; font-family: Roboto, Noto Sans CJK SC, sans-serif }
      body > div { position: absolute; inset: 0; overflow: hidden; isolation: isolate }
      p { margin: 0; line-height: 0; white-space: nowrap; text-spacing-trim: space-all }
      p > * { display: inline-block; white-space: pre; transform-origin: left }
      pre { position: absolute; inset-inline: 0; margin: 0 }
    </style>
    ${windows.map((view) => `<div>${drawChildren(phone, view)}</div>`).join('')}
    ${phone.focused() ? keyboard : ''}
    ${drawSystemBars(phone)}`;
}
