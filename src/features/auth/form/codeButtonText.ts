/** What the button beside a code field says. */
export function codeButtonText(sending: boolean, countdown: string | undefined, idle: string): string {
  if (sending) return '发送中...';
  return countdown || idle;
}
