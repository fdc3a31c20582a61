import { StyleSheet, Text, View } from 'react-native';
import { sharedAssets } from '../../../assets/figma/shared/sharedAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface HistoryHeaderProps {
  /** Present in edit mode. */
  selectedCount: number | undefined;
  total: number;
  deleting: boolean;
  onBackPress: () => void;
  onEditPress: () => void;
  onSelectAll: (all: boolean) => void;
  onCancelPress: () => void;
}

export function HistoryHeader({
  selectedCount,
  total,
  deleting,
  onBackPress,
  onEditPress,
  onSelectAll,
  onCancelPress,
}: HistoryHeaderProps) {
  const styles = useStyles(createStyles);
  const allSelected = total > 0 && selectedCount === total;
  return (
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>
        {selectedCount === undefined ? '试穿历史' : `已选择${selectedCount}个`}
      </Text>
      {selectedCount === undefined ? (
        <View style={styles.buttons}>
          <PressArea label="返回" margin={8} style={styles.back} onPress={onBackPress}>
            <FigmaImage source={sharedAssets.navBack} style={styles.backIcon} />
          </PressArea>
          <TextButton label="编辑" disabled={total === 0} onPress={onEditPress} />
        </View>
      ) : (
        <View style={styles.buttons}>
          <TextButton
            label={allSelected ? '取消全选' : '全选'}
            disabled={total === 0 || deleting}
            onPress={() => onSelectAll(!allSelected)}
          />
          <TextButton label="取消" disabled={deleting} onPress={onCancelPress} />
        </View>
      )}
    </View>
  );
}

function TextButton({ label, disabled, onPress }: { label: string; disabled: boolean; onPress: () => void }) {
  const styles = useStyles(createStyles);
  return (
    <PressArea margin={8} disabled={disabled} style={disabled && styles.disabled} onPress={onPress}>
      <Text style={styles.label}>{label}</Text>
    </PressArea>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    header: { height: insets.top + s(88), justifyContent: 'center', paddingTop: insets.top + s(18) },
    title: {
      fontSize: s(32),
      lineHeight: s(44),
      fontWeight: '500',
      textAlign: 'center',
      color: appPalette.charcoal,
    },
    buttons: {
      position: 'absolute',
      left: s(32),
      right: s(32),
      bottom: 0,
      height: s(70),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    back: { width: s(48), height: s(48), alignItems: 'center', justifyContent: 'center' },
    backIcon: { width: s(20), height: s(36), tintColor: appPalette.charcoal },
    label: { fontSize: s(26), lineHeight: s(44), color: 'rgba(51,51,51,0.6)' },
    disabled: { opacity: 0.35 },
  });
