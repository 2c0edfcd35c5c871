import { getActionFromState } from '@react-navigation/native';
import { focusManager } from '@tanstack/react-query';
import { SHOP_DOMAIN } from '@/base/config';
import { linkingConfig } from '@/base/routes/linkingConfig';
import { navigationRef } from '@/base/routes/navigation';
import { whenNavigationReady } from '@/base/routes/whenNavigationReady';
import { openLinkedPage } from '@/features/home/openLinkedPage';
import { stateOfLink, webPageIn } from './stateOfLink';

/** OneLinks, which AppsFlyer reports separately, and shop URLs for which the server knows no page. */
const isForOthers = (url: string) => url.includes('onelink') || Boolean(SHOP_DOMAIN && url.includes(SHOP_DOMAIN));

/**
 * React Navigation would return to an open page with the same route, and close all pages above it with the user's input. That is
 * only wanted for the tabs, and for a payment that comes back with its `status`.
 */
const openOver = (page: { name: string; params?: object }) => {
  const { params }: { params?: { status?: string } } = page.params ?? {};
  if (page.name === 'tabs' || params?.status) return page;
  return { ...page, pop: false, params: { ...page.params, pop: false } };
};

/** Opens the page of a link that arrives while the app runs. Other websites open in the in-app browser, over the current page. */
export const followLink = (url: string) => {
  const state = isForOthers(url) ? undefined : stateOfLink(url);
  const webPage = webPageIn(state);
  if (webPage) return whenNavigationReady(() => openLinkedPage(webPage));
  const action = state && getActionFromState(state, linkingConfig.config);
  if (action?.type !== 'NAVIGATE') return;
  const payload = openOver(action.payload);
  whenNavigationReady(() => {
    navigationRef.dispatch({ ...action, payload, target: navigationRef.getRootState()?.key });
    // The page may have been open already, with data that is out of date now: refetch it.
    focusManager.onFocus();
  });
};
