import { useEffect } from 'react';
import { open } from '@/base/routes/moves';
import { whenReady } from '@/base/routes/whenReady';
import { reportError } from '@/platform/errorReports/reportError';
import { declareChannel, onNoticePressed } from '@/platform/localNotices/localNotices';
import { CHANNEL, isAboutChat } from './streamedAnswerNotice';

/** A pressed chat notice opens the assistant's chat, whatever screen is open. */
export const useNotificationHandler = () => {
  useEffect(() => {
    declareChannel(CHANNEL).catch(reportError);
    return onNoticePressed(({ data }) => {
      if (isAboutChat(data)) whenReady(() => open('chat', { screen: 'details' }));
    });
  }, []);
};
