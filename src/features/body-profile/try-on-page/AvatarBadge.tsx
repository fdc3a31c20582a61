import { StyleSheet, View } from 'react-native';
import { tryonAssets } from '../../../assets/figma/tryon/tryonAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

/** Who is being dressed, in the top right corner. */
export function AvatarBadge({ source, onPress }: { source: ImageSource; onPress: (() => void) | undefined }) {
  const styles = useStyles(createStyles);
  const pictures = (
    <>
      <FigmaImage source={source} resizeMode="cover" style={styles.thumbnail} />
      <FigmaImage source={tryonAssets.avatarSwitch} style={styles.mark} />
    </>
  );
  if (!onPress) return <View style={styles.badge}>{pictures}</View>;
  return (
    <PressArea label="切换模特" margin={8} style={styles.badge} onPress={onPress}>
      {pictures}
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    badge: { position: 'absolute', top: s(115), right: s(32) },
    thumbnail: {
      width: s(75),
      height: s(75),
      borderWidth: 1.5,
      borderColor: '#868686',
      borderRadius: s(38),
      backgroundColor: appPalette.white,
    },
    mark: { position: 'absolute', top: s(-6), right: s(-8), width: s(32), height: s(32) },
  });
