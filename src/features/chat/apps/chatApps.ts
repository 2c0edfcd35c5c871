import { SENDBIRD_APP_ID, SENDBIRD_APP_ID_EHR } from '@/base/config';
import { mapSpecialists, specialists } from '@/base/specialists';
import { buildConfig } from '@/platform/buildConfig/buildConfig';
import type { ChatAppId, ChatConfig } from './ChatConfig';

/** The settings that the specialists and the chat about a report share. */
const withDoctor = (
  id: ChatAppId,
  own: Pick<ChatConfig, 'nameKey' | 'descriptionKey' | 'appId' | 'botUserId'>,
): ChatConfig => ({
  id,
  storageKey: `sendbird_channel_${id}_key`,
  channelNamePrefix: id,
  assistant: 'doctor',
  ...own,
});

export const CHAT_APPS: Record<ChatAppId, ChatConfig> = {
  main: {
    id: 'main',
    nameKey: 'texts.chat_with_ruvo',
    appId: SENDBIRD_APP_ID,
    storageKey: 'sendbird_channel_key',
    botUserId: 'qiscus_support',
    channelNamePrefix: 'sendbirdChannelUrl_RN',
    assistant: 'ruvo',
  },
  ...mapSpecialists((id) =>
    withDoctor(id, {
      nameKey: `texts.ruvo_ai_${id}`,
      descriptionKey: `texts.ruvo_ai_${id}_description`,
      appId: buildConfig[specialists[id].setting] ?? '',
      botUserId: specialists[id].botUserId,
    }),
  ),
  ehr: withDoctor('ehr', {
    nameKey: 'texts.ehr_chat',
    descriptionKey: 'texts.ehr_chat_description',
    appId: SENDBIRD_APP_ID_EHR,
    botUserId: 'qiscus-period-tracker-chat',
  }),
};
