import { getChatLink, LINE_WEB_LINK_HOST } from '@/base/config';
import { i18n } from '@/base/texts/i18n';
import { openExternalLink } from '@/contact/openExternalLink';
import { trackMessengerChat } from '@/events/chatEvents';

/** The order that a message to the shop or to a provider is about. */
export type ContactSubject = { slug: string; phoneNumber: string; reservationStatus?: string };

const TEXTS_BY_STATUS = {
  not_exists: 'texts.reservation_make_appointment',
  pending: 'texts.reservation_follow_appointment',
  confirmed: 'texts.reservation_contact_appointment',
  expired: 'texts.reservation_expired_appointment',
  cancelled: 'texts.reservation_cancelled_appointment',
} as const;

const messageOf = ({ slug, phoneNumber, reservationStatus: status }: ContactSubject) => {
  const id = [slug, phoneNumber].filter(Boolean).join('/');
  const key = status
    ? (TEXTS_BY_STATUS[status as keyof typeof TEXTS_BY_STATUS] ?? 'texts.reservation_request_order')
    : undefined;
  return encodeURIComponent(`${i18n.t(key ?? 'texts.ask_about_order', { id })}\n\nSent via Android`);
};

/** Opens a chat with the shop's agents about an order. */
export const openAgentChat = (subject: ContactSubject) => {
  trackMessengerChat();
  return openExternalLink(`${getChatLink()}${messageOf(subject)}`);
};

/** Opens a chat with a provider's own messenger account. */
export const openProviderChat = (account: string, subject: ContactSubject) => {
  trackMessengerChat();
  const id = account.includes('@') ? account : `@${account}`;
  // Without an appointment, or if it is over, the provider is asked for one. That is the text for every status not listed above,
  // such as "redeemed".
  const needsNewAppointment = ['expired', 'cancelled', ''].includes(subject.reservationStatus ?? '');
  const message = messageOf(needsNewAppointment ? { ...subject, reservationStatus: 'redeemed' } : subject);
  return openExternalLink(`https://${LINE_WEB_LINK_HOST}/R/oaMessage/${encodeURIComponent(id)}/?${message}`);
};
