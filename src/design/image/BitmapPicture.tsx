import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '../../platform/picture/Picture';
import { SteadyPicture } from '../../platform/picture/SteadyPicture';
import type { PictureProps } from '../../platform/picture/types';
import { appPalette } from '../palette';
import { VectorPicture } from './VectorPicture';

const NO_ADDRESS = { uri: undefined, width: undefined };
const MISSING = {
  kind: 'xml',
  xml: '<svg viewBox="0 0 24 24"><path d="M6 4H18A3 3 0 0 1 21 7V17A3 3 0 0 1 18 20H6A3 3 0 0 1 3 17V7A3 3 0 0 1 6 4ZM3.5 17.5L9 12L14 17M12.5 15.5L15.5 13L21 17.5M14.5 8.5A1.2 1.2 0 1 0 16.9 8.5A1.2 1.2 0 1 0 14.5 8.5" fill="none" stroke="#B4B0AC" stroke-width="1.4" stroke-linecap="round" stroke-linejoin="round"/></svg>',
} as const;

/** The most that the sign of a missing picture measures, in points. */
export const MISSING_SIGN_SIZE = 48;

/** A bitmap. A photo that can't be loaded leaves a quiet sign in its box, one of the app's own pictures nothing. */
export function BitmapPicture({ steady, onError, ...picture }: PictureProps & { steady?: boolean }) {
  const [failedUri, setFailedUri] = useState<string>();
  const { source, style } = picture;
  const { uri, width } = typeof source === 'object' && 'uri' in source ? source : NO_ADDRESS;

  if (uri && uri === failedUri) {
    // In a browser the built-in pictures have an address too, but only they come with their size.
    const isPhoto = width === undefined;
    return (
      <View
        testID="missing-picture"
        pointerEvents="none"
        style={[style as ViewStyle, isPhoto && styles.missing]}
      >
        {isPhoto && (
          <VectorPicture picture={MISSING} style={styles.sign} preserveAspectRatio="xMidYMid meet" />
        )}
      </View>
    );
  }

  const handleError = () => {
    setFailedUri(uri);
    onError?.();
  };
  const Bitmap = steady ? SteadyPicture : Picture;
  return <Bitmap {...picture} onError={handleError} />;
}

const styles = StyleSheet.create({
  missing: { alignItems: 'center', justifyContent: 'center', backgroundColor: appPalette.fill },
  sign: { width: '44%', height: '44%', maxWidth: MISSING_SIGN_SIZE, maxHeight: MISSING_SIGN_SIZE },
});
