/*
 * Frames a picker as a sheet that slides up: a header with a title, the picker itself, and a
 * confirm button. Whether it is open is decided by the parent through `visible`; the sheet only
 * asks to be closed. The backdrop, the close mark and the button all end in onClose, but just the
 * button calls onConfirm first.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { AccountPrimaryButton } from '../../../design/form/AccountPrimaryButton';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { SlideUpSheet } from '../../../widgets/dialogs/SlideUpSheet';

/**
 * What the screen hands to each sheet. A picker sheet takes its own props out and spreads these
 * into PickerSheet.
 */
export interface SheetProps {
  visible: boolean;
  onClose: () => void;
}

interface PickerSheetProps extends SheetProps {
  title: string;
  /** Stands before the title. */
  mark?: ReactNode;
  /**
   * Removes only the × in the header; the backdrop and the button still close the sheet.
   */
  hasCloseMark?: boolean;
  /** "确认" closes the sheet after this. */
  onConfirm: (() => void) | undefined;
  children: ReactNode;
}

/** The frame of every sheet of the personal data. What it holds is drawn only while it is open. */
export function PickerSheet({
  visible,
  title,
  mark,
  hasCloseMark = true,
  onConfirm,
  onClose,
  children,
}: PickerSheetProps) {
  const styles = useStyles(createStyles);
  const { s } = useScreenScale();
  return (
    <SlideUpSheet
      label={title}
      visible={visible}
      distance={styles.sheet.maxHeight}
      backdropColor="rgba(0,0,0,0.38)"
      style={styles.sheet}
      onBackdropPress={onClose}
    >
      <View style={styles.header}>
        {mark}
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {hasCloseMark && (
          <PressArea label="关闭" margin={8} style={styles.close} onPress={onClose}>
            <Text style={styles.closeMark}>×</Text>
          </PressArea>
        )}
      </View>
      <View style={styles.content}>{children}</View>
      <AccountPrimaryButton
        label="确认"
        width="100%"
        height={s(80)}
        onPress={() => {
          // The value is reported before the parent is told to close, so onConfirm still runs with
          // the sheet open. Without an onConfirm the button merely closes.
          onConfirm?.();
          onClose();
        }}
      />
    </SlideUpSheet>
  );
}

/** A picture as the `mark` of a sheet. */
export function SheetIcon({ source }: { source: ImageSource }) {
  // The icon's size comes from the same styles as the sheet, so callers pass only the picture.
  return <FigmaImage source={source} resizeMode="contain" style={useStyles(createStyles).icon} />;
}

/**
 * The bottom inset is added to both the minimum height and the padding, so it takes no room from
 * the content. maxHeight also serves as the sliding distance and so has to stay a number: a window
 * height of 800 gives 680. `content` may grow and shrink, which leaves the header and the button
 * their room when the sheet reaches that limit.
 */
const createStyles = ({ s, height, insets }: ScreenScale) =>
  StyleSheet.create({
    sheet: {
      minHeight: s(600) + insets.bottom,
      maxHeight: height * 0.85,
      paddingTop: s(36),
      paddingHorizontal: s(40),
      paddingBottom: s(36) + insets.bottom,
    },
    header: { minHeight: s(56), flexDirection: 'row', alignItems: 'center', gap: s(14) },
    icon: { width: s(40), height: s(40) },
    title: { flex: 1, fontSize: s(34), lineHeight: s(48), fontWeight: '700', color: appPalette.ink },
    close: { width: s(56), height: s(56), alignItems: 'center', justifyContent: 'center' },
    closeMark: { fontSize: s(44), lineHeight: s(52), color: appPalette.mutedWarm },
    content: { flexGrow: 1, flexShrink: 1, justifyContent: 'center', marginTop: s(20), marginBottom: s(32) },
  });
