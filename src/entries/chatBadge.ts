import { storedCount } from './storedCount';

const unread = storedCount('CHAT_BADGE_COUNT');

export const incrementBadge = () => unread.write(unread.read() + 1);
export const clearBadge = () => unread.write(0);

/** The number of unread answers from the AI assistant. They belong to the phone, no matter who is signed in. */
export const useChatBadge = unread.useCount;
