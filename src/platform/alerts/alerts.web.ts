import type { AlertButton, Alerts } from './types';

const styles = {
  backdrop:
    'position:fixed;inset:0;z-index:10000;display:flex;align-items:center;justify-content:center;padding:32px;background:rgba(15,14,17,.45)',
  card: 'width:100%;max-width:300px;border-radius:18px;background:#fff;padding:22px 20px 12px;text-align:center;font:15px/22px -apple-system,BlinkMacSystemFont,"Segoe UI",Roboto,Helvetica,Arial,sans-serif;color:#0f0e11',
  title: 'margin:0 0 8px;font-size:17px;font-weight:600',
  message: 'margin:0 0 14px;color:#5c5660;white-space:pre-line',
  row: 'display:flex;gap:8px',
  button:
    'flex:1;border:0;background:none;padding:12px 4px;font:inherit;font-weight:600;cursor:pointer;color:',
};

function element<K extends keyof HTMLElementTagNameMap>(tag: K, style: string, text = '') {
  const made = document.createElement(tag);
  made.style.cssText = style;
  made.textContent = text;
  return made;
}

/** The browser's half draws its own dialog: `window.alert` would stop every timer of the page. */
export const alerts: Alerts = {
  show({ title, message, buttons = [{ label: '知道了' }] }) {
    const backdrop = element('div', styles.backdrop);
    const card = element('div', styles.card);
    const row = element('div', styles.row);
    card.setAttribute('role', 'alertdialog');
    card.setAttribute('aria-label', title);
    card.append(element('h2', styles.title, title), element('p', styles.message, message), row);
    backdrop.append(card);

    const previous = document.activeElement;
    const close = (button: AlertButton) => {
      backdrop.remove();
      document.removeEventListener('keydown', onKey, true);
      if (previous instanceof HTMLElement) previous.focus();
      button.onPress?.();
    };
    const cancel = buttons.find((button) => button.cancel) ?? (buttons.length === 1 ? buttons[0] : undefined);
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return;
      event.stopPropagation();
      if (cancel) close(cancel);
    };
    for (const button of buttons) {
      const made = element('button', styles.button + (button.cancel ? '#8d7e74' : '#6d4bf9'), button.label);
      made.addEventListener('click', () => close(button));
      row.append(made);
    }
    document.addEventListener('keydown', onKey, true);
    document.body.append(backdrop);
    row.querySelector('button')?.focus();
  },
};
