import { useState } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import { useConversation, useConversationState } from '../conversation/Conversation';

/** Reads on into the past as a list is scrolled there; a page that didn't come can be asked for again. */
export const useOlderMessages = () => {
  const { fetchOlder } = useConversation();
  const { messages, hasOlder } = useConversationState();
  const [state, setState] = useState<'fine' | 'failed' | 'retrying'>('fine');

  const read = async () => {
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
    return read();
  };

  // The newest page comes by itself once there is a line again, and may be all there is.
  const isMissing = hasOlder && (messages.length === 0 || state !== 'fine');
  return { read, isRefetching: state === 'retrying', onRetryNext: isMissing ? retry : undefined };
};
