/*
 * Asks for the user's clothing styles with a grid of chips, inside the frame that StepPage gives
 * to a step. The choice lives with the caller: a press reports its word through onToggleStyle, and
 * the chips change once a new selectedStyles comes back. The same list decides whether the footer
 * lets the user go on. Both the header of StepPage and the StepFooter get the same onBackPress.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { cardShadow } from '../../../design/shadow/cardShadow';
import { PressArea } from '../../../design/touch/PressArea';
import { StepFooter } from './StepFooter';
import { StepPage } from './StepPage';
import { stepPictures } from './stepLook';

interface OnboardingStyleScreenProps {
  title?: string;
  subtitle?: string;
  progressLabel?: string;
  /** A word is both the chip's label and its identity. */
  stylesOptions: readonly string[];
  /**
   * Matched against the options by exact text. A word that is not among the options shows no chip,
   * yet still counts as a choice for the next button.
   */
  selectedStyles: readonly string[];
  iconSources?: Partial<Record<keyof typeof stepPictures, ImageSource>>;
  onBackPress: () => void;
  /**
   * Gets the chip's word whether it was chosen or not. The caller works out the new list, and with
   * it how many words it may hold.
   */
  onToggleStyle: (style: string) => void;
  onNextPress: () => void;
}

/** The second question: what do you like to wear. */
export function OnboardingStyleScreen({
  title = '请选择穿搭风格',
  subtitle = '最多选择5个，我们会记住你的偏好，用于之后的搭配建议',
  progressLabel = '2 / 3步引导',
  stylesOptions,
  selectedStyles,
  iconSources,
  onBackPress,
  onToggleStyle,
  onNextPress,
}: OnboardingStyleScreenProps) {
  const styles = useStyles(createStyles);
  const icons = { ...stepPictures, ...iconSources };
  // With an empty list the next button is both disabled and dimmed to half opacity. Otherwise
  // nextStyle is false, which React Native skips in a style array.
  const nothingChosen = selectedStyles.length === 0;
  return (
    <StepPage
      title={title}
      subtitle={subtitle}
      progressLabel={progressLabel}
      progress={0.66}
      icons={icons}
      onBackPress={onBackPress}
      footer={
        <StepFooter
          icons={icons}
          nextDisabled={nothingChosen}
          nextStyle={nothingChosen && styles.dimmed}
          onBackPress={onBackPress}
          onNextPress={onNextPress}
        />
      }
    >
      <View style={styles.grid}>
        {stylesOptions.map((style) => {
          // The word is the React key too, so the options must not hold the same word twice.
          const chosen = selectedStyles.includes(style);
          return (
            <PressArea
              key={style}
              role="checkbox"
              aria-checked={chosen}
              style={[styles.chip, chosen && styles.chosenChip]}
              onPress={() => onToggleStyle(style)}
            >
              <Text style={[styles.word, chosen && styles.chosenWord]}>{style}</Text>
            </PressArea>
          );
        })}
      </View>
    </StepPage>
  );
}

/**
 * Two chips of 48% fill 96% of a row, and space-between turns the other 4% into the gutter. A
 * third chip would need 144%, so it wraps. An odd last chip stands alone at the left.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    grid: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      rowGap: s(24),
      marginTop: s(52),
    },
    chip: {
      width: '48%',
      minHeight: s(76),
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: s(20),
      paddingVertical: s(16),
      borderRadius: s(26),
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'low'),
    },
    chosenChip: { backgroundColor: appPalette.inkPlum },
    word: {
      fontSize: s(28),
      lineHeight: s(40),
      fontWeight: '500',
      color: appPalette.inkWarm,
      textAlign: 'center',
    },
    chosenWord: { fontWeight: '700', color: appPalette.white },
    dimmed: { opacity: 0.5 },
  });
