/*
 * Runs the avatar creation flow by showing the view for the current stage: upload, review, profile
 * or progress. The flow object made here owns the stage and the data; this screen subscribes to
 * its store and passes its actions to the views as callbacks. So an action changes the store, and
 * the store redraws the screen. Only two display choices, the tip sheet and the expanded optional
 * metrics, are kept as local state.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { useBackKey } from '../../../design/frame/useBackKey';
import { appPalette } from '../../../design/palette';
import { useStableCallback } from '../../../design/touch/useStableCallback';
import { useBodyProfile } from '../metrics/useBodyProfile';
import { type AvatarCreationEvents, createAvatarCreation, isBusy } from './avatarCreation';
import { describeProgress } from './avatarTaskTexts';
import { ConfirmDialog } from './ConfirmDialog';
import { FlowHeader } from './FlowHeader';
import { PhotoTipSheet } from './PhotoTipSheet';
import { ProfileView } from './ProfileView';
import { ProgressView } from './ProgressView';
import { ReviewView } from './ReviewView';
import { StepHeading } from './StepHeading';
import { UploadView } from './UploadView';

/** From one photo and a few measurements to the person's avatar, in four stages. */
export function DnaProfileFlowScreen(props: AvatarCreationEvents) {
  const body = useBodyProfile();
  // The flow below is created once and keeps the object from the first render, so later versions
  // of this object never reach it. That is why the callbacks are wrapped to be stable and not
  // passed on as they come.
  const events = {
    onBackPress: useStableCallback(props.onBackPress),
    onExitPress: useStableCallback(props.onExitPress),
    onRequestFeedback: useStableCallback(props.onRequestFeedback),
  };
  // The initializer function runs only on the first render. Calling `createAvatarCreation`
  // directly in the body would build a new flow, with a new store, on each redraw.
  const [flow] = useState(() => createAvatarCreation(body, events));
  // The effect does nothing on mount; it returns `flow.stop` as its cleanup, so the flow is
  // stopped when the screen goes away.
  useEffect(() => flow.stop, [flow]);
  // Typing redraws only the wish box.
  const state = useStore(
    flow.store,
    useShallow(({ expectationText: _, ...shown }) => shown),
  );
  const { stage } = state;
  // Both flags live here because the stage views are unmounted when the stage changes. Kept inside
  // `ProfileView`, the expanded section would fold up again after a visit to the progress view.
  const [tipVisible, setTipVisible] = useState(false);
  const [optionalMetricsExpanded, setOptionalMetricsExpanded] = useState(false);
  // The back key takes the same path as the header's back button, one stage at a time. Returning
  // true marks the press as handled.
  useBackKey(() => {
    flow.backStage();
    return true;
  });

  // The tip sheet and the confirm dialog stand outside the stage conditions: they are switched by
  // their own `visible` flags and stay mounted through a stage change.
  return (
    <View style={styles.screen}>
      {(stage === 'upload' || stage === 'review') && (
        <>
          <FlowHeader title="更换照片" onBackPress={flow.backStage} onInfoPress={() => setTipVisible(true)} />
          <StepHeading />
        </>
      )}
      {stage === 'upload' && (
        <UploadView
          pickingSource={state.pickingSource}
          disabled={isBusy(state)}
          onPick={flow.pickUploadPhoto}
        />
      )}
      {stage === 'review' && (
        <ReviewView
          faceImageUrl={state.faceImageUrl}
          uploadState={state.uploadState}
          uploadSuccessVisible={state.uploadSuccessVisible}
          changeDisabled={isBusy(state)}
          onChangePress={() => flow.pickUploadPhoto('album')}
          onNextPress={flow.nextStage}
        />
      )}
      {stage === 'profile' && (
        <ProfileView
          body={body}
          flow={flow}
          avatarBusy={state.avatarBusy}
          optionalExpanded={optionalMetricsExpanded}
          onOptionalToggle={() => setOptionalMetricsExpanded(!optionalMetricsExpanded)}
        />
      )}
      {stage === 'progress_status' && (
        <ProgressView
          {...describeProgress(state.avatarTask, state.avatarError)}
          onBackPress={flow.backStage}
        />
      )}
      <PhotoTipSheet visible={tipVisible} onClose={() => setTipVisible(false)} />
      <ConfirmDialog
        body={body}
        visible={state.profileConfirmVisible}
        onCancel={flow.cancelProfileInfo}
        onConfirm={flow.confirmAvatarCreation}
      />
    </View>
  );
}

/**
 * Holds no scaled size, so it can be built once for the module without `useStyles`.
 */
const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: appPalette.white } });
