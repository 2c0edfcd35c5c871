import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { MAX_RECORDING_DURATION } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useIsInFront, useVisit } from '@/elements/visit/Place';
import { showAlert } from '@/platform/alerts/showAlert';
import { analyzeAudio } from '../analyzeAudio';
import type { AnalysisResult } from '../api/babyCryClient';
import { trackBabyCryAnalyzer } from '../trackBabyCryAnalyzer';
import { type CryRecording, useAudioRecorder } from './useAudioRecorder';

/** One button's way from the first press to what the crying means. */
export const useCryAnalysis = (userId: string) => {
  const { i18n } = useI18n();
  const visit = useVisit();
  const { run } = useOneAtATime();
  const isPrivacyConfirmed = useRef(false);
  const [isWaiting, setWaiting] = useState(false);
  const [isAnalyzing, setAnalyzing] = useState(false);
  const [result, setResult] = useState<AnalysisResult>();

  const analyze = async (recording: CryRecording | undefined) => {
    if (!recording) return trackBabyCryAnalyzer.recordingTooShort();
    visit.check();
    trackBabyCryAnalyzer.recordingStopped();
    setAnalyzing(true);
    const outcome = await analyzeAudio(userId, recording, i18n);
    setAnalyzing(false);
    if (outcome.result) setResult(outcome.result);
    else if (outcome.problem)
      visit.goOn(() =>
        showAlert(i18n.t('baby_cry_analyzer.analysis_failed'), outcome.problem, [{ text: i18n.t('buttons.ok') }]),
      );
  };

  const { isRecording, recordingDuration, startRecording, stopRecording, cancelRecording } = useAudioRecorder(analyze);

  const confirmPrivacy = () =>
    new Promise<boolean>((answer) => {
      showAlert(i18n.t('baby_cry_analyzer.privacy_alert_title'), i18n.t('baby_cry_analyzer.privacy_alert_message'), [
        { text: i18n.t('buttons.cancel'), style: 'cancel', onPress: () => answer(false) },
        { text: i18n.t('buttons.confirm'), onPress: () => answer(true) },
      ]);
    });

  /** The microphone may take its time. */
  const waitFor = async (act: () => Promise<unknown>) => {
    setWaiting(true);
    await act();
    setWaiting(false);
  };

  const begin = async () => {
    trackBabyCryAnalyzer.homescreenRecordButtonClick();
    isPrivacyConfirmed.current ||= await confirmPrivacy();
    if (!isPrivacyConfirmed.current) return;
    trackBabyCryAnalyzer.recordingStarted();
    await waitFor(startRecording);
  };
  const end = () => waitFor(stopRecording);

  // A press on "stop" may come at the same moment.
  const endFull = useEffectEvent(() => run(end));
  const isFull = isRecording && recordingDuration >= MAX_RECORDING_DURATION;
  useEffect(() => {
    if (isFull) endFull();
  }, [isFull]);

  // A link or a notice may have opened another page: nobody is recorded there.
  const isInFront = useIsInFront();
  const callOff = useEffectEvent(() => cancelRecording());
  useEffect(() => {
    if (isRecording && !isInFront) callOff();
  }, [isRecording, isInFront]);

  return {
    isRecording,
    recordingDuration,
    isBusy: isWaiting && !isRecording,
    isAnalyzing,
    result,
    dropResult: () => setResult(undefined),
    pressRecord: () => run(isRecording ? end : begin),
  };
};
