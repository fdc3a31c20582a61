/*
 * Draws the header row of a flow: a back arrow, a centred title and, if the caller gives a
 * handler, an info button. It holds no state, and both buttons only call the handlers passed in.
 */
import { StyleSheet, Text, View } from 'react-native';
import { sharedAssets } from '../../../assets/figma/shared/sharedAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface FlowHeaderProps {
  title: string;
  /**
   * Applies to the title and the back arrow. The info button keeps its dark ink colour, so a
   * header on a dark ground should go without it.
   */
  color?: string;
  onBackPress: () => void;
  /** Without it there is no info button. */
  onInfoPress: (() => void) | undefined;
}

/**
 * The right-hand side view is rendered even when it is empty. It balances the one on the left, so
 * the title stays centred on the screen whether or not there is an info button.
 */
export function FlowHeader({ title, color = appPalette.ink, onBackPress, onInfoPress }: FlowHeaderProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.header}>
      <View style={styles.side}>
        <PressArea label="返回" margin={12} style={styles.back} onPress={onBackPress}>
          <FigmaImage source={sharedAssets.navBack} style={[styles.arrow, { tintColor: color }]} />
        </PressArea>
      </View>
      <Text role="heading" style={[styles.title, { color }]}>
        {title}
      </Text>
      <View style={styles.side}>
        {onInfoPress && (
          <PressArea label="上传提示" margin={12} style={styles.info} onPress={onInfoPress}>
            <View style={styles.ring}>
              <Text style={styles.letter}>i</Text>
            </View>
          </PressArea>
        )}
      </View>
    </View>
  );
}

/**
 * `minHeight` includes the top padding, so the 176 units also cover the status bar inset; a tall
 * inset leaves less free room before the row has to grow. `side` must stay the same for both ends
 * to keep the title centred, and at 56 wide it just holds the `info` button.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    header: {
      minHeight: s(176),
      flexDirection: 'row',
      alignItems: 'center',
      paddingTop: insets.top + s(8),
      paddingHorizontal: s(28),
    },
    side: { width: s(56) },
    back: { width: s(48), height: s(48), alignItems: 'center', justifyContent: 'center' },
    arrow: { width: s(34), height: s(34) },
    title: { flex: 1, fontSize: s(34), lineHeight: s(48), fontWeight: '700', textAlign: 'center' },
    info: { width: s(56), height: s(56), alignItems: 'center', justifyContent: 'center' },
    ring: {
      width: s(38),
      height: s(38),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(19),
      borderWidth: 1.5,
      borderColor: appPalette.ink,
    },
    letter: { fontSize: s(24), lineHeight: s(28), fontWeight: '700', color: appPalette.ink },
  });
