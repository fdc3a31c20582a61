import { StyleSheet, Text, View } from 'react-native';
import { announced } from '../../../design/notice/announced';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { Backdrop } from '../../../design/touch/Backdrop';
import { useLayerFocus } from '../../../design/touch/useLayerFocus';
import { PillButton } from '../parts/PillButton';

const TITLE = '确定要删除这条试穿记录吗?';

interface DeleteQuestionProps {
  deleting: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/** A layer of the screen, not a window: the back key leaves the history, question and all. */
export function DeleteQuestion({ deleting, onCancel, onConfirm }: DeleteQuestionProps) {
  const styles = useStyles(createStyles);
  const first = useLayerFocus();
  return (
    <View role="dialog" aria-modal aria-label={TITLE} style={styles.layer}>
      <Backdrop disabled={deleting} onPress={onCancel} />
      <View style={styles.card}>
        <Text role="heading" {...announced} style={styles.title}>
          {TITLE}
        </Text>
        <View style={styles.buttons}>
          <PillButton ref={first} label="再想想" disabled={deleting} onPress={onCancel} />
          <PillButton
            label="删除"
            color="#FF2D24"
            backgroundColor="#FFE7E5"
            disabled={deleting}
            busy={deleting}
            style={deleting && styles.dimmed}
            onPress={onConfirm}
          />
        </View>
      </View>
    </View>
  );
}

const createStyles = ({ s, width }: ScreenScale) =>
  StyleSheet.create({
    layer: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0,0,0,0.62)',
    },
    card: {
      width: Math.min(s(560), width - 2 * s(112)),
      minHeight: s(330),
      gap: s(76),
      paddingTop: s(72),
      paddingHorizontal: s(40),
      paddingBottom: s(44),
      borderRadius: s(44),
      backgroundColor: appPalette.white,
    },
    title: {
      fontSize: s(32),
      lineHeight: s(46),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.charcoal,
    },
    buttons: { height: s(92), flexDirection: 'row', gap: s(34) },
    dimmed: { opacity: 0.72 },
  });
