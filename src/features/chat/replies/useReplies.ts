import { useEffect, useEffectEvent, useReducer, useState, useSyncExternalStore } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import { storedRecord } from '@/platform/storage/storedRecord';
import type { ChatConfig } from '../apps/ChatConfig';
import type { Conversation } from '../conversation/Conversation';
import { ANSWER_TIMEOUT_MS, initialReplies, type PendingAnswer, repliesReducer } from './replies';

/** What stands for no record: it is too old to count. */
const noWait: PendingAnswer = { isTyping: true, messageId: 0, timestamp: 0 };

/** Follows a conversation, and tells where the answer to the last question stands. */
export const useReplies = (conversation: Conversation, { id, botUserId }: ChatConfig) => {
  const [replies, change] = useReducer(repliesReducer, initialReplies);
  const [hasOpened, setOpened] = useState(false);
  const { url, getState, onChange, listen } = conversation;
  const hasHistory = useSyncExternalStore(onChange, () => getState().hasHistory);
  const stored = storedRecord<PendingAnswer>(`CHAT_TYPING_INDICATOR_${url}`, noWait);
  const canCorrect = id === 'main' || id === 'ehr';
  const { wait } = replies;

  const open = useEffectEvent(async () => {
    const known = await stored.read();
    const last = getState().messages.find(({ status }) => status === 'succeeded');
    change({ type: 'opened', last, wait: known, botUserId, now: Date.now() });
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
          if (canCorrect) change({ type: 'updated', message });
        },
        onRemoved: (message) => change({ type: 'removed', message, botUserId }),
      }),
    [listen],
  );

  const remember = useEffectEvent((next: PendingAnswer | undefined) => (next ? stored.write(next) : stored.remove()));
  useEffect(() => {
    // The record of an earlier visit is read before it is written over.
    if (hasOpened) remember(wait);
  }, [wait, hasOpened]);
  useEffect(() => {
    if (!wait) return;
    const timer = setTimeout(() => change({ type: 'late' }), wait.timestamp + ANSWER_TIMEOUT_MS - Date.now());
    return () => clearTimeout(timer);
  }, [wait]);

  return {
    ...replies,
    onAnswerEnd: (messageId: number) => change({ type: 'finished', messageId }),
  };
};
