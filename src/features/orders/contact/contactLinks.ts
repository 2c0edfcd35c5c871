import { getChatLink, LINE_WEB_LINK_HOST } from '@/base/config';
import { i18n } from '@/base/texts/i18n';
import { openExternalLink } from '@/contact/openExternalLink';
import { trackMessengerChat } from '@/events/chatEvents';

/** What a message to the shop or to a provider is about. */
export type ContactSubject = { slug: string; phoneNumber: string; reservationStatus?: string };

const SHOP_TEXTS = {
  not_exists: 'texts.reservation_make_appointment',
  pending: 'texts.reservation_follow_appointment',
  confirmed: 'texts.reservation_contact_appointment',
  expired: 'texts.reservation_expired_appointment',
  cancelled: 'texts.reservation_cancelled_appointment',
} as const;

const messageOf = ({ slug, phoneNumber, reservationStatus: status }: ContactSubject) => {
  const id = [slug, phoneNumber].filter(Boolean).join('/');
  const key = status ? (SHOP_TEXTS[status as keyof typeof SHOP_TEXTS] ?? 'texts.reservation_request_order') : undefined;
  return encodeURIComponent(`${i18n.t(key ?? 'texts.ask_about_order', { id })}\n\nSent via Android`);
};

/** Opens a chat with the shop's agents about an order. */
export const openAgentChat = (matter: ContactSubject) => {
  trackMessengerChat();
  return openExternalLink(`${getChatLink()}${messageOf(matter)}`);
};

/** Opens a chat with a provider's own messenger account. */
export const openProviderChat = (account: string, matter: ContactSubject) => {
  trackMessengerChat();
  const id = account.includes('@') ? account : `@${account}`;
  // All appointments that are over have the same message for the provider.
  const isOver = ['expired', 'cancelled', ''].includes(matter.reservationStatus ?? '');
  const message = messageOf(isOver ? { ...matter, reservationStatus: 'redeemed' } : matter);
  return openExternalLink(`https://${LINE_WEB_LINK_HOST}/R/oaMessage/${encodeURIComponent(id)}/?${message}`);
};
