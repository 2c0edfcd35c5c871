import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { addOneSignalTrigger, trackPage } from './trackPage';

/** Tracks the page each time the screen comes into focus. */
export const useOneSignalPageTrigger = (page: string) => {
  useFocusEffect(() => trackPage(page));
};

/**
 * Tracks the page when it opens, and when its value changes. Pass `null` or '' while the value, such as the product's name, is
 * loading. A value that disappears for a while, as at a sign-out, isn't tracked again: another page may be in front by then.
 */
export const useOneSignalPageValueTrigger = (page: string, value?: string | null) => {
  const tracked = useRef<string>(undefined);
  useEffect(() => {
    if (!page || value === null || value === '') return;
    const place = `${page} ${value}`;
    if (tracked.current === place) return;
    tracked.current = place;
    trackPage(page);
    if (value) addOneSignalTrigger(page, value);
  }, [page, value]);
};

export const useMiniAppPageTrigger = (appKey: string, subKey = '') => {
  useEffect(() => {
    if (appKey) trackPage(['miniapp', appKey, subKey].filter(Boolean).join('_'));
  }, [appKey, subKey]);
};
