/*
 * Puts together the home page of the stylist: a deck of outfits and an ask box in a column, with
 * the header, messages, occasion panel, tab bar and modal laid over it. Weather and occasions come
 * from two hooks, and their values and handlers are handed down as props. One notice is shared:
 * both the weather hook and the deck write to it through `showNotice`. Later children are painted
 * over earlier ones, so their order in the page matters.
 */
import { StyleSheet, View } from 'react-native';
import { aiAssets } from '../../../assets/figma/ai/aiAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { Notice } from '../../../design/notice/Notice';
import { useNotice } from '../../../design/notice/useNotice';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { calcBottomTabPadding } from '../../../design/scale/tokens';
import { useStyles } from '../../../design/scale/useStyles';
import { BottomTabBar } from '../../../design/tab-bar/BottomTabBar';
import type { BottomTabKey } from '../../../design/tab-bar/tabs';
import { AiTeenModeModal } from '../guardian/AiTeenModeModal';
import type { WeatherSummary } from '../weather/weatherSummary';
import { AskBox } from './AskBox';
import { OutfitDeck } from './deck/OutfitDeck';
import { LeadHeader } from './LeadHeader';
import { LocationPrompt } from './LocationPrompt';
import { OccasionPanel } from './OccasionPanel';
import { useOccasions } from './useOccasions';
import { useTodayWeather } from './useTodayWeather';

/**
 * Navigation and the modal's visibility belong to the parent. This screen only reports what was
 * pressed.
 */
interface AiLeadScreenProps {
  activeBottomTab: BottomTabKey;
  teenModeVisible: boolean;
  /**
   * Called without a question when the ask box is blank, and with the trimmed text otherwise.
   */
  onNewChatPress: (question?: string) => void;
  onWeatherPress: (summary: WeatherSummary) => void;
  onTabPress: (key: BottomTabKey) => void;
  onTeenModeActivate: () => void;
  /**
   * The key must be passed, but its value may be undefined. The default then puts an empty
   * function in its place, and a press on the modal's button or backdrop does nothing.
   */
  onTeenModeDismiss: (() => void) | undefined;
}

/** The first tab: today's weather, a deck of outfits, and a box to ask the stylist. */
export function AiLeadScreen({
  activeBottomTab,
  teenModeVisible,
  onNewChatPress,
  onWeatherPress,
  onTabPress,
  onTeenModeActivate,
  onTeenModeDismiss = () => {},
}: AiLeadScreenProps) {
  const styles = useStyles(createStyles);
  // Has to come before the weather hook, which takes `showNotice` as its argument.
  const { notice, showNotice } = useNotice();
  // Its `retry` serves the prompt's button, while the city row in the header has a handler of its
  // own, `retryFromCityRow`.
  const today = useTodayWeather(showNotice);
  // Carries the chosen name, the open state and, in `panel`, the props that are spread into the
  // panel. The panel is mounted only while it is open, so its local state starts afresh at each
  // opening.
  const occasion = useOccasions();

  return (
    <View style={styles.page}>
      <FigmaImage source={aiAssets.homeBackgroundImage} style={pictureFill} />
      <View style={styles.column}>
        <OutfitDeck adviceText={today.adviceText} showNotice={showNotice} />
        <LeadHeader
          temperatureText={today.summary.temperatureText}
          cityText={today.cityText}
          dateText={today.dateText}
          occasionName={occasion.name}
          occasionsOpen={occasion.isOpen}
          onWeatherPress={() => onWeatherPress(today.summary)}
          onCityPress={today.retryFromCityRow}
          onOccasionPress={occasion.toggle}
        />
        <AskBox onSubmit={onNewChatPress} />
      </View>
      {today.promptVisible && (
        <LocationPrompt style={styles.message} covered={notice !== ''} onEnablePress={today.retry} />
      )}
      <Notice text={notice} style={styles.message} pillStyle={styles.notice} />
      {occasion.isOpen && <OccasionPanel {...occasion.panel} />}
      <BottomTabBar activeKey={activeBottomTab} onTabPress={onTabPress} />
      <AiTeenModeModal
        visible={teenModeVisible}
        onLinkPress={onTeenModeActivate}
        onPrimaryPress={onTeenModeDismiss}
        onClose={onTeenModeDismiss}
      />
    </View>
  );
}

/**
 * The prompt and the notice share `message`, hence the same `top`, and that is why the prompt is
 * told when a notice covers it. Counting s(n) as n and without the inset, the header's two rows
 * end at 20 + 8 + 76 + 50 = 154, messages start at 190 and the deck at 230. A prompt of 72 thus
 * reaches 262 and lies over the top 32 of the deck's area.
 */
const createStyles = (screen: ScreenScale) => {
  // The whole `screen` is kept as well, because `calcBottomTabPadding` needs more than the two
  // values taken here.
  const { s, insets } = screen;
  return StyleSheet.create({
    page: { flex: 1, overflow: 'hidden', backgroundColor: appPalette.baseWarm },
    // The deck takes the room that the ask box leaves, so a growing question makes it lower.
    column: {
      flex: 1,
      alignItems: 'center',
      paddingTop: insets.top + s(230),
      paddingBottom: calcBottomTabPadding(screen, 34),
    },
    message: { top: insets.top + s(190) },
    notice: { paddingHorizontal: s(40), backgroundColor: appPalette.inkPlum },
  });
};
