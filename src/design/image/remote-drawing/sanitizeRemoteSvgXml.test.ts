/*
 * Checks the cleaning of drawings from three sides: what must look the same afterwards, what must
 * be stripped away, and what must be refused. The first group renders the raw and the cleaned text
 * with sharp and compares pixels, the second compares the written text, and the third expects an
 * error. The constants and builders at the top are shared, so that a case states little more than
 * the content of its `svg` element.
 */
import { readdirSync, readFileSync } from 'node:fs';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { sanitizeRemoteSvgXml } from './sanitizeRemoteSvgXml';

const NAMESPACES = 'xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"';
/**
 * Passing `root` replaces the default view box as well, so a case that gives its own must bring
 * one or a width and height.
 */
const svg = (content: string, root = 'viewBox="0 0 24 24"') => `<svg ${NAMESPACES} ${root}>${content}</svg>`;

/**
 * The second stop takes its colour from a `style` and in mixed case, so both the reading of styles
 * and the lower-casing are exercised.
 */
const STOPS = '<stop stop-color="#f80"/><stop offset="100%" style="stop-color:Navy;stop-opacity:.5"/>';
const DOT = '<circle r="9"/>';

/** The mean difference of two drawings' pixels, from 0 to 255. */
async function difference(one: string, other: string) {
  // Flattening onto a middle grey turns transparency into colour, so that black, white and missing
  // parts all differ from the background.
  const paint = (xml: string) =>
    sharp(Buffer.from(xml)).resize(48).flatten({ background: '#888' }).raw().toBuffer();
  const [first, second] = await Promise.all([paint(one), paint(other)]);
  return first.reduce((sum, value, at) => sum + Math.abs(value - (second[at] ?? 0)), 0) / first.length;
}

/**
 * Relative to the working directory, so the tests must start from the folder that holds
 * `local-service`.
 */
const MEDIA = 'local-service/public/media';
/**
 * Read while the tests are being collected: each file becomes a row of its name and its text, and
 * a missing folder fails the whole suite.
 */
const served = ['weather', 'occasions'].flatMap((folder) =>
  readdirSync(`${MEDIA}/${folder}`).map((file) => [file, readFileSync(`${MEDIA}/${folder}/${file}`, 'utf8')]),
);

test.each([
  [
    'a minified outline',
    svg(
      '<path d="M4 12a8 8 0 1016 0 8 8 0 0 ,0-16 0zm5-.5.5.5 2e0 2L16,9" transform="translate(1-1)scale(.9.9)"/>',
      'width="24px" height="24px" fill="none" stroke="currentColor" color="teal" stroke-dasharray="5, 1"',
    ),
  ],
  [
    'a clipped and masked gradient',
    svg(`<g clip-path="url(#clip0_1)"><mask id="m" style="mask-type:alpha"><circle cx="12" cy="12" r="11"/></mask>
      <g mask="url(#m)"><path d="M0 0H24V24H0Z" fill="url('#渐变')"/></g></g>
      <defs><radialGradient id="渐变">${STOPS}</radialGradient>
      <clipPath id="clip0_1"><rect width="24" height="18"/></clipPath></defs>`),
  ],
  [
    "a gradient with another one's stops",
    `<?xml version="1.0"?><!-- Exported -->${svg(`<linearGradient id="a" x2="0" y2="1">${STOPS}</linearGradient>
      <linearGradient id="b" xlink:href="#a" gradientTransform="rotate(20)"/>
      <switch><g><polygon points="2,2 22,2 12,22 " fill="red" style="fill:url(#b);stroke:rgb(10%,50%,0%)"/></g></switch>`)}`,
  ],
  [
    'shapes that are used twice',
    svg(`<defs><rect id="r" width="9" height="9" rx="2"/></defs><symbol id="s" viewBox="-9 -9 18 18">${DOT}</symbol>
      <use xlink:href="#r" fill="#0a0"/><use href="#r" x="12" opacity=".4"/><use href="#s" y="12" width="12" height="12"/>`),
  ],
  ...served,
])('%s looks the same after cleaning', async (_, xml = '') => {
  // A square drawing gives 48 × 48 × 3 = 6912 values, so 0.5 lets them differ by less than 3456 in
  // sum, about four and a half pixels turned from black to white.
  expect(await difference(xml, sanitizeRemoteSvgXml(xml))).toBeLessThan(0.5);
});

