/**
 * Any field of a reply may be absent, null or of another kind, and any row rubbish. A reader makes of such a value
 * what it should have been, or nothing. The clients' types are derived from their readers, and so are true.
 */
export type Reader<Value> = (value: unknown) => Value | undefined;

/** What a reader gives when it gives something. */
export type Read<Of extends Reader<unknown>> = NonNullable<ReturnType<Of>>;

export const text: Reader<string> = (value) =>
  typeof value === 'string' || Number.isFinite(value) ? String(value) : undefined;

export const number: Reader<number> = (value) => {
  const digits = text(value)?.trim();
  return digits && Number.isFinite(Number(digits)) ? Number(digits) : undefined;
};

/** A text with more than blanks in it. */
export const words: Reader<string> = (value) => (text(value)?.trim() ? text(value) : undefined);

/** The number of a user, closet, garment or outfit. */
export const id: Reader<number> = (value) => {
  const read = number(value) ?? 0;
  return Number.isSafeInteger(read) && read > 0 ? read : undefined;
};

/** 1 or 0, which some replies write as true or false. */
export const bit: Reader<number> = (value) => (typeof value === 'boolean' ? Number(value) : number(value));

export const flag: Reader<boolean> = (value) => (bit(value) === undefined ? undefined : bit(value) !== 0);

/** Some icons' addresses come in quotation marks or backticks. */
export const iconAddress: Reader<string> = (value) => text(value)?.replace(/[`'"]/g, '').trim() || undefined;

/** Without the entries that can't be read. */
export const list =
  <Entry>(read: Reader<Entry>): Reader<Entry[]> =>
  (value) =>
    Array.isArray(value)
      ? value.map((entry) => read(entry)).filter((entry) => entry !== undefined)
      : undefined;

/** For a field that is always there behind the client. */
export const or =
  <Value>(read: Reader<Value>, fallback: Value) =>
  (value: unknown): Value =>
    read(value) ?? fallback;

type Fields = Record<string, Reader<unknown>>;

type AlwaysRead<Of extends Fields> = {
  [Name in keyof Of]: undefined extends ReturnType<Of[Name]> ? never : Name;
}[keyof Of];

/** The record that a table of readers gives. */
export type RecordOf<Of extends Fields, Needed extends keyof Of = never> = {
  [Name in keyof Of]?: Read<Of[Name]>;
} & { [Name in Needed | AlwaysRead<Of>]: Read<Of[Name]> };

/**
 * Keeps the fields of the table, and gives nothing when a needed one is missing. A field that can't be read is left
 * out, so that laying the record over a known one empties nothing; an empty text or list stays what it is.
 */
export const record =
  <Of extends Fields, Needed extends keyof Of & string = never>(
    fields: Of,
    ...needed: Needed[]
  ): Reader<RecordOf<Of, Needed>> =>
  (value) => {
    if (!isRecord(value)) return undefined;
    const kept: Record<string, unknown> = {};
    for (const name in fields) {
      const field = fields[name]?.(value[name]);
      if (field !== undefined) kept[name] = field;
    }
    return needed.every((name) => name in kept) ? (kept as RecordOf<Of, Needed>) : undefined;
  };

/** For records whose names are the service's to choose. Their order is kept. */
export const named =
  <Value>(read: Reader<Value>): Reader<Record<string, Value>> =>
  (value) =>
    isRecord(value)
      ? Object.fromEntries(
          Object.entries(value).flatMap(([name, entry]) => {
            const field = read(entry);
            return field === undefined ? [] : [[name, field]];
          }),
        )
      : undefined;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The fields of a reply whose form isn't certain. */
export const fieldsOf = (reply: unknown): Record<string, unknown> => (isRecord(reply) ? reply : {});
