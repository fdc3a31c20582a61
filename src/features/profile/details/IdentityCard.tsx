/*
 * Draws the avatar, the nickname with a pencil that turns it into an input, and an arrow that
 * leads to further editing. The text being typed belongs to the parent: each change goes out
 * through onNicknameChange and returns as nicknameValue. The only local state is which stored name
 * is being edited, and comparing it with userName decides between text and input.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { profileAssets } from '../../../assets/figma/profile/profileAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { ErrorText } from '../../../design/form/ErrorText';
import { FieldInput } from '../../../design/form/FieldInput';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { Avatar } from '../Avatar';

export interface IdentityCardProps {
  /** Shown while the nickname is empty. */
  userName: string;
  /**
   * The current draft. The input shows it as it is, even when empty, while the plain text falls
   * back to userName.
   */
  nicknameValue: string;
  avatar: ImageSource | undefined;
  nicknameErrorText: string | null;
  avatarErrorText: string | null;
  onAvatarPress: () => void;
  onNicknameChange: (text: string) => void;
  /**
   * Belongs to the arrow at the right. The pencil doesn't call it, as it only switches the input
   * on and off.
   */
  onIdentityEditPress: () => void;
}

/** Avatar and nickname at the top of the personal data. */
export function IdentityCard(props: IdentityCardProps) {
  const { userName, nicknameValue } = props;
  const styles = useStyles(createStyles);
  /** The stored name that is being edited in place: once another is stored, the editing is over. */
  const [editedName, setEditedName] = useState<string>();
  // With "Ann" stored, the pencil sets editedName to "Ann" and the input appears. When "Bea" has
  // been saved and arrives as userName, the two differ and the text returns, without an effect to
  // reset the state. Pressing the pencil again clears editedName and also ends the editing, but
  // doesn't undo the draft. Before the first press editedName is undefined, which equals no name.
  const editing = editedName === userName;
  return (
    <View style={styles.card}>
      <PressArea label="更换头像" onPress={props.onAvatarPress}>
        <Avatar source={props.avatar} size={88} />
      </PressArea>
      <View style={styles.middle}>
        <View style={styles.nameRow}>
          {editing ? (
            <FieldInput
              autoFocus
              aria-label="昵称"
              placeholder="请输入昵称"
              value={nicknameValue}
              style={[styles.name, styles.input]}
              onChangeText={props.onNicknameChange}
            />
          ) : (
            <Text numberOfLines={1} style={styles.name}>
              {nicknameValue || userName}
            </Text>
          )}
          <PressArea
            label="修改昵称"
            aria-pressed={editing}
            margin={6}
            style={styles.edit}
            onPress={() => setEditedName(editing ? undefined : userName)}
          >
            <FigmaImage source={profileAssets.detailsEditIcon} resizeMode="contain" style={styles.pencil} />
          </PressArea>
        </View>
        <ErrorText text={props.nicknameErrorText} />
        <ErrorText text={props.avatarErrorText} />
      </View>
      <PressArea label="编辑资料" margin={8} style={styles.next} onPress={props.onIdentityEditPress}>
        <FigmaImage source={profileAssets.detailsChevronIcon} resizeMode="contain" style={styles.chevron} />
      </PressArea>
    </View>
  );
}

/**
 * `nameRow` has a fixed height, so the card doesn't jump when the text becomes an input. `name`
 * may shrink, which keeps the pencil in view beside a long nickname.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(24),
      paddingVertical: s(32),
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: appPalette.hairline,
    },
    middle: { flex: 1, gap: s(4) },
    nameRow: { height: s(64), flexDirection: 'row', alignItems: 'center', gap: s(16) },
    name: { flexShrink: 1, fontSize: s(34), fontWeight: '700', color: appPalette.ink },
    input: { borderBottomWidth: 1, borderBottomColor: appPalette.amber },
    edit: {
      width: s(48),
      height: s(48),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(24),
      backgroundColor: appPalette.baseWarm,
    },
    pencil: { width: s(24), height: s(24) },
    next: { paddingVertical: s(24), paddingLeft: s(24) },
    chevron: { width: s(32), height: s(32) },
  });
