import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { isRecent } from '../time/isRecent';
import { capturePostHogScreen } from './capturePostHogScreen';
import type { EventProperties } from './withLinkTags';

const MIN_INTERVAL_MS = 1000;

/** Sends a screen event when the screen comes into focus or its properties change, at most once a second. */
export const useScreenEvent = (screenName: string, properties?: EventProperties) => {
  const lastSent = useRef(0);
  useFocusEffect(() => {
    const now = Date.now();
    if (isRecent(lastSent.current, MIN_INTERVAL_MS, now)) return;
    lastSent.current = now;
    capturePostHogScreen(screenName, properties);
  });
};
