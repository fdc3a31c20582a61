import type { BrowserContext, Page } from '@playwright/test';

export function layOutAsPhone(browser: Page | BrowserContext): Promise<void>;
