import { memo, useDeferredValue } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Notice } from '../../../design/notice/Notice';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { calcBottomTabPadding } from '../../../design/scale/tokens';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { BottomTabBar } from '../../../design/tab-bar/BottomTabBar';
import type { BottomTabKey } from '../../../design/tab-bar/tabs';
import { DeleteBar } from '../history/DeleteBar';
import { HistoryFoot } from '../history/HistoryFoot';
import { HistoryHead } from '../history/HistoryHead';
import { inRows, PictureRow } from '../history/PictureRow';
import { useHistory } from '../history/useHistory';
import { ErrorCard, LoadingCard } from '../StatusCards';
import { ProfileHeader, type ProfileHeaderProps, WASH } from './ProfileHeader';

interface ProfileScreenProps extends ProfileHeaderProps {
  profileLoading: boolean;
  profileErrorText: string | null;
  activeBottomTab: BottomTabKey;
  onProfileRetryPress: () => void;
  onTabPress: (key: BottomTabKey) => void;
}

// Each visit loads the user, and each choice redraws the history: neither concerns these two.
const Header = memo(ProfileHeader);
const TabBar = memo(BottomTabBar);

/** The tab "我的". The whole page is one list, so that only the history's rows near the window are drawn. */
export function ProfileScreen({
  profileLoading,
  profileErrorText,
  activeBottomTab,
  onProfileRetryPress,
  onTabPress,
  ...header
}: ProfileScreenProps) {
  const styles = useStyles(createStyles);
  const { height } = useScreenScale();
  const history = useHistory(header.onMenuPress);
  const { list, records } = history;
  // The upper half answers the tap on the tab; the history card follows a frame later.
  const historyDrawn = useDeferredValue(true, false);

  const statusCard = profileLoading ? (
    <LoadingCard text="正在加载个人信息..." style={styles.status} />
  ) : profileErrorText ? (
    <ErrorCard text={profileErrorText} style={styles.status} onRetryPress={onProfileRetryPress} />
  ) : null;

  return (
    <View style={styles.screen}>
      <View style={styles.statusBar} />
      <FlatList
        data={inRows(list?.cards ?? [])}
        keyExtractor={(_, index) => `${list?.kind}-${index}`}
        renderItem={({ item, index }) =>
          list ? <PictureRow kind={list.kind} cards={item} first={index === 0} /> : null
        }
        ListHeaderComponent={
          <>
            <Header {...header} />
            {historyDrawn && <HistoryHead history={history} statusCard={statusCard} />}
          </>
        }
        ListFooterComponent={historyDrawn && (list || !statusCard) ? <HistoryFoot list={list} /> : null}
        onEndReached={() => list?.onEndReached?.()}
        // A page that is too short to scroll is at its end from the start.
        onContentSizeChange={(_, contentHeight) => contentHeight <= height && list?.onEndReached?.()}
        onEndReachedThreshold={0.5}
        initialNumToRender={4}
        windowSize={5}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, records.managing && styles.aboveDeleteBar]}
      />
      <TabBar activeKey={activeBottomTab} onTabPress={onTabPress} />
      {records.managing && (
        <DeleteBar
          empty={records.selectedIds.length === 0}
          deleting={records.deleting}
          onPress={records.deleteSelected}
        />
      )}
      <Notice text={records.notice} style={styles.notice} />
    </View>
  );
}

const createStyles = (screen: ScreenScale) => {
  const { s, insets } = screen;
  return StyleSheet.create({
    // The history card's surface, which runs on under the tab bar.
    screen: { flex: 1, backgroundColor: appPalette.white },
    statusBar: { height: insets.top, backgroundColor: WASH },
    content: { paddingBottom: calcBottomTabPadding(screen) },
    aboveDeleteBar: { paddingBottom: calcBottomTabPadding(screen, 130) },
    status: { marginTop: s(28), marginHorizontal: s(30) },
    notice: { top: insets.top + s(24) },
  });
};
