import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { TabsThParams } from '@/base/routes/params';
import { openLinkedPage } from './openLinkedPage';

/** Opens the web page from a link that led to the home, once. */
export const useUrlBrowser = (url: string) => {
  const navigation = useNavigation<NavigationProp<TabsThParams, 'tab_home'>>();
  useEffect(() => {
    if (!url) return;
    navigation.setParams({ url: undefined });
    setTimeout(() => openLinkedPage(url));
  }, [url, navigation]);
};
