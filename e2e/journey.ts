import { test as base, expect, type Locator, type Page } from '@playwright/test';
import { pauseBetweenTaps, pointOf, tapTwice } from '../scripts/finger.mjs';
import { signIn } from '../scripts/signIn.mjs';

export { expect };

interface Account {
  phone: string;
  accessToken: string;
  refreshToken: string;
  userId: number;
}

/** What the local service lets a test do, each for an account of its own. */
class Control {
  constructor(
    private readonly page: Page,
    readonly phone: string,
  ) {}

  private async post<Reply>(path: string, data: object): Promise<Reply> {
    const response = await this.page.request.post(`/control/${path}`, { data });
    expect(response.ok(), await response.text()).toBe(true);
    return response.json();
  }

  async smsCode(): Promise<string> {
    const response = await this.page.request.get(`/control/sms?phone=${this.phone}`);
    return (await response.json()).code;
  }

  /** The next matching calls of this account fail, wait, or break off. */
  fault(fault: { method: string; path: string; [detail: string]: unknown }) {
    return this.post('faults', { phone: this.phone, ...fault });
  }

  expire(also: { refresh?: boolean } = {}) {
    return this.post('expire', { phone: this.phone, ...also });
  }

  async requests(): Promise<{ method: string; path: string; status: number; body: unknown }[]> {
    return (await this.page.request.get(`/control/requests?phone=${this.phone}`)).json();
  }

  /** Opens an account with this number and signs the page's browser in to it. */
  async signIn(seed: 'demo' | 'empty' | 'new' = 'demo'): Promise<Account> {
    const account = await this.post<Account>('account', { phone: this.phone, seed });
    await signIn(this.page.context(), account);
    return account;
  }
}

type Role = Parameters<Page['getByRole']>[0];
const named = (role: Role) => (within: Page | Locator, name: string | RegExp) =>
  within.getByRole(role, { name, exact: true });

// Each finds by the whole name: "删除" is not "批量删除".
export const button = named('button');
export const tab = named('tab');
export const radio = named('radio');
export const heading = named('heading');
export const text = (within: Page | Locator, words: string) => within.getByText(words, { exact: true });

/** Where everybody first meets the app: a wide browser window, with a mouse and a keyboard. For `test.use`. */
export const AT_A_DESK = { viewport: { width: 1280, height: 900 }, isMobile: false, hasTouch: false };

const PHONE_LAYOUT = `
  :root { --layout: phone; --inset-top: 24px; --inset-bottom: 48px; display: block; }
  body { width: 100%; height: 100%; border-radius: 0; }
`;

/**
 * Before the page opens: it is fitted by width and height as on a phone of this size, between a status bar of 24
 * points and a navigation bar of 48.
 */
export async function asPhone(page: Page, width = 360, height = 800) {
  await page.setViewportSize({ width, height });
  await page.addInitScript((rules) => {
    if (window !== window.top) return;
    const sheet = new CSSStyleSheet();
    sheet.replaceSync(rules);
    document.adoptedStyleSheets = [sheet];
  }, PHONE_LAYOUT);
}

/** Taps a field and types over what it holds, key by key. `fill` also reaches a field that no person could. */
export async function type(field: Locator, words: string) {
  await field.tap();
  await expect(field).toBeFocused();
  const { keyboard } = field.page();
  await keyboard.press('ControlOrMeta+A');
  await keyboard.press('Backspace');
  await keyboard.type(words);
}

/** Types the SMS code without a tap: its field has to take the focus by itself. */
export async function typeCode(page: Page, code: string) {
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByRole('textbox', { name: '验证码' })).toBeFocused();
  await page.keyboard.type(code);
}

/** Two taps on one spot, whatever lies there by the second. The second waits until `brought` is seen. */
export async function doubleTap(target: Locator, brought?: Locator) {
  await target.tap({ trial: true });
  await tapTwice(target.page(), await pointOf(target), brought && (() => brought.waitFor()));
}

/** The person leaves the app for another one, or comes back. */
export const setHidden = (page: Page, hidden: boolean) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'hidden', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, hidden);

/** The person is away until the clock shows `time`. */
export async function leaveUntil(page: Page, time: string) {
  await setHidden(page, true);
  await page.clock.setSystemTime(time);
  await setHidden(page, false);
}

let phones = 0;

/** A journey fails on any error of its page, and has a phone number of its own. */
export const test = base.extend<{ control: Control }>({
  page: async ({ page }, use) => {
    pauseBetweenTaps(page);
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    await use(page);
    expect(errors, 'errors of the page').toEqual([]);
  },
  control: async ({ page }, use, { workerIndex }) => {
    phones += 1;
    await use(
      new Control(page, `139${String(workerIndex).padStart(4, '0')}${String(phones).padStart(4, '0')}`),
    );
  },
});
