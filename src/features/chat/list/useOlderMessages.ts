import { useState } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import { useConversation } from '../conversation/Conversation';

/** Reads on into the past as a list is scrolled there; a page that didn't come can be asked for again. */
export const useOlderMessages = () => {
  const { readOlder } = useConversation();
  const [state, setState] = useState<'fine' | 'failed' | 'retrying'>('fine');

  const read = async () => {
    try {
      await readOlder();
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

  return { read, retry, isRefetching: state === 'retrying', onRetryNext: state === 'fine' ? undefined : retry };
};
