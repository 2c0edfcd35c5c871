import { useEffect } from 'react';
import { openRoute } from '@/base/routes/navigation';
import { whenNavigationReady } from '@/base/routes/whenNavigationReady';
import { isChatPush } from '@/platform/chat/chatPush';
import { reportError } from '@/platform/errorReports/reportError';
import { declareChannel, onNotificationPressed } from '@/platform/localNotifications/localNotifications';
import { NOTIFICATION_CHANNEL } from './streamedAnswerNotification';

/** Opens the assistant's chat when the user presses a chat notification. */
export const useNotificationHandler = () => {
  useEffect(() => {
    declareChannel(NOTIFICATION_CHANNEL).catch(reportError);
    return onNotificationPressed(({ data }) => {
      if (isChatPush(data)) whenNavigationReady(() => openRoute('chat', { screen: 'details' }));
    });
  }, []);
};
