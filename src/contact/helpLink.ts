import { type ChatLinkKind, getChatLink } from '@/base/config';

/** A link into the shop's messenger chat with the message written already. */
export const helpLink = (message: string, kind?: ChatLinkKind) =>
  `${getChatLink(kind) ?? ''}${encodeURIComponent(`${message}\n\nSent via Android`)}`;
