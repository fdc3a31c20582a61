import { memo } from 'react';
import {
  ActivityIndicator,
  type ImageResizeMode,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from '../../design/image/FigmaImage';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';
import { ClothesSelectionIndicator } from './ClothesSelectionIndicator';

interface ClothesItemCardProps {
  /** Handed to the callbacks, so that all cards of a list can share them. */
  itemKey?: string;
  /** What the picture shows, for screen readers. */
  label: string;
  image?: ImageSource;
  /** In points. */
  width: number;
  height: number;
  /** In design units. */
  radius?: number;
  imageResizeMode?: ImageResizeMode;
  selected?: boolean;
  /** The mark and the tint are independent of each other. */
  showSelection?: boolean;
  selectedIcon?: ImageSource;
  unselectedIcon?: ImageSource;
  selectionPlacement?: 'bottom-right' | 'top-right' | 'center';
  showSelectionOverlay?: boolean;
  selectedOverlayColor?: string;
  unselectedOverlayColor?: string;
  /** The card pales behind a spinner, and takes no touches. */
  deleting?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Without callbacks the card takes no touches. */
  onPress: ((itemKey: string) => void) | undefined;
  onLongPress?: (itemKey: string) => void;
}

/** The picture of a garment or an outfit, on its own or in a list. */
export const ClothesItemCard = memo(function ClothesItemCard({
  itemKey = '',
  label,
  image,
  width,
  height,
  radius = 24,
  imageResizeMode = 'contain',
  selected = false,
  showSelection = false,
  selectedIcon,
  unselectedIcon,
  selectionPlacement = 'bottom-right',
  showSelectionOverlay = false,
  selectedOverlayColor = 'rgba(15, 14, 17, 0.35)',
  unselectedOverlayColor = 'rgba(15, 14, 17, 0.24)',
  deleting = false,
  style,
  onPress,
  onLongPress,
}: ClothesItemCardProps) {
  const { scale } = useScreenScale();
  const styles = useStyles(createStyles);
  const borderRadius = radius * scale;
  const centered = selectionPlacement === 'center';
  return (
    <PressArea
      label={label}
      // To a browser, a card that is not selected is a plain button. Android has to hear that a selection has ended.
      aria-pressed={selected || (Platform.OS === 'web' ? undefined : false)}
      disabled={deleting || (!onPress && !onLongPress)}
      style={[styles.card, { width, height, borderRadius }, style]}
      onPress={onPress && (() => onPress(itemKey))}
      onLongPress={onLongPress && (() => onLongPress(itemKey))}
    >
      {image !== undefined && (
        <FigmaImage source={image} resizeMode={imageResizeMode} style={[styles.picture, { borderRadius }]} />
      )}
      {showSelectionOverlay && (
        <View
          style={[
            styles.overlay,
            { borderRadius, backgroundColor: selected ? selectedOverlayColor : unselectedOverlayColor },
          ]}
        />
      )}
      {showSelection && (
        <ClothesSelectionIndicator
          selected={selected}
          selectedIcon={selectedIcon}
          unselectedIcon={unselectedIcon}
          size={centered ? 40 : 24}
          style={styles[selectionPlacement]}
        />
      )}
      {deleting && (
        <ActivityIndicator
          accessibilityLabel="正在删除"
          color={appPalette.ink}
          style={[styles.overlay, styles.veil, { borderRadius }]}
        />
      )}
    </PressArea>
  );
});

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: { alignItems: 'center', justifyContent: 'center', backgroundColor: appPalette.white },
    picture: { width: '100%', height: '100%', borderWidth: 1, borderColor: appPalette.hairline },
    overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
    veil: { backgroundColor: `${appPalette.white}B3` },
    'bottom-right': { position: 'absolute', right: s(14), bottom: s(14) },
    'top-right': { position: 'absolute', right: s(14), top: s(14) },
    center: { position: 'absolute', left: '50%', top: '50%', marginLeft: -s(20), marginTop: -s(20) },
  });
