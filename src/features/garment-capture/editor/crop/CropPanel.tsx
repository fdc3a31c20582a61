/*
 * Offers the crop ratios as a row of radio options. The chosen key is read from the draft, so a
 * press goes through the history and comes back as the new selection. RatioGlyph draws an outline
 * in the proportions of a fixed ratio, and an image for the keys that have none.
 */
import { StyleSheet, View } from 'react-native';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../../design/scale/useScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { FreeCropGlyph, OriginCropGlyph } from '../glyphs';
import type { EditorHistory } from '../history';
import { glyphColor, ToolOption } from '../ToolOption';
import { useDraftField } from '../useDraftField';
import type { EditedPicture } from '../useEditedPicture';
import {
  CROP_RATIO_OPTIONS,
  type CropRatioKey,
  createDefaultCropRect,
  getCropAspectRatio,
} from './cropGeometry';

export function CropPanel({ history, picture }: { history: EditorHistory; picture: EditedPicture }) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const chosen = useDraftField(history, 'cropRatioKey');
  // Key and window go into one commit, so a single step of the history covers both and the window
  // fits the ratio. Its fractions depend on the picture: '1:1' at aspect 0.5 gives a width of 0.78
  // and a height of 0.39. Pressing the current option again puts its window back to the default.
  const choose = (key: CropRatioKey) =>
    history.commitDraftChange({ cropRatioKey: key, cropRect: createDefaultCropRect(key, picture.aspect) });
  // Choosing reads the picture's aspect, so the options stay disabled while it is loading.
  return (
    <View role="radiogroup" aria-label="裁剪比例" style={styles.row}>
      {CROP_RATIO_OPTIONS.map(({ key, label }) => (
        <ToolOption
          key={key}
          role="radio"
          aria-checked={key === chosen}
          label={label}
          selected={key === chosen}
          disabled={picture.status === 'loading'}
          iconHeight={s(86)}
          onPress={() => choose(key)}
        >
          <RatioGlyph ratioKey={key} color={glyphColor(key === chosen)} />
        </ToolOption>
      ))}
    </View>
  );
}

function RatioGlyph({ ratioKey, color }: { ratioKey: CropRatioKey; color: string }) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const ratio = getCropAspectRatio(ratioKey);
  if (ratio) {
    // The longer side is 48 before scaling: a ratio of 1.5 gives 48 by 32, and 0.8 gives 38.4 by
    // 48.
    const size = { width: s(48 * Math.min(ratio, 1)), height: s(48 / Math.max(ratio, 1)) };
    return <View style={[styles.box, size, { borderColor: color }]} />;
  }
  // Any key without a ratio other than 'free' falls through to the second glyph.
  const [glyph, side] = ratioKey === 'free' ? [FreeCropGlyph, s(54)] : [OriginCropGlyph, s(70)];
  return <FigmaImage source={glyph} style={{ width: side, height: side, color }} />;
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', marginHorizontal: -s(16) },
    box: { borderWidth: s(3), borderRadius: s(8) },
  });
