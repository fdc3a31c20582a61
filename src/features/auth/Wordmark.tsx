import { View } from 'react-native';
import { wordmarkPicture } from '../../assets/figma/auth/wordmarkPicture';
import { FigmaImage } from '../../design/image/FigmaImage';
import { useScreenScale } from '../../design/scale/useScreenScale';

const ASPECT = 420 / 88;

/** The brand's name in its own lettering, wherever it stands alone. `height` is in design units. */
export function Wordmark({ height }: { height: number }) {
  const { s } = useScreenScale();
  return (
    <View accessible role="img" aria-label="Vombrelle">
      <FigmaImage
        source={wordmarkPicture}
        resizeMode="contain"
        style={{ width: s(height * ASPECT), height: s(height) }}
      />
    </View>
  );
}
