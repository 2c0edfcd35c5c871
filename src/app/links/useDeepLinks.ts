import type { InitialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import { deepLinkService } from './deepLinkService';
import { followLink } from './followLink';
import { stateOfLink } from './stateOfLink';

/**
 * What the navigation container starts with; undefined until it is known which link opened the app. The container's own
 * link handling does something else in a browser, so both hosts do without it.
 */
export const useDeepLinks = () => {
  const [start, setStart] = useState<{ initialState?: InitialState }>();

  useEffect(() => {
    deepLinkService.getInitialURL().then(
      (url) => setStart({ initialState: url ? stateOfLink(url) : undefined }),
      (error) => {
        reportError(error);
        setStart({});
      },
    );
    return deepLinkService.subscribe(followLink);
  }, []);

  return start;
};
