/*
 * Draws the card for the reference picture in one of two states, chosen by whether `imageUrl` is
 * set. Without an address it shows a plus sign and a label; with one it shows the whole picture on
 * white. A press calls `onPress` in both states, so a chosen picture can be replaced.
 */
import { StyleSheet, Text } from 'react-native';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { PressArea } from '../../../../design/touch/PressArea';
import { chatPalette } from '../chatPalette';
import { useChatStyles } from '../useChatStyles';
import type { CreatorKind } from './creatorQuestion';

/**
 * The keys must match `CreatorKind`, and so must the `picture` and `video` styles below, because
 * `kind` indexes both.
 */
const labels = { picture: '试穿历史', video: '参考图' };

interface ReferenceCardProps {
  kind: CreatorKind;
  imageUrl: string | undefined;
  onPress: () => void;
}

/** Shows the try-on picture that the request starts from, and opens its picker. */
export function ReferenceCard({ kind, imageUrl, onPress }: ReferenceCardProps) {
  // The label is also passed to `PressArea`, so a filled video card keeps its name even though no
  // text is drawn on it.
  const styles = useChatStyles(createStyles);
  const label = labels[kind];
  return (
    <PressArea
      label={label}
      style={[styles.card, styles[kind], !!imageUrl && styles.filled]}
      onPress={onPress}
    >
      {imageUrl ? (
        <>
          <FigmaImage source={{ uri: imageUrl }} resizeMode="contain" style={styles.image} />
          {kind === 'picture' && <Text style={styles.strip}>{label}</Text>}
        </>
      ) : (
        <>
          <Text style={styles.plus}>+</Text>
          <Text style={styles.label}>{label}</Text>
        </>
      )}
    </PressArea>
  );
}

/**
 * `filled` comes after the kind's style in the list, so its white replaces the lilac, also beside
 * a picture that doesn't fill the square. The strip is positioned absolutely and takes no height
 * from the picture, and the card's hidden overflow cuts its lower corners round.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      backgroundColor: chatPalette.lilac,
    },
    picture: { width: s(186), height: s(186), borderRadius: s(24) },
    video: { width: s(180), height: s(180), borderRadius: s(28) },
    filled: { borderWidth: 1, borderColor: appPalette.hairline, backgroundColor: appPalette.white },
    image: { width: '100%', height: '100%' },
    strip: {
      position: 'absolute',
      bottom: 0,
      width: '100%',
      fontSize: s(22),
      lineHeight: s(42),
      textAlign: 'center',
      color: appPalette.white,
      backgroundColor: 'rgba(0,0,0,0.5)',
    },
    plus: { fontSize: s(56), lineHeight: s(64), color: appPalette.violet },
    label: { fontSize: s(24), lineHeight: s(36), color: chatPalette.quiet },
  });
