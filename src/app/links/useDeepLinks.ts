import type { InitialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import { deepLinkService } from './deepLinkService';
import { followLink } from './followLink';
import { stateOfLink } from './stateOfLink';

/**
 * The initial state for the navigation container. `undefined` until the launch link is known. The container's own `linking` isn't
 * used, as it works differently in a browser.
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
