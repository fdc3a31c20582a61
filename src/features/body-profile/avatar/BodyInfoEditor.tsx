import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';
import { useBackKey } from '../../../design/frame/useBackKey';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { showAlert } from '../../../services/device/showAlert';
import { resolveErrorText } from '../../../services/errorText';
import { BodyForm } from '../metrics/BodyForm';
import type { BodyProfile } from '../metrics/bodyProfile';
import { ChoiceButtons } from '../parts/ChoiceButtons';
import { FormFooter, FormScroll } from '../parts/FormPage';
import { TitledCard } from '../parts/TitledCard';
import { PageHeader } from './PageHeader';

interface BodyInfoEditorProps {
  body: BodyProfile;
  onClose: () => void;
  onSaved: () => void;
}

export function BodyInfoEditor({ body, onClose, onSaved }: BodyInfoEditorProps) {
  const styles = useStyles(createStyles);
  const [optionalExpanded, setOptionalExpanded] = useState(false);
  const [leaveAsked, setLeaveAsked] = useState(false);
  const [saving, setSaving] = useState(false);
  const run = useRef<AbortController>(undefined);
  useEffect(
    () => () => {
      run.current?.abort();
      body.discardEdits();
    },
    [body],
  );

  function requestLeave() {
    if (run.current) return;
    if (body.hasChanges()) setLeaveAsked(true);
    else onClose();
  }
  useBackKey(() => {
    requestLeave();
    return true;
  });

  async function save() {
    // A second tap can come before the button is redrawn.
    if (run.current) return;
    run.current = new AbortController();
    const { signal } = run.current;
    Keyboard.dismiss();
    setSaving(true);
    try {
      if (await body.save(signal)) onSaved();
    } catch (error) {
      if (!signal.aborted) showAlert('保存失败', resolveErrorText(error, '形象档案更新失败，请稍后重试'));
    }
    run.current = undefined;
    setSaving(false);
  }

  return (
    <View pointerEvents={saving ? 'none' : 'auto'} style={styles.page}>
      <PageHeader title="编辑身型信息" onBackPress={requestLeave} />
      <FormScroll room={190}>
        <View style={styles.form}>
          <BodyForm
            body={body}
            margin={20}
            optionalExpanded={optionalExpanded}
            onOptionalToggle={() => setOptionalExpanded(!optionalExpanded)}
          />
        </View>
      </FormScroll>
      <FormFooter label="确定修改" disabled={saving} saving={saving} onPress={save} />
      <LeaveDialog visible={leaveAsked} onLeave={onClose} onStay={() => setLeaveAsked(false)} />
    </View>
  );
}

function LeaveDialog({
  visible,
  onLeave,
  onStay,
}: {
  visible: boolean;
  onLeave: () => void;
  onStay: () => void;
}) {
  const styles = useStyles(createStyles);
  return (
    <ModalOverlay
      label="温馨提示"
      visible={visible}
      backdropColor="rgba(0,0,0,0.45)"
      fadesContent
      onRequestClose={onStay}
    >
      <TitledCard title="温馨提示">
        <Text style={styles.message}>返回上一步会丢失当前编辑</Text>
        <ChoiceButtons quiet={['不需要', onLeave]} dark={['继续完善', onStay]} style={styles.buttons} />
      </TitledCard>
    </ModalOverlay>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: appPalette.pageGrey },
    form: { marginTop: s(20) },
    message: { fontSize: s(28), lineHeight: s(40), textAlign: 'center', color: appPalette.mutedCool },
    buttons: { marginTop: s(8) },
  });
