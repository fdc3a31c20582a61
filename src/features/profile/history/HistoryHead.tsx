import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { TypeChips } from './TypeChips';
import type { History, HistoryTab } from './useHistory';

const TABS: [HistoryTab, string][] = [
  ['works', '我的作品'],
  ['tryon', '试穿记录'],
  ['favorite', '我的收藏'],
];
const WORKS_TYPES = { all: '全部', image: '图片', video: '视频' };
const FAVORITES_TYPES = { single: '单品', outfit: '搭配' };

/** The top of the history card, down to its pictures. `statusCard` takes the place of the works. */
export function HistoryHead({ history, statusCard }: { history: History; statusCard: ReactNode }) {
  const styles = useStyles(createStyles);
  const [worksType, setWorksType] = useState<keyof typeof WORKS_TYPES>('all');
  const { tab, records } = history;
  return (
    <>
      <View style={styles.behindCorners}>
        <View role="tablist" style={styles.tabs}>
          {TABS.map(([key, title]) => (
            <PressArea
              key={key}
              role="tab"
              aria-selected={key === tab}
              style={styles.tab}
              onPress={() => history.selectTab(key)}
            >
              <Text style={[styles.title, key === tab && styles.activeTitle]}>{title}</Text>
              <View style={[styles.bar, key === tab && styles.activeBar]} />
            </PressArea>
          ))}
        </View>
      </View>
      {tab === 'tryon' && (
        <View style={styles.summary}>
          <Text style={styles.count}>{records.tasks.rows.length}条试穿记录</Text>
          <PressArea margin={12} onPress={records.toggleManaging}>
            <Text style={styles.manage}>{records.managing ? '取消' : '管理'}</Text>
          </PressArea>
        </View>
      )}
      {statusCard}
      {tab === 'works' && !statusCard && (
        <TypeChips labels={WORKS_TYPES} chosen={worksType} onChoose={setWorksType} />
      )}
      {tab === 'favorite' && (
        <TypeChips
          labels={FAVORITES_TYPES}
          chosen={history.favoritesType}
          onChoose={history.selectFavoritesType}
        />
      )}
    </>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    behindCorners: { backgroundColor: appPalette.baseWarm },
    tabs: {
      flexDirection: 'row',
      paddingHorizontal: s(18),
      borderTopLeftRadius: s(36),
      borderTopRightRadius: s(36),
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: appPalette.hairline,
      backgroundColor: appPalette.white,
    },
    tab: { minWidth: s(142), alignItems: 'center', gap: s(14), paddingTop: s(28), paddingHorizontal: s(24) },
    title: { fontSize: s(30), lineHeight: s(42), color: appPalette.mutedWarm },
    activeTitle: { fontWeight: '700', color: appPalette.ink },
    bar: { width: s(40), height: s(6), borderRadius: s(3) },
    activeBar: { backgroundColor: appPalette.amber },
    summary: {
      height: s(52),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: s(24),
      paddingLeft: s(70),
      paddingRight: s(30),
    },
    count: { fontSize: s(26), lineHeight: s(36), color: appPalette.mutedWarm },
    manage: { fontSize: s(26), lineHeight: s(36), fontWeight: '500', color: appPalette.accent },
  });
