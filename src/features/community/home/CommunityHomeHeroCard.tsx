/*
 * Draws the dark gradient card at the top of the home screen: a day with its badge and an outfit
 * picture, a headline with its description, and the question field below. The texts come from a
 * fixed content object, not from props or a request. The one thing that flows out is the question,
 * which the composer reports.
 */
import { StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { GradientView } from '../../../design/gradient/GradientView';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { CommunityHomeAiComposer } from './CommunityHomeAiComposer';
import { defaultCommunityHomeHero } from './homeContent';

/**
 * Handed on untouched to the composer, so it receives a trimmed question that is never empty.
 */
export function CommunityHomeHeroCard({ onChatPress }: { onChatPress: (question: string) => void }) {
  const styles = useStyles(createStyles);
  // The composer reads its placeholder and button label from this same object, so an edit to the
  // hero content can change both components.
  const { dayNumber, badgeTitle, badgeMonth, title, description } = defaultCommunityHomeHero;
  return (
    <GradientView colors={['#40342F', '#1E1A1F']} to="bottom right" style={styles.card}>
      <View style={styles.top}>
        <Text style={styles.dayNumber}>{dayNumber}</Text>
        <View style={styles.divider} />
        <View style={styles.badge}>
          <Text style={styles.badgeTitle}>{badgeTitle}</Text>
          <Text style={styles.quiet}>{badgeMonth}</Text>
        </View>
        <FigmaImage
          source={communityAssets.communityHomeHeroOutfit}
          resizeMode="contain"
          style={styles.outfit}
        />
      </View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.quiet}>{description}</Text>
      <CommunityHomeAiComposer onPress={onChatPress} />
    </GradientView>
  );
}

/**
 * The outfit sets the height of the top row: 208, against 128 for the day number and 80 for the
 * divider. `badge` takes the width left over, which pushes the outfit to the right edge. The
 * divider's width is a plain 1, outside `s`, so the line keeps its thickness at every scale.
 * `quiet` styles both the month and the description.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: { padding: s(32), borderRadius: s(36) },
    top: { flexDirection: 'row', alignItems: 'center', gap: s(22) },
    dayNumber: { fontSize: s(108), lineHeight: s(128), fontWeight: '700', color: appPalette.white },
    divider: { width: 1, height: s(80), backgroundColor: 'rgba(255,255,255,0.28)' },
    badge: { flex: 1 },
    badgeTitle: { fontSize: s(30), lineHeight: s(42), fontWeight: '600', color: appPalette.amberLight },
    outfit: { width: s(176), height: s(208) },
    title: {
      marginBottom: s(10),
      fontSize: s(38),
      lineHeight: s(52),
      fontWeight: '700',
      color: appPalette.white,
    },
    quiet: { fontSize: s(25), lineHeight: s(40), color: 'rgba(255,255,255,0.72)' },
  });
