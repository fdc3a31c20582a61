/*
 * Shows a model picture above a row of body type chips and a confirm button. The choice is
 * controlled from outside: a chip press reports its type through the callback, and the mark moves
 * only when the parent passes the new `bodyType` back. Confirming sends no value, so the parent
 * must already hold the choice.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { SheetButton } from './SheetButton';

/**
 * Each string is at once the visible label, the React key and the value handed to
 * `onBodyTypePress`. Entries must therefore stay unique, and rewording one also changes the value
 * the parent receives.
 */
export const BODY_TYPES = ['倒三角型', '苗条'] as const;

interface PresetModelProps {
  picture: ImageSource;
  /**
   * Typed as a plain string, so it may match no entry of `BODY_TYPES`; then no chip is checked.
   */
  bodyType: string;
  onBodyTypePress: (bodyType: string) => void;
  onConfirmPress: () => void;
}

export function PresetModel({ picture, bodyType, onBodyTypePress, onConfirmPress }: PresetModelProps) {
  const styles = useStyles(createStyles);
  return (
    <>
      <FigmaImage source={picture} resizeMode="cover" style={styles.picture} />
      <View role="radiogroup" style={styles.chips}>
        {BODY_TYPES.map((type) => (
          <PressArea
            key={type}
            role="radio"
            aria-checked={type === bodyType}
            style={[styles.chip, type === bodyType && styles.activeChip]}
            onPress={() => onBodyTypePress(type)}
          >
            <Text style={[styles.label, type === bodyType && styles.activeLabel]}>{type}</Text>
          </PressArea>
        ))}
      </View>
      <SheetButton label="确定" gap={38} onPress={onConfirmPress} />
    </>
  );
}

/**
 * Both chip states keep the same one-point border and padding. `activeChip` changes only colours,
 * so selecting a chip does not shift the row through its border.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    picture: {
      marginTop: s(48),
      width: s(250),
      height: s(831),
      borderRadius: s(28),
      backgroundColor: '#EFE8DD',
    },
    chips: { flexDirection: 'row', gap: s(12), marginTop: s(20) },
    chip: {
      minWidth: s(110),
      alignItems: 'center',
      paddingVertical: s(10),
      paddingHorizontal: s(18),
      borderWidth: 1,
      borderColor: appPalette.fill,
      borderRadius: s(14),
      backgroundColor: appPalette.white,
    },
    activeChip: { borderColor: appPalette.ink, backgroundColor: '#F7F2EC' },
    label: { fontSize: s(14), lineHeight: s(20), color: appPalette.ink },
    activeLabel: { fontWeight: '500' },
  });
