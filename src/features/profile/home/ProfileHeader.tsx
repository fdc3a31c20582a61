/*
 * Lays out the top of the profile page: the person with two icon buttons, the member card, and a
 * row of four actions. It holds no state and opens nothing itself; each press goes to a callback
 * from the props. Some destinations have a callback of their own, others share `onMenuPress` and
 * are told apart by a key, and features not yet open pass a message to
 * `onUnavailableFeaturePress`.
 */
import { StyleSheet, View } from 'react-native';
import { profileAssets } from '../../../assets/figma/profile/profileAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { IdentityRow } from './IdentityRow';
import { ProfileActionItem } from './ProfileActionItem';
import { TopIconButton } from './TopIconButton';

/** The colour at the very top of the page. */
export const WASH = '#FFE9D2';

/**
 * `ProfileScreen` wraps the header in `memo`, which compares these props one by one by identity. A
 * callback made anew on each render would have the header redrawn each time the history changes.
 */
export interface ProfileHeaderProps {
  userName: string;
  avatar: ImageSource | undefined;
  /**
   * Without it, `IdentityRow` shows only the name and the pill.
   */
  profileSubheading?: string;
  /** The service is being asked for the body avatar. */
  dnaChecking: boolean;
  onProfileEditOpen: () => void;
  onSettingsPress: () => void;
  /**
   * Called here with 'member' and 'outfit-calendar-week'. `ProfileScreen` passes the same function
   * to `useHistory`, which adds keys of its own.
   */
  onMenuPress: (key: string) => void;
  onDnaPress: () => void;
  /**
   * Takes the text to show, not a key: '提醒功能开发中...' for the bell, '即将开放' for the statistics.
   */
  onUnavailableFeaturePress: (text: string) => void;
  onHomeMallPress: () => void;
}

/** The upper half of the profile: the person, the member card and four ways on. */
export function ProfileHeader(props: ProfileHeaderProps) {
  // These two are taken out because they are called inside arrow functions with an argument; the
  // other callbacks are handed on as they are.
  const { onMenuPress, onUnavailableFeaturePress } = props;
  const styles = useStyles(createStyles);
  return (
    <View style={styles.header}>
      <View style={styles.top}>
        <IdentityRow
          userName={props.userName}
          avatar={props.avatar}
          subheading={props.profileSubheading}
          onPress={props.onProfileEditOpen}
        />
        <View style={styles.buttons}>
          <TopIconButton
            label="提醒"
            icon={profileAssets.headerBellIcon}
            onPress={() => onUnavailableFeaturePress('提醒功能开发中...')}
          />
          <TopIconButton
            label="设置"
            icon={profileAssets.headerSettingsIcon}
            onPress={props.onSettingsPress}
          />
        </View>
      </View>
      <PressArea label="衣橱会员" style={styles.member} onPress={() => onMenuPress('member')}>
        {/* On a short phone the card is flatter than its picture, whose letters must keep their shape. */}
        <FigmaImage source={profileAssets.vipCard} resizeMode="cover" style={pictureFill} />
      </PressArea>
      <View style={styles.actions}>
        <ProfileActionItem
          label="形象档案"
          icon={profileAssets.actionDnaIcon}
          busy={props.dnaChecking}
          onPress={props.onDnaPress}
        />
        <ProfileActionItem
          label="穿搭日历"
          icon={profileAssets.actionCalendarIcon}
          onPress={() => onMenuPress('outfit-calendar-week')}
        />
        <ProfileActionItem
          label="衣橱统计"
          icon={profileAssets.actionStatsIcon}
          onPress={() => onUnavailableFeaturePress('即将开放')}
        />
        <ProfileActionItem
          label="家居商城"
          icon={profileAssets.actionMallIcon}
          onPress={props.onHomeMallPress}
        />
      </View>
    </View>
  );
}

/**
 * The gradient starts with `WASH`, the colour `ProfileScreen` gives the strip under the status
 * bar, so the two meet without a seam. The side paddings add up: 18 for the header and 14 more for
 * the top row put the avatar 32 from the edge, while the member card starts at 18. The card needs
 * `overflow` to cut its picture to the round corners.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    header: {
      ...linearGradient('bottom', [WASH, `${appPalette.baseWarm} 70%`]),
      paddingTop: s(70),
      paddingHorizontal: s(18),
    },
    top: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: s(14),
    },
    buttons: { flexDirection: 'row', gap: s(24) },
    member: { height: s(218), marginTop: s(32), overflow: 'hidden', borderRadius: s(28) },
    actions: { flexDirection: 'row', justifyContent: 'space-around', paddingVertical: s(36) },
  });
