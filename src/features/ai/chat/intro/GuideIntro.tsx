import { StyleSheet, Text, View } from 'react-native';
import { aiAssets } from '../../../../assets/figma/ai/aiAssets';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { PressArea } from '../../../../design/touch/PressArea';
import { chatPalette } from '../chatPalette';
import { useChatScale, useChatStyles } from '../useChatStyles';
import { SuggestionPanel, type SuggestionPanelProps } from './SuggestionPanel';

/** Outlined squares behind the figure: side and turn. */
const halos = [
  [230, '18deg'],
  [280, '34deg'],
  [330, '50deg'],
] as const;

/** Greets, and offers questions to begin with. */
export function GuideIntro({
  onRefreshPress,
  ...panel
}: SuggestionPanelProps & { onRefreshPress: () => void }) {
  const { s } = useChatScale();
  const styles = useChatStyles(createStyles);
  return (
    <>
      <View style={styles.greeting}>
        <View style={styles.stage}>
          {halos.map(([side, rotate]) => (
            <View
              key={side}
              style={[styles.halo, { width: s(side), height: s(side), transform: [{ rotate }] }]}
            />
          ))}
          <FigmaImage source={aiAssets.chatAssistantFigure} resizeMode="contain" style={styles.figure} />
        </View>
        <View style={styles.helloRow}>
          <Text style={styles.hello}>你好</Text>
          <FigmaImage source={aiAssets.chatGreetingSparkLarge} style={styles.largeSpark} />
          <FigmaImage source={aiAssets.chatGreetingSparkSmall} style={styles.smallSpark} />
        </View>
        <Text role="heading" style={styles.heading}>
          我是你的搭配师
        </Text>
      </View>
      <SuggestionPanel {...panel} />
      <PressArea label="换一批" margin={s(16)} style={styles.refresh} onPress={onRefreshPress}>
        <Text style={styles.refreshLabel}>↻ 换一批</Text>
      </PressArea>
    </>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    greeting: { height: s(340), justifyContent: 'center', paddingTop: s(30), paddingLeft: s(16) },
    stage: {
      position: 'absolute',
      right: s(40),
      bottom: -s(14),
      width: s(252),
      height: s(300),
      alignItems: 'center',
      justifyContent: 'center',
      pointerEvents: 'none',
    },
    halo: { position: 'absolute', borderWidth: 1, borderColor: 'rgba(109,75,249,0.11)', borderRadius: s(84) },
    figure: { width: s(252), height: s(300) },
    helloRow: { flexDirection: 'row', gap: s(6) },
    hello: { fontSize: s(64), lineHeight: s(84), fontWeight: '700', color: appPalette.violet },
    largeSpark: { width: s(40), height: s(40), marginLeft: s(6) },
    smallSpark: { width: s(22), height: s(22), marginTop: s(34) },
    heading: {
      marginTop: s(6),
      fontSize: s(46),
      lineHeight: s(64),
      fontWeight: '700',
      color: chatPalette.indigo,
    },
    refresh: { alignSelf: 'flex-end', marginTop: s(20), marginRight: s(12) },
    refreshLabel: { fontSize: s(25), lineHeight: s(36), color: chatPalette.quiet },
  });
