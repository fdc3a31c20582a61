import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ScreenHeader } from '../../../design/frame/ScreenHeader';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

interface AccountPageProps {
  title?: string;
  onBackPress: () => void;
  /** Rests at the bottom of the screen, or below a body that is longer. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The white page of the phone and verification steps: a header, and under it a centred column that scrolls. */
export function AccountPage({ title, onBackPress, footer, children }: AccountPageProps) {
  const styles = useStyles(createStyles);
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <ScreenHeader title={title} onBackPress={onBackPress} />
      <View style={styles.body}>{children}</View>
      {footer}
    </ScrollView>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: appPalette.white },
    content: {
      flexGrow: 1,
      alignItems: 'center',
      paddingTop: insets.top + s(12),
      paddingBottom: insets.bottom + s(40),
    },
    body: { flexGrow: 1, alignItems: 'center', paddingBottom: s(40) },
  });
