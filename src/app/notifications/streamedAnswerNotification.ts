import { parseChatPush } from '@/platform/chat/chatPush';
import type { FirebaseMessage } from '@/platform/firebase/types';
import type { LocalNotification } from '@/platform/localNotifications/types';

export const NOTIFICATION_CHANNEL = { id: 'default', name: 'Default Channel' };

/**
 * The notification for a push from the chat service. Only answers that the assistant streams get one; people's messages and short
 * answers don't.
 */
export const streamedAnswerNotification = ({
  data = {},
  notification,
}: FirebaseMessage): LocalNotification | undefined => {
  const { messageId, content, body } = parseChatPush(data);
  if (!content.streaming_url || typeof body !== 'string' || !body) return undefined;
  return { id: messageId, title: notification?.title, body, data, channelId: NOTIFICATION_CHANNEL.id };
};
