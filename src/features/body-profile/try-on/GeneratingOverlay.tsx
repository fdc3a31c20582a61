/*
 * Lays a translucent sheet with a spinner, a title, the progress and a status line over the stage
 * while a try-on is being made. It keeps no state: each new task object from the parent changes
 * the two lower lines. The task may still be null, and the overlay then shows a general sentence.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { announced } from '../../../design/notice/announced';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import type { AiTryonTask } from '../../../services/api/tryon';
import { formatProgress } from './stageStatus';

/** Covers the stage while a try-on runs. */
export function GeneratingOverlay({ task }: { task: AiTryonTask | null }) {
  const styles = useStyles(createStyles);
  // The line is left out when this comes back empty, so no gap stays between the title and the
  // status.
  const progress = formatProgress(task);
  return (
    <View role="status" style={styles.generatingOverlay}>
      <ActivityIndicator accessibilityLabel="试穿生成中" size="large" color={appPalette.violet} />
      {/* Not the whole: a phone would say it again with each step. */}
      <Text {...announced} style={styles.title}>
        试穿生成中
      </Text>
      {progress && <Text style={styles.progress}>{progress}</Text>}
      <Text style={styles.status}>{task?.statusText || '正在生成你的 AI 试穿图，请稍候...'}</Text>
    </View>
  );
}

/**
 * The fill covers the whole parent, and at 0.72 the white lets the stage show through faintly.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    generatingOverlay: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(12),
      paddingHorizontal: s(64),
      backgroundColor: 'rgba(255,255,255,0.72)',
    },
    title: { marginTop: s(16), fontSize: s(32), lineHeight: s(44), fontWeight: '700', color: appPalette.ink },
    progress: { fontSize: s(28), lineHeight: s(40), fontWeight: '700', color: appPalette.violet },
    status: { fontSize: s(24), lineHeight: s(34), textAlign: 'center', color: appPalette.mutedWarm },
  });
