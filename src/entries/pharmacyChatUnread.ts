import { onMemberLeft } from '@/api/session/sessionLifecycle';
import { storedCount } from './storedCount';

const unread = storedCount('PHARMACY_CHAT_UNREAD');

export const setPharmacyChatUnread = (hasUnread: boolean) => unread.write(hasUnread ? 1 : 0);

// The chat with the pharmacist belongs to the member, not to the phone.
onMemberLeft(() => setPharmacyChatUnread(false));

/** Not used yet. */
export const usePharmacyChatBadge = () => ({ hasUnread: unread.useCount() > 0, setUnread: setPharmacyChatUnread });
