import { useEffect, useEffectEvent, useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { ensureMicrophonePermission } from '@/device/sound/ensureMicrophonePermission';
import { type RecordingEnd, useRecorder } from '@/device/sound/useRecorder';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisitState } from '@/elements/visit/useVisitState';
import { useIsInFront, useVisit } from '@/elements/visit/VisitProvider';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { deleteOnAbort } from '@/platform/files/withTempFile';
import { vibrate } from '@/platform/haptics/vibrate';
import type { RecordedAudio } from '@/platform/sound/types';

/** Resolves to the text of a recording, if there is any. */
export type Transcriber = (uri: string) => Promise<string | undefined>;

export const MAX_RECORDING_SECONDS = 180;

const TRANSCRIBE_DELAY_MS = 500;

const track = (what: string) => captureAnalyticsEvent(`period_tracker_voice_modal_${what}`);

/**
 * Records a voice note and transcribes it. The microphone is switched off if another page covers the recorder, and nothing is
 * sent after it was closed.
 */
export const useVoiceRecording = (visible: boolean, transcriber?: Transcriber) => {
  const { i18n } = useI18n();
  const visit = useVisit();
  const isSeen = useIsInFront() && visible;
  const [isRecording, setRecording] = useState(false);
  const [take, setTake] = useVisitState<RecordedAudio>('take');
  const [isTranscribing, setTranscribing] = useVisitState('transcribing', false);
  const [transcription, setTranscription] = useVisitState('transcription', '');
  const { run, isBusy } = useOneAtATime();

  const showAlertInFront = (title: TextKey, message: TextKey, values?: object) =>
    visit.runWhenInFront(() => showAlert(i18n.t(title) as string, i18n.t(message, values as never) as string));

  const transcribe = async (uri: string) => {
    if (!transcriber) return;
    setTranscribing(true);
    await new Promise((done) => setTimeout(done, TRANSCRIBE_DELAY_MS));
    visit.throwIfEnded();
    const text = await transcriber(uri).catch(reportError);
    setTranscribing(false);
    if (text) return setTranscription(text);
    showAlertInFront(
      'period_tracker.voice_modal.transcription_failed',
      'period_tracker.voice_modal.transcription_failed_description',
    );
  };

  const handleRecording = (recorded: RecordedAudio, end: RecordingEnd) => {
    deleteOnAbort(visit.signal, recorded.uri);
    visit.throwIfEnded();
    if (end === 'full') {
      track('stop_button_click');
      showAlertInFront(
        'period_tracker.voice_modal.max_duration_reached',
        'period_tracker.voice_modal.max_duration_reached_message',
        { seconds: MAX_RECORDING_SECONDS },
      );
    }
    setRecording(false);
    setTake(recorded);
    track('recording_finished');
    vibrate(50);
    transcribe(recorded.uri).catch(reportError);
  };
  const recorder = useRecorder({ maxSeconds: MAX_RECORDING_SECONDS, onTake: handleRecording });

  const begin = async () => {
    const isAllowed = await ensureMicrophonePermission();
    if (!isAllowed) {
      return showAlertInFront(
        'period_tracker.voice_modal.permission_required',
        'period_tracker.voice_modal.permission_required_description',
      );
    }
    if (!visit.isInFront()) return;
    track('record_button_click');
    try {
      await recorder.start();
    } catch (error) {
      reportError(error);
      return showAlertInFront(
        'period_tracker.voice_modal.recording_error',
        'period_tracker.voice_modal.recording_error_description',
      );
    }
    if (!visit.isInFront()) return recorder.cancel();
    setRecording(true);
    track('recording_started');
    vibrate(100);
  };

  const end = async () => {
    track('stop_button_click');
    try {
      await recorder.stop();
    } catch (error) {
      reportError(error);
      showAlertInFront('period_tracker.voice_modal.recording_error', 'texts.something_went_wrong');
    }
    // If nothing was recorded, the microphone button is shown again.
    setRecording(false);
  };

  useEffect(() => {
    track('view');
    ensureMicrophonePermission().catch(reportError);
  }, []);

  const cancelRecording = useEffectEvent(() => {
    setRecording(false);
    recorder.cancel().catch(reportError);
  });
  useEffect(() => (isSeen ? () => cancelRecording() : undefined), [isSeen]);

  return {
    step: take ? ('recorded' as const) : isRecording ? ('recording' as const) : ('ready' as const),
    uri: take?.uri,
    seconds: take ? Math.floor(take.milliseconds / 1000) : isRecording ? recorder.seconds : 0,
    isBusy,
    isTranscribing,
    transcription,
    start: () => run(begin),
    stop: () => run(end),
    rerecord: () => {
      track('rerecord_button_click');
      setTake(undefined);
      setTranscription('');
    },
  };
};
