/*
 * Fixes the look of the shared ScreenHeader, with its ink title and back icon, so that a page
 * passes just a title and a back handler.
 */
import { StyleSheet } from 'react-native';
import { profileExtraAssets } from '../../../assets/figma/profile-extra/profileExtraAssets';
import { ScreenHeader } from '../../../design/frame/ScreenHeader';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

export function PageHeader({ title, onBackPress }: { title: string; onBackPress: () => void }) {
  const styles = useStyles(createStyles);
  return (
    <ScreenHeader
      title={title}
      titleColor={appPalette.ink}
      backIcon={profileExtraAssets.dnaResult.backIcon}
      style={styles.header}
      onBackPress={onBackPress}
    />
  );
}

/**
 * The header brings the top inset itself, so a page must not add it above the header again.
 */
const createStyles = ({ insets }: ScreenScale) => StyleSheet.create({ header: { marginTop: insets.top } });