// In the last row the arc's flags are single digits: after `1 1 0 1`, the text `0.5.5` reads as
// the flag 0 and then .5 and .5.
test.each([
  ['<filter id="a"/><circle r="9" filter="url(#a)"/><filter id="b"><feOffset/></filter>', '<circle r="9">'],
  ['<circle r="9" style="fill:#f00; filter:url(#a);position:fixed"/>', '<circle fill="#f00" r="9">'],
  ['<text font-family="DIN" font-weight="heavy" text-anchor="left" x="1,  2">晴</text>', '<text x="1 2">晴'],
  [
    '<circle r="9" ref="a" onPress="a" class="a" children="a" overflow="visible">a</circle>',
    '<circle r="9">',
  ],
  ['<circle r="9" cx="auto" cy="1e99" stroke-width="1rem" transform="spin(3)" mask="7"/>', '<circle r="9">'],
  ['<circle r="9" fill="var(--fill-0, #F00)" stroke="bluish"/>', '<circle fill="#f00" r="9">'],
  ['<circle r="9" stroke="url(//a.example/a.svg#b) rgb(0,0,0)"/>', '<circle stroke="none" r="9">'],
  [`<image href="//a.example/a.png"/><style>@import "a";</style><script>a</script>${DOT}`, '<circle r="9">'],
  ['<style>.a{font:1px a} .b, g.c{fill:red}</style><circle class="a c1" r="9"/>', '<circle r="9">'],
  ['<path d="M1,1,,2-2a1 1 0 1 ,0.5.5"/>', '<path d="M1 1 2 -2a1 1 0 1 0 0.5 0.5">'],
])('of %s there stays %s', (content, kept) => {
  const root = 'viewBox="0 0 9 9" width="900" overflow="visible" style="position:fixed"';
  // The whole text must match. That works because no kept element has an id: new ids count on from
  // one drawing to the next and would depend on the order of the tests.
  expect(sanitizeRemoteSvgXml(svg(content, root)).replace(/<\/\w+>/g, '')).toBe(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><g>${kept}`,
  );
});

/**
 * Four such levels stay within the depth limit, but `g0` alone leads to 10 × 10 × 10 × 10 = 10,000
 * circles, so it is the limit on drawn elements that ends them.
 */
const tenfold = (level: number) => `<g id="g${level}">${`<use href="#g${level + 1}"/>`.repeat(10)}</g>`;

// Many rows add a visible dot, so that the error must come from the broken part and not from an
// empty drawing.
test.each([
  ...['L1 1', 'M1', 'M0 0L', 'M0 0z1', 'M0 0L1e99 1', 'M0 0LNaN 1', 'M0 0a1 1 0 2 0 1 1', '5'].map(
    (d) => `${DOT}<path d="${d}"/>`,
  ),
  '<polygon points="1 2 3"/>',
  `<g id="a">${DOT}<use href="#a"/></g>`,
  `<mask id="a"><circle r="1" mask="url(#a)"/></mask>${DOT}`,
  `${[0, 1, 2, 3].map(tenfold).join('')}<circle id="g4" r="1"/>`,
  `<use href="//a.example/a.svg#a"/>${DOT}`,
  '<style>.a{stroke-width:2;fill:#f80}</style><circle class="b a" r="9"/>',
  `<defs><style type="text/css"><![CDATA[ @media all{circle{stroke:#f80}} ]]></style></defs>${DOT}`,
  `<radialGradient id="a">${STOPS}</radialGradient><g stroke="url(#a)"><path d="M5 1v5L5 9"/></g>`,
  `<defs>${DOT}<pattern id="a"/></defs><rect width="9" height="9" fill="url(#a)"/><image href="a.png"/>`,
])('%s cannot be drawn', (content) => {
  expect(() => sanitizeRemoteSvgXml(svg(content))).toThrow(/path|points|drawing|radius/);
});
