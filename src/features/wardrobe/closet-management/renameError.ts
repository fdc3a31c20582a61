export const NAME_TAKEN = '衣橱名称已存在';

/** What the name field says when the service refuses a name, in whichever words it did. */
export function resolveWardrobeNameError(error: unknown): string {
  const message = error instanceof Error ? error.message : '';
  return /已存在|重复|duplicate|exists/.test(message) ? NAME_TAKEN : '修改失败，请稍后重试';
}
