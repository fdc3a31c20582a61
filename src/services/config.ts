/*
 * Builds the addresses of the service, its pages and its film from the settings. Both origins lose
 * their end slashes first, and `service` holds the one that requests go to. The exported functions
 * read `service` at each call, so they follow a later `configureService`. `videoHost.baseUrl` is
 * set once, while the module loads.
 */
import settings from '../../settings.json';
import { localOrigin } from '../platform/http/localOrigin';
import { videoHost } from '../platform/video/videoHost';

export const REQUEST_TIMEOUT_MS = 15_000;

const withoutEndSlash = (origin: string) => origin.replace(/\/+$/, '');

const service = {
  origin: withoutEndSlash(settings.serviceOrigin) || localOrigin,
  requestTimeoutMs: REQUEST_TIMEOUT_MS,
};

/** For development servers and tests, whose service lies elsewhere. */
export function configureService(changes: Partial<typeof service>): void {
  // The origin is stored as given, untrimmed, so it must come without an end slash.
  Object.assign(service, changes);
}

export const resolveApiBaseUrl = (): string => `${service.origin}/api/v1`;

export const requestTimeoutMs = (): number => service.requestTimeoutMs;

const LEGAL_DOCUMENT_PATHS = {
  userAgreement: '/legal/terms.html',
  aiToolTerms: '/legal/ai-guidelines.html',
  privacyPolicy: '/legal/privacy.html',
};

export type LegalDocumentKey = keyof typeof LEGAL_DOCUMENT_PATHS;

/**
 * An empty `pagesOrigin` means that the service's own origin serves the pages.
 */
const pageUrl = (path: string) => (withoutEndSlash(settings.pagesOrigin) || service.origin) + path;

export const legalDocumentUrl = (key: LegalDocumentKey): string => pageUrl(LEGAL_DOCUMENT_PATHS[key]);

export const aboutPageUrl = (): string => pageUrl('/aboutus.html');

/** The film about the smart wardrobe. */
export const brandVideoUrl = (): string => settings.brandVideo || `${service.origin}/media/brand.webm`;

videoHost.baseUrl = brandVideoUrl();

/** The number that the password sign-in starts with, in every build. */
export const PREFILL_PHONE = settings.prefillPhone;
