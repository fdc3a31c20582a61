import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../../../design/image/FigmaImage';
import { appPalette } from '../../../../../design/palette';
import { calcContentWidth, type ScreenScale } from '../../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../../design/scale/useStyles';
import { cardShadow } from '../../../../../design/shadow/cardShadow';
import { PressArea } from '../../../../../design/touch/PressArea';
import { useLayerFocus } from '../../../../../design/touch/useLayerFocus';
import { useTapGuard } from '../../../../../design/touch/useTapGuard';
import type { CalendarOutfitLocation } from '../../../../../services/api/calendar';
import { formatCalendarLocationLabel } from './areas';

interface LocationMenuProps {
  locations: readonly CalendarOutfitLocation[];
  /** The name of the chosen place. Missing while the device's position is used. */
  chosenLabel: string | undefined;
  onLocationPress: (location: CalendarOutfitLocation | undefined) => void;
  onAddPress: () => void;
}

export function LocationMenu({ locations, chosenLabel, onLocationPress, onAddPress }: LocationMenuProps) {
  const styles = useStyles(createStyles);
  useTapGuard();
  const first = useLayerFocus();
  const rows = [
    { key: 'device', label: '当前位置', chosen: !chosenLabel, location: undefined },
    ...locations.map((location) => {
      const label = formatCalendarLocationLabel(location);
      return { key: location.id ?? label, label, chosen: label === chosenLabel, location };
    }),
  ].filter(({ label }) => label);
  return (
    <View role="group" aria-label="位置" style={styles.menu}>
      <ScrollView style={styles.list}>
        {rows.map(({ key, label, chosen, location }, index) => (
          <PressArea
            key={key}
            ref={index === 0 ? first : undefined}
            role="radio"
            aria-checked={chosen}
            label={label}
            style={[styles.row, styles.divided]}
            onPress={() => onLocationPress(location)}
          >
            <View style={[styles.circle, chosen && styles.filled]}>
              {chosen && (
                // It belongs to the circle, which doesn't grow with the font.
                <Text allowFontScaling={false} style={styles.mark}>
                  ✓
                </Text>
              )}
            </View>
            <Text numberOfLines={1} style={styles.label}>
              {label}
            </Text>
          </PressArea>
        ))}
      </ScrollView>
      <PressArea label="添加位置" style={styles.row} onPress={onAddPress}>
        <View style={[styles.circle, styles.addBadge]}>
          <FigmaImage source={communityAssets.communityLogAddIcon} style={styles.addIcon} />
        </View>
        <Text style={styles.label}>添加位置</Text>
      </PressArea>
    </View>
  );
}

const createStyles = ({ s, scale, width, layoutWidth, insets }: ScreenScale) =>
  StyleSheet.create({
    menu: {
      position: 'absolute',
      top: insets.top + s(24) + s(124),
      left: (width - calcContentWidth(layoutWidth, scale)) / 2 - s(4),
      width: s(320),
      paddingVertical: s(10),
      paddingHorizontal: s(20),
      borderRadius: s(24),
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'high'),
    },
    // Half a row shows that there are more.
    list: { maxHeight: s(60) * 10.5 },
    row: { flexDirection: 'row', alignItems: 'center', gap: s(14), height: s(60) },
    divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: appPalette.fill },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: s(30),
      height: s(30),
      borderWidth: 1,
      borderColor: '#CFCDD3',
      borderRadius: s(15),
    },
    filled: { borderWidth: 0, backgroundColor: appPalette.violet },
    mark: { fontSize: s(20), lineHeight: s(28), fontWeight: '700', color: appPalette.white },
    addBadge: { borderWidth: 0, backgroundColor: appPalette.ink },
    addIcon: { width: s(20), height: s(20) },
    label: { flex: 1, fontSize: s(24), lineHeight: s(34), color: appPalette.ink },
  });
