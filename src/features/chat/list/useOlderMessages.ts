import { useState } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import { useConversation, useConversationState } from '../conversation/Conversation';

/** Loads older messages as the list is scrolled to them. A page that failed can be retried. */
export const useOlderMessages = () => {
  const { fetchOlder } = useConversation();
  const { messages, hasOlder } = useConversationState();
  const [state, setState] = useState<'fine' | 'failed' | 'retrying'>('fine');

  const load = async () => {
    try {
      await fetchOlder();
      setState('fine');
    } catch (error) {
      setState('failed');
      reportError(error);
    }
  };
  const retry = () => {
    setState('retrying');
    return load();
  };

  // `hasOlder` may become false by itself: the newest page, reloaded once the phone is online, can be the whole history.
  const isMissing = hasOlder && (messages.length === 0 || state !== 'fine');
  return { load, isRefetching: state === 'retrying', onRetryNext: isMissing ? retry : undefined };
};
