import { ActivityIndicator, StyleSheet, Text } from 'react-native';
import { lineDrawing } from '../../../assets/drawing';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { calcBottomTabPadding } from '../../../design/scale/tokens';
import { useStyles } from '../../../design/scale/useStyles';
import { cardShadow } from '../../../design/shadow/cardShadow';
import { PressArea } from '../../../design/touch/PressArea';

const trashCan = lineDrawing('M4 7h16M9 7V4h6v3M6 7l1 13h10l1-13M10 11v5M14 11v5', {
  color: appPalette.white,
  width: 1.8,
});

interface DeleteBarProps {
  /** Nothing is selected. */
  empty: boolean;
  deleting: boolean;
  onPress: () => void;
}

/** Floats over the try-on records while they are managed. */
export function DeleteBar({ empty, deleting, onPress }: DeleteBarProps) {
  const styles = useStyles(createStyles);
  const disabled = empty || deleting;
  return (
    <PressArea
      label="删除"
      disabled={disabled}
      style={[styles.button, disabled && styles.disabled]}
      onPress={onPress}
    >
      {deleting ? (
        <ActivityIndicator accessibilityLabel="正在删除" size="small" color={appPalette.white} />
      ) : (
        <>
          <FigmaImage source={trashCan} style={styles.icon} />
          <Text style={styles.label}>删除</Text>
        </>
      )}
    </PressArea>
  );
}

const createStyles = (screen: ScreenScale) => {
  const { s, insets } = screen;
  return StyleSheet.create({
    button: {
      position: 'absolute',
      // On a short phone the tab bar is higher than this scale would make it.
      bottom: Math.max(insets.bottom + s(200), calcBottomTabPadding(screen, 28)),
      alignSelf: 'center',
      minWidth: s(372),
      minHeight: s(86),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(12),
      borderRadius: s(43),
      backgroundColor: appPalette.danger,
      boxShadow: cardShadow(s, 'high'),
    },
    disabled: { opacity: 0.48 },
    icon: { width: s(36), height: s(36) },
    label: { fontSize: s(30), lineHeight: s(42), fontWeight: '700', color: appPalette.white },
  });
};
