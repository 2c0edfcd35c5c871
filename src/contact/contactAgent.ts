import type { ChatLinkKind } from '@/base/config';
import { open } from '@/base/routes/moves';
import { i18n } from '@/base/texts/i18n';
import { tellMessengerChat, tellOwnChat } from '@/events/chatEvents';
import { helpLink } from './helpLink';
import { openOutside } from './openOutside';

type Contact = { isAiChat: boolean; prompt: string; kind?: ChatLinkKind };

/** Help from the AI assistant, or from a person in the messenger. A phone without the messenger stays silent. */
export const contactAgent = ({ isAiChat, prompt, kind }: Contact) => {
  if (isAiChat) {
    tellOwnChat();
    return open('chat', { screen: 'details', params: { message: prompt } });
  }
  tellMessengerChat();
  return openOutside(helpLink(i18n.t('texts.need_help_with_app'), kind));
};
