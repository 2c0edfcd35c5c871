import { useEffect, useEffectEvent, useRef } from 'react';
import { getDeviceSession } from '@/api/session/deviceSession';
import { usePageOwner } from '@/entries/members/usePageOwner';
import { useHealthUser } from '@/health/healthUser';

/** A member's reading doesn't stay for whoever uses the phone after them; a guest who signs in keeps theirs. */
export const useLeaveWithReader = (leave: () => void) => {
  const { owner: userId } = usePageOwner(useHealthUser());
  const reader = useRef<string>(undefined);
  const go = useEffectEvent(leave);
  useEffect(() => {
    if (!userId) return;
    const before = reader.current;
    reader.current = userId;
    if (before && before !== userId && before !== getDeviceSession().id) go();
  }, [userId]);
};
