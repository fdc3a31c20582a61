/*
 * Shows the stage where the user fills in body measurements and asks for the avatar. The form
 * works on the shared body profile, while the finish button and the back arrow call the flow,
 * which decides what comes next. While an avatar is being made, the finish button is disabled and
 * a notice offers the way to the progress view instead.
 */
import { ActivityIndicator, Keyboard, StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { BodyForm } from '../metrics/BodyForm';
import type { BodyProfile } from '../metrics/bodyProfile';
import { FormFooter, FormScroll } from '../parts/FormPage';
import type { AvatarCreation } from './avatarCreation';
import { FlowHeader } from './FlowHeader';
import { StepBars } from './StepHeading';
import { WishBox } from './WishBox';

interface ProfileViewProps {
  body: BodyProfile;
  /**
   * Passed on whole because `WishBox` works with the flow directly. The parent screen leaves the
   * wish text out of its own subscription, so that text does not arrive here as a prop.
   */
  flow: AvatarCreation;
  avatarBusy: boolean;
  /**
   * Owned by the parent, since this view is unmounted in the other stages and would lose it.
   */
  optionalExpanded: boolean;
  onOptionalToggle: () => void;
}

export function ProfileView({
  body,
  flow,
  avatarBusy,
  optionalExpanded,
  onOptionalToggle,
}: ProfileViewProps) {
  const styles = useStyles(createStyles);
  // Wraps an action in a press handler that first closes the keyboard, so it isn't left open over
  // the dialog or view that follows. The action is called without arguments, so the press event
  // never reaches `flow.nextStage` or `flow.showProgressStatus` as a parameter.
  const endTypingAnd = (act: () => void) => () => {
    Keyboard.dismiss();
    act();
  };

  // The footer, the wish box and the notice are siblings of the scroll area, not part of its
  // content, so they don't scroll away with the form. The notice comes last and is therefore drawn
  // over the others where they overlap.
  return (
    <View style={styles.view}>
      <FormScroll room={360}>
        <FlowHeader title="制作数字形象" onBackPress={flow.backStage} onInfoPress={undefined} />
        <StepBars step={2} />
        <Text role="heading" style={styles.heading}>
          完善你的身型信息
        </Text>
        <Text style={styles.subheading}>资料越完善，生成试穿结果越接近哦～</Text>
        <BodyForm
          body={body}
          margin={32}
          optionalExpanded={optionalExpanded}
          onOptionalToggle={onOptionalToggle}
        />
      </FormScroll>
      <FormFooter label="完成" disabled={avatarBusy} onPress={endTypingAnd(flow.nextStage)} />
      <WishBox flow={flow} />
      {avatarBusy && (
        <PressArea aria-live="polite" style={styles.notice} onPress={endTypingAnd(flow.showProgressStatus)}>
          <ActivityIndicator accessibilityLabel="正在生成" color={appPalette.white} />
          <Text style={styles.noticeText}>数字形象生成中，请等待</Text>
          <Text style={[styles.noticeText, styles.link]}>查看进度 ›</Text>
        </PressArea>
      )}
    </View>
  );
}

/**
 * `notice` is placed absolutely, so its coming and going doesn't move the form. Its distance from
 * the bottom adds the safe area inset to the scaled offset, which keeps it equally far above the
 * inset on each device.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    view: { flex: 1, backgroundColor: appPalette.pageGrey },
    heading: {
      marginTop: s(24),
      fontSize: s(38),
      lineHeight: s(54),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.ink,
    },
    subheading: {
      marginTop: s(6),
      marginBottom: s(28),
      fontSize: s(24),
      lineHeight: s(36),
      textAlign: 'center',
      color: appPalette.mutedCool,
    },
    notice: {
      position: 'absolute',
      bottom: insets.bottom + s(240),
      alignSelf: 'center',
      width: s(296),
      alignItems: 'center',
      gap: s(10),
      paddingVertical: s(26),
      borderRadius: s(24),
      backgroundColor: '#26242B',
    },
    noticeText: { fontSize: s(22), lineHeight: s(32), textAlign: 'center', color: appPalette.white },
    link: { fontWeight: '600', color: '#B9A6FF' },
  });
