import { useEffect, useEffectEvent, useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { mayRecord } from '@/device/sound/mayRecord';
import { type RecordingEnd, useRecorder } from '@/device/sound/useRecorder';
import { haptics } from '@/elements/haptics';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useIsInFront, useVisit } from '@/elements/visit/Place';
import { useKept } from '@/elements/visit/useKept';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { lendUntil } from '@/platform/files/lendFile';
import type { Take } from '@/platform/sound/types';

/** Gives the text of a recording, if there is any. */
export type Transcriber = (uri: string) => Promise<string | undefined>;

/** In seconds. */
export const LONGEST_TAKE = 180;

const TRANSCRIBE_AFTER = 500;

const capture = (what: string) => captureAnalyticsEvent(`period_tracker_voice_modal_${what}`);

/**
 * One opening of the recorder, from the first press on the microphone to the text. The microphone is never on out of
 * sight, and nothing is sent once the recorder has closed.
 */
export const useVoiceTake = (visible: boolean, transcriber?: Transcriber) => {
  const { i18n } = useI18n();
  const visit = useVisit();
  const isSeen = useIsInFront() && visible;
  const [isRecording, setRecording] = useState(false);
  const [take, setTake] = useKept<Take>('take');
  const [isTranscribing, setTranscribing] = useKept('transcribing', false);
  const [transcription, setTranscription] = useKept('transcription', '');
  const { run, isBusy } = useOneAtATime();

  const tell = (title: TextKey, message: TextKey, values?: object) =>
    visit.goOn(() => showAlert(i18n.t(title) as string, i18n.t(message, values as never) as string));

  const transcribe = async (uri: string) => {
    if (!transcriber) return;
    setTranscribing(true);
    await new Promise((done) => setTimeout(done, TRANSCRIBE_AFTER));
    visit.check();
    const text = await transcriber(uri).catch(reportError);
    setTranscribing(false);
    if (text) return setTranscription(text);
    tell(
      'period_tracker.voice_modal.transcription_failed',
      'period_tracker.voice_modal.transcription_failed_description',
    );
  };

  const keep = (heard: Take, end: RecordingEnd) => {
    lendUntil(visit.signal, heard.uri);
    visit.check();
    if (end === 'full') {
      capture('stop_button_click');
      tell(
        'period_tracker.voice_modal.max_duration_reached',
        'period_tracker.voice_modal.max_duration_reached_message',
        { seconds: LONGEST_TAKE },
      );
    }
    setRecording(false);
    setTake(heard);
    capture('recording_finished');
    haptics.confirm();
    transcribe(heard.uri).catch(reportError);
  };
  const recorder = useRecorder({ maxSeconds: LONGEST_TAKE, onTake: keep });

  const begin = async () => {
    const isAllowed = await mayRecord();
    if (!isAllowed) {
      return tell(
        'period_tracker.voice_modal.permission_required',
        'period_tracker.voice_modal.permission_required_description',
      );
    }
    if (!visit.isInFront()) return;
    capture('record_button_click');
    try {
      await recorder.start();
    } catch (error) {
      reportError(error);
      return tell(
        'period_tracker.voice_modal.recording_error',
        'period_tracker.voice_modal.recording_error_description',
      );
    }
    if (!visit.isInFront()) return recorder.cancel();
    setRecording(true);
    capture('recording_started');
    haptics.confirm();
  };

  const end = async () => {
    capture('stop_button_click');
    try {
      await recorder.stop();
    } catch (error) {
      reportError(error);
      tell('period_tracker.voice_modal.recording_error', 'texts.something_went_wrong');
    }
    // Without a take the microphone is there again.
    setRecording(false);
  };

  useEffect(() => {
    capture('view');
    mayRecord().catch(reportError);
  }, []);

  const callOff = useEffectEvent(() => {
    setRecording(false);
    recorder.cancel().catch(reportError);
  });
  useEffect(() => (isSeen ? () => callOff() : undefined), [isSeen]);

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
      capture('rerecord_button_click');
      setTake(undefined);
      setTranscription('');
    },
  };
};
