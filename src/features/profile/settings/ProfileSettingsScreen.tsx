/*
 * Builds the settings page from groups of rows, followed by a separate logout card, and hosts the
 * two confirmation dialogs. Most rows call a parent callback directly; logout and account deletion
 * first set the local `dialog` state, and the parent hears of them after the user confirms. The
 * parent runs both operations and reports them back through `signingOut` and `deactivating`.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text } from 'react-native';
import { profileAssets } from '../../../assets/figma/profile/profileAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { ButtonPair } from '../ButtonPair';
import { Card, CardPage } from '../CardPage';
import { DeactivateDialog } from './DeactivateDialog';
import { QuestionDialog } from './QuestionDialog';
import { SettingsRow, type SettingsRowItem } from './SettingsRow';

interface ProfileSettingsScreenProps {
  deactivating: boolean;
  signingOut: boolean;
  onBackPress: () => void;
  onAppSettingsPress: () => void;
  onAccountSecurityPress: () => void;
  onAboutPress: () => void;
  /**
   * Runs on the confirm button of the deletion dialog, not on the row press, which just opens that
   * dialog.
   */
  onDeactivatePress: () => void;
  onUserAgreementPress: () => void;
  onGuidePress: () => void;
  onPrivacyPolicyPress: () => void;
  onAiTermsPress: () => void;
  onPermissionGuidePress: () => void;
  onLogoutPress: () => void;
}

/**
 * Leaves out `kind`, which makes `SettingsRow` draw a link instead of a switch.
 */
const row = (key: string, label: string, icon: ImageSource, onPress: () => void): SettingsRowItem => ({
  key,
  label,
  icon,
  onPress,
});

export function ProfileSettingsScreen(props: ProfileSettingsScreenProps) {
  const styles = useStyles(createStyles);
  // One value for both dialogs, so they can't be open together; `undefined` means neither is.
  const [dialog, setDialog] = useState<'logout' | 'deactivate'>();
  const close = () => setDialog(undefined);
  // Closes the dialog before starting the logout, so progress shows in the logout row, which gets
  // a spinner and is disabled while `signingOut` is true. Deletion works the other way: its dialog
  // stays open and shows the progress itself.
  const handleLogoutConfirm = () => {
    close();
    props.onLogoutPress();
  };

  const icons = profileAssets;
  // Each inner array becomes one card, keyed by its first row, so the first keys must differ
  // between cards. An empty group would have no key.
  const cards = [
    [row('app', 'APP设置', icons.settingsAppIcon, props.onAppSettingsPress)],
    [
      row('accountSecurity', '账号安全', icons.settingsAccountSecurityIcon, props.onAccountSecurityPress),
      row('about', '关于我们', icons.settingsAboutIcon, props.onAboutPress),
      row('deactivate', '注销账号', icons.settingsDeactivateIcon, () => setDialog('deactivate')),
    ],
    [
      row('userAgreement', '用户协议', icons.settingsUserAgreementIcon, props.onUserAgreementPress),
      row('guide', '用户操作指南', icons.settingsGuideIcon, props.onGuidePress),
      row('privacy', '隐私政策', icons.settingsPrivacyIcon, props.onPrivacyPolicyPress),
      row('aiTerms', 'AI使用规范', icons.settingsAiTermsIcon, props.onAiTermsPress),
      row('permissionGuide', '权限申请说明', icons.settingsPermissionIcon, props.onPermissionGuidePress),
    ],
  ];

  // Dividers go between rows, not after the last: the card with three rows draws them at indexes 0
  // and 1, and the card with one row draws none. Both dialogs stay mounted and are shown through
  // `visible`, so state inside them outlives closing.
  return (
    <>
      <CardPage title="设置" backIcon={icons.settingsBackIcon} onBackPress={props.onBackPress}>
        {cards.map((items) => (
          <Card key={items[0]?.key}>
            {items.map((item, index) => (
              <SettingsRow
                key={item.key}
                item={item}
                showDivider={index < items.length - 1}
                onSwitchToggle={undefined}
              />
            ))}
          </Card>
        ))}
        <Card>
          <PressArea disabled={props.signingOut} style={styles.logout} onPress={() => setDialog('logout')}>
            {props.signingOut && (
              <ActivityIndicator accessibilityLabel="正在退出" color={appPalette.danger} />
            )}
            <Text style={styles.logoutLabel}>退出登录</Text>
          </PressArea>
        </Card>
      </CardPage>
      <QuestionDialog
        visible={dialog === 'logout'}
        title="确定退出登录？"
        message="退出后需要重新登录才能继续使用账号相关功能。"
        onClose={close}
      >
        <ButtonPair confirmLabel="确认退出" onCancelPress={close} onConfirmPress={handleLogoutConfirm} />
      </QuestionDialog>
      <DeactivateDialog
        visible={dialog === 'deactivate'}
        deactivating={props.deactivating}
        onConfirmPress={props.onDeactivatePress}
        onClose={close}
      />
    </>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    logout: {
      height: s(100),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(16),
    },
    logoutLabel: { fontSize: s(30), lineHeight: s(42), fontWeight: '500', color: appPalette.danger },
  });
