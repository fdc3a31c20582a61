import { StyleSheet, Text, View } from 'react-native';
import { lineDrawing } from '../../../assets/drawing';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { Backdrop } from '../../../design/touch/Backdrop';
import { PressArea } from '../../../design/touch/PressArea';
import { useLayerFocus } from '../../../design/touch/useLayerFocus';

const DANGER = '#FF3B30';

const trashCan = lineDrawing(
  'M6 11H34M16 5.5H24M10 11V30Q10 34.5 14.5 34.5H25.5Q30 34.5 30 30V11M17 18V27M23 18V27',
  {
    color: DANGER,
    width: 2.6,
    grid: '40 40',
  },
);

export interface OpenMenu {
  taskId: string;
  /** In points, from the top of the screen. */
  cardTop: number;
}

interface CardMenuProps extends OpenMenu {
  onDeletePress: (taskId: string) => void;
  onClose: () => void;
}

/** The menu of a card. A tap anywhere else closes it and does nothing more. */
export function CardMenu({ taskId, cardTop, onDeletePress, onClose }: CardMenuProps) {
  const { s, height, insets } = useScreenScale();
  const styles = useStyles(createStyles);
  const first = useLayerFocus();
  const top = Math.min(cardTop + s(42), height - insets.bottom - s(110));
  return (
    <View style={StyleSheet.absoluteFill}>
      <Backdrop label="关闭菜单" onPress={onClose} />
      <View role="menu" style={[styles.menu, { top }]}>
        <PressArea
          ref={first}
          role="menuitem"
          style={styles.entry}
          onPress={() => {
            onClose();
            onDeletePress(taskId);
          }}
        >
          <FigmaImage source={trashCan} style={styles.icon} />
          <Text style={styles.label}>删除试穿记录</Text>
        </PressArea>
      </View>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    menu: {
      position: 'absolute',
      right: s(22),
      width: s(281),
      borderRadius: s(30),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(8)}px ${s(32)}px rgba(0,0,0,0.16)`,
    },
    entry: {
      minHeight: s(86),
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(20),
      paddingHorizontal: s(30),
    },
    icon: { width: s(32), height: s(32) },
    label: { fontSize: s(22), lineHeight: s(32), color: DANGER },
  });
