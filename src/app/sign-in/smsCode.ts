import { type SmsPurpose, sendSmsVerification } from '../../services/api/account';
import { resolveErrorText } from '../../services/errorText';
import type { AppState } from '../appState';
import type { App } from '../coordinator/app';

export const RESEND_SECONDS = 60;

interface CodeRequest {
  phone: string;
  purpose: SmsPurpose;
  /** The cell that says that the request runs. */
  sending: (running: boolean) => Partial<AppState>;
  /** What a sent code changes; the form's countdown at least. */
  sent: Partial<AppState>;
  /** For a button that leads on to the page of the code. */
  onSent?: () => void;
  /** Where the refusal is shown besides the toast. */
  refused?: (message: string) => Partial<AppState>;
}

/** Every button that asks for an SMS code. */
export function requestSmsCode(app: App, { phone, purpose, sending, sent, onSent, refused }: CodeRequest) {
  const { cells, showToast } = app;
  return app.submit(`sms ${purpose} ${phone}`, async (alive) => {
    cells.set(sending(true));
    try {
      await sendSmsVerification({ phone, purpose });
      if (!alive()) return;
      cells.set(sent);
      onSent?.();
      showToast('验证码已发送，请注意查收', 'success');
    } catch (error) {
      if (!alive()) return;
      const message = resolveErrorText(error, '验证码发送失败，请稍后重试');
      if (refused) cells.set(refused(message));
      showToast(message, 'error');
    } finally {
      if (alive()) cells.set(sending(false));
    }
  });
}
