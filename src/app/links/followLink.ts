import { getActionFromState } from '@react-navigation/native';
import { focusManager } from '@tanstack/react-query';
import { SHOP_DOMAIN } from '@/base/config';
import { linkingConfig } from '@/base/routes/linkingConfig';
import { navigationRef } from '@/base/routes/navigation';
import { whenNavigationReady } from '@/base/routes/whenNavigationReady';
import { openLinkedPage } from '@/features/home/openLinkedPage';
import { stateOfLink, webPageIn } from './stateOfLink';

/** Addresses that some service turns into an app link of its own, or that lead to no page. */
const isForOthers = (url: string) => url.includes('onelink') || Boolean(SHOP_DOMAIN && url.includes(SHOP_DOMAIN));

/**
 * The library closes all pages above one of the same kind, with what the person is doing there. Only the home and a payment
 * that comes back are returned to.
 */
const openOver = (page: { name: string; params?: object }) => {
  const { params }: { params?: { status?: string } } = page.params ?? {};
  if (page.name === 'tabs' || params?.status) return page;
  return { ...page, pop: false, params: { ...page.params, pop: false } };
};

/**
 * Opens the page of a link that arrives while the app runs. A page of the web that isn't shown in the app itself comes over
 * the page in front, which stays.
 */
export const followLink = (url: string) => {
  const state = isForOthers(url) ? undefined : stateOfLink(url);
  const webPage = webPageIn(state);
  if (webPage) return whenNavigationReady(() => openLinkedPage(webPage));
  const action = state && getActionFromState(state, linkingConfig.config);
  if (action?.type !== 'NAVIGATE') return;
  const payload = openOver(action.payload);
  whenNavigationReady(() => {
    navigationRef.dispatch({ ...action, payload, target: navigationRef.getRootState()?.key });
    // It may lead to the page in front, and tell that what is shown there has changed.
    focusManager.onFocus();
  });
};
