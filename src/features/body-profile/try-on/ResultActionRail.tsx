/*
 * Draws three round buttons in a column and passes each tap to a callback of the caller. Two flags
 * from outside decide what shows: favoriteActive swaps the heart picture and sets the pressed
 * state, and downloading puts a spinner in place of the download icon. Nothing is remembered here
 * between renders.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { tryonAssets } from '../../../assets/figma/tryon/tryonAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface ResultActionRailProps {
  favoriteActive?: boolean;
  /**
   * Changes only what the third button shows. Its onPress stays connected, so onDownloadPress must
   * cope with a call while a download runs.
   */
  downloading: boolean;
  /** Where it stands. */
  style: StyleProp<ViewStyle>;
  onFavoritePress: () => void;
  onSharePress: () => void;
  onDownloadPress: () => void;
}

/** Heart, share and download beside a picture. They are white, so each has a ground: the picture may be white too. */
export function ResultActionRail({
  favoriteActive = false,
  downloading,
  style,
  onFavoritePress,
  onSharePress,
  onDownloadPress,
}: ResultActionRailProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.actionRail, style]}>
      <PressArea
        label="收藏"
        aria-pressed={favoriteActive}
        margin={8}
        style={styles.button}
        onPress={onFavoritePress}
      >
        <FigmaImage
          source={favoriteActive ? tryonAssets.favoriteActive : tryonAssets.favorite}
          style={styles.icon}
        />
      </PressArea>
      <PressArea label="分享" margin={8} style={styles.button} onPress={onSharePress}>
        <FigmaImage source={tryonAssets.share} style={styles.icon} />
      </PressArea>
      <PressArea label="保存到相册" margin={8} style={styles.button} onPress={onDownloadPress}>
        {downloading ? (
          <ActivityIndicator accessibilityLabel="正在保存" color={appPalette.white} />
        ) : (
          <FigmaImage source={tryonAssets.download} style={styles.icon} />
        )}
      </PressArea>
    </View>
  );
}

/**
 * The radius is half the side, which makes the button a circle, so the two change together. The
 * rail is absolute but sets no offsets, which therefore have to come from the caller's style.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    actionRail: { position: 'absolute', gap: s(32) },
    button: {
      width: s(60),
      height: s(60),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(30),
      backgroundColor: 'rgba(0,0,0,0.3)',
    },
    icon: { width: s(56), height: s(56) },
  });
