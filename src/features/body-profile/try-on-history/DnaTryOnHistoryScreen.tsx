import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { useStableCallback } from '../../../design/touch/useStableCallback';
import type { AiTryonTask } from '../../../services/api/tryon';
import { resolveErrorText } from '../../../services/errorText';
import { toggleKey } from '../../../services/lists/toggleKey';
import { useTryonTaskList } from '../../../services/try-on/useTryonTaskList';
import { BatchBar } from './BatchBar';
import { CardMenu, type OpenMenu } from './CardMenu';
import { DeleteQuestion } from './DeleteQuestion';
import { HistoryCard } from './HistoryCard';
import { HistoryHeader } from './HistoryHeader';
import { ListNotice } from './ListNotice';

export const DELETED = '删除成功';

export interface DnaTryOnHistoryScreenProps {
  onBackPress: () => void;
  onItemPress: (task: AiTryonTask) => void;
  /** `DELETED`, or what went wrong. */
  onRequestFeedback: (text: string) => void;
}

/** The person's try-ons, to be seen again or deleted. */
export function DnaTryOnHistoryScreen({
  onBackPress,
  onItemPress,
  onRequestFeedback,
}: DnaTryOnHistoryScreenProps) {
  const styles = useStyles(createStyles);
  const list = useTryonTaskList();
  const { rows: tasks, moreStatus, error, deleting } = list;
  const [menu, setMenu] = useState<OpenMenu>();
  const [pendingId, setPendingId] = useState<string>();
  /** Present in edit mode. */
  const [selection, setSelection] = useState<readonly string[]>();
  const editing = selection !== undefined;
  const taskIds = tasks.map(({ taskId }) => taskId);
  // A task whose deletion was reported as failed may turn out to be gone.
  const selectedIds = selection?.filter((id) => taskIds.includes(id));

  const tell = useStableCallback(onRequestFeedback);
  // The list is also read again after a deletion, and nobody needs to hear of that.
  const loadError = tasks.length === 0 || moreStatus === 'failed' ? error : undefined;
  useEffect(() => {
    if (loadError) tell(resolveErrorText(loadError, '试穿历史获取失败'));
  }, [loadError, tell]);

  const page = useRef<View>(null);
  // A card is measured from the window's corner, and a wide browser window shows the page in a frame further down.
  const openMenu = useStableCallback(({ taskId, cardTop }: OpenMenu) =>
    page.current?.measure((_x, _y, _width, _height, _left, top) =>
      setMenu({ taskId, cardTop: cardTop - top }),
    ),
  );
  const handleCardPress = useStableCallback((task: AiTryonTask) => {
    if (!editing) onItemPress(task);
    else if (!deleting) setSelection(toggleKey(selection, task.taskId));
  });

  async function deleteTasks(ids: readonly string[]) {
    const outcome = await list.deleteTryonTasks(ids);
    if (!outcome) return;
    if (outcome.failed.length > 0) {
      if (editing) setSelection(outcome.failed);
      return tell(resolveErrorText(outcome.errors[0], '删除失败，请稍后重试'));
    }
    setPendingId(undefined);
    setSelection(undefined);
    tell(DELETED);
  }

  return (
    <View ref={page} style={styles.page}>
      <View aria-hidden={pendingId !== undefined} collapsable={false} style={styles.covered}>
        <HistoryHeader
          selectedCount={selectedIds?.length}
          total={tasks.length}
          deleting={deleting}
          onBackPress={onBackPress}
          onEditPress={() => setSelection([])}
          onSelectAll={(all) => setSelection(all ? taskIds : [])}
          onCancelPress={() => setSelection(undefined)}
        />
        <FlatList
          data={tasks}
          extraData={selection}
          keyExtractor={({ taskId }) => taskId}
          initialNumToRender={6}
          windowSize={7}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, editing && styles.aboveBar]}
          ListFooterComponent={<ListEnd list={list} />}
          renderItem={({ item }) => (
            <HistoryCard
              task={item}
              editing={editing}
              selected={selection?.includes(item.taskId) ?? false}
              onPress={handleCardPress}
              onMorePress={openMenu}
            />
          )}
          onEndReachedThreshold={0.5}
          onEndReached={moreStatus === 'failed' ? undefined : list.loadMore}
        />
        {selectedIds && (
          <BatchBar
            selectedCount={selectedIds.length}
            total={tasks.length}
            deleting={deleting}
            onCancelPress={() => setSelection(undefined)}
            onDeletePress={() => deleteTasks(selectedIds)}
          />
        )}
      </View>
      {menu && <CardMenu {...menu} onDeletePress={setPendingId} onClose={() => setMenu(undefined)} />}
      {pendingId && (
        <DeleteQuestion
          deleting={deleting}
          onCancel={() => setPendingId(undefined)}
          onConfirm={() => deleteTasks([pendingId])}
        />
      )}
    </View>
  );
}

function ListEnd({ list }: { list: ReturnType<typeof useTryonTaskList> }) {
  const { rows, status, moreStatus, hasMore, reload, loadMore } = list;
  if (status === 'failed' && hasMore && moreStatus === 'idle')
    return <ListNotice kind="failed" onRetry={reload} />;
  if (moreStatus === 'failed') return <ListNotice kind="failed" onRetry={loadMore} />;
  if (status === 'loading' || hasMore) return <ListNotice kind="loading" />;
  return <ListNotice kind={rows.length > 0 ? 'end' : 'empty'} />;
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: '#FEFFFF' },
    covered: { flex: 1 },
    content: {
      minHeight: s(1240),
      paddingTop: s(24),
      paddingHorizontal: s(32),
      paddingBottom: insets.bottom + s(96),
    },
    aboveBar: { paddingBottom: insets.bottom + s(306) },
  });
