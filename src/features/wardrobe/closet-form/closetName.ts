const CHINESE_LIMIT = 10;
const OTHER_LIMIT = 12;

export const CLOSET_NAME_HINT = `中文最多${CHINESE_LIMIT}个字，英文数字最多${OTHER_LIMIT}个字`;

const limitOf = (name: string) => (/^[\u4e00-\u9fa5]+$/.test(name) ? CHINESE_LIMIT : OTHER_LIMIT);

/** Spaces around a name don't count, and an emoji is one character. */
export function isNameLengthExceeded(text: string): boolean {
  const name = text.trim();
  return [...name].length > limitOf(name);
}

export const nameLengthMessage = (text: string) => `最多输入${limitOf(text.trim())}个字`;
