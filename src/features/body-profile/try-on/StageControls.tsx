/*
 * Draws the bottom row of the stage: the panel icon at the left, the history button at the right,
 * and between them a chevron tab that shows only while the panel is collapsed. Both panel buttons
 * call the same onPanelPress, and what that does to the panel is up to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { lineDrawing } from '../../../assets/drawing';
import { tryonAssets } from '../../../assets/figma/tryon/tryonAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

/**
 * Made once for the module, since it doesn't depend on the screen. Its grid has the same 36 by 16
 * as the chevron style below; keep the two in proportion.
 */
const chevronUp = lineDrawing('M3 13L18 3L33 13', { color: appPalette.white, width: 3.4, grid: '36 16' });

interface StageControlsProps {
  /** In points. */
  bottom: number;
  panelCollapsed: boolean;
  onPanelPress: () => void;
  onHistoryPress: () => void;
}

/** The row at the foot of the stage: two ways into the panel, and one to the history. */
export function StageControls({ bottom, panelCollapsed, onPanelPress, onHistoryPress }: StageControlsProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.bottomControlRow, { bottom }]}>
      <PressArea label="选择衣物" margin={8} onPress={onPanelPress}>
        <FigmaImage source={tryonAssets.panel} style={styles.panelSwitch} />
      </PressArea>
      <PressArea
        label="展开面板"
        margin={8}
        // Hidden and not gone, since the keyboard and a screen reader go back to it when the panel closes.
        style={[styles.panelTab, !panelCollapsed && styles.hidden]}
        onPress={onPanelPress}
      >
        <View style={styles.panelTabShape}>
          <FigmaImage source={chevronUp} style={styles.chevron} />
        </View>
      </PressArea>
      <PressArea margin={8} style={styles.history} onPress={onHistoryPress}>
        <Text style={styles.historyLabel}>试穿历史</Text>
      </PressArea>
    </View>
  );
}

/**
 * The middle tab is absolute, so it is centred on the screen whatever its neighbours measure, and
 * space-between still pushes those two to the ends. Its left counts from the row, which itself
 * starts at s(34), hence the subtraction. With a width of 750 and s changing nothing, (750 - 193)
 * / 2 - 34 is 244.5, so the tab begins at 278.5 and leaves 278.5 on the right.
 */
const createStyles = ({ s, width }: ScreenScale) =>
  StyleSheet.create({
    bottomControlRow: {
      position: 'absolute',
      left: s(34),
      right: s(32),
      height: s(60),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    panelSwitch: { width: s(50), height: s(50) },
    panelTab: {
      position: 'absolute',
      left: (width - s(193)) / 2 - s(34),
      width: s(193),
      height: s(60),
      alignItems: 'center',
      justifyContent: 'center',
    },
    hidden: { display: 'none' },
    panelTabShape: {
      width: s(132),
      height: s(44),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(22),
      backgroundColor: 'rgba(0,0,0,0.3)',
    },
    chevron: { width: s(36), height: s(16) },
    history: {
      minWidth: s(128),
      height: s(56),
      justifyContent: 'center',
      paddingHorizontal: s(20),
      borderRadius: s(28),
      backgroundColor: 'rgba(0,0,0,0.3)',
    },
    historyLabel: { fontSize: s(24), lineHeight: s(34), textAlign: 'center', color: appPalette.white },
  });
