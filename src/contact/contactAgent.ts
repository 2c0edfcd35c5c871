import type { ChatLinkKind } from '@/base/config';
import { openRoute } from '@/base/routes/navigation';
import { i18n } from '@/base/texts/i18n';
import { trackInAppChat, trackMessengerChat } from '@/events/chatEvents';
import { helpLink } from './helpLink';
import { openExternalLink } from './openExternalLink';

type Contact = { isAiChat: boolean; prompt: string; kind?: ChatLinkKind };

/** Opens the AI assistant's chat, or the shop's team in the messenger. Does nothing if the messenger isn't installed. */
export const contactAgent = ({ isAiChat, prompt, kind }: Contact) => {
  if (isAiChat) {
    trackInAppChat();
    return openRoute('chat', { screen: 'details', params: { message: prompt } });
  }
  trackMessengerChat();
  return openExternalLink(helpLink(i18n.t('texts.need_help_with_app'), kind));
};
