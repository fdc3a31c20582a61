/*
 * Draws the form for editing a profile without holding any of its values. Each input shows a prop
 * and reports a change through a callback, so the caller keeps the draft and passes the new value
 * and the error texts back in. `Field` gives nickname, birthday and avatar the same background,
 * with room for an error below; the gender is a radio group without one. Saving and cancelling are
 * callbacks too, and the card stays until `visible` changes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { profileExtraAssets } from '../../../assets/figma/profile-extra/profileExtraAssets';
import { ErrorText } from '../../../design/form/ErrorText';
import { FieldInput } from '../../../design/form/FieldInput';
import { LimitedInput } from '../../../design/form/LimitedInput';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { FigmaImageBackground } from '../../../design/image/FigmaImageBackground';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { calcModalCardWidth } from '../../../widgets/dialogs/modalCardWidth';
import { ButtonPair } from '../ButtonPair';
import { type GenderKey, getGenderOptionImage } from '../genderOptions';

interface ProfileEditModalProps {
  visible: boolean;
  /**
   * The input takes at most 50 characters.
   */
  nicknameValue: string;
  /**
   * Compared with the keys of `GENDERS` to mark the chosen chip and to pick the matching version
   * of each face.
   */
  genderValue: GenderKey;
  /**
   * The text as typed, not a date. The placeholder suggests the form 1995-05-20; a complaint about
   * it is shown through `birthdayErrorText`.
   */
  birthdayValue: string;
  /**
   * The avatar row shows this text on one line, cut if too long, and not the picture itself.
   */
  avatarLabel: string;
  /**
   * Null where there is nothing to complain about. Each of the three error texts stands under its
   * own field, so several can show at once.
   */
  nicknameErrorText: string | null;
  birthdayErrorText: string | null;
  avatarErrorText: string | null;
  /**
   * While true, the confirm button is disabled and reads '保存中...', which keeps a second press from
   * saving twice. The inputs and the cancel callback don't depend on it.
   */
  submitting: boolean;
  onNicknameChange: (text: string) => void;
  onGenderChange: (key: GenderKey) => void;
  onBirthdayChange: (text: string) => void;
  /**
   * The avatar row is a press area and not an input: its text changes only when the caller passes
   * another `avatarLabel`.
   */
  onAvatarPickPress: () => void;
  /** The button, the backdrop and the back key. */
  onCancelPress: () => void;
  onConfirmPress: () => void;
}

/**
 * Key and label of each chip, in the order shown. `as const` keeps the keys as the literals '0',
 * '1' and '2' instead of `string`. That also lets the test for '0' narrow the key to '1' or '2'
 * before a face is looked up; '0' has no face and shows its label as text. The faces have no
 * visible text, so the label reaches screen readers through the press area.
 */
const GENDERS = [
  ['0', '保密'],
  ['1', '男'],
  ['2', '女'],
] as const;

