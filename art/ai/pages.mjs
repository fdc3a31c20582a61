// What the AI home and the weather page are drawn on.
import { bled, key, line, place, svg } from '../kit/core.mjs';
import { glow, sparkle } from '../kit/scenes.mjs';

/** The deck of looks covers the middle: colour gathers round its edges, behind the header and the ask box. */
export function home() {
  // Each wider ring is thinner and fainter: widths run 2.4, 2.1, 1.8, 1.5 and opacities 0.6, 0.49,
  // 0.38, 0.27. The steps are linear, so a seventh ring would already get an opacity below zero.
  const rings = [150, 232, 320, 414].map(
    (r, i) =>
      `<circle cx="640" cy="96" r="${r}" fill="none" stroke="#fff" stroke-width="${2.4 - i * 0.3}" opacity="${0.6 - i * 0.11}"/>`,
  );
  // `y` is the height of the left end and `rise` the swing around it. With 150 and 90 the top edge
  // starts at 150, passes 141 at x = 520 and leaves at 96. The lower edge hangs from `y` alone, so
  // `rise` also changes the band's thickness.
  const ribbon = (y, rise, color) =>
    `<path d="M-120 ${y}C160 ${y - rise} 330 ${y + rise * 0.9} 520 ${y - rise * 0.1}S800 ${y - rise} 880 ${y - rise * 0.6}V${y + 130}C640 ${y + 60} 480 ${y + 210} 260 ${y + 120}S-20 ${y + 60} -120 ${y + 150}Z" fill="${color}" filter="url(#b16)"/>`;
  // The ground comes first because it is opaque and would hide whatever was painted before it. It
  // reaches 60 units past each side of the 750 by 1624 page, and the ribbons reach further still.
  return bled(
    [0, 0, 750, 1624],
    '<defs><linearGradient id="air" x2=".3" y2="1"><stop stop-color="#ffe6c8"/><stop offset=".34" stop-color="#fff1e4"/><stop offset=".7" stop-color="#f8ecf4"/><stop offset="1" stop-color="#ebe2ff"/></linearGradient></defs><rect x="-60" y="-60" width="870" height="1744" fill="url(#air)"/>' +
      glow(660, 70, 520, 420, '#ffc277', 0.85) +
      glow(40, 300, 460, 400, '#ffbfae', 0.6) +
      glow(20, 900, 380, 520, '#cdbbff', 0.75) +
      glow(770, 1080, 420, 460, '#ffc98f', 0.6) +
      glow(300, 1560, 620, 330, '#c7b4ff', 0.8) +
      ribbon(150, 90, 'rgba(255,255,255,.34)') +
      ribbon(1330, 70, 'rgba(255,255,255,.42)') +
      rings.join('') +
      place(sparkle(15, '#ffffff'), 470, 60) +
      place(sparkle(8, '#ffffff'), 508, 96) +
      place(sparkle(11, '#ffffff'), 50, 196) +
      place(sparkle(13, '#ffffff'), 700, 1300),
  );
}

/** A day's warmth over the five hours below it. */
export function temperatureCurve() {
  // Fixed points 144.5 apart, with the middle one at 375, half the width. A smaller y stands
  // higher.
  const hours = [
    [86, 132],
    [230.5, 92],
    [375, 44],
    [519.5, 78],
    [664, 136],
  ];
  // Each curve segment ends on one of the points above, so the two lists must change together or
  // the dots leave the line. Both ends run 10 units off the page.
  const way =
    'M-10 158C24 154 52 146 86 132C136 112 180 116 230.5 92C280 68 322 44 375 44C430 44 470 54 519.5 78C572 104 612 122 664 136C700 146 730 150 760 152';
  const id = key(way);
  // Index 2 is the peak and gets a halo; the points before it are amber and those after it blue,
  // like the line's gradient.
  const point = ([x, y], i) =>
    i === 2
      ? `<circle cx="${x}" cy="${y}" r="18" fill="#ffb457" opacity=".3"/><circle cx="${x}" cy="${y}" r="10.5" fill="#fff"/><circle cx="${x}" cy="${y}" r="6.5" fill="#f79a3c"/>`
      : `<circle cx="${x}" cy="${y}" r="9" fill="#fff"/><circle cx="${x}" cy="${y}" r="5.4" fill="${i < 2 ? '#f2b35e' : '#8fa9f0'}"/>`;
  // The blurred copy, 9 units lower, goes under the line, and the dots go last to cover it. The
  // dotted drops start 18 below each point, just at the edge of the peak's halo.
  return svg(
    [0, 0, 750, 240],
    `<defs><linearGradient id="${id}w" x2="1" y2="0"><stop offset=".01" stop-color="#7db9f5" stop-opacity="0"/><stop offset=".1" stop-color="#8fc0ee"/><stop offset=".3" stop-color="#ffc46b"/><stop offset=".52" stop-color="#ff9f52"/><stop offset=".76" stop-color="#c9a6e8"/><stop offset=".9" stop-color="#8fa3f0"/><stop offset=".99" stop-color="#7f9df0" stop-opacity="0"/></linearGradient></defs><path d="${way}" transform="translate(0 9)" fill="none" stroke="url(#${id}w)" stroke-width="7" opacity=".28" filter="url(#b5)"/><path d="${way}" fill="none" stroke="url(#${id}w)" stroke-width="6" stroke-linecap="round"/>${hours.map(([x, y]) => line(`M${x} ${y + 18}V222`, '#a9c8ea', 2.6, 'opacity=".75" stroke-dasharray="1 8"')).join('')}${hours.map(point).join('')}`,
  );
}
