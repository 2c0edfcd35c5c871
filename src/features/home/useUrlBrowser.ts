import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import { openInAppBrowser } from '@/platform/inAppBrowser/openInAppBrowser';
import { inAppAddress } from './inAppAddress';

/** Opens, once, the web address with which a link led to the home. */
export const useUrlBrowser = (url: string) => {
  const navigation = useNavigation();
  useEffect(() => {
    if (!url) return;
    navigation.setParams({ url: undefined } as never);
    const address = inAppAddress(url);
    if (address) setTimeout(() => openInAppBrowser(address).catch(reportError));
  }, [url, navigation]);
};
