import { useEffect, useEffectEvent, useReducer, useState, useSyncExternalStore } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import { storedRecord } from '@/platform/storage/storedRecord';
import type { ChatConfig } from '../apps/ChatConfig';
import type { Conversation } from '../conversation/Conversation';
import { follow, noReplies, PATIENCE, type Wait } from './replies';

/** What stands for no record: it is too old to count. */
const noWait: Wait = { isTyping: true, messageId: 0, timestamp: 0 };

/** Follows a conversation, and tells where the answer to the last question stands. */
export const useReplies = (conversation: Conversation, { id, botUserId }: ChatConfig) => {
  const [replies, change] = useReducer(follow, noReplies);
  const [hasOpened, setOpened] = useState(false);
  const { url, read, onChange, listen } = conversation;
  const hasHistory = useSyncExternalStore(onChange, () => read().hasHistory);
  const stored = storedRecord<Wait>(`CHAT_TYPING_INDICATOR_${url}`, noWait);
  const canCorrect = id === 'main' || id === 'ehr';
  const { wait } = replies;

  const open = useEffectEvent(async () => {
    const known = await stored.read();
    const last = read().messages.find(({ status }) => status === 'succeeded');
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
        onHeard: (message) => change({ type: 'received', message, botUserId, now: Date.now() }),
        onUpdated: (message) => {
          if (canCorrect) change({ type: 'updated', message });
        },
        onRemoved: (message) => change({ type: 'removed', message, botUserId }),
      }),
    [listen],
  );

  const remember = useEffectEvent((next: Wait | undefined) => (next ? stored.write(next) : stored.remove()));
  useEffect(() => {
    // The record of an earlier visit is read before it is written over.
    if (hasOpened) remember(wait);
  }, [wait, hasOpened]);
  useEffect(() => {
    if (!wait) return;
    const timer = setTimeout(() => change({ type: 'late' }), wait.timestamp + PATIENCE - Date.now());
    return () => clearTimeout(timer);
  }, [wait]);

  return {
    ...replies,
    onAnswerEnd: (messageId: number) => change({ type: 'finished', messageId }),
  };
};
