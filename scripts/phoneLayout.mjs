const PHONE = `
  :root { --layout: phone; --inset-top: 24px; --inset-bottom: 48px; display: block; }
  body { width: 100%; height: 100%; border-radius: 0; }
`;

/**
 * Has a page, or all of a context's pages, lay the app out as a phone of the viewport's size does: fitted by width
 * and height between a status bar of 24 points and a navigation bar of 48. Call it before the page opens.
 */
export function layOutAsPhone(browser) {
  return browser.addInitScript((rules) => {
    if (window !== window.top) return;
    const sheet = new CSSStyleSheet();
    sheet.replaceSync(rules);
    document.adoptedStyleSheets = [sheet];
  }, PHONE);
}
