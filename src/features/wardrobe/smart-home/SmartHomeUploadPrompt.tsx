import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { ClothesActionButton } from '../dialogs/ClothesActionButton';

interface SmartHomeUploadPromptProps {
  message: string;
  actionLabel: string;
  onActionPress: () => void;
}

export function SmartHomeUploadPrompt({ message, actionLabel, onActionPress }: SmartHomeUploadPromptProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.prompt}>
      <Text style={styles.message}>{message}</Text>
      <ClothesActionButton
        width={360}
        height={80}
        labelSize={30}
        label={actionLabel}
        style={styles.action}
        onPress={onActionPress}
      />
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    prompt: { alignItems: 'center', marginTop: s(128) },
    message: { fontSize: s(28), lineHeight: s(40), textAlign: 'center', color: appPalette.mutedWarm },
    action: { marginTop: s(40) },
  });
