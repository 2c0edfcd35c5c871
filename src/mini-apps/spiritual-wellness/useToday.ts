import { isToday } from 'date-fns/isToday';
import { startOfToday } from 'date-fns/startOfToday';
import { useEffect, useState } from 'react';
import { onAppStateChange } from '@/platform/appState/appState';

/** The date by the phone's calendar. Who left a page open overnight comes back to a new day. */
export const useToday = () => {
  const [today, setToday] = useState(startOfToday);
  useEffect(() => onAppStateChange(() => setToday((known) => (isToday(known) ? known : startOfToday()))), []);
  return today;
};
