import { StyleSheet } from 'react-native';
import { Notice } from '../../../design/notice/Notice';
import { useNotice } from '../../../design/notice/useNotice';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

/** A warning for two seconds. Others that come meanwhile are dropped. */
export function useLocalToast() {
  const { notice, showNotice } = useNotice(2000);
  const warn = (message: string) => {
    if (!notice) showNotice(message);
  };
  return { toast: notice, warn };
}

/** Stands over everything else in its parent, which has to fill the screen. */
export function LocalToast({ text }: { text: string }) {
  const styles = useStyles(createStyles);
  return <Notice text={text} style={styles.line} pillStyle={styles.pill} />;
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    line: { top: insets.top + s(180) },
    // Low enough to leave the name field's letters free.
    pill: {
      paddingVertical: s(10),
      paddingHorizontal: s(32),
      borderRadius: s(12),
      backgroundColor: '#E56A6A',
    },
  });
