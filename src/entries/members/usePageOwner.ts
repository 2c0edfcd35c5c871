import { useState } from 'react';
import { useAuthSession } from '@/api/session/authSession';

/**
 * The user whose state a page holds. When a member's session expires, the page stays theirs and waits (`isWaiting`) until
 * somebody signs in. A page that is opened meanwhile belongs to the current user, `person`.
 */
export const usePageOwner = (person: string | undefined) => {
  const { data: session } = useAuthSession();
  const [owner, setOwner] = useState(person);
  const isWaiting = owner !== undefined && owner === session?.expired;
  if (!isWaiting && owner !== person) setOwner(person);
  return { owner, isWaiting };
};
