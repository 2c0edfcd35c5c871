import { useEffect, useEffectEvent, useReducer, useState, useSyncExternalStore } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import { storedRecord } from '@/platform/storage/storedRecord';
import type { ChatConfig } from '../apps/ChatConfig';
import type { Conversation } from '../conversation/Conversation';
import { ANSWER_TIMEOUT_MS, initialReplies, type PendingAnswer, repliesReducer } from './replies';

/** The default while nothing is stored. It is too old to count. */
const noWait: PendingAnswer = { isTyping: true, messageId: 0, timestamp: 0 };

/** Follows a conversation, and returns the state of the answer to the last question. */
export const useReplies = (conversation: Conversation, { id, botUserId }: ChatConfig) => {
  const [replies, change] = useReducer(repliesReducer, initialReplies);
  const [hasOpened, setOpened] = useState(false);
  const { url, getState, onChange, listen } = conversation;
  const hasHistory = useSyncExternalStore(onChange, () => getState().hasHistory);
  const stored = storedRecord<PendingAnswer>(`CHAT_TYPING_INDICATOR_${url}`, noWait);
  const canCorrect = id === 'main' || id === 'ehr';
  const { pendingAnswer } = replies;

  const open = useEffectEvent(async () => {
    const known = await stored.read();
    const last = getState().messages.find(({ status }) => status === 'succeeded');
    change({ type: 'opened', last, pendingAnswer: known, botUserId, now: Date.now() });
    setOpened(true);
  });
  useEffect(() => {
    if (hasHistory) open().catch(reportError);
  }, [hasHistory]);

  useEffect(
    () =>
      listen({
        onSent: (message) => change({ type: 'sent', message, botUserId, now: Date.now() }),
        onReceivedAnywhere: (message) => change({ type: 'received', message, botUserId, now: Date.now() }),
        onUpdated: (message) => {
          if (canCorrect) change({ type: 'updated', message, botUserId });
        },
        onRemoved: (message) => change({ type: 'removed', message, botUserId }),
      }),
    [listen],
  );

  const remember = useEffectEvent((next: PendingAnswer | undefined) => (next ? stored.write(next) : stored.remove()));
  useEffect(() => {
    // Not earlier: the record of the last visit would be overwritten before it has been read.
    if (hasOpened) remember(pendingAnswer);
  }, [pendingAnswer, hasOpened]);
  useEffect(() => {
    if (!pendingAnswer) return;
    const timer = setTimeout(
      () => change({ type: 'timedOut' }),
      pendingAnswer.timestamp + ANSWER_TIMEOUT_MS - Date.now(),
    );
    return () => clearTimeout(timer);
  }, [pendingAnswer]);

  return {
    ...replies,
    onAnswerEnd: (messageId: number) => change({ type: 'finished', messageId }),
  };
};
