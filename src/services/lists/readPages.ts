import { fieldsOf } from '../api/replies';

interface Row {
  id: number;
}

const PAGE_SIZE = 100;

/** Reads a list page after page and shows each at once, as long as the run is alive. */
export async function readPages<Entry extends Row>(
  alive: () => boolean,
  ask: (page: { pageNo: number; pageSize: number }) => Promise<unknown>,
  show: (rows: Entry[], isFirst: boolean) => void,
) {
  let count = 0;
  let total: number | undefined;
  for (let pageNo = 1; ; pageNo += 1) {
    const reply = await ask({ pageNo, pageSize: PAGE_SIZE });
    if (!alive()) return;
    const rows = findRows<Entry>(reply);
    show(rows, pageNo === 1);
    count += rows.length;
    total = findTotal(reply) ?? total;
    if (rows.length === 0 || (total ? count >= total : rows.length < PAGE_SIZE)) return;
  }
}

const ROW_KEYS = ['data', 'records', 'rows', 'items', 'list', 'result'];
const TOTAL_KEYS = ['total', 'count', 'totalCount'];
/** So many keys may lie around a list. */
const DEEPEST = 3;

export function findRows<Entry extends Row>(reply: unknown, depth = 0): Entry[] {
  if (Array.isArray(reply)) return reply.filter((row) => row?.id);
  if (depth === DEEPEST) return [];
  const fields = fieldsOf(reply);
  for (const key of ROW_KEYS) {
    const rows = findRows<Entry>(fields[key], depth + 1);
    if (rows.length > 0) return rows;
  }
  return [];
}

/** A total of null, or of 0 beside rows, says nothing. */
function findTotal(reply: unknown, depth = 0): number | undefined {
  if (depth === DEEPEST) return undefined;
  const fields = fieldsOf(reply);
  const total = TOTAL_KEYS.map((key) => Number(fields[key])).find((value) => value > 0);
  return total ?? findTotal(fields.data, depth + 1) ?? findTotal(fields.result, depth + 1);
}
