import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';
import { PageAway } from './PageAway';

/** Whether the page that this belongs to is in front; always, for what stands outside of the pages. */
export const useIsPageInFront = () => {
  const page = useContext(NavigationContext);
  const isAway = useContext(PageAway);
  const subscribe = (tell: () => void) => {
    const stops = [page?.addListener('focus', tell), page?.addListener('blur', tell)];
    return () => {
      for (const stop of stops) stop?.();
    };
  };
  return useSyncExternalStore(subscribe, () => page?.isFocused() ?? true) && !isAway;
};
