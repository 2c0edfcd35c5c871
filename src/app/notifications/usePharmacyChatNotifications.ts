import { useEffect } from 'react';
import { setPharmacyChatUnread } from '@/entries/pharmacyChatUnread';
import { oneSignal } from '@/platform/onesignal/oneSignal';
import type { PushNotification } from '@/platform/onesignal/types';

const remember = ({ data }: PushNotification) => {
  if (data.type === 'pharmacy_chat') setPharmacyChatUnread(true);
};

/** Marks the pharmacy chat as unread when a push says that the pharmacy has answered. Pressing that push only opens the app. */
export const usePharmacyChatNotifications = () => {
  useEffect(() => {
    const subscriptions = [oneSignal.onArrival(remember), oneSignal.onPress(remember)];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, []);
};
