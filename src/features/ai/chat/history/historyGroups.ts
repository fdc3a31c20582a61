export interface AiChatHistoryItem {
  key: string;
  /** The label of a time, such as "当天". */
  group: string;
  title: string;
  sessionId: string;
}

const GROUP_ORDER = ['当天', '最近30天', '最近1年'];

const rankOf = (label: string) =>
  GROUP_ORDER.includes(label) ? GROUP_ORDER.indexOf(label) : GROUP_ORDER.length;

/** The latest times first. Labels that the app doesn't know come last. */
export function groupHistory(items: readonly AiChatHistoryItem[]) {
  return [...new Set(items.map(({ group }) => group))]
    .sort((a, b) => rankOf(a) - rankOf(b) || a.localeCompare(b, 'zh-Hans-CN'))
    .map((label) => ({ label, items: items.filter(({ group }) => group === label) }));
}
