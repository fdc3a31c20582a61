/*
 * Shows the account's security data as one card on a page, which holds a loading state, an error
 * with a retry, or the row with the phone number. The outer component takes the back press for the
 * page and hands everything else to Content, which picks one of the three.
 */
import { StyleSheet } from 'react-native';
import { profileExtraAssets } from '../../../assets/figma/profile-extra/profileExtraAssets';
import { sharedAssets } from '../../../assets/figma/shared/sharedAssets';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { Card, CardPage } from '../CardPage';
import { LinkRow } from '../LinkRow';
import { ErrorCard, LoadingCard } from '../StatusCards';

interface AccountSecurityScreenProps {
  phoneMasked: string;
  loading: boolean;
  /**
   * Null and an empty string both count as no error.
   */
  errorText: string | null;
  onRetryPress: () => void;
  onBackPress: () => void;
}

export function AccountSecurityScreen({ onBackPress, ...content }: AccountSecurityScreenProps) {
  const styles = useStyles(createStyles);
  return (
    <CardPage title="账号安全" backIcon={sharedAssets.navBack} onBackPress={onBackPress}>
      <Card style={styles.card}>
        <Content {...content} />
      </Card>
    </CardPage>
  );
}

function Content({
  phoneMasked,
  loading,
  errorText,
  onRetryPress,
}: Omit<AccountSecurityScreenProps, 'onBackPress'>) {
  const styles = useStyles(createStyles);
  // Loading is tested before the error, so a retry that sets `loading` shows the loading card even
  // while the last errorText is still there.
  if (loading) return <LoadingCard text="正在加载账号安全信息..." style={styles.state} />;
  if (errorText) return <ErrorCard text={errorText} style={styles.state} onRetryPress={onRetryPress} />;
  return (
    <LinkRow
      icon={profileExtraAssets.account.phoneIcon}
      iconSize={42}
      minHeight={110}
      label="手机号"
      labelStyle={styles.label}
      value={phoneMasked}
      showDivider
    />
  );
}

/**
 * `state` is given to the loading and the error card alike, so changing from one to the other
 * keeps the same minimum height.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: { marginTop: s(6), borderRadius: s(24) },
    state: { minHeight: s(220), backgroundColor: appPalette.white },
    label: { marginLeft: s(16), fontSize: s(32), lineHeight: s(44) },
  });
