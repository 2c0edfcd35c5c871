import { type ChatLinkKind, getChatLink } from '@/base/config';

/** A link to the shop's messenger chat, with the message filled in. */
export const helpLink = (message: string, kind?: ChatLinkKind) =>
  `${getChatLink(kind) ?? ''}${encodeURIComponent(`${message}\n\nSent via Android`)}`;
