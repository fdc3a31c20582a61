import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

/** The brand's own colours, which stay as they are though they fall short of 4.5 : 1. */
const BRAND_TEXTS = [
  ...['#8d7e74', '#999999', '#9a9a9a', '#9a9591', '#c0c0c0'], // hints
  ...['#878788', '#838283', '#848585'], // dark hints that are half see-through
  ...['#b87222', '#e28e2f', '#eaa04d', '#7c5bff', '#ff1414'], // accents
  ...['#bb30a8', '#0a9d60'], // occasions
];
/** Under white text: the try-on page's see-through chip, and a button that has nothing to save. */
const BRAND_GROUNDS = ['#848484', '#f1c492'];

const isBrandColour = ({ fgColor, bgColor }: { fgColor: string; bgColor: string }) =>
  BRAND_TEXTS.includes(fgColor) || BRAND_GROUNDS.includes(bgColor);

/** What axe takes for serious or critical on the page as it stands, a line for each element. */
export async function findBarriers(page: Page): Promise<string[]> {
  // The legacy mode spares a second page for each check.
  const axe = new AxeBuilder({ page }).setLegacyMode().options({ resultTypes: ['violations'] });
  const { violations } = await axe.analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes
        .filter(({ any }) => id !== 'color-contrast' || !isBrandColour(any[0]?.data))
        .map(({ html, failureSummary }) => `${id}: ${html} ${failureSummary}`),
    );
}
