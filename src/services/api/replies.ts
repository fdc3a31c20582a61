import { HttpError } from '../http/errors';
import { type RequestOptions, request } from '../http/request';
import { fieldsOf, type Reader, words } from './readers';

/** For calls whose answer is of no use unless it can be read. */
export async function requestRecord<Value>(
  read: Reader<Value>,
  options: RequestOptions,
  failure = '请求失败',
): Promise<Value> {
  const reply = await request(options);
  const value = read(reply);
  if (value === undefined) throw new HttpError(failure, { data: reply });
  return value;
}

/** For calls that may have nothing to tell. */
export const requestOptional = async <Value>(read: Reader<Value>, options: RequestOptions) =>
  read(await request(options)) ?? null;

/** For writes. What the service accepted holds, however little of it the reply repeats. */
export const requestSaved = async <Fields extends object>(
  read: Reader<Fields>,
  options: RequestOptions,
): Promise<Partial<Fields>> => ({ ...read(options.body), ...read(await request(options)) });

const ADDRESS_KEYS = [
  'url',
  'imageUrl',
  'image_url',
  'fileUrl',
  'file_url',
  'photoUrl',
  'photo_url',
  'avatarUrl',
  'avatar_url',
  'sourceImageUrl',
  'source_image_url',
  'path',
];

/** An upload is answered with the stored picture's address, or with a record that holds it. */
export const readStoredAddress: Reader<string> = (reply) => {
  if (typeof reply === 'string') return words(reply)?.trim();
  if (!reply || typeof reply !== 'object') return undefined;
  const fields = fieldsOf(reply);
  return [...ADDRESS_KEYS, 'data', 'result'].map((key) => readStoredAddress(fields[key])).find(Boolean);
};
