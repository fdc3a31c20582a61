/**
 * Lays pictures out in a grid on a blank page and returns a screenshot of it. They travel inside
 * the HTML as base64, so nothing has to be fetched.
 */
const COLUMNS = 6;

/**
 * The ampersand goes first, or the one in `&lt;` would be escaped again.
 */
const escaped = (text) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

/** One picture that holds all the given ones side by side, each under its caption. */
export async function contactSheet(browser, pictures) {
  const figures = pictures.map(
    ({ picture, caption, width }) => `
      <div style="width: ${width}px">
        <div style="overflow: hidden; white-space: nowrap">${escaped(caption)}</div>
        <img width="${width}" src="data:image/png;base64,${picture.toString('base64')}">
      </div>`,
  );
  const page = await browser.newPage();
  await page.setContent(`
    <body style="display: inline-grid; grid-template-columns: repeat(${Math.min(pictures.length, COLUMNS)}, auto);
      gap: 8px; margin: 0; padding: 8px; background: #556; color: #fff; font: 14px/22px sans-serif">
      ${figures.join('')}
    </body>`);
  return page.locator('body').screenshot();
}
