import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { CloseButton } from '../../../widgets/dialogs/CloseButton';

interface TitledSheetProps {
  title: string;
  underlined?: boolean;
  visible: boolean;
  /** Above the system's bar, in design units. */
  minHeight: number;
  backdropColor?: string;
  onClose: () => void;
  children: ReactNode;
}

/** A bottom sheet that is there at once, under a title with a cross. */
export function TitledSheet({
  title,
  underlined,
  visible,
  minHeight,
  backdropColor,
  onClose,
  children,
}: TitledSheetProps) {
  const { s, insets } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <ModalOverlay
      label={title}
      visible={visible}
      backdropColor={backdropColor}
      closingTime={0}
      atFoot
      onBackdropPress={onClose}
    >
      <View style={[styles.sheet, { minHeight: insets.bottom + s(minHeight) }]}>
        <View style={styles.header}>
          <View>
            {underlined && <View style={styles.underline} />}
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
          </View>
          <CloseButton
            size={56}
            length={32}
            color={appPalette.mutedCool}
            style={styles.close}
            onPress={onClose}
          />
        </View>
        {children}
      </View>
    </ModalOverlay>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    sheet: {
      width: '100%',
      alignItems: 'center',
      paddingBottom: insets.bottom,
      borderTopLeftRadius: s(36),
      borderTopRightRadius: s(36),
      backgroundColor: appPalette.white,
    },
    header: {
      alignSelf: 'stretch',
      height: s(104),
      alignItems: 'center',
      justifyContent: 'center',
      borderBottomWidth: 1,
      borderColor: appPalette.hairline,
    },
    title: { fontSize: s(32), lineHeight: s(44), fontWeight: '700', color: appPalette.ink },
    underline: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: s(12),
      borderRadius: s(6),
      backgroundColor: '#D9D0FE',
    },
    close: { position: 'absolute', right: s(24) },
  });
