import { storedCount } from './storedCount';

const unread = storedCount('PHARMACY_CHAT_UNREAD');

export const setPharmacyChatUnread = (hasUnread: boolean) => unread.write(hasUnread ? 1 : 0);

export const usePharmacyChatBadge = () => ({ hasUnread: unread.useCount() > 0, setUnread: setPharmacyChatUnread });
