/** What the button beside a code field says. */
export function codeButtonLabel(sending: boolean, countdown: string | undefined, idle: string): string {
  if (sending) return '发送中...';
  return countdown || idle;
}
