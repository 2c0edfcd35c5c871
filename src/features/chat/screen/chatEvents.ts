import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { ChatEntryContext } from '@/base/routes/params';
import type { ChatMessage } from '@/platform/chat/types';
import type { ChatConfig } from '../apps/ChatConfig';
import { STOP_COMMAND } from '../replies/streamedAnswer';
import type { AttachmentSource } from '../sheet/attachments';

/** New at each start of the app. */
const session_id = String(Date.now());

type Chat = { id: ChatConfig['id']; channelUrl: string; userId: string };
type Begin = { message?: ChatMessage; context?: ChatEntryContext };

export const trackChatInitiated = ({ id, channelUrl, userId }: Chat, { message, context }: Begin = {}) =>
  captureAnalyticsEvent('native_chat_initiated', {
    channel_url: channelUrl,
    chat_type: id,
    context: context ?? null,
    message_id: message?.id ?? null,
    message_type: message?.kind ?? null,
    session_id,
    user_id: userId,
  });

export const trackChatMessageReceived = ({ id, userId }: Chat, message: ChatMessage) => {
  captureAnalyticsEvent('native_chat_message_received', {
    channel_url: message.channelUrl,
    chat_type: id,
    message_id: message.id,
    message_type: message.kind,
    session_id,
    user_id: userId,
  });
};

const FILE_EVENTS: Record<AttachmentSource, string> = {
  camera: 'medical_record_analyzer_upload_from_camera',
  gallery: 'medical_record_analyzer_upload_from_gallery',
  file: 'medical_record_analyzer_upload_from_file',
};

export const trackReportSent = ({ file, text }: ChatMessage, source: AttachmentSource) => {
  if (!file) return;
  const properties = { file_type: file.type, file_size_kb: file.size || '', file_name: text || file.name };
  captureAnalyticsEvent(
    FILE_EVENTS[source],
    source === 'file'
      ? { ...properties, file_url: file.plainUrl }
      : { ...properties, image_count: 1, image_url: file.plainUrl },
  );
};

export const trackChatMessageSent = ({ id }: Chat, message: ChatMessage) => {
  captureAnalyticsEvent('native_chat_message_sent', {
    channel_url: message.channelUrl,
    chat_type: id,
    message_id: message.id,
    message_type: 'text',
    session_id,
    user_id: message.senderId ?? null,
  });
  if (id !== 'ehr' || message.text === STOP_COMMAND) return;
  if (message.file) return trackReportSent(message, message.file.type.startsWith('image/') ? 'gallery' : 'file');
  captureAnalyticsEvent('medical_record_analyzer_send_chat_bubble', {
    channel_url: message.channelUrl,
    message_length: message.text.length,
  });
};
