import { useEffect, useRef } from 'react';
import { capturePostHogScreen } from '@/base/analytics/capturePostHogScreen';
import type { EventProperties } from '@/base/analytics/withLinkTags';

/** Tells once what a page shows, as soon as that is known. */
export const useShownEvent = (screenName: string, properties: EventProperties | undefined) => {
  const isTold = useRef(false);
  useEffect(() => {
    if (isTold.current || !properties) return;
    isTold.current = true;
    capturePostHogScreen(screenName, properties);
  }, [screenName, properties]);
};
