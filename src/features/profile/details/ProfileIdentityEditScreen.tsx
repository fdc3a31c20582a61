import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { profileAssets } from '../../../assets/figma/profile/profileAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { ErrorText } from '../../../design/form/ErrorText';
import { LimitedInput } from '../../../design/form/LimitedInput';
import { centred } from '../../../design/geometry/centred';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { Avatar } from '../Avatar';

interface ProfileIdentityEditScreenProps {
  nicknameValue: string;
  avatar: ImageSource | undefined;
  /** The name of the picked file. */
  avatarLabel: string | undefined;
  /** In the avatar's badge. Without it a camera is drawn. */
  cameraIcon: ImageSource | undefined;
  nicknameErrorText: string | null;
  avatarErrorText: string | null;
  submitting: boolean;
  hasChanges: boolean;
  onBackPress: () => void;
  onAvatarPress: () => void;
  onNicknameChange: (text: string) => void;
  onSavePress: () => void;
}

const NICKNAME_MAX_LENGTH = 20;

export function ProfileIdentityEditScreen(props: ProfileIdentityEditScreenProps) {
  const { nicknameValue, avatarLabel, cameraIcon, submitting, hasChanges } = props;
  const styles = useStyles(createStyles);
  return (
    <View style={styles.page}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            编辑资料
          </Text>
          <PressArea label="返回" margin={10} style={styles.back} onPress={props.onBackPress}>
            <FigmaImage source={profileAssets.detailsBackIcon} resizeMode="contain" style={styles.backIcon} />
          </PressArea>
          <PressArea
            disabled={submitting}
            margin={10}
            style={[styles.save, { opacity: submitting ? 0.28 : hasChanges ? 1 : 0.5 }]}
            onPress={props.onSavePress}
          >
            <Text style={styles.saveLabel}>{submitting ? '保存中' : '保存'}</Text>
          </PressArea>
        </View>

        <View style={styles.avatarSection}>
          <PressArea label="更换头像" onPress={props.onAvatarPress}>
            <Avatar source={props.avatar} size={160} />
            <View style={styles.badge}>
              {cameraIcon ? (
                <FigmaImage source={cameraIcon} resizeMode="contain" style={styles.badgeIcon} />
              ) : (
                <View style={styles.camera}>
                  <View style={styles.lens} />
                </View>
              )}
            </View>
          </PressArea>
          <Text style={[styles.quiet, styles.hint]}>点击编辑头像</Text>
          {avatarLabel ? (
            <Text numberOfLines={1} style={[styles.quiet, styles.fileName]}>
              {avatarLabel}
            </Text>
          ) : null}
          <ErrorText text={props.avatarErrorText} style={styles.error} />
        </View>

        <View style={styles.form}>
          <Text style={styles.label}>昵称</Text>
          <View style={styles.box}>
            <LimitedInput
              aria-label="昵称"
              placeholder="请输入昵称"
              maxLength={NICKNAME_MAX_LENGTH}
              value={nicknameValue}
              style={styles.input}
              onChangeText={props.onNicknameChange}
            />
          </View>
          <Text style={[styles.quiet, styles.counter]}>
            {nicknameValue.length}/{NICKNAME_MAX_LENGTH}
          </Text>
          <ErrorText text={props.nicknameErrorText} style={styles.error} />
        </View>
      </ScrollView>
    </View>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1, paddingTop: insets.top + s(12), backgroundColor: appPalette.baseLight },
    content: { paddingBottom: insets.bottom + s(48) },
    header: { ...centred, height: s(88) },
    title: { fontSize: s(36), lineHeight: s(48), fontWeight: '700', color: appPalette.inkWarm },
    back: { ...centred, position: 'absolute', left: s(6), width: s(72), height: s(72) },
    backIcon: { width: s(32), height: s(32) },
    save: {
      ...centred,
      position: 'absolute',
      right: s(30),
      minWidth: s(96),
      height: s(52),
      paddingHorizontal: s(22),
      borderRadius: s(26),
      backgroundColor: appPalette.accentSoft,
    },
    saveLabel: { fontSize: s(26), lineHeight: s(36), fontWeight: '700', color: appPalette.white },
    avatarSection: { alignItems: 'center', gap: s(8), marginTop: s(112), paddingHorizontal: s(40) },
    badge: {
      ...centred,
      position: 'absolute',
      right: 0,
      bottom: 0,
      width: s(48),
      height: s(48),
      borderRadius: s(24),
      borderWidth: s(4),
      borderColor: appPalette.white,
      backgroundColor: appPalette.amberLight,
    },
    badgeIcon: { width: s(24), height: s(24) },
    camera: {
      ...centred,
      width: s(24),
      height: s(18),
      borderRadius: s(5),
      borderWidth: 1,
      borderColor: appPalette.ink,
    },
    lens: { width: s(8), height: s(8), borderRadius: s(4), backgroundColor: appPalette.ink },
    quiet: { fontSize: s(24), lineHeight: s(34), color: appPalette.mutedWarm },
    hint: { marginTop: s(12) },
    fileName: { maxWidth: s(420) },
    error: { textAlign: 'center' },
    form: { gap: s(14), marginTop: s(78), paddingHorizontal: s(40) },
    label: { fontSize: s(30), lineHeight: s(42), fontWeight: '500', color: appPalette.ink },
    box: {
      height: s(92),
      flexDirection: 'row',
      borderRadius: s(20),
      borderWidth: 1,
      borderColor: appPalette.hairline,
      backgroundColor: appPalette.white,
    },
    input: { paddingHorizontal: s(24) },
    counter: { textAlign: 'right' },
  });
