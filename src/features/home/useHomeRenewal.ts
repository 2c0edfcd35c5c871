import { useFocusEffect } from '@react-navigation/native';
import { renewHome } from '@/api/home/useHome';
import { onAppStateChange } from '@/platform/appState/appState';
import { reportError } from '@/platform/errorReports/reportError';

const renew = () => {
  // What is there stays; the next look at the home asks again.
  renewHome().catch(reportError);
};

/** Apps stay open for days: whoever comes back to the home sees today's. */
export const useHomeRenewal = () =>
  useFocusEffect(() => {
    renew();
    return onAppStateChange((state) => {
      if (state === 'active') renew();
    });
  });
