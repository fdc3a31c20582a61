/*
 * Shows three bundled pictures in a strip that scrolls sideways inside a home section. The
 * pictures themselves take no presses, and the section's pill is what calls `onPress`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { CommunityHomeSection } from './CommunityHomeSection';

/**
 * `as const` keeps these as literal names, so that they can index `communityAssets` with type
 * checking. They are the React keys as well.
 */
const PICTURES = ['communityHomePreview1', 'communityHomePreview2', 'communityHomePreview3'] as const;

export function CommunityHomeCommunityPreview({ onPress }: { onPress: () => void }) {
  const styles = useStyles(createStyles);
  return (
    <CommunityHomeSection title="潮人社区" actionLabel="查看社区" onActionPress={onPress}>
      <ScrollView
        horizontal
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {PICTURES.map((key) => (
          <FigmaImage key={key} source={communityAssets[key]} resizeMode="cover" style={styles.picture} />
        ))}
      </ScrollView>
    </CommunityHomeSection>
  );
}

/**
 * The side padding belongs to the scrolled content, so pictures can slide right up to the card's
 * edge. At rest the first one lines up with the section's title, which is also inset by 28.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    strip: { gap: s(16), paddingHorizontal: s(28) },
    picture: { width: s(252), height: s(336), borderRadius: s(24) },
  });
