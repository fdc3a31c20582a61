/*
 * Lays out the top row of a guide page, the wordmark at the left and the skip control at the
 * right, starting below the top inset.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { Wordmark } from '../Wordmark';
import { SkipControl, type SkipProps } from './SkipControl';

interface GuideHeaderProps extends SkipProps {
  /**
   * Disables skipping even when the countdown is over, for as long as the page's pictures move.
   */
  blocked: boolean;
}

export function GuideHeader(skip: GuideHeaderProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.header}>
      <Wordmark height={48} />
      <SkipControl {...skip} margin={12} />
    </View>
  );
}

/**
 * `zIndex` keeps the row above page content that follows it and may move up into it.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    header: {
      zIndex: 1,
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingTop: insets.top + s(24),
      paddingHorizontal: s(34),
    },
  });
