import { memo, useMemo } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ModalOverlay } from '../../../../design/frame/ModalOverlay';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { PressArea } from '../../../../design/touch/PressArea';
import type { LoadStatus } from '../../../../services/loads/loadStatus';
import { chatPalette } from '../chatPalette';
import { ListState } from '../ListState';
import { useChatScale, useChatStyles } from '../useChatStyles';
import { type AiChatHistoryItem, groupHistory } from './historyGroups';

export interface ChatHistoryProps {
  historyItems: readonly AiChatHistoryItem[];
  historyStatus: LoadStatus;
  /** Asks for fresh entries. */
  onHistoryPress: () => void;
  onHistoryItemPress: (sessionId: string) => void;
  onNewChat: () => void;
}

interface HistoryDrawerProps extends ChatHistoryProps {
  visible: boolean;
  onClose: () => void;
}

/** The earlier conversations, in a panel at the right edge. */
export const HistoryDrawer = memo(
  ({ visible, historyItems, historyStatus, onClose, ...on }: HistoryDrawerProps) => {
    const { s } = useChatScale();
    const styles = useChatStyles(createStyles);
    const groups = useMemo(() => groupHistory(historyItems), [historyItems]);
    const closeAnd = (action: () => void) => () => {
      onClose();
      action();
    };

    function renderEnd() {
      if (groups.length > 0 || historyStatus === 'loaded') return <ListState small text="没有更多了..." />;
      if (historyStatus === 'failed')
        return <ListState text="历史会话加载失败" onRetry={on.onHistoryPress} />;
      return <ListState loading text="正在加载历史对话..." />;
    }

    return (
      <ModalOverlay
        label="历史对话"
        visible={visible}
        fadesContent
        backdropColor="rgba(20,14,48,0.36)"
        contentStyle={styles.place}
        onBackdropPress={onClose}
      >
        <View style={styles.panel}>
          <View style={styles.header}>
            <Text role="heading" style={styles.title}>
              历史对话
            </Text>
            <PressArea margin={s(12)} style={styles.newChat} onPress={closeAnd(on.onNewChat)}>
              <Text style={styles.newChatLabel}>+ 新聊天</Text>
            </PressArea>
          </View>
          <ScrollView showsVerticalScrollIndicator={false}>
            {groups.map(({ label, items }) => (
              <View key={label}>
                <Text style={styles.group}>{label}</Text>
                {items.map(({ key, title, sessionId }) => (
                  <PressArea
                    key={key}
                    style={styles.entry}
                    onPress={closeAnd(() => on.onHistoryItemPress(sessionId))}
                  >
                    <Text numberOfLines={1} style={styles.entryTitle}>
                      {title}
                    </Text>
                  </PressArea>
                ))}
              </View>
            ))}
            {renderEnd()}
          </ScrollView>
        </View>
      </ModalOverlay>
    );
  },
);

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    place: { alignItems: 'flex-end' },
    panel: {
      flex: 1,
      width: '66%',
      paddingTop: insets.top + s(20),
      paddingBottom: insets.bottom + s(30),
      paddingHorizontal: s(30),
      backgroundColor: appPalette.white,
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingBottom: s(24),
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: appPalette.hairline,
    },
    title: { fontSize: s(32), lineHeight: s(44), fontWeight: '700', color: appPalette.ink },
    newChat: {
      height: s(60),
      justifyContent: 'center',
      paddingHorizontal: s(22),
      borderRadius: s(30),
      backgroundColor: chatPalette.lilac,
    },
    newChatLabel: { fontSize: s(25), lineHeight: s(36), fontWeight: '600', color: appPalette.violet },
    group: {
      marginTop: s(32),
      marginBottom: s(4),
      fontSize: s(23),
      lineHeight: s(34),
      color: chatPalette.quiet,
    },
    entry: { height: s(84), justifyContent: 'center' },
    entryTitle: { fontSize: s(28), lineHeight: s(40), color: appPalette.charcoal },
  });
