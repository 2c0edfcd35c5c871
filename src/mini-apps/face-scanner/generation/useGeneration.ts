import { useEffect, useRef, useState } from 'react';
import { ApiRequestError } from '@/api/client/ApiRequestError';
import { DoneElsewhere, isTold } from '@/api/client/writeOnce';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { accepted } from '../accepted';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import { progressAfter } from './progress';

const TICK = 100;

type Answer = { success?: boolean };

type Work<Given extends Answer> = {
  /** The credits allow it, or nobody could say: from here on the person waits. */
  onStart: () => void;
  /** Prepares the photos and asks for the picture. */
  send: () => Promise<Given>;
  onDone: (answer: Given) => void;
  failure: Notice;
  /** The person has read that it failed. */
  onFailed: () => void;
};

const hasNoCredits = (error: unknown) => {
  if (!(error instanceof ApiRequestError)) return false;
  const { body } = error;
  const text = body && typeof body === 'object' && 'error' in body ? String(body.error).toLowerCase() : '';
  return text.includes('no credits') || text.includes('credits remaining');
};

type Notice = { title: TextKey; message: TextKey };

/** What there is to say other than that it failed. */
const noticeOf = (error: unknown): Notice | undefined => {
  if (error instanceof DoneElsewhere) {
    return { title: 'face_skin_scanner.kept_in_history', message: 'face_skin_scanner.kept_in_history_message' };
  }
  if (hasNoCredits(error)) {
    return { title: 'face_skin_scanner.error_no_credits', message: 'face_skin_scanner.error_no_credits_message' };
  }
  return undefined;
};

/** Nobody presses a button for longer without an answer. */
const PATIENCE = 10_000;

/** Who can't be asked for the credits lets the generation decide. */
const mayGenerate = async (userId: string) => {
  const credits = await Promise.race([
    faceSkinScannerApiClient.checkCredits({ userId }).catch(reportError),
    new Promise<undefined>((giveUp) => setTimeout(giveUp, PATIENCE)),
  ]);
  return credits?.canGenerate !== false;
};

/**
 * One picture or reading at a time, from the press to its end. `pace` tells how long it usually takes. Between the press
 * and the answer about the credits the page still shows the photo and its options, so a start can be taken back until then.
 */
export const useGeneration = (userId: string) => {
  const { i18n } = useI18n();
  const [progress, setProgress] = useState(0);
  const start = useRef<'none' | 'asking' | 'working'>('none');
  const turn = useRef(0);

  /** Nothing may be changed that the next picture is made from. */
  const isStarting = () => start.current !== 'none';

  const cancelStart = () => {
    if (start.current !== 'asking') return;
    turn.current += 1;
    start.current = 'none';
  };

  // What ends after the page was left is nobody's news any more.
  useEffect(
    () => () => {
      turn.current += 1;
    },
    [],
  );

  const wait = (pace: number) => {
    const begin = performance.now();
    setProgress(0);
    const timer = setInterval(() => setProgress(progressAfter(performance.now() - begin, pace)), TICK);
    return () => clearInterval(timer);
  };

  const generate = async <Given extends Answer>(pace: number, work: Work<Given>) => {
    if (isStarting()) return;
    start.current = 'asking';
    turn.current += 1;
    const mine = turn.current;
    const isCurrent = () => mine === turn.current;

    const isAllowed = await mayGenerate(userId);
    if (!isCurrent()) return;
    if (!isAllowed) {
      start.current = 'none';
      showAlert(i18n.t('face_skin_scanner.error_no_credits'), i18n.t('face_skin_scanner.error_no_credits_message'));
      return;
    }

    start.current = 'working';
    work.onStart();
    const endWaiting = wait(pace);
    try {
      const answer = await accepted(work.send().finally(endWaiting));
      setProgress(100);
      work.onDone(answer);
    } catch (error) {
      reportError(error);
      const { title, message } = noticeOf(error) ?? work.failure;
      if (isCurrent() && isTold(error)) work.onFailed();
      else if (isCurrent()) showAlert(i18n.t(title), i18n.t(message), [{ text: 'OK', onPress: work.onFailed }]);
    }
    start.current = 'none';
  };

  return { progress, generate, isStarting, cancelStart };
};
