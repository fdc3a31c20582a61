import { slice } from '../coordinator/slice';

interface PromptCells {
  wifiModalVisible: boolean;
  /** The privacy consent that a new install asks for before anything else. */
  warmTipModalVisible: boolean;
  notificationModalVisible: boolean;
  agreementConfirmVisible: boolean;
  /** The step that waits for the agreement. */
  pendingAgreementAction: (() => void) | null;
  legalDocumentUri: string | null;
  /** The prompt that a closed document gives way to. */
  legalReturnPrompt: 'warmTip' | null;
}

export const promptsSlice = slice<PromptCells>(
  () => ({
    wifiModalVisible: false,
    warmTipModalVisible: false,
    notificationModalVisible: false,
    agreementConfirmVisible: false,
    pendingAgreementAction: null,
    legalDocumentUri: null,
    legalReturnPrompt: null,
  }),
  'all',
);

export const guidesSlice = {
  ...slice(() => ({
    /** Seconds until the guides may be skipped. */
    guideSkipCountdown: 5,
  })),
  // After a sign-out the guides can be skipped at once.
  reset: () => ({ guideSkipCountdown: 0 }),
};
