import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../../../assets/figma/community/communityAssets';
import type { ImageSource } from '../../../../../assets/imageSource';
import { FigmaImage } from '../../../../../design/image/FigmaImage';
import { pictureFill } from '../../../../../design/image/pictureFill';
import { appPalette } from '../../../../../design/palette';
import type { ScreenScale } from '../../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../../design/scale/useStyles';
import { cardShadow } from '../../../../../design/shadow/cardShadow';
import { PressArea } from '../../../../../design/touch/PressArea';
import { WeatherBadge } from '../../WeatherBadge';
import type { WeekLogDay } from '../weekDays';

interface CommunityOutfitLogCardProps {
  index: number;
  day: WeekLogDay;
  weatherIcon: ImageSource;
  onAddPress: (index: number) => void;
  onMorePress: (index: number) => void;
}

export const cardWidthOf = ({ layoutWidth }: ScreenScale) => Math.round(layoutWidth * 0.872);

/** One day of the week: its outfit, or the way to record one. */
export const CommunityOutfitLogCard = memo(function CommunityOutfitLogCard({
  index,
  day,
  weatherIcon,
  onAddPress,
  onMorePress,
}: CommunityOutfitLogCardProps) {
  const styles = useStyles(createStyles);
  return (
    <View role="group" aria-label={`${day.weekdayLabel} ${day.date}`} style={styles.card}>
      <FigmaImage
        source={communityAssets.communityLogCardBackground}
        resizeMode="cover"
        style={pictureFill}
      />
      <WeatherBadge icon={weatherIcon} label={day.weatherLabel} style={styles.badge} />
      <CardContent
        index={index}
        hasOutfits={day.hasOutfits}
        coverImageUrl={day.coverImageUrl}
        onAddPress={onAddPress}
        onMorePress={onMorePress}
      />
    </View>
  );
});

type CardContentProps = Pick<CommunityOutfitLogCardProps, 'index' | 'onAddPress' | 'onMorePress'> &
  Pick<WeekLogDay, 'hasOutfits' | 'coverImageUrl'>;

/** Every card shows the chosen day's weather icon. This part needn't be drawn again when that changes. */
const CardContent = memo(function CardContent({
  index,
  hasOutfits,
  coverImageUrl,
  onAddPress,
  onMorePress,
}: CardContentProps) {
  const styles = useStyles(createStyles);
  return (
    <>
      <View style={styles.middle}>
        {hasOutfits && coverImageUrl ? (
          <View accessible role="img" aria-label="当天的穿搭" style={styles.cover}>
            <FigmaImage steady source={{ uri: coverImageUrl }} resizeMode="contain" style={pictureFill} />
          </View>
        ) : (
          <PressArea style={styles.add} onPress={() => onAddPress(index)}>
            <FigmaImage source={communityAssets.communityLogAddIcon} style={styles.addIcon} />
            <Text style={styles.addLabel}>添加衣物</Text>
          </PressArea>
        )}
      </View>
      {hasOutfits && (
        <PressArea label="更多操作" margin={10} style={styles.more} onPress={() => onMorePress(index)}>
          <FigmaImage source={communityAssets.communityCardMore} style={styles.moreIcon} />
        </PressArea>
      )}
    </>
  );
});

const createStyles = (screen: ScreenScale) => {
  const { s } = screen;
  return StyleSheet.create({
    card: {
      width: cardWidthOf(screen),
      height: s(930),
      paddingTop: s(20),
      paddingHorizontal: s(28),
      overflow: 'hidden',
      borderRadius: s(49),
      backgroundColor: appPalette.baseWarm,
      boxShadow: cardShadow(s, 'low'),
    },
    badge: { backgroundColor: 'rgba(255,255,255,0.82)' },
    middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    // Outfits are pictured on white, whatever their shape.
    cover: {
      width: '100%',
      height: '94%',
      overflow: 'hidden',
      borderRadius: s(32),
      backgroundColor: appPalette.white,
    },
    add: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(12),
      minHeight: s(74),
      paddingHorizontal: s(40),
      borderRadius: s(37),
      backgroundColor: appPalette.ink,
    },
    addIcon: { width: s(28), height: s(28) },
    addLabel: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.white },
    more: {
      position: 'absolute',
      top: s(18),
      right: s(18),
      alignItems: 'center',
      justifyContent: 'center',
      width: s(54),
      height: s(54),
      borderRadius: s(27),
      backgroundColor: 'rgba(255,255,255,0.82)',
    },
    moreIcon: { width: s(36), height: s(36) },
  });
};
