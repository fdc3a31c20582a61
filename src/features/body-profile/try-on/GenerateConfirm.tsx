/*
 * Asks for a last confirmation before a try-on picture is generated, showing how many garments
 * will be used and their thumbnails. The given items serve as both content and open state, so
 * there is no separate flag to keep in step. Cancelling and confirming are only reported; the
 * dialog closes when the parent takes the items away.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { Thumbnails } from './Thumbnails';
import type { TryonSelectionItem } from './tryonMaterials';

const TITLE = '确认生成试穿？';
/**
 * A constant outside the component, so the thumbnails get the same object on each render.
 */
const BOX = { width: 92, height: 108, padding: 4, radius: 12 };

interface GenerateConfirmProps {
  /** The garments to confirm. The dialog is open while they are given. */
  items: readonly TryonSelectionItem[] | undefined;
  onCancel: () => void;
  /**
   * Gets the very items the dialog was showing, so what is submitted is what the user saw.
   */
  onConfirm: (items: readonly TryonSelectionItem[]) => void;
}

/**
 * Undefined means closed. An empty list is not the same: it would open the dialog with a count of
 * 0, because both tests below accept an empty array. A caller with nothing to confirm has to pass
 * undefined.
 */
export function GenerateConfirm({ items, onCancel, onConfirm }: GenerateConfirmProps) {
  const styles = useStyles(createStyles);
  // A close request from the overlay takes the same path as the cancel button, so the parent has
  // one way out to handle.
  return (
    <ModalOverlay
      label={TITLE}
      visible={items !== undefined}
      backdropColor="rgba(0,0,0,0.45)"
      fadesContent
      contentStyle={styles.place}
      onRequestClose={onCancel}
    >
      {items && (
        <View style={styles.card}>
          <Text role="heading" style={styles.title}>
            {TITLE}
          </Text>
          <Text style={styles.sentence}>{`将使用已选择的${items.length}件素材生成 AI 试穿图。`}</Text>
          <Thumbnails urls={items.map(({ previewUrl }) => previewUrl)} box={BOX} style={styles.thumbnails} />
          <View style={styles.buttons}>
            <PressArea style={styles.button} onPress={onCancel}>
              <Text style={styles.label}>取消</Text>
            </PressArea>
            <PressArea style={[styles.button, styles.confirm]} onPress={() => onConfirm(items)}>
              <Text style={[styles.label, styles.confirmLabel]}>确认生成</Text>
            </PressArea>
          </View>
        </View>
      )}
    </ModalOverlay>
  );
}

/**
 * The two buttons share the row equally through flex: 1, and a radius of 38 on a height of 76
 * gives them round ends. The confirm styles come second in their arrays, so their colours replace
 * the neutral ones.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    place: { alignItems: 'stretch', paddingHorizontal: s(48) },
    card: { padding: s(32), borderRadius: s(28), backgroundColor: appPalette.white },
    title: {
      fontSize: s(32),
      lineHeight: s(44),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.ink,
    },
    sentence: {
      marginTop: s(14),
      fontSize: s(24),
      lineHeight: s(34),
      textAlign: 'center',
      color: appPalette.mutedWarm,
    },
    thumbnails: { justifyContent: 'center', gap: s(12), marginTop: s(28) },
    buttons: { flexDirection: 'row', gap: s(18), marginTop: s(32) },
    button: {
      flex: 1,
      height: s(76),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(38),
      backgroundColor: appPalette.fill,
    },
    confirm: { backgroundColor: appPalette.violet },
    label: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.charcoal },
    confirmLabel: { color: appPalette.white },
  });
