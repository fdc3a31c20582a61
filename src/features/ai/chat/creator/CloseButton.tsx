import { StyleSheet, Text } from 'react-native';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { PressArea } from '../../../../design/touch/PressArea';
import { useChatScale, useChatStyles } from '../useChatStyles';

export function CloseButton({ color, onPress }: { color: string; onPress: () => void }) {
  const { s } = useChatScale();
  const styles = useChatStyles(createStyles);
  return (
    <PressArea label="关闭" margin={s(12)} style={styles.button} onPress={onPress}>
      <Text style={[styles.cross, { color }]}>×</Text>
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    button: { width: s(48), height: s(48), alignItems: 'center', justifyContent: 'center' },
    cross: { fontSize: s(44), lineHeight: s(48) },
  });
