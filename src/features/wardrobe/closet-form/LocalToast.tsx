import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

/** A warning for two seconds. Others that come meanwhile are dropped. */
export function useLocalToast() {
  const [toast, setToast] = useState('');
  useEffect(() => {
    if (!toast) return;
    const timer = setTimeout(() => setToast(''), 2000);
    return () => clearTimeout(timer);
  }, [toast]);
  const warn = (message: string) => setToast((shown) => shown || message);
  return { toast, warn };
}

/** Stands over everything else in its parent, which has to fill the screen. */
export function LocalToast({ text }: { text: string }) {
  const styles = useStyles(createStyles);
  if (!text) return null;
  return (
    <View role="alert" style={styles.line}>
      <Text style={styles.pill}>{text}</Text>
    </View>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    line: {
      position: 'absolute',
      top: insets.top + s(180),
      left: 0,
      right: 0,
      alignItems: 'center',
      pointerEvents: 'none',
    },
    pill: {
      // Low enough to leave the name field's letters free.
      paddingVertical: s(10),
      paddingHorizontal: s(32),
      overflow: 'hidden',
      borderRadius: s(12),
      fontSize: s(26),
      lineHeight: s(36),
      textAlign: 'center',
      color: '#FFFFFF',
      backgroundColor: '#E56A6A',
    },
  });
