/*
 * Opens and closes legal documents through cells, and opens other addresses through the platform's
 * links. For a document that came from the consent prompt, legalReturnPrompt carries that fact
 * from opening to closing.
 */
import { alerts } from '../../platform/alerts/alerts';
import { links } from '../../platform/links/links';
import { aboutPageUrl, type LegalDocumentKey, legalDocumentUrl } from '../../services/config';
import type { App } from '../coordinator/app';

export function openLegalDocument({ cells }: App, document: LegalDocumentKey) {
  cells.set({ legalDocumentUri: legalDocumentUrl(document) });
}

/** A document opened from the consent prompt takes its place, and gives it back when closed. */
export function openPromptDocument(app: App, document: LegalDocumentKey) {
  app.cells.set({ warmTipModalVisible: false, legalReturnPrompt: 'warmTip' });
  openLegalDocument(app, document);
}

/**
 * The return prompt is read before the same update clears it. A consent prompt that is already
 * visible stays, and a document opened without one brings none up.
 */
export function closeLegalDocument({ cells }: App) {
  const { legalReturnPrompt, warmTipModalVisible } = cells.get();
  cells.set({
    legalDocumentUri: null,
    legalReturnPrompt: null,
    warmTipModalVisible: warmTipModalVisible || legalReturnPrompt === 'warmTip',
  });
}

/**
 * A failed opening ends in an alert instead of a rejection.
 */
export async function openExternalUrl(_: App, address: string, failure = '链接打开失败，请稍后重试') {
  try {
    await links.open(address);
  } catch {
    alerts.show({ title: '提示', message: failure });
  }
}

export const openAboutPage = (app: App) =>
  openExternalUrl(app, aboutPageUrl(), '关于我们链接打开失败，请稍后重试');
