/*
 * Draws the panel in which one occasion tag can be searched for, marked or cleared. The marked tag
 * is a draft in local state: chips change it, and the owner hears of it only through onApplyPress
 * when the apply button is pressed. The close button calls onClosePress and leaves the draft
 * behind. The visible chips are worked out from the occasions prop and the search text at each
 * render, and each chip decides for itself whether it shows a picture or a name.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../../../assets/figma/community/communityAssets';
import { FieldInput } from '../../../../../design/form/FieldInput';
import { FigmaImage } from '../../../../../design/image/FigmaImage';
import { pictureFill } from '../../../../../design/image/pictureFill';
import { remotePicture } from '../../../../../design/image/remotePicture';
import { appPalette } from '../../../../../design/palette';
import type { ScreenScale } from '../../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../../design/scale/useStyles';
import { PressArea } from '../../../../../design/touch/PressArea';
import type { WardrobeTag } from '../../../../../services/api/wardrobeTags';
import { LoadingState } from '../../LoadingState';
import { SheetCloseButton } from '../SheetCloseButton';

interface OccasionFilterPanelProps {
  /** Missing while they load. */
  occasions: readonly WardrobeTag[] | undefined;
  applied: WardrobeTag | undefined;
  /**
   * Called with undefined when no chip is marked, which tells the owner to drop its filter.
   */
  onApplyPress: (occasion: WardrobeTag | undefined) => void;
  onClosePress: () => void;
}

const SEARCH_HINT = '搜索你定义的关键词';

/** Picks an occasion, or none. Nothing counts until it is applied. */
export function OccasionFilterPanel({
  occasions,
  applied,
  onApplyPress,
  onClosePress,
}: OccasionFilterPanelProps) {
  const styles = useStyles(createStyles);
  // The applied tag is only the starting value. A later change of that prop doesn't reach a panel
  // that is already mounted.
  const [pending, setPending] = useState(applied);
  const [keyword, setKeyword] = useState('');
  // Spaces around the word and its case don't count, so " Work " finds "work". A search of nothing
  // but spaces trims down to nothing, which matches each occasion.
  const sought = keyword.trim().toLowerCase();
  // Stays undefined while the occasions are missing, and that brings up the loading state below.
  // An empty array instead gives neither spinner nor chips. A tag matches by its name or its code,
  // and the default keeps a tag with no code from failing at toLowerCase.
  const shown = occasions?.filter(({ name, code = '' }) =>
    [name, code].some((word) => word.toLowerCase().includes(sought)),
  );
  return (
    <View style={styles.panel}>
      <View style={styles.header}>
        <SheetCloseButton style={styles.close} onPress={onClosePress} />
        <Text role="heading" style={styles.title}>
          筛选
        </Text>
        <PressArea margin={8} style={styles.apply} onPress={() => onApplyPress(pending)}>
          <Text style={styles.applyLabel}>应用</Text>
        </PressArea>
      </View>
      <View style={styles.search}>
        <FigmaImage source={communityAssets.communityFeedSearchIcon} style={styles.searchIcon} />
        <FieldInput
          aria-label={SEARCH_HINT}
          placeholder={SEARCH_HINT}
          value={keyword}
          style={styles.input}
          onChangeText={setKeyword}
        />
      </View>
      {!shown && <LoadingState label="场合加载中..." size="small" />}
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.chips}>
        {shown?.map((occasion) => {
          // Compared by id, because a list that was loaded again holds new objects for the same
          // tags. Pressing the marked chip clears the draft, and pressing another one replaces it,
          // so there is no more than one choice.
          const isPending = occasion.id === pending?.id;
          return (
            <PressArea
              key={occasion.id}
              role="checkbox"
              aria-checked={isPending}
              label={occasion.name}
              style={[styles.chip, isPending && styles.pendingChip]}
              onPress={() => setPending(isPending ? undefined : occasion)}
            >
              <ChipFace occasion={occasion} />
            </PressArea>
          );
        })}
      </ScrollView>
    </View>
  );
}

/** The occasion's picture, or its name where there is none that can be drawn. */
function ChipFace({ occasion }: { occasion: WardrobeTag }) {
  const styles = useStyles(createStyles);
  // Kept for each chip, so one broken picture turns only its own chip into text. A chip that the
  // search hides is unmounted and forgets the failure, so its picture is tried again when it
  // returns.
  const [iconFailed, setIconFailed] = useState(false);
  const icon = remotePicture(occasion.iconImageUrl);
  return icon && !iconFailed ? (
    <FigmaImage
      source={icon}
      resizeMode="cover"
      svgPreserveAspectRatio="xMidYMid slice"
      style={pictureFill}
      onError={() => setIconFailed(true)}
    />
  ) : (
    <Text numberOfLines={1} style={styles.name}>
      {occasion.name}
    </Text>
  );
}

/**
 * A chip has its border in both states, first in the panel's own white and then in ink, so marking
 * it doesn't change its size or shift its neighbours. The panel grows with its content from s(529)
 * up to 80% of its parent.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    panel: {
      width: s(670),
      minHeight: s(529),
      maxHeight: '80%',
      padding: s(32),
      borderRadius: s(32),
      backgroundColor: appPalette.white,
    },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    close: { marginRight: s(44) },
    title: { fontSize: s(32), lineHeight: s(44), fontWeight: '600', color: appPalette.ink },
    apply: { width: s(104), borderRadius: s(28), backgroundColor: appPalette.ink },
    applyLabel: { fontSize: s(26), lineHeight: s(56), textAlign: 'center', color: appPalette.white },
    search: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(12),
      height: s(80),
      marginTop: s(28),
      paddingHorizontal: s(24),
      borderRadius: s(40),
      backgroundColor: appPalette.pageGrey,
    },
    searchIcon: { width: s(30), height: s(30), tintColor: appPalette.hint },
    input: { fontSize: s(26), fontWeight: '400' },
    chips: { flexDirection: 'row', flexWrap: 'wrap', rowGap: s(35), columnGap: s(24), paddingTop: s(40) },
    chip: {
      alignItems: 'center',
      justifyContent: 'center',
      width: s(130),
      height: s(58),
      overflow: 'hidden',
      borderWidth: s(3),
      borderColor: appPalette.white,
      borderRadius: s(29),
      backgroundColor: appPalette.pageGrey,
    },
    pendingChip: { borderColor: appPalette.ink },
    name: { fontSize: s(24), lineHeight: s(34), color: appPalette.ink },
  });
