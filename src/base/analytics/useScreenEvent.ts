import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { isRecent } from '../time/isRecent';
import { capturePostHogScreen } from './capturePostHogScreen';
import type { EventProperties } from './withLinkTags';

const MIN_INTERVAL_MS = 1000;

/** Tells of the screen each time it comes into focus, or shows something else, but at most once a second. */
export const useScreenEvent = (screenName: string, properties?: EventProperties) => {
  const lastSent = useRef(0);
  useFocusEffect(() => {
    const now = Date.now();
    if (isRecent(lastSent.current, MIN_INTERVAL_MS, now)) return;
    lastSent.current = now;
    capturePostHogScreen(screenName, properties);
  });
};
