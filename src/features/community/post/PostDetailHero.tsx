/*
 * Draws the post's large picture centred in a grey box that clips it, with a small indicator
 * picture hung below the box.
 */
import { StyleSheet, View } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

export function PostDetailHero() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.hero}>
      <View style={styles.box}>
        <FigmaImage source={communityAssets.postDetailHero} resizeMode="cover" style={styles.picture} />
      </View>
      <View style={styles.indicator}>
        <FigmaImage source={communityAssets.postDetailIndicator} />
      </View>
    </View>
  );
}

/**
 * The picture is 1022 high in a box of 1000 and moved up by 11, so 11 is cut off at the top and 11
 * at the bottom. The indicator is absolute and spans 30 to 40 below the hero's bottom edge, taking
 * no room in the layout.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    hero: { alignItems: 'center' },
    box: {
      alignItems: 'center',
      alignSelf: 'stretch',
      height: s(1000),
      overflow: 'hidden',
      backgroundColor: '#F5F5F5',
    },
    picture: { width: s(478), height: s(1022), marginTop: -s(11) },
    indicator: { position: 'absolute', bottom: -s(40), width: s(74), height: s(10) },
  });
