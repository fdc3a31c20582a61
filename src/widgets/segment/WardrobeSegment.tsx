/*
 * Draws a track with two tabs and marks the one that matches kind. The choice belongs to the
 * parent: a press reports the kind of its tab, and the mark moves once kind comes back changed.
 * The look only swaps sizes and the track's colour.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';

export type WardrobeKind = 'cloud' | 'physical';

interface WardrobeSegmentProps {
  kind: WardrobeKind;
  /**
   * Changes the text alone; the tab still reports 'physical'.
   */
  physicalLabel?: string;
  /** "page" stands on top of a screen, "sheet" is the flat one of fixed width in a sheet. */
  look?: 'page' | 'sheet';
  /**
   * Applied last to the track, so it overrides both looks.
   */
  style?: StyleProp<ViewStyle>;
  /** Also for the kind that is shown. */
  onPress: (kind: WardrobeKind) => void;
}

/** Switches between the closets in the cloud and the smart wardrobe at home. */
export function WardrobeSegment({
  kind,
  physicalLabel = '实体衣橱',
  look = 'page',
  style,
  onPress,
}: WardrobeSegmentProps) {
  const styles = useStyles(createStyles);
  const inSheet = look === 'sheet';
  // Called as a plain function, not used as a component: a component defined in here would be a
  // new type on each render, and its tab would be mounted afresh every time. In the style arrays
  // the sheet's sizes come after the base and the active colours last.
  const pill = (pillKind: WardrobeKind, label: string) => {
    const active = pillKind === kind;
    return (
      <PressArea
        role="tab"
        aria-selected={active}
        style={[styles.pill, inSheet && styles.sheetPill, active && styles.activePill]}
        onPress={() => onPress(pillKind)}
      >
        <Text
          numberOfLines={1}
          style={[styles.label, inSheet && styles.sheetLabel, active && styles.activeLabel]}
        >
          {label}
        </Text>
      </PressArea>
    );
  };
  return (
    <View role="tablist" style={[styles.track, inSheet && styles.sheetTrack, style]}>
      {pill('cloud', '云衣橱')}
      {pill('physical', physicalLabel)}
    </View>
  );
}

/**
 * On a page a tab is as wide as its label plus 32 on either side. In a sheet the two share the
 * fixed width equally: 308 less 8 of padding and a gap of 4 leaves 148 each, which is why the side
 * padding drops to 0 there.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    track: {
      flexDirection: 'row',
      gap: s(4),
      padding: s(4),
      borderRadius: s(34),
      backgroundColor: 'rgba(51,51,51,0.06)',
    },
    sheetTrack: { width: s(308), height: s(67), backgroundColor: '#EEEEEE' },
    pill: { minHeight: s(56), paddingHorizontal: s(32), justifyContent: 'center', borderRadius: s(30) },
    sheetPill: { flex: 1, paddingHorizontal: 0 },
    activePill: {
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(4)}px ${s(12)}px rgba(51,51,51,0.1)`,
    },
    label: { fontSize: s(32), lineHeight: s(40), fontWeight: '500', textAlign: 'center', color: '#676767' },
    sheetLabel: { fontSize: s(28) },
    activeLabel: { color: appPalette.charcoal },
  });
