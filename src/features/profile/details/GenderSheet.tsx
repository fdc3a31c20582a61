/*
 * Offers two gender cards inside a PickerSheet and reports the key of the pressed one. The
 * selection isn't kept here: a press goes out through onChange, and the card is marked once the
 * new `value` comes back in. Since the press has already reported the choice, the sheet has no
 * confirm action, and its button just closes it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { type GenderKey, getGenderOptionImage } from '../genderOptions';
import { PickerSheet, type SheetProps } from './PickerSheet';

interface GenderSheetProps extends SheetProps {
  /**
   * A key without a card, such as '0', leaves both cards unchecked.
   */
  value: GenderKey;
  onChange: (key: GenderKey) => void;
}

/**
 * The keys must agree with GENDER_NAMES on the details screen, where 1 is "男" and 2 is "女". `as
 * const` keeps them literal types, so they can be passed to onChange as a GenderKey. The array
 * order is the order on screen.
 */
const CHOICES = [
  { key: '2', label: '女生', symbol: '♀', color: '#F0789F' },
  { key: '1', label: '男生', symbol: '♂', color: '#62AEEF' },
] as const;

/** A press on a card counts at once. */
export function GenderSheet({ value, onChange, ...sheet }: GenderSheetProps) {
  const styles = useStyles(createStyles);
  return (
    <PickerSheet
      {...sheet}
      title="您的性别是?"
      mark={<Text style={styles.mark}>♀♂</Text>}
      onConfirm={undefined}
    >
      <View role="radiogroup" style={styles.cards}>
        {CHOICES.map(({ key, label, symbol, color }) => (
          <PressArea
            key={key}
            role="radio"
            label={label}
            aria-checked={key === value}
            style={[styles.card, key === value && { borderColor: color }]}
            onPress={() => onChange(key)}
          >
            <FigmaImage
              source={getGenderOptionImage(key, key === value)}
              resizeMode="cover"
              style={styles.picture}
            />
            <Text style={styles.label}>
              <Text style={{ color }}>{symbol}</Text> {label}
            </Text>
          </PressArea>
        ))}
      </View>
    </PickerSheet>
  );
}

/**
 * Every card has a border of the same width, and checking one only replaces its colour, so nothing
 * shifts. Two cards of 47.5% leave 5% between them.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    mark: { fontSize: s(32), lineHeight: s(48), color: appPalette.accentSoft },
    cards: { flexDirection: 'row', justifyContent: 'space-between' },
    card: {
      width: '47.5%',
      padding: s(8),
      borderRadius: s(28),
      borderWidth: s(4),
      borderColor: appPalette.fill,
    },
    picture: { width: '100%', height: s(146), borderRadius: s(18) },
    label: {
      marginTop: s(18),
      marginBottom: s(12),
      fontSize: s(30),
      lineHeight: s(42),
      fontWeight: '500',
      textAlign: 'center',
      color: appPalette.ink,
    },
  });
