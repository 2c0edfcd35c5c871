import { storedCount } from './storedCount';

const unread = storedCount('CHAT_BADGE_COUNT');

export const incrementBadge = () => unread.write(unread.read() + 1);
export const clearBadge = () => unread.write(0);

/** How many answers of the AI assistant wait to be read. It talks to the phone, whoever is signed in. */
export const useChatBadge = unread.useCount;
