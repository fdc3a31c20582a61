import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { SkipControl, type SkipProps } from './SkipControl';

interface GuideHeaderProps extends SkipProps {
  brandTitle: string;
  blocked: boolean;
}

export function GuideHeader({ brandTitle, ...skip }: GuideHeaderProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.header}>
      <Text style={styles.brand}>{brandTitle}</Text>
      <SkipControl {...skip} margin={12} />
    </View>
  );
}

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
    brand: { fontSize: s(38), lineHeight: s(52), fontWeight: '700', color: appPalette.inkPlum },
  });
