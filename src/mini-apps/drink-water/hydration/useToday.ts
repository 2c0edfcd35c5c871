import { useEffect, useState } from 'react';
import { onAppStateChange } from '@/platform/appState/appState';
import { formatDate, untilNextDay } from './days';

/** The key of the day that it is. People leave the app open overnight, and reminders bring it back in the morning. */
export const useToday = () => {
  const [today, setToday] = useState(() => formatDate());
  useEffect(() => {
    const look = () => setToday(formatDate());
    const midnight = setTimeout(look, untilNextDay());
    const stop = onAppStateChange(look);
    return () => {
      clearTimeout(midnight);
      stop();
    };
  }, [today]);
  return today;
};
