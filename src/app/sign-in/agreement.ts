/*
 * Keeps the agreement to the legal documents and the one sign-in step that may wait for it.
 * askForAgreement stores the step and opens the dialog; from there the step is either dropped or
 * run.
 */
import type { LegalDocumentKey } from '../../services/config';
import type { AgreementSegment } from '../../widgets/consent/ConsentText';
import type { App } from '../coordinator/app';
import { openLegalDocument } from '../first-run/documents';

export function consentLine(app: App, opening: string): AgreementSegment[] {
  const link = (text: string, document: LegalDocumentKey): AgreementSegment => ({
    text,
    highlight: true,
    onPress: () => openLegalDocument(app, document),
  });
  return [
    { text: opening },
    link('《用户协议》', 'userAgreement'),
    { text: '、' },
    link('《AI工具使用服务条例》', 'aiToolTerms'),
    { text: '及' },
    link('《隐私政策》', 'privacyPolicy'),
  ];
}

export function toggleAgreement({ cells }: App) {
  cells.set(({ agreementChecked }) => ({ agreementChecked: !agreementChecked }));
}

/** Holds a step back until the person has agreed to the documents. */
export function askForAgreement({ cells }: App, step: () => void) {
  // There is room for one step: a second call replaces the first.
  cells.set({ pendingAgreementAction: step, agreementConfirmVisible: true });
}

export function cancelAgreementModal({ cells }: App) {
  cells.set({ pendingAgreementAction: null, agreementConfirmVisible: false });
}

export function confirmAgreementModal({ cells }: App) {
  const step = cells.get().pendingAgreementAction;
  // The step was read above because this clears it. The tick is set before the step runs, so a
  // step that looks at it finds the agreement given.
  cells.set({ agreementChecked: true, agreementConfirmVisible: false, pendingAgreementAction: null });
  step?.();
}
