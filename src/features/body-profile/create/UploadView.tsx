/*
 * Shows a wrong and a right example photo, a hint, and two buttons for choosing where the photo
 * comes from. It holds no state: a press only reports its source through onPick, and the spinner
 * and the blocked buttons come back in as props. Both buttons are drawn from one table, whose
 * entries also name the styles they use.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { dnaProfileAssets } from '../../../assets/figma/dna-profile/dnaProfileAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { CloseCross } from '../../../widgets/dialogs/CloseCross';
import type { PhotoSource } from './avatarCreation';

/**
 * The source is the React key, the name of the button's own style and the value given to onPick,
 * so a new entry needs a PhotoSource and a style of the same name. The color paints icon, spinner
 * and label alike and has to stand out from that style's background: white on ink for the camera,
 * ink on the outlined album button.
 */
const BUTTONS = [
  { source: 'camera', label: '拍照', icon: dnaProfileAssets.cameraIcon, color: appPalette.white },
  { source: 'album', label: '相册导入', icon: dnaProfileAssets.albumIcon, color: appPalette.ink },
] as const;

interface UploadViewProps {
  /**
   * Only the button of this source swaps its label for a spinner; with undefined both show their
   * labels.
   */
  pickingSource: PhotoSource | undefined;
  /**
   * Blocks both buttons at once. It is not derived from pickingSource here, so the caller has to
   * set it while a pick is running.
   */
  disabled: boolean;
  onPick: (source: PhotoSource) => void;
}

export function UploadView({ pickingSource, disabled, onPick }: UploadViewProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.view}>
      <View style={styles.aboveExamples} />
      <View accessible role="img" aria-label="不合适与合适的照片示例" style={styles.examples}>
        <FigmaImage source={dnaProfileAssets.heroLeft} resizeMode="cover" style={styles.left} />
        <View style={styles.rightCard}>
          <FigmaImage source={dnaProfileAssets.heroRight} resizeMode="cover" style={styles.right} />
        </View>
        <View style={styles.wrong}>
          <CloseCross length={26} color={appPalette.white} />
        </View>
        <FigmaImage source={dnaProfileAssets.checkBadge} style={styles.check} />
      </View>
      <Text style={styles.hint}>确保你的脸清晰可见，且画面中没有其他人。</Text>
      <View style={styles.aboveActions} />
      <View style={styles.actions}>
        {BUTTONS.map(({ source, label, icon, color }) => (
          <PressArea
            key={source}
            label={label}
            disabled={disabled}
            style={[styles.button, styles[source]]}
            onPress={() => onPick(source)}
          >
            <FigmaImage source={icon} style={[styles.icon, { tintColor: color }]} />
            {pickingSource === source ? (
              <ActivityIndicator accessibilityLabel="请稍候" color={color} />
            ) : (
              <Text style={[styles.label, { color }]}>{label}</Text>
            )}
          </PressArea>
        ))}
      </View>
    </View>
  );
}

/**
 * The hint's automatic top margin takes up spare height and keeps hint and buttons low. When
 * height is short, the two gaps shrink in proportion to their size: at a scale of 1, 102 missing
 * units take 43 from the 129 and 59 from the 177.
 */
const createStyles = ({ s, insets }: ScreenScale) => {
  // Without "as const" the position would widen to string, which the style types refuse.
  const badge = { position: 'absolute', width: s(52), height: s(52) } as const;
  return StyleSheet.create({
    view: { flex: 1, alignItems: 'center', paddingBottom: insets.bottom + s(65) },
    // The two gaps give way in a low window.
    aboveExamples: { flexShrink: 1, height: s(129) },
    aboveActions: { flexShrink: 1, height: s(177) },
    examples: { width: s(750), height: s(497) },
    left: {
      position: 'absolute',
      left: s(113),
      top: s(33),
      width: s(308),
      height: s(411),
      borderRadius: s(28),
    },
    rightCard: {
      position: 'absolute',
      left: s(321),
      borderRadius: s(32),
      boxShadow: `0px ${s(12)}px ${s(36)}px rgba(15,14,17,0.18)`,
      transform: [{ rotate: '5.55deg' }],
    },
    right: { width: s(339), height: s(467), borderRadius: s(32) },
    wrong: {
      ...badge,
      left: s(241),
      top: s(381),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(26),
      backgroundColor: appPalette.danger,
    },
    check: { ...badge, left: s(468), top: s(417) },
    hint: { marginTop: 'auto', fontSize: s(26), lineHeight: s(38), color: appPalette.mutedCool },
    actions: { height: s(100), flexDirection: 'row', alignItems: 'center', gap: s(32) },
    button: {
      width: s(290),
      height: s(94),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(14),
      borderRadius: s(47),
    },
    camera: { backgroundColor: appPalette.ink },
    album: { borderWidth: 1, borderColor: '#D9D8DE' },
    icon: { width: s(38), height: s(38) },
    label: { fontSize: s(30), lineHeight: s(42), fontWeight: '600' },
  });
};
