import type { Lookup } from '@/base/texts/lookup';
import { reportError } from '@/platform/errorReports/reportError';
import { type AnalysisResult, babyCryClient } from './api/babyCryClient';
import type { CryRecording } from './record/useAudioRecorder';
import { trackBabyCryAnalyzer } from './trackBabyCryAnalyzer';
import { setCredits } from './useAccount';

/** What has been found out, or what to tell the person instead. */
export type AnalysisOutcome = { result: AnalysisResult } | { result?: undefined; problem: string };

const languageOf = ({ locale }: Lookup) => (locale === 'en' || locale === 'id' ? locale : 'th');

/** Whether the analysis is paid for. */
const takeCredit = async (userId: string) => {
  const answer = await babyCryClient.post('/creditIntegrationBabyCry', { userId, action: 'analyze' });
  if (typeof answer?.creditsRemaining === 'number') await setCredits(userId, answer.creditsRemaining);
  return answer?.success === true && answer.canProceed === true;
};

const ask = async (userId: string, recording: CryRecording, i18n: Lookup): Promise<AnalysisOutcome> => {
  if (!(await takeCredit(userId))) {
    trackBabyCryAnalyzer.recordingTooLong();
    return { problem: i18n.t('baby_cry_analyzer.no_credits') };
  }
  const answer = await babyCryClient.post('/analyzeBabyCry', { ...recording, userId, language: languageOf(i18n) });
  if (answer?.notBabyCry) return { problem: i18n.t('baby_cry_analyzer.not_baby_cry_detected') };
  if (!answer?.success || !answer.result) {
    return { problem: answer?.error || i18n.t('baby_cry_analyzer.analysis_failed_description') };
  }
  trackBabyCryAnalyzer.recordingAnalyzed(answer.result);
  return { result: answer.result };
};

/** Pays with a credit first, and only then hands out the recording. */
export const analyzeAudio = async (userId: string, recording: CryRecording, i18n: Lookup): Promise<AnalysisOutcome> => {
  trackBabyCryAnalyzer.recordingAnalyzing();
  try {
    return await ask(userId, recording, i18n);
  } catch (error) {
    reportError(error);
    return { problem: i18n.t('baby_cry_analyzer.analysis_failed_description') };
  }
};
