/*
 * Lays a white card over the foot of the screen with the time of a task, its garment pictures and
 * their number. The pictures are resolved once, and the same list feeds both the thumbnails and
 * the count.
 */
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import type { AiTryonTask } from '../../../services/api/tryon';
import { resolveTaskGarmentImage } from '../../../services/try-on/taskPictures';
import { formatTaskTime } from '../../../services/try-on/taskTime';
import { Thumbnails } from './Thumbnails';

/**
 * In design units: Thumbnails scales each number itself, so scaling here would do it twice.
 */
const BOX = { width: 116, height: 136, padding: 6, radius: 12 };

/** When the shown result was made, and of which garments. */
export function ResultCard({ task }: { task: AiTryonTask }) {
  const styles = useStyles(createStyles);
  const { garmentRefs = [], createdAtIso, createdAt, updatedAtIso, updatedAt } = task;
  // A garment whose picture can't be resolved is dropped, so the count is of pictures and not of
  // refs. Seven refs, one of them without a picture, give 共6件单品 under a row that still has five
  // boxes.
  const resultGarmentThumbs = garmentRefs.flatMap((ref) => resolveTaskGarmentImage(ref) ?? []);
  return (
    <View style={styles.resultInfoCard}>
      <Text style={styles.time}>
        {formatTaskTime(createdAtIso ?? createdAt ?? updatedAtIso ?? updatedAt, '刚刚生成')}
      </Text>
      <Thumbnails urls={resultGarmentThumbs} box={BOX} fillsUp style={styles.thumbnails} />
      <Text style={styles.count}>{`共${resultGarmentThumbs.length}件单品`}</Text>
    </View>
  );
}

/**
 * The bottom inset is added unscaled, as it is already in points.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    resultInfoCard: {
      position: 'absolute',
      left: s(29),
      right: s(32),
      bottom: insets.bottom + s(42),
      height: s(302),
      justifyContent: 'space-between',
      padding: s(24),
      borderRadius: s(26),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(4)}px ${s(24)}px rgba(0,0,0,0.08)`,
    },
    time: { fontSize: s(24), lineHeight: s(44), color: appPalette.mutedWarm },
    thumbnails: { justifyContent: 'space-between', gap: s(16) },
    count: { fontSize: s(24), lineHeight: s(34), color: appPalette.charcoal },
  });
