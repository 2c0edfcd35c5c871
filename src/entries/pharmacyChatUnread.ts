import { onUserChange } from '@/api/session/sessionLifecycle';
import { storedCount } from './storedCount';

const unread = storedCount('PHARMACY_CHAT_UNREAD');

export const setPharmacyChatUnread = (hasUnread: boolean) => unread.write(hasUnread ? 1 : 0);

// The pharmacist talks to a member.
onUserChange(({ isDataKept }) => {
  if (!isDataKept) setPharmacyChatUnread(false);
});

/** Nothing asks for it yet. */
export const usePharmacyChatBadge = () => ({ hasUnread: unread.useCount() > 0, setUnread: setPharmacyChatUnread });
