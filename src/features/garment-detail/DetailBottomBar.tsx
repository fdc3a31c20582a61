/*
 * Draws two equally wide pills in a bar laid over the page, and reports a press on either one
 * through a single callback that tells them apart by key. The bar holds no state: the parent
 * decides when matching is running, and the second pill then turns off and shows a picture in
 * place of its text. Being absolutely positioned, the bar takes no room in the page's flow.
 */
import { StyleSheet, Text, View } from 'react-native';
import { sharedAssets } from '../../assets/figma/shared/sharedAssets';
import { FigmaImage } from '../../design/image/FigmaImage';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { cardShadow } from '../../design/shadow/cardShadow';
import { PressArea } from '../../design/touch/PressArea';

interface DetailBottomBarProps {
  /**
   * While true, the second pill is disabled, so its key cannot be sent again by a press; the first
   * pill stays usable.
   */
  aiMatchingLoading: boolean;
  onActionPress: (key: 'free-match' | 'ai-dress') => void;
}

/** Floats over the end of the page. */
export function DetailBottomBar({ aiMatchingLoading, onActionPress }: DetailBottomBarProps) {
  const styles = useStyles(createStyles);
  // The second pill has an explicit label because its text is gone while matching runs, when the
  // busy picture alone would leave it without a name.
  return (
    <View style={styles.bar}>
      <PressArea style={[styles.pill, styles.light]} onPress={() => onActionPress('free-match')}>
        <Text style={styles.label}>自由搭配</Text>
      </PressArea>
      <PressArea
        label="AI帮我搭"
        disabled={aiMatchingLoading}
        style={[styles.pill, styles.dark]}
        onPress={() => onActionPress('ai-dress')}
      >
        {aiMatchingLoading ? (
          <FigmaImage source={sharedAssets.aiMatchingLoading} resizeMode="contain" style={styles.busy} />
        ) : (
          <>
            <Text style={[styles.label, styles.darkLabel]}>AI帮我搭</Text>
            <View style={styles.sparkle} />
          </>
        )}
      </PressArea>
    </View>
  );
}

/**
 * The bar reaches down to its parent's lower edge, and the bottom inset goes into the padding, so
 * white fills the strip under the pills. With an inset of 34 points the padding is 34 + s(18); the
 * inset is already in points and must not pass through `s`.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      left: s(32),
      right: s(32),
      bottom: 0,
      flexDirection: 'row',
      gap: s(18),
      paddingTop: s(16),
      paddingBottom: insets.bottom + s(18),
      paddingHorizontal: s(18),
      borderRadius: s(40),
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'middle'),
    },
    pill: { flex: 1, height: s(68), alignItems: 'center', justifyContent: 'center', borderRadius: s(34) },
    light: { backgroundColor: appPalette.fill },
    dark: { backgroundColor: appPalette.ink },
    label: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.ink },
    darkLabel: { color: appPalette.white },
    sparkle: {
      position: 'absolute',
      top: s(16),
      right: s(72),
      width: s(10),
      height: s(10),
      backgroundColor: appPalette.amberLight,
      transform: [{ rotate: '45deg' }],
    },
    busy: { width: s(40), height: s(40) },
  });
