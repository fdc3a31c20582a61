import { StyleSheet, Text } from 'react-native';
import { appPalette } from '../palette';
import type { ScreenScale } from '../scale/createScreenScale';
import { useStyles } from '../scale/useStyles';

interface FormHeadingProps {
  heading: string;
  subheading: string;
}

export function FormHeading({ heading, subheading }: FormHeadingProps) {
  const styles = useStyles(createStyles);
  return (
    <>
      <Text role="heading" style={styles.heading}>
        {heading}
      </Text>
      <Text style={styles.subheading}>{subheading}</Text>
    </>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    heading: { fontSize: s(40), lineHeight: s(52), fontWeight: '700', color: appPalette.inkWarm },
    subheading: {
      maxWidth: s(630),
      marginTop: s(14),
      fontSize: s(24),
      lineHeight: s(36),
      fontWeight: '500',
      color: appPalette.mutedCool,
    },
  });
