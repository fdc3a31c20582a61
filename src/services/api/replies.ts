import { HttpError } from '../http/errors';
import { type RequestOptions, request } from '../http/request';

/** For calls that answer with a list. Whatever else comes back counts as an empty one. */
export async function requestList<T>(path: string): Promise<T[]> {
  return firstList(await request({ path }), []);
}

/** For calls whose answer is of no use without its id. */
export async function requestRecord<T>(id: keyof T, options: RequestOptions): Promise<T> {
  const reply = await request<T | null>(options);
  if (!reply?.[id]) throw new HttpError('请求失败', { data: reply });
  return reply;
}

/** The list in a reply that is one itself or holds it under one of the keys, tried in their order. */
export function firstList<T>(reply: unknown, keys: readonly string[]): T[] {
  if (Array.isArray(reply)) return reply;
  const fields = fieldsOf(reply);
  return keys.map((key) => fields[key]).find((value): value is T[] => Array.isArray(value)) ?? [];
}

/** The fields of a reply whose form isn't certain. */
export const fieldsOf = (reply: unknown): Record<string, unknown> =>
  typeof reply === 'object' && reply !== null ? { ...reply } : {};
