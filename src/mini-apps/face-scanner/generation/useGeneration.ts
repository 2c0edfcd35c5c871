import { useState } from 'react';
import { ApiRequestError } from '@/api/client/ApiRequestError';
import { DoneWithoutResult, isAlreadyExplained } from '@/api/client/writeOnce';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { withTimeout } from '@/platform/waiting/withTimeout';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import type { GenerationRecovery } from '../api/operations';
import { type PictureKind, scannerFeatures } from '../features/scannerFeatures';
import { countReceivedPicture, fetchGenerationSnapshot, isMadeSince } from './generationSnapshot';
import { prepareFace } from './prepareFace';
import { progressAfter } from './progress';

const TICK_MS = 100;

type Answer = { success?: boolean };

type Notice = { title: TextKey; message: TextKey };

type GenerationRequest<Given extends Answer> = {
  kind: PictureKind;
  /** How long it usually takes, in milliseconds. */
  usualTime: number;
  /** The addresses of the photos. Smaller copies are sent. */
  photos: readonly string[];
  send: (faces: readonly string[], recovery: GenerationRecovery) => Promise<Given>;
  /** Reports a step to analytics. "start" comes after the check of the credits, when the progress appears. */
  track: (step: 'start' | 'complete') => void;
  onDone: (answer: Given) => void;
  failure: Notice;
  /** The alert if a result was generated but its answer is lost. The default points to the history, which doesn't have "tobe". */
  lost?: Notice;
};

const NO_CREDITS: Notice = {
  title: 'face_skin_scanner.error_no_credits',
  message: 'face_skin_scanner.error_no_credits_message',
};

const hasNoCredits = (error: unknown) => {
  if (!(error instanceof ApiRequestError)) return false;
  const { body } = error;
  const text = body && typeof body === 'object' && 'error' in body ? String(body.error).toLowerCase() : '';
  return text.includes('no credits') || text.includes('credits remaining');
};

const KEPT: Notice = {
  title: 'face_skin_scanner.kept_in_history',
  message: 'face_skin_scanner.kept_in_history_message',
};

const noticeOf = (error: unknown, { failure, lost = KEPT }: Pick<GenerationRequest<Answer>, 'failure' | 'lost'>) => {
  if (error instanceof DoneWithoutResult) return lost;
  return hasNoCredits(error) ? NO_CREDITS : failure;
};

/** All running generations, also those of pages that the user has left: a new result in the history may be theirs. */
const runningGenerations = new Set<Promise<unknown>>();

/** After this time the generation starts without having read the credits and the history. */
const PREPARE_TIMEOUT_MS = 10_000;

/** How much longer than usual a generation may take. */
const GRACE_MS = 10_000;

const tryInTime = <Value>(request: Promise<Value>) => withTimeout(PREPARE_TIMEOUT_MS, request).catch(reportError);

/**
 * Runs one generation at a time. While the credits are checked (`isAsking`), the page still shows the photo and its options. If
 * the user goes back then, nothing was started. `progress` is set while the user waits, and `sent` holds the photos of the latest
 * generation.
 */
export const useGeneration = (userId: string) => {
  const { i18n } = useI18n();
  const visit = useVisit();
  const { run, isBusy } = useOneAtATime();
  const [progress, setProgress] = useState<number>();
  const [sent, setSent] = useState<readonly string[]>([]);

  const showAlertInFront = ({ title, message }: Notice, onRead?: () => void) =>
    visit.runWhenInFront(() => showAlert(i18n.t(title), i18n.t(message), [{ text: 'OK', onPress: onRead }]));

  /** If the answer is lost, finds out whether the generation went through: the user may have paid for it. */
  const recoveryOf = (
    { kind, usualTime }: Pick<GenerationRequest<Answer>, 'kind' | 'usualTime'>,
    before: GenerationRecovery['before'],
  ): GenerationRecovery => ({
    about: i18n.t(scannerFeatures[kind].historyTitle),
    usualTime: usualTime + GRACE_MS,
    before,
    findResult: async (snapshot) => {
      // If the user has left the page, this is checked at their next attempt.
      visit.throwIfEnded();
      const answer = await isMadeSince(userId, kind, snapshot);
      if (answer) throw new DoneWithoutResult('It was made');
      return answer === undefined ? 'cannot_tell' : undefined;
    },
  });

  const sendPhotos = async <Given extends Answer>(
    { kind, photos, send, track, onDone }: GenerationRequest<Given>,
    recovery: GenerationRecovery,
  ) => {
    const faces = await Promise.all(photos.map(prepareFace));
    visit.throwIfEnded();
    const running = requireSuccess(send(faces, recovery));
    runningGenerations.add(running);
    const answer = await running.finally(() => runningGenerations.delete(running));
    countReceivedPicture(kind);
    onDone(answer);
    track('complete');
    setProgress(undefined);
  };

  const startProgress = (usualTime: number) => {
    const begin = performance.now();
    setProgress(0);
    const timer = setInterval(() => setProgress(progressAfter(performance.now() - begin, usualTime)), TICK_MS);
    return () => clearInterval(timer);
  };

  const generate = <Given extends Answer>(request: GenerationRequest<Given>) =>
    run(async () => {
      const isAlone = runningGenerations.size === 0;
      // If the credits can't be read, the service checks them itself when the picture is requested.
      const [status, snapshot] = await Promise.all([
        tryInTime(faceSkinScannerApiClient.checkCredits({ userId })),
        tryInTime(fetchGenerationSnapshot(userId, request.kind)),
      ]);
      if (status?.canGenerate === false) return showAlertInFront(NO_CREDITS);
      visit.throwIfEnded();
      request.track('start');
      setSent(request.photos);
      const recovery = recoveryOf(request, isAlone ? snapshot : undefined);
      const endWaiting = startProgress(request.usualTime);
      try {
        await sendPhotos(request, recovery).finally(endWaiting);
      } catch (error) {
        reportError(error);
        const leave = () => setProgress(undefined);
        if (isAlreadyExplained(error)) return leave();
        setProgress(100);
        showAlertInFront(noticeOf(error, request), leave);
      }
    });

  return { progress, sent, isBusy, isAsking: isBusy && progress === undefined, generate };
};

export type Generation = ReturnType<typeof useGeneration>;
