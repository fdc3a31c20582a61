import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { linearGradient } from '../../../../design/gradient/linearGradient';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { dragSurface } from '../../../../design/touch/dragSurface';
import { usePanGesture } from '../../../../design/touch/usePanGesture';
import { chatPalette } from '../chatPalette';
import { useChatScale, useChatStyles } from '../useChatStyles';
import { VoiceWaveform } from './VoiceWaveform';

const LABEL = '按住说话';
/** How far up the finger slides to discard the recording, in design units. */
const CANCEL_DISTANCE = 120;

export interface HoldToSpeakProps {
  isSending: boolean;
  voiceRecording: boolean;
  voiceRecognizing: boolean;
  onVoicePressIn: () => void;
  onVoicePressOut: () => void;
  /** The finger was lifted well above the bar, or the system took the touch away. */
  onVoiceCancel: () => void;
}

/** One view for both of its looks: the touch that began on the small one has to end on it. */
export function HoldToSpeak({ isSending, voiceRecording, voiceRecognizing, ...on }: HoldToSpeakProps) {
  const { s } = useChatScale();
  const styles = useChatStyles(createStyles);
  const [cancelling, setCancelling] = useState(false);
  const isAbove = (dy: number) => dy < -s(CANCEL_DISTANCE);
  const disabled = voiceRecognizing || isSending;
  const hold = usePanGesture({
    disabled,
    onStart: () => on.onVoicePressIn(),
    onMove: ({ dy }) => setCancelling(isAbove(dy)),
    onEnd({ dy }, released) {
      setCancelling(false);
      if (released && !isAbove(dy)) on.onVoicePressOut();
      else on.onVoiceCancel();
    },
  });

  const active = voiceRecording || voiceRecognizing;
  return (
    <View
      role="button"
      accessible
      aria-label={LABEL}
      aria-disabled={disabled}
      style={[styles.area, dragSurface]}
      {...hold}
    >
      {/* A browser loses a touch whose first target is taken away, so the parts take none. */}
      <View pointerEvents="none" style={active ? styles.activeParts : styles.parts}>
        {active ? (
          <>
            <VoiceWaveform active={voiceRecording} />
            <Text style={[styles.hint, cancelling && styles.cancelHint]}>
              {voiceRecognizing ? '识别中...' : '松开发送，上滑取消'}
            </Text>
            <View style={[styles.foot, (cancelling || voiceRecognizing) && styles.restingFoot]} />
          </>
        ) : (
          <Text style={[styles.label, isSending && styles.waitingLabel]}>{LABEL}</Text>
        )}
      </View>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    area: { flex: 1, alignSelf: 'stretch' },
    // The mode button stands at the left: as much room at the right keeps the label in the bar's middle.
    parts: { flex: 1, justifyContent: 'center', paddingRight: s(72) },
    activeParts: { flex: 1, justifyContent: 'flex-end' },
    label: {
      fontSize: s(28),
      lineHeight: s(40),
      fontWeight: '600',
      textAlign: 'center',
      color: appPalette.ink,
    },
    waitingLabel: { color: appPalette.mutedCool },
    hint: {
      marginTop: s(24),
      marginBottom: s(28),
      fontSize: s(24),
      lineHeight: s(36),
      textAlign: 'center',
      color: chatPalette.quiet,
    },
    cancelHint: { color: appPalette.danger },
    foot: {
      height: s(84),
      borderRadius: s(42),
      ...linearGradient('right', [chatPalette.lightViolet, chatPalette.deepViolet]),
    },
    restingFoot: { opacity: 0.35 },
  });
