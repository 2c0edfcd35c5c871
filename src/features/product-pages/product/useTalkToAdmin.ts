import type { ProductResponse } from '@/api/packages/fetchProduct';
import { useAppContext } from '@/base/flags';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { formatNumber } from '@/catalogue/createNumberFormatter';
import { useCurrencyLabel } from '@/catalogue/useCurrencyLabel';
import { helpLink } from '@/contact/helpLink';
import { openExternalLink } from '@/contact/openExternalLink';
import { haptics } from '@/elements/haptics';
import { captureLineChatCheckout, trackInAppChat, trackMessengerChat } from '@/events/chatEvents';

type Product = ProductResponse['data'];

/**
 * Two ways to ask about a package. `askAssistant` opens the chat in the app. `talkToAdmin` does the same, but opens the messenger
 * for surgeries, or if the assistant is switched off. Analytics tell them apart by the package's id, which only the first one adds.
 */
export const useTalkToAdmin = ({ id, attributes }: Product) => {
  const { i18n } = useI18n();
  const { ai_chat_enabled: isAiChat } = useAppContext();
  const { title, brand_name: brand, category, full_url, price: prices, call_to_actions } = attributes;
  const price = prices.cash_price_with_rebate || prices.price_with_rebate || prices.price || 0;
  const priceText = useCurrencyLabel(formatNumber(price));
  const kind = call_to_actions.primary.chat || call_to_actions.secondary.chat;
  const isVuDuzaChat = kind === 'vuduza_chat';

  const openChat = (about: { id?: string } = {}) =>
    openRoute('chat', {
      screen: 'details',
      params: {
        message: i18n.t('prompts.ask_for_product', { name: title, price: price ? ` (${priceText})` : '', brand }),
        context: { type: 'product', data: { ...about, name: title, price: price || null } },
      },
    });

  const askAssistant = () => openChat({ id });

  const talkToAdmin = () => {
    haptics.softTap();
    if (isAiChat) trackInAppChat();
    else trackMessengerChat();
    captureLineChatCheckout({ id, name: title, brand, category, price, url: full_url });
    if (isAiChat && !isVuDuzaChat) return openChat();
    const priceLine = price && !isVuDuzaChat ? [i18n.t('linking.price', { value: priceText })] : [];
    const addressLine = full_url ? [`Url: ${full_url}`] : [];
    const message = [title, ...priceLine, ...addressLine].join('\n');
    openExternalLink(helpLink(message, isVuDuzaChat ? 'vuduza_chat' : undefined));
  };

  return { askAssistant, talkToAdmin };
};
