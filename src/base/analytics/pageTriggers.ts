import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { enterPage, setTrigger } from './pageTrigger';

/** Each time the screen comes into focus. */
export const useOneSignalPageTrigger = (page: string) => {
  useFocusEffect(() => enterPage(page));
};

/**
 * Once the screen is there. A page with a value, such as the product it shows, waits until the value is known: until
 * then it is null or empty.
 */
export const useOneSignalPageValueTrigger = (page: string, value?: string | null) => {
  useEffect(() => {
    if (!page || value === null || value === '') return;
    enterPage(page);
    if (value) setTrigger(page, value);
  }, [page, value]);
};

export const useMiniAppPageTrigger = (appKey: string, subKey = '') => {
  useEffect(() => {
    if (appKey) enterPage(['miniapp', appKey, subKey].filter(Boolean).join('_'));
  }, [appKey, subKey]);
};
