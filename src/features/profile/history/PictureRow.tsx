import { StyleSheet, Text, View } from 'react-native';
import { lineDrawing } from '../../../assets/drawing';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { HistoryCard, ListKind } from './historyList';

const COLUMNS = 3;
const checkMark = lineDrawing('M6.5 12.5l3.8 3.8 7.2-8', { color: appPalette.white, width: 2.6 });

export const inRows = (cards: HistoryCard[]) =>
  Array.from({ length: Math.ceil(cards.length / COLUMNS) }, (_, row) =>
    cards.slice(row * COLUMNS, (row + 1) * COLUMNS),
  );

interface PictureRowProps {
  kind: ListKind;
  cards: HistoryCard[];
  first: boolean;
}

/** One row of the history's grid. */
export function PictureRow({ kind, cards, first }: PictureRowProps) {
  const styles = useStyles(createStyles);
  const [row, size] =
    kind === 'tryon' ? [styles.tryonRow, styles.tryonCard] : [styles.favoriteRow, styles.favoriteCard];
  return (
    <View style={[styles.row, row, first && styles.firstRow]}>
      {cards.map(({ key, label, uri, selected, onPress }) => (
        <PressArea
          key={key}
          label={label}
          aria-pressed={selected}
          style={[styles.card, size, kind !== 'single' && styles.photoCard]}
          onPress={onPress}
        >
          {uri ? (
            <FigmaImage
              source={{ uri }}
              resizeMode="contain"
              style={kind === 'outfit' ? styles.insetPicture : pictureFill}
            />
          ) : (
            <Text style={styles.noPicture}>暂无图片</Text>
          )}
          {selected !== undefined && (
            <View style={[styles.mark, selected && styles.selectedMark]}>
              {selected && <FigmaImage source={checkMark} style={pictureFill} />}
            </View>
          )}
        </PressArea>
      ))}
    </View>
  );
}

const createStyles = ({ s, width }: ScreenScale) => {
  const cardSize = (left: number, gap: number) => {
    const cardWidth = Math.floor((width - s(left) - s(30) - (COLUMNS - 1) * s(gap)) / COLUMNS);
    return { width: cardWidth, height: Math.round(cardWidth * 1.34) };
  };
  return StyleSheet.create({
    row: { flexDirection: 'row', paddingTop: s(18) },
    firstRow: { paddingTop: s(28) },
    tryonRow: { gap: s(14), paddingLeft: s(70) },
    tryonCard: cardSize(70, 14),
    favoriteRow: { gap: s(18), paddingLeft: s(64) },
    favoriteCard: cardSize(64, 18),
    card: {
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: s(20),
      backgroundColor: '#F7F4F0',
    },
    // Photos bring a white ground of their own.
    photoCard: { borderWidth: 1, borderColor: appPalette.hairline, backgroundColor: appPalette.white },
    insetPicture: { width: '92%', height: '92%' },
    noPicture: { fontSize: s(24), lineHeight: s(34), color: appPalette.mutedWarm },
    mark: {
      position: 'absolute',
      top: s(12),
      right: s(12),
      width: s(34),
      height: s(34),
      borderRadius: s(17),
      borderWidth: s(3),
      borderColor: appPalette.white,
      backgroundColor: 'rgba(0,0,0,0.22)',
    },
    selectedMark: { backgroundColor: appPalette.accentSoft },
  });
};
