import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import { calcContentWidth, type ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { PressArea } from '../../../../design/touch/PressArea';

interface CityRowProps {
  label: string;
  /** Its menu is open. */
  expanded: boolean;
  onPress: () => void;
}

export const CityRow = memo(function CityRow({ label, expanded, onPress }: CityRowProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <PressArea
        aria-expanded={expanded}
        margin={{ top: 4, bottom: 10, right: 16 }}
        style={styles.button}
        onPress={onPress}
      >
        <FigmaImage source={communityAssets.communityLogLocationIcon} style={styles.icon} />
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
        <FigmaImage source={communityAssets.communityLogLocationChevron} style={styles.chevron} />
      </PressArea>
    </View>
  );
});

const createStyles = ({ s, scale, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      width: calcContentWidth(layoutWidth, scale),
      marginTop: s(22),
      marginBottom: s(28),
    },
    button: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: s(10), height: s(44) },
    icon: { width: s(32), height: s(32) },
    label: { flexShrink: 1, fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.ink },
    chevron: { width: s(20), height: s(12) },
  });
