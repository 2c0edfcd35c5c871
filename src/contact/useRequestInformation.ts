import { useI18n } from '@/base/texts/useI18n';
import { trackMessengerChat } from '@/events/chatEvents';
import { helpLink } from './helpLink';
import { linking } from './linking';

/** Opens the shop's messenger chat with a request for information. */
export const useRequestInformation = () => {
  const { i18n } = useI18n();
  return {
    onPress: () => {
      trackMessengerChat();
      return linking(helpLink(i18n.t('texts.request_information')), 'no_app');
    },
  };
};
