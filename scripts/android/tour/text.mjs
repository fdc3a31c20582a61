// Breaks texts into lines as a phone with Android's usual fonts in their usual size does: TextLayoutManager.kt.
import { readFileSync } from 'node:fs';

/** In thousandths of the font's size, by weight. Other letters are Chinese, and as wide as the font is high. */
const { letters: LATIN_LETTERS, ...widths } = JSON.parse(
  readFileSync(new URL('letterWidths.json', import.meta.url)),
);
const WITHOUT_WIDTH = /[\n\u2060]/;

/** How far letters reach above and below their line, in the font's size. */
const LATIN = { ascent: 1.03, descent: 0.3 };
const CHINESE = { ascent: 1.16, descent: 0.29 };

const USUAL_FONT = { fontSize: 14, fontWeight: 400, letterSpacing: 0 };

/** A text inside a text keeps what it doesn't set itself. */
const fontOf = ({ fontSize, fontWeight, letterSpacing, lineHeight, color }, outer) => ({
  fontSize: fontSize ?? outer.fontSize,
  fontWeight: Number({ normal: 400, bold: 700 }[fontWeight] ?? fontWeight ?? outer.fontWeight),
  letterSpacing: letterSpacing ?? outer.letterSpacing,
  lineHeight: lineHeight || outer.lineHeight,
  color: color ?? outer.color,
});

function write(letter, font) {
  const { fontSize, fontWeight, letterSpacing } = font;
  const table = widths[fontWeight >= 600 ? 700 : Math.max(Math.min(fontWeight, 500), 300)];
  const width = table[LATIN_LETTERS.indexOf(letter)];
  const { ascent, descent } = width === undefined ? CHINESE : LATIN;
  return {
    letter,
    font,
    width: WITHOUT_WIDTH.test(letter) ? 0 : ((width ?? 1000) / 1000) * fontSize + letterSpacing,
    ascent: ascent * fontSize,
    descent: descent * fontSize,
  };
}

const writeAll = ({ view, props, children }, outer) =>
  view === 'RCTRawText'
    ? Array.from(props.text, (letter) => write(letter, outer))
    : children.flatMap((child) => writeAll(child, fontOf(props, outer)));

const isField = ({ view }) => view === 'AndroidTextInput';

/** What a field shows: while it is empty, its hint. */
function writeField({ text, placeholder, placeholderTextColor, secureTextEntry, ...props }) {
  const font = fontOf(text ? props : { ...props, color: placeholderTextColor }, USUAL_FONT);
  const shown = secureTextEntry ? text?.replace(/./gsu, '•') : text;
  return Array.from(shown || placeholder || '', (letter) => write(letter, font));
}

const NO_START = /[\s，。、；：？！…）》」』】”’\u2060]/;
const NO_END = /[（《「『【“‘\u2060]/;
const PART_OF_WORD = /[!-\u024f]/;
const mayBreak = ({ letter: before }, { letter: after }) =>
  !NO_START.test(after) && !NO_END.test(before) && !(PART_OF_WORD.test(before) && PART_OF_WORD.test(after));

const widthOf = (letters) => letters.reduce((sum, { width }) => sum + width, 0);

function* breakLines(letters, room) {
  let [start, width] = [0, 0];
  for (const [at, letter] of letters.entries()) {
    width += letter.width;
    const isNewLine = letters[at - 1]?.letter === '\n';
    const fits = width < room + 0.01 || at === start || letter.letter === ' ';
    if (fits && !isNewLine) continue;
    let end = at;
    while (!isNewLine && end > start && !mayBreak(letters[end - 1], letters[end])) end--;
    // A word that is longer than the line breaks anywhere.
    if (end === start) end = at;
    yield letters.slice(start, end);
    start = end;
    width = widthOf(letters.slice(start, at + 1));
  }
  yield letters.slice(start);
}

/** The letters, and their width without a break. React makes a new node for each change, so both are kept. */
const known = new WeakMap();
function read(node) {
  if (!known.has(node)) {
    const letters = isField(node) ? writeField(node.props) : writeAll(node, USUAL_FONT);
    known.set(node, { letters, width: Math.max(...Array.from(breakLines(letters, Infinity), widthOf)) });
  }
  return known.get(node);
}

function sizeOf(letters) {
  const most = (sizes) => Math.max(...sizes);
  const ascent = most(letters.map((letter) => letter.ascent));
  const own = ascent + most(letters.map(({ descent }) => descent));
  const height = most(letters.map(({ font }) => font.lineHeight ?? 0)) || own;
  return { width: widthOf(letters), height, baseline: ascent + (height - own) / 2 };
}

/** How much larger than usual a text is drawn. */
export const scaleOf = ({ props }, fontScale) => (props.allowFontScaling === false ? 1 : fontScale);

/** The lines that are seen, each with its letters, its size and how far from its top these stand. */
export function linesOf(node, room) {
  const { multiline, numberOfLines } = node.props;
  const { letters } = read(node);
  const all = [...breakLines(letters, isField(node) && !multiline ? Infinity : room)];
  const lines = all.slice(0, (!isField(node) && numberOfLines) || all.length);
  if (lines.length < all.length) {
    const last = lines.at(-1);
    const ellipsis = write('…', last[0].font);
    if (last.at(-1).letter === '\n') last.pop();
    while (last.length > 0 && widthOf(last) + ellipsis.width > room) last.pop();
    last.push(ellipsis);
  }
  const emptyLine = [write(' ', fontOf(node.props, USUAL_FONT))];
  return lines.map((line) => ({ letters: line, ...sizeOf(line.length > 0 ? line : emptyLine) }));
}

/** A text that is broken takes all the room there is. */
export const measureText = (node, room) => ({
  width: Math.min(Math.ceil(read(node).width * 3) / 3, room),
  height: linesOf(node, room).reduce((sum, { height }) => sum + height, 0),
});
