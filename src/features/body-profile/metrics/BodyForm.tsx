/*
 * Lays out gender, the basic measurements and a fold of optional ones on a single card. Values are
 * read from and written to the BodyProfile passed in, which the rulers and inputs receive as well,
 * so the card keeps no copy of them. Whether the fold is open belongs to the parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { aiAssets } from '../../../assets/figma/ai/aiAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { baseBodyMetricEditorItems, optionalBodyMetricEditorItems } from './bodyMetrics';
import type { BodyProfile } from './bodyProfile';
import { GENDERS, GenderPortrait } from './GenderPortrait';
import { MetricRuler } from './MetricRuler';
import { MetricTitle } from './MetricTitle';
import { OptionalMetricInput } from './OptionalMetricInput';
import { useWorkingValue } from './useBodyProfile';

/**
 * Used both for the card's style and for the ruler's width, which have to agree.
 */
const PADDING = 24;

interface BodyFormProps {
  body: BodyProfile;
  /** Beside the card, in design units. */
  margin: number;
  /**
   * The press on the toggle only calls onOptionalToggle; the fold and its arrow change when the
   * parent passes the new value. Closing it unmounts the inputs, and with them whatever they keep
   * in their own component state.
   */
  optionalExpanded: boolean;
  onOptionalToggle: () => void;
}

/** The white card on which gender and measurements are edited. */
export function BodyForm({ body, margin, optionalExpanded, onOptionalToggle }: BodyFormProps) {
  // The ruler gets its width as a number, so the room inside the card is worked out here: the
  // screen less margin and padding on both sides. At a scale of 1, a screen of 750 with a margin
  // of 32 leaves 750 - 2 * (32 + 24) = 638.
  const { s, width } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.card, { marginHorizontal: s(margin) }]}>
      <GenderChoice body={body} />
      {baseBodyMetricEditorItems.map((item) => (
        <MetricRuler key={item.key} body={body} item={item} width={width - 2 * (s(margin) + s(PADDING))} />
      ))}
      <PressArea aria-expanded={optionalExpanded} style={styles.toggle} onPress={onOptionalToggle}>
        <Text style={styles.toggleLabel}>以下非必填项</Text>
        <View style={optionalExpanded && styles.upwards}>
          <FigmaImage source={aiAssets.chatChevronDown} style={styles.arrow} />
        </View>
      </PressArea>
      {optionalExpanded &&
        optionalBodyMetricEditorItems.map((item) => (
          <OptionalMetricInput key={item.key} body={body} item={item} />
        ))}
    </View>
  );
}

/**
 * A press edits the profile, and the choice comes back through useWorkingValue, so check mark and
 * ring follow the profile and not the press. If the value matches neither gender, neither is
 * marked.
 */
function GenderChoice({ body }: { body: BodyProfile }) {
  const styles = useStyles(createStyles);
  const chosen = useWorkingValue(body, 'gender');
  return (
    <View>
      <MetricTitle label="性别" note="（必填）" />
      <View role="radiogroup" aria-label="性别" style={styles.genders}>
        {(['female', 'male'] as const).map((gender) => (
          <PressArea
            key={gender}
            role="radio"
            label={GENDERS[gender].name}
            aria-checked={gender === chosen}
            style={styles.gender}
            onPress={() => body.edit('gender', gender)}
          >
            <GenderPortrait gender={gender} ringed={gender === chosen} />
          </PressArea>
        ))}
      </View>
    </View>
  );
}

/**
 * The card has a minimum height and no fixed one, so it can grow when the optional inputs open.
 * The arrow points down by itself and is turned half round through the view that wraps it.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      minHeight: s(819),
      gap: s(24),
      padding: s(PADDING),
      borderRadius: s(28),
      backgroundColor: appPalette.white,
    },
    genders: { flexDirection: 'row', justifyContent: 'center', gap: s(64), marginTop: s(8) },
    gender: { width: s(180) },
    toggle: {
      height: s(64),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(8),
    },
    toggleLabel: { fontSize: s(26), lineHeight: s(36), color: appPalette.mutedCool },
    arrow: { width: s(30), height: s(30), tintColor: appPalette.mutedCool },
    upwards: { transform: [{ rotate: '180deg' }] },
  });
