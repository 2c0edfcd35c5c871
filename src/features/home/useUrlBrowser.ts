import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { openLinkedPage } from './openLinkedPage';

/** Opens, once, the web address with which a link started the app. */
export const useUrlBrowser = (url: string) => {
  const navigation = useNavigation();
  useEffect(() => {
    if (!url) return;
    navigation.setParams({ url: undefined } as never);
    setTimeout(() => openLinkedPage(url));
  }, [url, navigation]);
};
