import { useEffect } from 'react';
import { setPharmacyChatUnread } from '@/entries/pharmacyChatUnread';
import { oneSignal } from '@/platform/onesignal/oneSignal';
import type { PushNotice } from '@/platform/onesignal/types';

const remember = ({ data }: PushNotice) => {
  if (data.type === 'pharmacy_chat') setPharmacyChatUnread(true);
};

/** The partner pharmacy has answered. A press on its push opens the app and nothing further. */
export const usePharmacyChatNotifications = () => {
  useEffect(() => {
    const subscriptions = [oneSignal.onArrival(remember), oneSignal.onPress(remember)];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, []);
};
