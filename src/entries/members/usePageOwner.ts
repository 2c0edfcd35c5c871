import { useState } from 'react';
import { useAuthSession } from '@/api/session/authSession';

/**
 * The user whose state a page holds. When a member's session expires, the page stays theirs and waits (`isWaiting`) until
 * somebody signs in. A page that is opened meanwhile belongs to the current user, `userId`.
 */
export const usePageOwner = (userId: string | undefined) => {
  const { data: session } = useAuthSession();
  const [owner, setOwner] = useState(userId);
  const isWaiting = owner !== undefined && owner === session?.expired;
  if (!isWaiting && owner !== userId) setOwner(userId);
  return { owner, isWaiting };
};
