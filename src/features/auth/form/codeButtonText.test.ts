/*
 * Pins down the order of choice in codeButtonText: sending beats a countdown, and an empty or
 * missing countdown gives the idle label.
 */
import { expect, test } from 'vitest';
import { codeButtonText } from './codeButtonText';

test.each([
  { sending: true, countdown: '42s', label: '发送中...' },
  { sending: false, countdown: '42s', label: '42s' },
  { sending: false, countdown: '', label: '获取验证码' },
  { sending: false, countdown: undefined, label: '获取验证码' },
])('sending $sending, countdown $countdown: $label', ({ sending, countdown, label }) => {
  expect(codeButtonText(sending, countdown, '获取验证码')).toBe(label);
});
