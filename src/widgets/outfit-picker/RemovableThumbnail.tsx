/*
 * Shows a picture on a tile with a round cross over its top right corner. The look picks one of
 * three sets of styles, and the component lays the chosen set over the few styles that are common
 * to them. The item stays on show until the parent reacts to onRemovePress and stops rendering it.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from '../../design/image/FigmaImage';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';
import { noteChangeOfView } from '../../design/touch/useTapGuard';
import { CloseCross } from '../dialogs/CloseCross';

interface RemovableThumbnailProps {
  /** Where it stands: in the canvas's drawer, on the edit form, or in a selection bar. */
  look: keyof ReturnType<typeof createLooks>;
  label: string;
  image: ImageSource | undefined;
  onRemovePress: () => void;
}

/** Something chosen, with a cross that takes it out again. */
export function RemovableThumbnail({ look, label, image, onRemovePress }: RemovableThumbnailProps) {
  const { s } = useScreenScale();
  const { room, tile, picture, remove } = useStyles(createLooks)[look];
  // The change of view is noted first, before the parent's handler can take this thumbnail away.
  const handleRemove = () => {
    noteChangeOfView();
    onRemovePress();
  };
  return (
    <View style={room}>
      <View style={[styles.centred, tile]}>
        <FigmaImage source={image} resizeMode="contain" style={picture} />
      </View>
      <PressArea
        label={`移除${label}`}
        margin={s(8)}
        style={[styles.centred, styles.remove, remove]}
        onPress={handleRemove}
      >
        <CloseCross length={16} thickness={2} color={appPalette.white} />
      </PressArea>
    </View>
  );
}

/**
 * These need no scaling, so they are made once for the module. In the style arrays the look's own
 * styles come after them and win where both set a property.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  remove: { position: 'absolute', top: 0, right: 0 },
});

/**
 * The keys of the returned object are the permitted values of the look prop, so a new entry here
 * can be used at once. Each entry needs the same four styles, because the component reads room,
 * tile, picture and remove from whichever is chosen.
 */
const createLooks = ({ s }: ScreenScale) => {
  // Without a radius it makes a circle: square(34) gets 17. With one it makes a tile with softened
  // corners, as square(120, 14) does.
  const square = (side: number, radius = side / 2) => ({
    width: s(side),
    height: s(side),
    borderRadius: s(radius),
  });
  // Shared by form and bar. Under the bar's padding of 10 it makes a room 130 high and wide, with
  // the cross reaching 10 beyond the tile at the top and the right.
  const white = { ...square(120, 14), backgroundColor: appPalette.white };
  const dark = 'rgba(15,14,17,0.72)';
  // A cross that reaches beyond its tile gets room of its own there: a phone gives no touches outside the parent.
  return {
    drawer: StyleSheet.create({
      room: {},
      tile: { ...square(110, 8), backgroundColor: '#F7F7F7' },
      picture: { width: '82%', height: '82%' },
      remove: { ...square(30), margin: s(4), backgroundColor: dark },
    }),
    form: StyleSheet.create({
      room: { paddingTop: s(8), paddingRight: s(8) },
      tile: white,
      picture: { width: '76%', height: '76%' },
      remove: { ...square(34), backgroundColor: dark },
    }),
    bar: StyleSheet.create({
      room: { paddingTop: s(10), paddingRight: s(10) },
      tile: white,
      picture: { width: '74%', height: '74%' },
      remove: { ...square(34), borderWidth: 1, borderColor: appPalette.white, backgroundColor: '#595959' },
    }),
  };
};
