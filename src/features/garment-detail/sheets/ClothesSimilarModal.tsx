/*
 * Shows garments similar to the open one in a sheet with a title, a close button and a row of
 * cards that scrolls sideways. The outer component takes what concerns the sheet and passes the
 * remaining props to `SimilarList`, which picks one of three views: a spinner, a message or the
 * cards. Closing and choosing are both reported to the parent, which also controls `visible`;
 * choosing a garment doesn't close the sheet from here.
 */
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { LoadStatus } from '../../../services/loads/loadStatus';
import { CloseCross } from '../../../widgets/dialogs/CloseCross';
import { GrabHandle } from '../../../widgets/dialogs/GrabHandle';
import { SlideUpSheet } from '../../../widgets/dialogs/SlideUpSheet';
import { ClothesItemCard } from '../../../widgets/garment-grid/ClothesItemCard';
import { detailColors } from '../detailColors';

interface SimilarGarmentItem {
  key: string;
  title: string;
  subtitle: string;
  image: ImageSource | undefined;
}

interface SimilarListProps {
  /**
   * 'loading' takes precedence over `items`, while 'failed' matters only when `items` is empty.
   */
  status: LoadStatus;
  items: readonly SimilarGarmentItem[];
  /**
   * Gets the garment's `key`, whether the picture or the text under it was pressed.
   */
  onItemPress: (key: string) => void;
}

interface ClothesSimilarModalProps extends SimilarListProps {
  visible: boolean;
  onClosePress: () => void;
}

/**
 * In design units, without the bottom inset. The sheet's `height` and its `distance` are both
 * s(HEIGHT) plus the inset; keep the two sums equal when changing either.
 */
const HEIGHT = 436;

/** The garments that resemble the open one, in a row. */
export function ClothesSimilarModal({ visible, onClosePress, ...list }: ClothesSimilarModalProps) {
  const { s, insets } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <SlideUpSheet
      label="类似衣服"
      visible={visible}
      distance={s(HEIGHT) + insets.bottom}
      backdropColor={detailColors.backdrop}
      style={styles.sheet}
      onBackdropPress={onClosePress}
    >
      <GrabHandle style={styles.handle} />
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          类似衣服
        </Text>
        <PressArea
          label="关闭"
          margin={8}
          style={styles.close}
          pressedStyle={styles.closePressed}
          onPress={onClosePress}
        >
          <CloseCross length={18} thickness={2} color={appPalette.ink} />
        </PressArea>
      </View>
      <View style={styles.box}>
        <SimilarList {...list} />
      </View>
    </SlideUpSheet>
  );
}

/**
 * Calls `useStyles` with the same factory as the sheet. Both hooks stand before the early returns,
 * since React needs them to run in the same order on each render.
 */
function SimilarList({ status, items, onItemPress }: SimilarListProps) {
  const { s, layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);

  // Checked before the items, so garments left from an earlier search are hidden while a new one
  // runs.
  if (status === 'loading') {
    return (
      <View style={styles.state}>
        <ActivityIndicator size="large" accessibilityLabel="正在查找" color={appPalette.ink} />
        <Text style={styles.stateText}>正在查找类似衣服...</Text>
      </View>
    );
  }
  // An empty list has two meanings, told apart by `status`: the search failed, or it found
  // nothing. A failure with garments still in `items` skips this branch and shows them.
  if (items.length === 0) {
    return (
      <View style={styles.state}>
        <FigmaImage source={wardrobeClothesAssets.noSimilarClothes} style={styles.emptyIcon} />
        <Text style={styles.stateText}>
          {status === 'failed' ? '查找类似衣服失败，请稍后重试' : '暂无类似衣物～'}
        </Text>
      </View>
    );
  }
  // Sized so that four cards fill the page's column. Taken off are s(64) for the sheet's side
  // padding, s(27) at both ends of the row and three gaps of s(20). At one point per unit and a
  // layout width of 750: (750 - 64 - 54 - 60) / 4 = 143, and the picture is round(143 * 1.14) =
  // 163 high. A fifth card is reached by scrolling.
  const width = Math.floor((layoutWidth - s(64) - 2 * s(27) - 3 * s(20)) / 4);
  // The wrapper makes the titles pressable too. It is kept out of the accessibility tree and the
  // tab order, so that a garment isn't offered twice, once by the wrapper and once by the card
  // inside it.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
      {items.map(({ key, title, subtitle, image }) => (
        <PressArea
          key={key}
          role="group"
          tabIndex={-1}
          accessible={false}
          style={{ width }}
          onPress={() => onItemPress(key)}
        >
          <ClothesItemCard
            itemKey={key}
            label={title}
            image={image}
            width={width}
            height={Math.round(width * 1.14)}
            radius={18}
            onPress={onItemPress}
          />
          <Text numberOfLines={1} style={styles.cardTitle}>
            {title}
          </Text>
          <Text numberOfLines={1} style={styles.cardSubtitle}>
            {subtitle}
          </Text>
        </PressArea>
      ))}
    </ScrollView>
  );
}

/**
 * `paddingBottom` includes the inset, because the sheet's height does too. In `cards`, half of
 * what the window has beyond the column is added at both ends: with a window of 1000 and a column
 * of 750, at one point per unit, the padding is 125 + 27 = 152. Where the two widths are equal,
 * s(27) is left.
 */
const createStyles = ({ s, insets, width, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    sheet: {
      height: s(HEIGHT) + insets.bottom,
      paddingHorizontal: s(32),
      paddingBottom: insets.bottom + s(32),
    },
    handle: { marginTop: s(16), marginBottom: s(12) },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    title: { fontSize: s(34), lineHeight: s(48), fontWeight: '600', color: appPalette.ink },
    close: {
      width: s(56),
      height: s(56),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(28),
    },
    closePressed: { backgroundColor: appPalette.fill },
    box: {
      flex: 1,
      marginTop: s(24),
      overflow: 'hidden',
      borderRadius: s(18),
      backgroundColor: appPalette.pageGrey,
    },
    // The sheet spans the window; its cards stand under the page's column.
    cards: {
      gap: s(20),
      paddingHorizontal: Math.floor((width - layoutWidth) / 2) + s(27),
      paddingTop: s(24),
    },
    cardTitle: {
      marginTop: s(10),
      fontSize: s(22),
      lineHeight: s(30),
      textAlign: 'center',
      color: appPalette.ink,
    },
    cardSubtitle: {
      marginTop: s(4),
      fontSize: s(18),
      lineHeight: s(26),
      textAlign: 'center',
      color: appPalette.mutedCool,
    },
    state: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: s(16) },
    emptyIcon: { width: s(70), height: s(80) },
    stateText: { fontSize: s(24), lineHeight: s(34), color: appPalette.mutedCool },
  });
