/*
 * Lists the personal data as rows on a card and opens a sheet for the row that is pressed. The
 * values live in the parent: sheets report changes through the callbacks, and the rows show
 * whatever comes back as props. The screen itself remembers only which sheet is open. Saving is
 * separate, through the button below the card, so closing a sheet stores nothing by itself.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { profileAssets } from '../../../assets/figma/profile/profileAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { AccountPrimaryButton } from '../../../design/form/AccountPrimaryButton';
import { ErrorText } from '../../../design/form/ErrorText';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { Card, CardPage } from '../CardPage';
import type { GenderKey } from '../genderOptions';
import { LinkRow } from '../LinkRow';
import { BirthdaySheet } from './BirthdaySheet';
import { GenderSheet } from './GenderSheet';
import { IdentityCard, type IdentityCardProps } from './IdentityCard';
import { MeasureSheet } from './MeasureSheet';
import { type RegionProps, RegionSheet } from './RegionSheet';
import { type StyleOption, StylesSheet } from './StylesSheet';

interface ProfileDetailsScreenProps extends IdentityCardProps, RegionProps {
  genderValue: GenderKey;
  birthdayValue: string;
  /** The height comes without its unit ("168"), the weight with it ("48kg"). */
  heightValue: string;
  /**
   * The sheet gets this without "kg", and onWeightChange likewise receives a bare number such as
   * "50". The unit has to be back in place before the value returns here, as the row shows it
   * unchanged.
   */
  weightValue: string;
  regionValue: string;
  /**
   * Names for the chips, which also use them as React keys, so they must not repeat. The sheet
   * works with selectedStyleIds instead.
   */
  styleValues: string[];
  styleOptions: StyleOption[];
  selectedStyleIds: number[];
  birthdayErrorText: string | null;
  /**
   * Disables the save button and changes its label, so a second press can't start another save
   * meanwhile. The rows and sheets stay usable.
   */
  submitting: boolean;
  onBackPress: () => void;
  onGenderChange: (key: GenderKey) => void;
  onBirthdayChange: (birthday: string) => void;
  onHeightChange: (height: string) => void;
  onWeightChange: (weight: string) => void;
  /** The style sheet opens. */
  onStylesNeeded: () => void;
  onStyleIdsChange: (ids: number[]) => void;
  onSubmitPress: () => void;
}

/**
 * The names of the sheets. As the state holds one of them or undefined, two sheets can't be open
 * together.
 */
type Sheet = 'gender' | 'birthday' | 'region' | 'height' | 'weight' | 'style';

/**
 * Object keys are strings at run time, so the GenderKey '2' finds "女" although the keys are
 * written as numbers.
 */
const GENDER_NAMES = { 0: '保密', 1: '男', 2: '女' };

/** Every change is reported at once; one button saves them all. */
export function ProfileDetailsScreen(props: ProfileDetailsScreenProps) {
  const { genderValue, birthdayValue, heightValue, weightValue, styleValues, submitting } = props;
  const styles = useStyles(createStyles);
  const { s } = useScreenScale();
  const [open, setOpen] = useState<Sheet>();
  // Builds the two props that all sheets share. It has to be spread after {...props} on the region
  // sheet, so that these values win over any of the same name.
  const sheet = (name: Sheet) => ({ visible: open === name, onClose: () => setOpen(undefined) });
  // The parent is told on every opening, before the sheet becomes visible, so it can start
  // providing styleOptions. The sheet doesn't wait for them.
  const openStyles = () => {
    props.onStylesNeeded();
    setOpen('style');
  };

  const icons = profileAssets;
  // The sheets are siblings of the page and stay mounted while closed, which is how the measure
  // sheets keep an unconfirmed pick. An empty height is passed to its row as "" and not as "cm",
  // so the row can show "未填写"; "168" becomes "168cm".
  return (
    <>
      <CardPage title="个人资料" backIcon={icons.detailsBackIcon} onBackPress={props.onBackPress}>
        <Card>
          <IdentityCard {...props} />
          <InfoRow
            label="性别"
            icon={icons.detailsGenderIcon}
            value={GENDER_NAMES[genderValue]}
            onPress={() => setOpen('gender')}
          />
          <InfoRow
            label="生日"
            icon={icons.detailsBirthdayIcon}
            value={birthdayValue}
            onPress={() => setOpen('birthday')}
          />
          <ErrorText text={props.birthdayErrorText} style={styles.error} />
          <InfoRow
            label="地区"
            icon={icons.detailsRegionIcon}
            value={props.regionValue}
            onPress={() => setOpen('region')}
          />
          <InfoRow
            label="身高"
            icon={icons.detailsHeightIcon}
            value={heightValue && `${heightValue}cm`}
            onPress={() => setOpen('height')}
          />
          <InfoRow
            label="体重"
            icon={icons.detailsWeightIcon}
            value={weightValue}
            onPress={() => setOpen('weight')}
          />
          <InfoRow label="风格喜好" icon={icons.detailsStyleIcon} showDivider={false} onPress={openStyles}>
            {styleValues.length > 0 && (
              <View style={styles.chips}>
                {styleValues.map((name) => (
                  <Text key={name} style={styles.chip}>
                    {name}
                  </Text>
                ))}
              </View>
            )}
          </InfoRow>
        </Card>
        <AccountPrimaryButton
          label={submitting ? '保存中...' : '保存资料'}
          width="100%"
          height={s(56)}
          margin={12}
          disabled={submitting}
          style={styles.save}
          onPress={props.onSubmitPress}
        />
      </CardPage>
      <GenderSheet {...sheet('gender')} value={genderValue} onChange={props.onGenderChange} />
      <BirthdaySheet {...sheet('birthday')} value={birthdayValue} onChange={props.onBirthdayChange} />
      <RegionSheet {...props} {...sheet('region')} />
      <MeasureSheet
        {...sheet('height')}
        measure="height"
        value={heightValue}
        onChange={props.onHeightChange}
      />
      <MeasureSheet
        {...sheet('weight')}
        measure="weight"
        value={weightValue.replace('kg', '')}
        onChange={props.onWeightChange}
      />
      <StylesSheet
        {...sheet('style')}
        options={props.styleOptions}
        selectedIds={props.selectedStyleIds}
        onChange={props.onStyleIdsChange}
      />
    </>
  );
}

interface InfoRowProps {
  label: string;
  icon: ImageSource;
  value?: string;
  showDivider?: boolean;
  /**
   * Takes the place of the value. It may be `false`, as it is when no styles are chosen.
   */
  children?: ReactNode;
  onPress: () => void;
}

/**
 * An empty or undefined value becomes "未填写", but children suppress the value altogether. With no
 * styles chosen, the children are `false` and the value undefined, so that row shows "未填写" too. An
 * empty chips container would count as children and leave the row blank, hence the length check
 * where it is used.
 */
function InfoRow({ value, showDivider = true, ...row }: InfoRowProps) {
  return (
    <LinkRow
      {...row}
      iconSize={28}
      minHeight={100}
      showDivider={showDivider}
      value={row.children ? undefined : value || '未填写'}
    />
  );
}

/**
 * `chips` wraps, so many styles continue on further lines, each aligned to the right.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    error: { marginTop: s(8), textAlign: 'right' },
    chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: s(12) },
    chip: {
      paddingVertical: s(6),
      paddingHorizontal: s(20),
      overflow: 'hidden',
      borderRadius: s(24),
      fontSize: s(24),
      lineHeight: s(34),
      color: appPalette.accent,
      backgroundColor: appPalette.baseWarm,
    },
    save: { marginTop: s(24) },
  });
