import { isAlreadyExplained, isAnswerLost } from '@/api/client/writeOnce';
import type { Lookup } from '@/base/texts/lookup';
import { userRecord } from '@/mini-app-shared/userRecord';
import { reportError } from '@/platform/errorReports/reportError';
import { type AnalysisResult, babyCryAnalyzerApiClient } from './api/babyCryAnalyzerApiClient';
import { trackBabyCryAnalyzer } from './trackBabyCryAnalyzer';
import { checkCredits, getCredits, invalidateCredits, setCredits } from './useCreditAccount';

/** `audioData` is the whole file in Base64, `duration` its length in whole seconds. */
export type CryRecording = { audioData: string; duration: number };

/** The result, or a message for the user. Neither if they have already been told what went wrong. */
type AnalyzeAudioOutcome = { result: AnalysisResult } | { result?: undefined; problem?: string };

const RETRY_AFTER_MS = 5000;

/**
 * The id of the user who has paid for an analysis without getting its result: their next one is free. A flag wouldn't do: the
 * stored data of a guest goes to the member they sign in as, who has credits of their own.
 */
const payer = userRecord('baby_cry_analyzer_payer', '');

/** Resolves to whether the analysis is paid for. */
const payWithCredit = async (userId: string, i18n: Lookup) => {
  if (payer.read(userId) === userId) return true;
  const answer = await babyCryAnalyzerApiClient.post(
    '/creditIntegrationBabyCry',
    { userId, action: 'analyze' },
    {
      about: i18n.t('baby_cry_analyzer.title'),
      before: { amount: getCredits(userId) },
      findResult: async ({ amount }) => {
        if (amount === undefined) return 'cannot_tell';
        const { credits: creditsRemaining } = await checkCredits(userId);
        // Any other number counts as paid, as invited friends may have earned credits meanwhile: nobody must pay twice.
        return creditsRemaining === amount ? undefined : { success: true, canProceed: true, creditsRemaining };
      },
    },
  );
  if (typeof answer?.creditsRemaining === 'number') await setCredits(userId, answer.creditsRemaining);
  const isPaid = answer?.success === true && answer.canProceed === true;
  if (isPaid) payer.write(userId, userId);
  return isPaid;
};

const ask = async (userId: string, recording: CryRecording, i18n: Lookup): Promise<AnalyzeAudioOutcome> => {
  if (!(await payWithCredit(userId, i18n))) {
    trackBabyCryAnalyzer.noCreditsLeft();
    return { problem: i18n.t('baby_cry_analyzer.no_credits') };
  }
  const analyze = () =>
    babyCryAnalyzerApiClient.post('/analyzeBabyCry', { ...recording, userId, language: i18n.locale });
  // The recording is paid for and can't be repeated, so a lost answer gets a second try.
  const answer = await analyze().catch(async (error) => {
    // If the service refuses a recording because it wasn't paid for again, the next one is.
    if (!isAnswerLost(error)) payer.write(userId, '');
    if (!isAnswerLost(error) || error.hasTimedOut) throw error;
    await new Promise((goOn) => setTimeout(goOn, RETRY_AFTER_MS));
    return analyze();
  });
  invalidateCredits(userId);
  if (answer?.notBabyCry || answer?.result || answer?.error) payer.write(userId, '');
  if (answer?.notBabyCry) return { problem: i18n.t('baby_cry_analyzer.not_baby_cry_detected') };
  // A result is shown even if `success` is missing: it was paid for.
  if (answer?.success === false || !answer?.result) {
    return { problem: answer?.error || i18n.t('baby_cry_analyzer.analysis_failed_description') };
  }
  trackBabyCryAnalyzer.recordingAnalyzed(answer.result);
  return { result: answer.result };
};

/** Pays with a credit, and then sends the recording. */
export const analyzeAudio = async (
  userId: string,
  recording: CryRecording,
  i18n: Lookup,
): Promise<AnalyzeAudioOutcome> => {
  trackBabyCryAnalyzer.recordingAnalyzing();
  try {
    return await ask(userId, recording, i18n);
  } catch (error) {
    reportError(error);
    invalidateCredits(userId);
    if (isAlreadyExplained(error)) return {};
    return { problem: i18n.t('baby_cry_analyzer.analysis_failed_description') };
  }
};
