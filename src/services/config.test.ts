/*
 * Checks that addresses are joined with a single slash even when the configured origins end in one
 * slash or several.
 */
import { expect, it, vi } from 'vitest';
import { aboutPageUrl, resolveApiBaseUrl } from './config';

vi.mock('../../settings.json', () => ({
  default: { serviceOrigin: 'https://api.example.com/', pagesOrigin: 'https://example.com/app//' },
}));

it('takes origins with a slash at their end', () => {
  expect(resolveApiBaseUrl()).toBe('https://api.example.com/api/v1');
  expect(aboutPageUrl()).toBe('https://example.com/app/aboutus.html');
});
