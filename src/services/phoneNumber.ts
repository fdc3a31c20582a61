/** The digits of a mobile number as typed or pasted: no spaces, no dashes, no country prefix. */
export function normalizePhoneDigits(text: string): string {
  const digits = text.replace(/\D/g, '');
  return (digits.length > 11 && digits.startsWith('86') ? digits.slice(2) : digits).slice(0, 11);
}

export const isPhone = (digits: string) => digits.length === 11;

export const normalizeCodeDigits = (text: string) => text.replace(/\D/g, '').slice(0, 6);

/** "138****0000"; a text that is no mobile number stays as it is. */
export function maskPhoneNumber(text: string | null | undefined): string {
  const digits = (text ?? '').replace(/\D/g, '').replace(/^86/, '');
  return isPhone(digits) ? `${digits.slice(0, 3)}****${digits.slice(7)}` : (text ?? '');
}
