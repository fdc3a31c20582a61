import type { Page } from '@playwright/test';

export function watchRequests(page: Page): () => Promise<void>;
