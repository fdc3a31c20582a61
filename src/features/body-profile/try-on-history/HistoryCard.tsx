import { memo, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SelectionMark } from '../../../design/form/SelectionMark';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { AiTryonTask } from '../../../services/api/tryon';
import { resolveReferenceUrls, resolveTaskPreviewUrl } from '../../../services/try-on/taskPictures';
import { formatTaskTime } from '../../../services/try-on/taskTime';
import { Thumbnails } from '../try-on/Thumbnails';
import type { OpenMenu } from './CardMenu';

const BOX = { width: 86, height: 103, padding: 4, radius: 4 };

const formatTryOnTime = ({ createdAt, createdAtIso, updatedAt, updatedAtIso }: AiTryonTask) =>
  formatTaskTime(createdAt ?? createdAtIso ?? updatedAt ?? updatedAtIso, '未知时间');

interface HistoryCardProps {
  task: AiTryonTask;
  editing: boolean;
  selected: boolean;
  /** Opens the task; in edit mode, selects it. */
  onPress: (task: AiTryonTask) => void;
  onMorePress: (menu: OpenMenu) => void;
}

export const HistoryCard = memo(function HistoryCard({
  task,
  editing,
  selected,
  onPress,
  onMorePress,
}: HistoryCardProps) {
  const styles = useStyles(createStyles);
  const box = useRef<View>(null);
  const time = formatTryOnTime(task);
  const preview = resolveTaskPreviewUrl(task);
  const thumbnails = resolveReferenceUrls(task);
  const viewLabel = <Text style={styles.viewLabel}>查看试穿</Text>;

  const openMenu = () =>
    box.current?.measure((_x, _y, _width, _height, _left, cardTop) =>
      onMorePress({ taskId: task.taskId, cardTop }),
    );

  const card = (
    <View ref={box} style={styles.card}>
      <View style={styles.preview}>
        {preview && <FigmaImage source={{ uri: preview }} resizeMode="contain" style={styles.picture} />}
      </View>
      <View style={styles.details}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.time}>
            {time}
          </Text>
          {!editing && (
            <PressArea label="更多操作" margin={8} style={styles.more} onPress={openMenu}>
              <Text style={styles.dots}>...</Text>
            </PressArea>
          )}
        </View>
        <Thumbnails urls={thumbnails} box={BOX} fillsUp style={styles.thumbnails} />
        <View style={styles.line}>
          <Text style={styles.count}>{`共${thumbnails.length}件`}</Text>
          {editing ? (
            <View style={styles.view}>{viewLabel}</View>
          ) : (
            <PressArea margin={8} style={styles.view} onPress={() => onPress(task)}>
              {viewLabel}
            </PressArea>
          )}
        </View>
      </View>
    </View>
  );

  if (!editing)
    return (
      <View role="group" aria-label={time} style={styles.row}>
        {card}
      </View>
    );
  return (
    <PressArea
      role="checkbox"
      label={time}
      aria-checked={selected}
      style={styles.row}
      onPress={() => onPress(task)}
    >
      <SelectionMark selected={selected} size={40} color={appPalette.violet} ringStyle={styles.ring} />
      {card}
    </PressArea>
  );
});

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: s(12), marginBottom: s(24) },
    ring: { borderWidth: 1, borderColor: '#E5E5E5', backgroundColor: appPalette.white },
    card: {
      flex: 1,
      height: s(270),
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(16),
      paddingHorizontal: s(24),
      borderWidth: 1,
      borderColor: appPalette.fill,
      borderRadius: s(16),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(4)}px ${s(16)}px rgba(0,0,0,0.04)`,
    },
    preview: { width: s(149), height: s(222), padding: s(6), borderRadius: s(9), backgroundColor: '#F6F6F6' },
    picture: { width: '100%', height: '100%' },
    details: { flex: 1 },
    line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    time: { flexShrink: 1, fontSize: s(24), lineHeight: s(40), color: appPalette.hintLight },
    more: { width: s(44), height: s(40), alignItems: 'center' },
    dots: {
      fontSize: s(36),
      lineHeight: s(40),
      marginTop: s(-10),
      fontWeight: '700',
      color: appPalette.hintLight,
    },
    thumbnails: { justifyContent: 'space-between', gap: s(10), marginTop: s(10), marginBottom: s(14) },
    count: { fontSize: s(24), lineHeight: s(34), color: appPalette.charcoal },
    view: {
      minWidth: s(126),
      height: s(52),
      justifyContent: 'center',
      paddingHorizontal: s(16),
      borderWidth: 1,
      borderColor: appPalette.fill,
      borderRadius: s(12),
    },
    viewLabel: { fontSize: s(24), lineHeight: s(34), textAlign: 'center', color: appPalette.charcoal },
  });
