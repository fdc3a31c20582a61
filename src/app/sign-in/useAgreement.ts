/*
 * Supplies the agreement line, its tick and the toggle as props that a scene can spread.
 */
import { useMemo } from 'react';
import { useCells } from '../coordinator/cells';
import { useApp, useFlow } from '../coordinator/useFlow';
import * as agreement from './agreement';

/** The line with the tick, on every sign-in screen. */
export function useAgreement(opening = '我已阅读并同意') {
  const app = useApp();
  const agreementChecked = useCells((state) => state.agreementChecked);
  // Depends on the app and the opening words only, so toggling the tick does not rebuild the
  // segments.
  const agreementSegments = useMemo(() => agreement.consentLine(app, opening), [app, opening]);
  return { agreementSegments, agreementChecked, onAgreementToggle: useFlow(agreement).toggleAgreement };
}
