import { isDay } from './days';
import { refuse } from './refusal';

/** Gives the value when it is of the wanted kind, else nothing. */
export type Reader<Value> = (value: unknown) => Value | undefined;

// What one call may ask for is bounded here, so that none keeps the others waiting.
const LONGEST_TEXT = 2000;
const LONGEST_LIST = 30;
const HIGHEST_COUNT = 1_000_000;

/** The database cuts a text off at a NUL and can't hold half a character, so neither gets that far. */
export const textUpTo =
  (longest: number): Reader<string> =>
  (value) => {
    if (typeof value !== 'string') return undefined;
    if (value.length > longest) refuse(400, `内容不能超过 ${longest} 字`);
    return value.replaceAll('\0', '').replaceAll(/\p{Surrogate}/gu, '\ufffd');
  };

export const text = textUpTo(LONGEST_TEXT);

/** Queries and forms carry numbers as text. */
export const number: Reader<number> = (value) => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof read === 'number' && Number.isFinite(read) ? read : undefined;
};

export const wholeNumber =
  (least: number, most: number): Reader<number> =>
  (value) => {
    const read = number(value);
    return read !== undefined && Number.isInteger(read) && read >= least && read <= most ? read : undefined;
  };

/** Pages and their entries are counted from 1. */
export const positive = wholeNumber(1, HIGHEST_COUNT);

export const flag: Reader<boolean> = (value) => {
  if (value === true || value === 'true') return true;
  return value === false || value === 'false' ? false : undefined;
};

/** A text that fits, or else its user reads why it doesn't. */
export const textThat =
  (fits: (given: string) => boolean, complaint: string): Reader<string> =>
  (value) => {
    if (value === null) return undefined;
    const given = text(value);
    return given !== undefined && fits(given) ? given : refuse(400, complaint);
  };

/** `what` names the field to its user. The years are those around which weeks and lunar days can be worked out. */
export const day =
  (what: string): Reader<string> =>
  (value) => {
    const given = textThat(isDay, `${what}格式需为 yyyy-MM-dd`)(value);
    return given && (given < '1900' || given > '3000') ? refuse(400, `${what}超出范围`) : given;
  };

/** Addresses of a device's own files would be lost on the next one. */
export const pictureAddress = (what: string) =>
  textThat((address) => /^https?:\/\//.test(address), `${what}地址无效，请重新上传`);

/** A file part of a form. */
export const upload: Reader<Buffer> = (value) => (Buffer.isBuffer(value) ? value : undefined);

/** Anything at all, null included. */
export const anything: Reader<unknown> = (value) => value;

export const oneOf =
  <const Value extends string | number>(...allowed: Value[]): Reader<Value> =>
  (value) =>
    allowed.find((candidate) => candidate === value);

export const list =
  <Value>(item: Reader<Value>): Reader<Value[]> =>
  (value) => {
    if (!Array.isArray(value) || value.length > LONGEST_LIST) return undefined;
    const read = value.map(item).filter((entry) => entry !== undefined);
    return read.length === value.length ? read : undefined;
  };

/** For fields that null empties. Elsewhere null counts as left out. */
export const orNull =
  <Value>(reader: Reader<Value>): Reader<Value | null> =>
  (value) =>
    value === null ? null : reader(value);

/** For fields that an empty text empties. */
export const orEmpty =
  (reader: Reader<string>): Reader<string> =>
  (value) =>
    value === '' ? '' : reader(value);

type Shape = Record<string, Reader<unknown>>;
type Values<S extends Shape> = { [Name in keyof S]: Exclude<ReturnType<S[Name]>, undefined> };

/** The fields of a body or query that are there. One of the wrong kind is refused, unknown ones are ignored. */
export function read<S extends Shape>(source: unknown, shape: S): Partial<Values<S>> {
  const given = new Map(typeof source === 'object' && source ? Object.entries(source) : []);
  const values: Record<string, unknown> = {};
  for (const [name, reader] of Object.entries(shape)) {
    const value = given.get(name);
    const wanted = value === undefined ? undefined : reader(value);
    if (wanted !== undefined) values[name] = wanted;
    else if (value !== undefined && value !== null) refuse(400, `参数格式不正确：${name}`);
  }
  return values as Partial<Values<S>>;
}

/** The same, and a missing field is refused too. */
export function need<S extends Shape>(source: unknown, shape: S): Values<S> {
  const values = read(source, shape);
  const missing = Object.keys(shape).find((name) => values[name] === undefined);
  if (missing) refuse(400, `缺少参数：${missing}`);
  return values as Values<S>;
}

/** The page of a list that a query asks for. */
export function pageOf<Item>(items: Item[], query: unknown): Item[] {
  const { page = 1, pageSize = 20 } = read(query, { page: positive, pageSize: positive });
  return items.slice((page - 1) * pageSize, page * pageSize);
}