/** Nickname, gender, birthday and avatar in one card. */
export function ProfileEditModal(props: ProfileEditModalProps) {
  const { genderValue, submitting } = props;
  const styles = useStyles(createStyles);
  return (
    <ModalOverlay label="编辑个人资料" visible={props.visible} onBackdropPress={props.onCancelPress}>
      <FigmaImageBackground
        source={profileExtraAssets.modals.wardrobeLocationBackground}
        resizeMode="stretch"
        style={styles.card}
      >
        <View style={styles.tint}>
          <Text role="heading" style={styles.title}>
            编辑个人资料
          </Text>
          <Field errorText={props.nicknameErrorText}>
            <LimitedInput
              aria-label="昵称"
              placeholder="请输入昵称"
              maxLength={50}
              value={props.nicknameValue}
              style={styles.inField}
              onChangeText={props.onNicknameChange}
            />
          </Field>
          <View role="radiogroup" aria-label="性别" style={styles.genders}>
            {GENDERS.map(([key, label]) => (
              <PressArea
                key={key}
                role="radio"
                label={label}
                aria-checked={key === genderValue}
                style={[
                  styles.chip,
                  key === '0' && styles.textChip,
                  key === genderValue && styles.chosenChip,
                ]}
                onPress={() => props.onGenderChange(key)}
              >
                {key === '0' ? (
                  <Text style={styles.text}>{label}</Text>
                ) : (
                  <FigmaImage
                    source={getGenderOptionImage(key, key === genderValue)}
                    resizeMode="cover"
                    style={styles.face}
                  />
                )}
              </PressArea>
            ))}
          </View>
          <Field errorText={props.birthdayErrorText}>
            <FieldInput
              aria-label="生日"
              placeholder="请输入生日，例如 1995-05-20"
              value={props.birthdayValue}
              style={styles.inField}
              onChangeText={props.onBirthdayChange}
            />
          </Field>
          <Field errorText={props.avatarErrorText}>
            <PressArea style={[styles.inField, styles.avatarRow]} onPress={props.onAvatarPickPress}>
              <Text numberOfLines={1} style={styles.text}>
                {props.avatarLabel}
              </Text>
            </PressArea>
          </Field>
          <ButtonPair
            confirmLabel={submitting ? '保存中...' : '保存'}
            confirmDisabled={submitting}
            onCancelPress={props.onCancelPress}
            onConfirmPress={props.onConfirmPress}
          />
        </View>
      </FigmaImageBackground>
    </ModalOverlay>
  );
}

/**
 * Declared outside `ProfileEditModal` on purpose: a component made anew inside it on each render
 * would be a new type to React, which would mount the input again and lose the focus at each typed
 * letter. The error stands beside the background, not in it, so the field keeps its height of 94
 * when a text appears.
 */
function Field({ errorText, children }: { errorText: string | null; children: ReactNode }) {
  const styles = useStyles(createStyles);
  return (
    <>
      <FigmaImageBackground
        source={profileExtraAssets.accountFlow.inputBackground}
        resizeMode="stretch"
        style={styles.field}
      >
        {children}
      </FigmaImageBackground>
      <ErrorText text={errorText} style={styles.error} />
    </>
  );
}

/**
 * The order of the styles in a chip's list matters, as later ones win: `textChip` lowers the
 * height from 100 to 72, and `chosenChip` replaces border colour and background. The border is 1
 * wide in both states, so choosing a chip shifts nothing. The three chips share the row equally:
 * in a card 640 wide, with `s` taken as 1 to 1, the paddings leave 580, the two gaps 548, and each
 * chip gets about 183.
 */
const createStyles = ({ s, width, scale }: ScreenScale) =>
  StyleSheet.create({
    card: { width: calcModalCardWidth(width, scale, 640, 0), overflow: 'hidden', borderRadius: s(28) },
    tint: { paddingVertical: s(40), paddingHorizontal: s(30), backgroundColor: 'rgba(255,249,244,0.5)' },
    title: {
      marginBottom: s(12),
      fontSize: s(32),
      lineHeight: s(44),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.inkWarm,
    },
    field: { height: s(94), flexDirection: 'row', marginTop: s(24) },
    // A browser draws only what has a position above the background.
    inField: { position: 'relative', flex: 1, paddingHorizontal: s(28) },
    avatarRow: { justifyContent: 'center' },
    error: { marginTop: s(8) },
    genders: { flexDirection: 'row', alignItems: 'center', gap: s(16), marginTop: s(24) },
    chip: {
      flex: 1,
      height: s(100),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(20),
      borderWidth: 1,
      borderColor: appPalette.hairline,
      backgroundColor: appPalette.white,
    },
    textChip: { height: s(72) },
    chosenChip: { borderColor: appPalette.amber, backgroundColor: appPalette.baseWarm },
    face: { width: s(60), height: s(80), borderRadius: s(12) },
    text: { fontSize: s(28), lineHeight: s(40), color: appPalette.inkWarm },
  });
