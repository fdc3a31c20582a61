import { type RequestOptions, request } from '../http/request';
import { fieldsOf, list, number, type Reader } from './readers';

/** One page of a list, in whichever form the service sent it. */
export interface Page<Row> {
  rows: Row[];
  /** Not to be told from the number of rows: those that couldn't be read are left out. */
  hasMore: boolean;
  /** Of the whole list, when the service says so. */
  total?: number;
}

const ROW_KEYS = ['data', 'records', 'rows', 'items', 'list', 'result'];
const TOTAL_KEYS = ['total', 'count', 'totalCount'];
/** So many keys may lie around a list. */
const DEEPEST = 3;

/** The rows of a reply that is a list or holds one. Whatever else comes back counts as an empty list. */
export const readRows = <Row>(read: Reader<Row>, reply: unknown): Row[] => list(read)(findRows(reply)) ?? [];

export const requestList = async <Row>(read: Reader<Row>, path: string): Promise<Row[]> =>
  readRows(read, await request({ path }));

/** The page, from 1, and its size as they stand in the request. */
interface AskedPage {
  page?: number;
  pageNo?: number;
  pageSize?: number;
}

export const requestPage = async <Row>(read: Reader<Row>, options: RequestOptions, asked: AskedPage) =>
  readPage(read, await request(options), asked);

export function readPage<Row>(read: Reader<Row>, reply: unknown, asked: AskedPage): Page<Row> {
  const sent = findRows(reply);
  const total = findTotal(reply);
  const { pageNo = 1, page = pageNo, pageSize = 0 } = asked;
  // A short page may be the last one, or as long as the service lets a page be.
  const hasMore = total
    ? page * sent.length < total && (page - 1) * pageSize + sent.length !== total
    : sent.length === pageSize;
  return { rows: readRows(read, sent), hasMore: hasMore && sent.length > 0, total };
}

function findRows(reply: unknown, depth = 0): unknown[] {
  if (Array.isArray(reply)) return reply;
  if (depth === DEEPEST) return [];
  const fields = fieldsOf(reply);
  for (const key of ROW_KEYS) {
    const rows = findRows(fields[key], depth + 1);
    if (rows.length > 0) return rows;
  }
  return [];
}

/** A total of null, or of 0 beside rows, says nothing. */
function findTotal(reply: unknown, depth = 0): number | undefined {
  if (depth === DEEPEST) return undefined;
  const fields = fieldsOf(reply);
  const total = TOTAL_KEYS.map((key) => number(fields[key]) ?? 0).find((value) => value > 0);
  return total ?? findTotal(fields.data, depth + 1) ?? findTotal(fields.result, depth + 1);
}
