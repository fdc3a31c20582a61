import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import type { LoadStatus } from '../../services/loads/loadStatus';
import { ListFooter } from './ListFooter';
import { RetryButton } from './RetryButton';

export interface PagedListState {
  status: LoadStatus;
  moreStatus: 'idle' | 'loading' | 'failed';
  hasMore: boolean;
  error?: unknown;
  reload: () => void;
  loadMore: () => void;
}

export interface ListTexts {
  loading: string;
  empty: string;
  failed: (error: unknown) => string;
}

interface ListStateProps {
  list: PagedListState;
  /** Nothing of the list is shown. */
  isEmpty: boolean;
  texts: ListTexts;
  spinnerColor: string;
}

/** Stands under a grid: says why it is empty, or how its next page is doing. */
export function ListState({ list, isEmpty, texts, spinnerColor }: ListStateProps) {
  const styles = useStyles(createStyles);
  const failed = list.status === 'failed' || list.moreStatus === 'failed';
  const retry = () => (list.status === 'failed' ? list.reload() : list.loadMore());
  if (!isEmpty) return <ListFooter moreStatus={failed ? 'failed' : list.moreStatus} onRetryPress={retry} />;

  const loading = !failed && (list.status !== 'loaded' || list.hasMore);
  const waitingText = loading ? texts.loading : texts.empty;
  return (
    <View style={styles.block}>
      {loading && <ActivityIndicator accessibilityLabel="加载中" color={spinnerColor} />}
      <Text style={styles.text}>{failed ? texts.failed(list.error) : waitingText}</Text>
      {failed && <RetryButton onPress={retry} />}
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    block: { minHeight: s(360), alignItems: 'center', justifyContent: 'center', gap: s(20), padding: s(40) },
    text: { fontSize: s(26), lineHeight: s(36), textAlign: 'center', color: appPalette.mutedWarm },
  });
