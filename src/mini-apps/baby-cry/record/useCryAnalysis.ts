import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { MAX_RECORDING_DURATION, MIN_RECORDING_DURATION } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { ensureMicrophonePermission } from '@/device/sound/ensureMicrophonePermission';
import { type RecordingEnd, useRecorder } from '@/device/sound/useRecorder';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useIsInFront, useVisit } from '@/elements/visit/VisitProvider';
import { useRegisterWindow } from '@/elements/windows/openWindows';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { deleteFile, readBase64 } from '@/platform/files/files';
import { vibrate } from '@/platform/haptics/vibrate';
import type { RecordedAudio } from '@/platform/sound/types';
import { analyzeAudio } from '../analyzeAudio';
import type { AnalysisResult } from '../api/babyCryAnalyzerApiClient';
import { trackBabyCryAnalyzer } from '../trackBabyCryAnalyzer';

/** Records a cry and has it analysed. The file of the recording is always deleted. */
export const useCryAnalysis = (userId: string) => {
  const { i18n, t } = useI18n('baby_cry_analyzer');
  const visit = useVisit();
  const { run, isBusy } = useOneAtATime();
  const isPrivacyConfirmed = useRef(false);
  const [isWaiting, setWaiting] = useState(false);
  const [isAnalyzing, setAnalyzing] = useState(false);
  const [result, setResult] = useState<AnalysisResult>();

  const showAlertInFront = (title: string, message: string) => visit.runWhenInFront(() => showAlert(title, message));

  const showError = (error: unknown) => {
    reportError(error);
    showAlertInFront(t('errors.recording_failed'), t('errors.recording_failed_description'));
  };

  const analyze = async (audioData: string, duration: number) => {
    visit.throwIfEnded();
    trackBabyCryAnalyzer.recordingStopped();
    setAnalyzing(true);
    const outcome = await analyzeAudio(userId, { audioData, duration }, i18n);
    setAnalyzing(false);
    if (outcome.result) setResult(outcome.result);
    else if (outcome.problem) showAlertInFront(t('analysis_failed'), outcome.problem);
  };

  const handleRecording = async ({ uri }: RecordedAudio, end: RecordingEnd) => {
    // The app left the screen during the recording. The user didn't end it, so it isn't sent.
    if (end === 'interrupted') return deleteFile(uri);
    vibrate(50);
    const duration = Math.min(recorder.seconds, MAX_RECORDING_DURATION);
    const audioData = await readBase64(uri).finally(() => deleteFile(uri).catch(reportError));
    if (duration < MIN_RECORDING_DURATION) {
      const text = t('recording_too_short');
      showAlertInFront(text, text);
      return trackBabyCryAnalyzer.recordingTooShort();
    }
    if (duration === MAX_RECORDING_DURATION) {
      const longest = { maxDuration: MAX_RECORDING_DURATION };
      showAlertInFront(t('recording_complete'), t('recording_too_long', longest));
    }
    await analyze(audioData, duration);
  };
  const recorder: ReturnType<typeof useRecorder> = useRecorder({ onTake: handleRecording });
  const { isRecording, seconds } = recorder;
  // Counts as an open window, so that the app asks no questions of its own meanwhile: the system dialog after one of them would
  // interrupt the recording.
  useRegisterWindow(isBusy || isRecording);

  const confirmPrivacy = () =>
    new Promise<boolean>((answer) => {
      showAlert(t('privacy_alert_title'), t('privacy_alert_message'), [
        { text: i18n.t('buttons.cancel'), style: 'cancel', onPress: () => answer(false) },
        { text: i18n.t('buttons.confirm'), onPress: () => answer(true) },
      ]);
    });

  /** Shows the button as busy, as the microphone may take a while to start or stop. */
  const waitFor = async (act: () => Promise<unknown>) => {
    setWaiting(true);
    await act();
    setWaiting(false);
  };

  const start = async () => {
    if (!(await ensureMicrophonePermission())) {
      return showAlertInFront(t('errors.permission_denied'), t('errors.permission_denied_description'));
    }
    await recorder.start().then(() => vibrate(100), showError);
  };
  const begin = async () => {
    trackBabyCryAnalyzer.homescreenRecordButtonClick();
    isPrivacyConfirmed.current = isPrivacyConfirmed.current || (await confirmPrivacy());
    if (!isPrivacyConfirmed.current) return;
    trackBabyCryAnalyzer.recordingStarted();
    await waitFor(start);
  };
  const end = () =>
    waitFor(async () => {
      try {
        await recorder.stop();
      } catch (error) {
        showError(error);
        trackBabyCryAnalyzer.recordingTooShort();
      }
    });

  // `run` ignores this call if the user has pressed "stop" at the same moment.
  const endFull = useEffectEvent(() => run(end));
  const isFull = isRecording && seconds >= MAX_RECORDING_DURATION;
  useEffect(() => {
    if (isFull) endFull();
  }, [isFull]);

  // A link or a notification may open another page, where the user doesn't expect to be recorded.
  const isInFront = useIsInFront();
  const cancelRecording = useEffectEvent(() => recorder.cancel());
  useEffect(() => {
    if (isRecording && !isInFront) cancelRecording();
  }, [isRecording, isInFront]);

  return {
    isRecording,
    recordingDuration: seconds,
    isBusy: isWaiting && !isRecording,
    isAnalyzing,
    result,
    dropResult: () => setResult(undefined),
    pressRecord: () => run(isRecording ? end : begin),
  };
};
