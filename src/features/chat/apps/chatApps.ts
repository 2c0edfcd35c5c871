import {
  SENDBIRD_APP_ID,
  SENDBIRD_APP_ID_EHR,
  SENDBIRD_APP_ID_FEMALE_SEXUAL_HEALTH,
  SENDBIRD_APP_ID_GENERAL_HEALTH,
  SENDBIRD_APP_ID_MENTAL_WELLNESS,
  SENDBIRD_APP_ID_NUTRITION_WEIGHT,
  SENDBIRD_APP_ID_PEDIATRICS,
  SENDBIRD_APP_ID_SKIN_HEALTH,
} from '@/base/config';
import type { ChatAppId, ChatConfig } from './ChatConfig';

type Own = Pick<ChatConfig, 'nameKey' | 'descriptionKey' | 'appId' | 'botUserId'> & { storageKey?: string };

const specialist = (id: ChatAppId, own: Own): ChatConfig => ({
  id,
  storageKey: `sendbird_channel_${id}_key`,
  channelNamePrefix: id,
  hasCart: false,
  hasInfo: true,
  assistant: 'doctor',
  ...own,
});

export const chatApps: Record<ChatAppId, ChatConfig> = {
  main: {
    id: 'main',
    nameKey: 'texts.chat_with_ruvo',
    appId: SENDBIRD_APP_ID,
    storageKey: 'sendbird_channel_key',
    botUserId: 'qiscus_support',
    channelNamePrefix: 'sendbirdChannelUrl_RN',
    hasCart: true,
    hasInfo: false,
    assistant: 'ruvo',
  },
  general_health: specialist('general_health', {
    nameKey: 'texts.ruvo_ai_general_health',
    descriptionKey: 'texts.ruvo_ai_general_health_description',
    appId: SENDBIRD_APP_ID_GENERAL_HEALTH,
    botUserId: 'qiscus_user_general_health',
  }),
  female_sexual_health: specialist('female_sexual_health', {
    nameKey: 'texts.ruvo_ai_female_sexual_health',
    descriptionKey: 'texts.ruvo_ai_female_sexual_health_description',
    appId: SENDBIRD_APP_ID_FEMALE_SEXUAL_HEALTH,
    botUserId: 'qiscus_user_female_sexual_health',
  }),
  skin_health: specialist('skin_health', {
    nameKey: 'texts.ruvo_ai_skin_health',
    descriptionKey: 'texts.ruvo_ai_skin_health_description',
    appId: SENDBIRD_APP_ID_SKIN_HEALTH,
    botUserId: 'qiscus_user_skin_health',
  }),
  mental_wellness: specialist('mental_wellness', {
    nameKey: 'texts.ruvo_ai_mental_wellness',
    descriptionKey: 'texts.ruvo_ai_mental_wellness_description',
    appId: SENDBIRD_APP_ID_MENTAL_WELLNESS,
    botUserId: 'qiscus_user_mental_wellness',
  }),
  pediatrics: specialist('pediatrics', {
    nameKey: 'texts.ruvo_ai_pediatrics',
    descriptionKey: 'texts.ruvo_ai_pediatrics_description',
    appId: SENDBIRD_APP_ID_PEDIATRICS,
    botUserId: 'qiscus_user_pediatrics',
  }),
  nutrition_weight: specialist('nutrition_weight', {
    nameKey: 'texts.ruvo_ai_nutrition_weight',
    descriptionKey: 'texts.ruvo_ai_nutrition_weight_description',
    appId: SENDBIRD_APP_ID_NUTRITION_WEIGHT,
    botUserId: 'qiscus_user_nutrition_weight_management',
  }),
  ehr: specialist('ehr', {
    nameKey: 'texts.ehr_chat',
    descriptionKey: 'texts.ehr_chat_description',
    appId: SENDBIRD_APP_ID_EHR,
    botUserId: 'qiscus-period-tracker-chat',
  }),
};
