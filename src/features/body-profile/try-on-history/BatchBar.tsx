import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { useTapGuard } from '../../../design/touch/useTapGuard';
import { PillButton } from '../parts/PillButton';

interface BatchBarProps {
  selectedCount: number;
  total: number;
  deleting: boolean;
  onCancelPress: () => void;
  onDeletePress: () => void;
}

export function BatchBar({ selectedCount, total, deleting, onCancelPress, onDeletePress }: BatchBarProps) {
  const styles = useStyles(createStyles);
  useTapGuard();
  const cannotDelete = selectedCount === 0 || deleting;
  return (
    <View style={styles.bar}>
      <Text style={styles.count}>{`已选中${selectedCount}/${total}试穿历史`}</Text>
      <View style={styles.buttons}>
        <PillButton label="取消" disabled={deleting} onPress={onCancelPress} />
        <PillButton
          label="删除"
          color={appPalette.white}
          backgroundColor={appPalette.charcoal}
          disabled={cannotDelete}
          busy={deleting}
          style={cannotDelete && styles.dimmed}
          onPress={onDeletePress}
        />
      </View>
    </View>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: insets.bottom + s(256),
      gap: s(34),
      paddingTop: s(28),
      paddingHorizontal: s(35),
      backgroundColor: '#D8D8D8',
    },
    count: { fontSize: s(26), lineHeight: s(38), color: appPalette.charcoal },
    buttons: { height: s(76), flexDirection: 'row', gap: s(26) },
    dimmed: { opacity: 0.45 },
  });
