import { useState } from 'react';
import { useAuthSession } from '@/api/session/authSession';

/**
 * Whose page this is, as long as it is open: when a member's session ends, it stays theirs and waits (`isWaiting`) until
 * they or somebody else signs in. A page that is opened meanwhile belongs to `person`, who is there now.
 */
export const usePageOwner = (person: string | undefined) => {
  const { data: session } = useAuthSession();
  const [owner, setOwner] = useState(person);
  const isWaiting = owner !== undefined && owner === session?.expired;
  if (!isWaiting && owner !== person) setOwner(person);
  return { owner, isWaiting };
};
