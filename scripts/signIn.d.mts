import type { BrowserContext, Page } from '@playwright/test';

export function signIn(
  browser: Page | BrowserContext,
  account: { accessToken: string; refreshToken: string },
): Promise<void>;
