/*
 * Asks the user to confirm the entered body data before going on. A titled card inside a modal
 * overlay lists the values read from the body profile's store, followed by cancel and confirm
 * buttons. The dialog doesn't close itself: it reports the decision, and the parent changes
 * `visible`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { CloseButton } from '../../../widgets/dialogs/CloseButton';
import { allBodyMetricEditorItems } from '../metrics/bodyMetrics';
import { type BodyProfile, workingValues } from '../metrics/bodyProfile';
import { GenderPortrait } from '../metrics/GenderPortrait';
import { ChoiceButtons } from '../parts/ChoiceButtons';
import { TitledCard } from '../parts/TitledCard';

/**
 * Used both as the overlay's label and as the card's visible title, so the two can't drift apart.
 */
const TITLE = '确定身型信息';

interface ConfirmDialogProps {
  body: BodyProfile;
  visible: boolean;
  /**
   * Reached in three ways: a backdrop press, the cancel button and the round close button. It
   * should therefore only dismiss, with no effect that depends on which one was used.
   */
  onCancel: () => void;
  onConfirm: () => void;
}

export function ConfirmDialog({ body, visible, onCancel, onConfirm }: ConfirmDialogProps) {
  const styles = useStyles(createStyles);
  return (
    <ModalOverlay
      label={TITLE}
      visible={visible}
      backdropColor="rgba(0,0,0,0.55)"
      fadesContent
      onBackdropPress={onCancel}
    >
      <TitledCard title={TITLE}>
        <Summary body={body} />
        <ChoiceButtons quiet={['取消', onCancel]} dark={['确定', onConfirm]} style={styles.buttons} />
      </TitledCard>
      <CloseButton
        size={80}
        length={34}
        color={appPalette.white}
        margin={10}
        style={styles.close}
        onPress={onCancel}
      />
    </ModalOverlay>
  );
}

/**
 * Subscribes to the whole store state, so what it lists follows later edits without new props. The
 * subscription sits here and not in `ConfirmDialog`, so a store change redraws the summary and not
 * the overlay around it.
 */
function Summary({ body }: { body: BodyProfile }) {
  const styles = useStyles(createStyles);
  const values = workingValues(useStore(body.store));
  // Required metrics are listed even when unset, while optional ones need a value. With the unit
  // `cm`, an unset required metric reads `--cm` and an unset optional one has no row. Comparing
  // with `undefined` keeps a value of 0 in the list, and `??` below prints it as 0.
  const rows = allBodyMetricEditorItems.filter(({ key, required }) => required || values[key] !== undefined);
  return (
    <>
      {values.gender && <GenderPortrait gender={values.gender} ringed />}
      <View style={styles.rows}>
        {rows.map(({ key, label, unit }) => (
          <View key={key} style={styles.row}>
            <Text style={styles.label}>{label}</Text>
            <Text style={[styles.label, styles.value]}>{`${values[key] ?? '--'}${unit}`}</Text>
          </View>
        ))}
      </View>
    </>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    rows: {
      paddingVertical: s(12),
      paddingHorizontal: s(32),
      borderRadius: s(20),
      backgroundColor: appPalette.pageGrey,
    },
    row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: s(12) },
    label: { fontSize: s(28), lineHeight: s(40), color: appPalette.mutedCool },
    value: { fontWeight: '600', color: appPalette.ink },
    buttons: { marginTop: s(8) },
    close: { marginTop: s(44), borderRadius: s(40), backgroundColor: appPalette.mutedCool },
  });
