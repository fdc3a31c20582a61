import { resolveErrorText } from '../../../services/errorText';
import type { LoadStatus } from '../../../services/loads/loadStatus';

export type ListKind = 'tryon' | 'single' | 'outfit';

export interface HistoryCard {
  key: string | number;
  /** For screen readers. */
  label: string;
  uri: string | undefined;
  /** Undefined where nothing can be chosen. */
  selected?: boolean;
  onPress: () => void;
}

/** What stands under the cards, or in their place. */
type Foot = { is: 'loading' | 'empty' | 'end' | 'more' } | { is: 'failed'; text: string; retry: () => void };

export interface HistoryList {
  kind: ListKind;
  cards: HistoryCard[];
  foot: Foot;
  onEndReached?: () => void;
}

interface Pages<Row> {
  status: LoadStatus;
  moreStatus: 'idle' | 'loading' | 'failed';
  rows: Row[];
  hasMore: boolean;
  error?: unknown;
  reload: () => void;
  loadMore: () => void;
}

const FAILURES = {
  tryon: '试穿记录获取失败，请稍后重试',
  single: '收藏单品获取失败，请稍后重试',
  outfit: '收藏穿搭获取失败，请稍后重试',
};

/** How one of the three lists is shown. `errorText` tells of a failed write, in the place of the cards. */
export function historyList<Row>(
  kind: ListKind,
  { status, moreStatus, rows, hasMore, error, reload, loadMore }: Pages<Row>,
  toCard: (row: Row, index: number) => HistoryCard,
  errorText = '',
): HistoryList {
  const failed = (retry: () => void) =>
    ({ is: 'failed', text: errorText || resolveErrorText(error, FAILURES[kind]), retry }) as const;
  if (status === 'idle' || status === 'loading') return { kind, cards: [], foot: { is: 'loading' } };
  if (errorText) return { kind, cards: [], foot: failed(reload) };

  const cards = rows.map(toCard);
  // What could only not be read again is still there.
  if (status === 'failed') return { kind, cards, foot: failed(reload) };
  // Scrolling doesn't ask again: a dead network would be asked without end.
  if (moreStatus === 'failed') return { kind, cards, foot: failed(loadMore) };
  if (moreStatus === 'loading') return { kind, cards, foot: { is: 'loading' } };
  if (hasMore) return { kind, cards, foot: { is: 'more' }, onEndReached: loadMore };
  return { kind, cards, foot: { is: cards.length > 0 ? 'end' : 'empty' } };
}
