import { firstList } from '../http/query';
import { request } from '../http/request';

/** For calls that answer with a list. Whatever else comes back counts as an empty one. */
export async function requestList<T>(path: string): Promise<T[]> {
  return firstList<T>(await request({ path }), []);
}

/** The fields of a reply whose form isn't certain. */
export const fieldsOf = (reply: unknown): Record<string, unknown> =>
  typeof reply === 'object' && reply !== null ? { ...reply } : {};
