import type { Page } from '../api/pages';

const PAGE_SIZE = 100;

/** Reads a list page after page and shows each at once, as long as the run is alive. No row is shown twice. */
export async function readPages<Row extends { id: number }>(
  alive: () => boolean,
  ask: (page: { pageNo: number; pageSize: number }) => Promise<Page<Row>>,
  show: (rows: Row[]) => void,
) {
  const seen = new Set<number>();
  let total = 0;
  for (let pageNo = 1; ; pageNo += 1) {
    const page = await ask({ pageNo, pageSize: PAGE_SIZE });
    if (!alive()) return;
    const rows = page.rows.filter(({ id }) => !seen.has(id) && seen.add(id));
    show(rows);
    total = page.total ?? total;
    // A service that takes no notice of the page's number would repeat itself for ever.
    if (rows.length === 0 || (!page.hasMore && seen.size >= total)) return;
  }
}
