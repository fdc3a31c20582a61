/*
 * Asks for gender and birthday on a step page. Both answers live in the parent: a card press or a
 * confirmed date goes up through a callback and shows once it comes back as a prop. The screen's
 * only state is whether the birthday sheet is open. The sheet is a sibling of the page, not part
 * of its content, and it calls `onBirthdayChange` before the `onClose` that shuts it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { onboardingAssets } from '../../../assets/figma/onboarding/onboardingAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { ErrorText } from '../../../design/form/ErrorText';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { cardShadow } from '../../../design/shadow/cardShadow';
import { PressArea } from '../../../design/touch/PressArea';
import { DarkButton } from '../form/DarkButton';
import { BirthdaySheet } from './BirthdaySheet';
import { GenderCard } from './GenderCard';
import { StepPage } from './StepPage';
import { stepPictures } from './stepLook';

type Gender = 'female' | 'male';
/**
 * Lists two of the common step pictures by name, so `iconSources` is typed to take only these and
 * the ones made for this page.
 */
type PictureKey = 'back' | 'titleStar' | keyof typeof onboardingAssets.basic;

/**
 * This page's pictures are spread after the common ones and win where a key is in both.
 */
const pictures: Record<PictureKey, ImageSource> = { ...stepPictures, ...onboardingAssets.basic };

interface OnboardingProfileBasicScreenProps {
  title?: string;
  subtitle?: string;
  genderLabel?: string;
  birthdayLabel?: string;
  birthdayPlaceholder?: string;
  progressLabel?: string;
  nextButtonLabel?: string;
  /** "YYYY-MM-DD", or empty. */
  birthdayValue: string;
  /**
   * Null leaves both cards unchosen; no gender is preset.
   */
  selectedGender: Gender | null;
  submitting?: boolean;
  birthdayErrorText: string | null;
  iconSources?: Partial<Record<PictureKey, ImageSource>>;
  onBackPress: () => void;
  /**
   * Called on each press, also for the card that is already chosen, so it has to cope with a
   * repeated value.
   */
  onGenderChange: (gender: Gender) => void;
  onBirthdayChange: (birthday: string) => void;
  onNextPress: () => void;
}

/** The first question: who are you. */
export function OnboardingProfileBasicScreen({
  title = '请选择年龄和性别',
  subtitle = '先了解下你，后面才能让推荐更贴近你的喜好',
  genderLabel = '选择性别',
  birthdayLabel = '选择生日',
  birthdayPlaceholder = '2000-06-10',
  progressLabel = '1 / 3步引导',
  nextButtonLabel = '下一步',
  birthdayValue,
  selectedGender,
  submitting = false,
  birthdayErrorText,
  iconSources,
  onBackPress,
  onGenderChange,
  onBirthdayChange,
  onNextPress,
}: OnboardingProfileBasicScreenProps) {
  const styles = useStyles(createStyles);
  const icons = { ...pictures, ...iconSources };
  // The birthday row opens the sheet, and the sheet's `onClose` shuts it for cancel and confirm
  // alike. Closing touches no date, so `birthdayValue` stays as it was unless confirm came first.
  const [sheetOpen, setSheetOpen] = useState(false);
  // With an empty `birthdayValue`, the row shows the placeholder in a lighter style. That
  // placeholder is only a sample: the sheet still gets the empty text, the parent is never told of
  // it, and the row's spoken label leaves it out. The progress of 0.33 is set by hand for 1 of 3
  // and doesn't follow `progressLabel`.
  return (
    <>
      <StepPage
        title={title}
        subtitle={subtitle}
        progressLabel={progressLabel}
        progress={0.33}
        icons={icons}
        onBackPress={onBackPress}
        footer={
          <DarkButton
            label={submitting ? '提交中...' : nextButtonLabel}
            disabled={submitting}
            style={submitting && styles.busy}
            onPress={onNextPress}
          />
        }
      >
        <Text style={styles.label}>{genderLabel}</Text>
        <View role="radiogroup" aria-label={genderLabel} style={styles.genders}>
          <GenderCard
            label="女生"
            picture={icons.female}
            arrow={icons.femaleArrow}
            chosen={selectedGender === 'female'}
            onPress={() => onGenderChange('female')}
          />
          <GenderCard
            label="男生"
            picture={icons.male}
            arrow={icons.maleArrow}
            chosen={selectedGender === 'male'}
            onPress={() => onGenderChange('male')}
          />
        </View>

        <Text style={styles.label}>{birthdayLabel}</Text>
        <PressArea
          label={`${birthdayLabel} ${birthdayValue}`}
          style={styles.birthday}
          onPress={() => setSheetOpen(true)}
        >
          <Text style={[styles.birthdayText, !birthdayValue && styles.placeholder]}>
            {birthdayValue || birthdayPlaceholder}
          </Text>
          <FigmaImage source={icons.birthdayArrow} style={styles.birthdayArrow} />
        </PressArea>
        <ErrorText text={birthdayErrorText} style={styles.error} />
      </StepPage>

      <BirthdaySheet
        visible={sheetOpen}
        value={birthdayValue}
        onConfirm={onBirthdayChange}
        onClose={() => setSheetOpen(false)}
      />
    </>
  );
}

/**
 * `placeholder` follows `birthdayText` in the style array and changes only weight and colour. With
 * the same font size and a fixed row height of 86 design units, the page doesn't shift when a date
 * takes the placeholder's place.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    label: {
      marginTop: s(52),
      marginBottom: s(22),
      fontSize: s(30),
      lineHeight: s(42),
      fontWeight: '600',
      color: appPalette.inkPlum,
    },
    genders: { flexDirection: 'row', justifyContent: 'space-between' },
    birthday: {
      height: s(86),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingLeft: s(32),
      paddingRight: s(24),
      borderRadius: s(28),
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'low'),
    },
    birthdayText: { fontSize: s(30), lineHeight: s(42), fontWeight: '600', color: appPalette.inkPlum },
    placeholder: { fontWeight: '400', color: appPalette.mutedWarm },
    birthdayArrow: { width: s(32), height: s(32), color: appPalette.mutedWarm },
    error: { marginTop: s(14), marginLeft: s(8) },
    busy: { opacity: 0.55 },
  });
