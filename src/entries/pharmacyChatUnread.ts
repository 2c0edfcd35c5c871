import { onForgotten } from '@/api/session/forgetUser';
import { storedCount } from './storedCount';

const unread = storedCount('PHARMACY_CHAT_UNREAD');

export const setPharmacyChatUnread = (hasUnread: boolean) => unread.write(hasUnread ? 1 : 0);

// The pharmacist talks to a member.
onForgotten(({ isAwaited }) => {
  if (!isAwaited) setPharmacyChatUnread(false);
});

/** Nothing asks for it yet. */
export const usePharmacyChatBadge = () => ({ hasUnread: unread.useCount() > 0, setUnread: setPharmacyChatUnread });
