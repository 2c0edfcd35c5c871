import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { type RecordingEnd, useRecorder } from '@/device/sound/useRecorder';
import { haptics } from '@/elements/haptics';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useIsInFront } from '@/elements/visit/Place';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import type { Take } from '@/platform/sound/types';
import { mayRecord } from './mayRecord';

/** Gives the text of a recording, if there is any. */
export type Transcriber = (path: string) => Promise<string | undefined>;

type Options = {
  isOpen: boolean;
  /** In seconds. */
  maxDuration: number;
  transcriber?: Transcriber;
};

const TRANSCRIBE_AFTER = 500;

const capture = (what: string) => captureAnalyticsEvent(`period_tracker_voice_modal_${what}`);

/**
 * One take, from the first press on the microphone to its text. Every take has a number: what comes late, be it an answer
 * about the microphone, the recorder itself or a text, counts only for its own. The microphone is never on out of sight.
 */
export const useVoiceTake = ({ isOpen, maxDuration, transcriber }: Options) => {
  const { i18n } = useI18n();
  const isSeen = useIsInFront() && isOpen;
  const number = useRef(0);
  const [isRecording, setRecording] = useState(false);
  const [take, setTake] = useState<Take>();
  const [isTranscribing, setTranscribing] = useState(false);
  const [transcription, setTranscription] = useState('');
  const { run, isBusy } = useOneAtATime();

  const tell = (title: TextKey, message: TextKey) => showAlert(i18n.t(title) as string, i18n.t(message) as string);

  const transcribe = async (own: number, path: string) => {
    if (!transcriber || own !== number.current) return;
    setTranscribing(true);
    const text = await transcriber(path).catch(reportError);
    if (own !== number.current) return;
    setTranscribing(false);
    if (text) return setTranscription(text);
    tell(
      'period_tracker.voice_modal.transcription_failed',
      'period_tracker.voice_modal.transcription_failed_description',
    );
  };

  const recorded = useRef(0);
  const keep = (heard: Take, end: RecordingEnd) => {
    const own = recorded.current;
    if (own !== number.current) return;
    if (end === 'full') {
      capture('stop_button_click');
      showAlert(
        i18n.t('period_tracker.voice_modal.max_duration_reached'),
        i18n.t('period_tracker.voice_modal.max_duration_reached_message', { seconds: maxDuration }),
      );
    }
    setRecording(false);
    setTake(heard);
    capture('recording_finished');
    haptics.confirm();
    setTimeout(() => transcribe(own, heard.uri), TRANSCRIBE_AFTER);
  };
  const recorder = useRecorder({ maxSeconds: maxDuration, onTake: keep });

  const begin = async () => {
    const own = ++number.current;
    const isAllowed = await mayRecord();
    if (own !== number.current) return;
    if (!isAllowed) {
      return tell(
        'period_tracker.voice_modal.permission_required',
        'period_tracker.voice_modal.permission_required_description',
      );
    }
    capture('record_button_click');
    try {
      await recorder.start();
    } catch (error) {
      reportError(error);
      if (own !== number.current) return;
      return tell(
        'period_tracker.voice_modal.recording_error',
        'period_tracker.voice_modal.recording_error_description',
      );
    }
    if (own !== number.current) return recorder.cancel();
    recorded.current = own;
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
      showAlert(i18n.t('period_tracker.voice_modal.recording_error'), i18n.t('texts.something_went_wrong'));
    }
    // Without a take the microphone is there again.
    setRecording(false);
  };

  const startAfresh = () => {
    number.current += 1;
    setRecording(false);
    setTake(undefined);
    setTranscribing(false);
    setTranscription('');
  };

  const callOff = useEffectEvent(() => {
    // What has been said already stays, if only another page has come in front.
    if (!take) number.current += 1;
    setRecording(false);
    recorder.cancel().catch(reportError);
  });
  useEffect(() => (isSeen ? () => callOff() : undefined), [isSeen]);

  const open = useEffectEvent(() => {
    capture('view');
    mayRecord().catch(reportError);
    startAfresh();
  });
  useEffect(() => {
    if (!isOpen) return;
    open();
    return () => {
      number.current += 1;
    };
  }, [isOpen]);

  return {
    step: take ? ('recorded' as const) : isRecording ? ('recording' as const) : ('ready' as const),
    path: take?.uri,
    seconds: take || isRecording ? recorder.seconds : 0,
    isBusy,
    isTranscribing,
    transcription,
    start: () => run(begin),
    stop: () => run(end),
    rerecord: () => {
      capture('rerecord_button_click');
      startAfresh();
    },
  };
};
