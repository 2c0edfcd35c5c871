import type { ShopLinkTarget } from '@/base/routes/mapShopLinkToDeepLink';
import { isRecent } from '@/base/time/isRecent';
import type { AppsFlyer, DeepLinkData } from '@/platform/appsflyer/types';
import type { BranchParams, BranchSdk } from '@/platform/branch/types';
import { reportError } from '@/platform/errorReports/reportError';
import { tryDecodeUri } from '@/platform/links/tryDecodeUri';
import type { KeyValueStore } from '@/platform/storage/types';
import { withTimeout } from '@/platform/waiting/withTimeout';

type DeepLinkSettings = {
  /** The app's own scheme. */
  prefix: string;
  shopDomain: string;
  oneLinkHosts: string[];
  branchHosts: string[];
};

export type DeepLinkSources = {
  links: { getLaunchLink: () => Promise<string | null>; onLink: (listener: (url: string) => void) => () => void };
  branch: BranchSdk;
  appsFlyer: Pick<AppsFlyer, 'onDeepLink'>;
  mapShopLink: (url: string) => Promise<ShopLinkTarget[]>;
  toAppLink: (target: ShopLinkTarget, address: string) => string;
  captureBranchOpen: (params: BranchParams) => void;
  store: Pick<KeyValueStore, 'getItem' | 'setItem'>;
};

const FIRST_PARAMS = 'branch_first_params';
const PHONE_TIMEOUT_MS = 2000;
const SERVER_TIMEOUT_MS = 8000;
const REPEAT_WITHIN_MS = 2000;

const pathIn = (params?: BranchParams) => {
  const path = params?.$deeplink_path;
  return typeof path === 'string' && path !== '' ? path : undefined;
};

/**
 * Turns every link that opens the app, from the phone, Branch or AppsFlyer, into a link with the app's own scheme. The first page
 * waits for the launch link, so each step on the way has a timeout.
 */
export const createDeepLinkService = (
  { prefix, shopDomain, oneLinkHosts, branchHosts }: DeepLinkSettings,
  { links, branch, appsFlyer, mapShopLink, toAppLink, captureBranchOpen, store }: DeepLinkSources,
) => {
  // A host that isn't configured is an empty string, which every URL contains.
  const contains = (url: string, hosts: string[]) => hosts.some((host) => host !== '' && url.includes(host));
  const isOneLinkUrl = (url: string) => url.startsWith(`${prefix}onelink`) || contains(url, oneLinkHosts);
  const isBranchLinkUrl = (url: string) => contains(url, branchHosts);
  const isShopSiteLinkUrl = (url: string) => contains(url, [shopDomain]);

  /** The app was launched by a OneLink, which AppsFlyer will report again. */
  let handledOneLink = false;
  /** The phone's last link and Branch's last click. Branch reports both again each time the user returns to the app. */
  let lastPhoneUrl: string | null | undefined;
  let lastClick: unknown;
  /** The last link from AppsFlyer, and when it came. */
  let lastProcessedUrl: string | undefined;
  let lastProcessedTime = 0;
  let initialUrlPromise: Promise<string | null> | undefined;

  const processOneLink = (url: string) => {
    const value = /[?&]deep_link_value=([^&]*)/.exec(url)?.[1];
    if (!value) return null;
    handledOneLink = true;
    return prefix + (tryDecodeUri(value) ?? value);
  };

  const processShopSiteLink = async (url: string) => {
    try {
      const [target] = await withTimeout(SERVER_TIMEOUT_MS, mapShopLink(tryDecodeUri(url) ?? url));
      return target ? toAppLink(target, url) : null;
    } catch (error) {
      reportError(error);
      return null;
    }
  };

  /** Branch reports the link behind the installation at every launch. It must open its page only once. */
  const isNewInstallLink = async (path: string) => {
    if ((await store.getItem(FIRST_PARAMS)) === path) return false;
    await store.setItem(FIRST_PARAMS, path);
    return true;
  };

  const openBranchLink = (params: BranchParams, path: string) => {
    lastClick = params['+click_timestamp'];
    captureBranchOpen(params);
    return prefix + path;
  };

  const getBranchInitialUrl = async () => {
    const install = await withTimeout(PHONE_TIMEOUT_MS, branch.getFirstReferringParams()).catch(reportError);
    const installPath = pathIn(install);
    if (install && installPath) {
      try {
        if (await withTimeout(PHONE_TIMEOUT_MS, isNewInstallLink(installPath)))
          return openBranchLink(install, installPath);
      } catch (error) {
        reportError(error);
        return prefix + installPath;
      }
    }
    const latest = await withTimeout(PHONE_TIMEOUT_MS, branch.getLatestReferringParams()).catch(reportError);
    const path = pathIn(latest);
    return latest && path ? openBranchLink(latest, path) : null;
  };

  const fetchInitialURL = async () => {
    const url = await withTimeout(PHONE_TIMEOUT_MS, links.getLaunchLink()).catch(reportError);
    lastPhoneUrl = url;
    if (!url) return getBranchInitialUrl();
    if (isOneLinkUrl(url)) return processOneLink(url);
    if (isBranchLinkUrl(url)) return (await getBranchInitialUrl()) ?? url;
    return isShopSiteLinkUrl(url) ? processShopSiteLink(url) : url;
  };

  /** AppsFlyer may report one opened link several times. */
  const fromAppsFlyer = ({ data, deepLinkValue, deep_link_value }: DeepLinkData) => {
    if (handledOneLink) {
      handledOneLink = false;
      return;
    }
    const value = data?.deep_link_value || deepLinkValue || deep_link_value;
    if (!value) return;
    const url = prefix + value;
    const now = Date.now();
    if (url === lastProcessedUrl && isRecent(lastProcessedTime, REPEAT_WITHIN_MS, now)) return;
    lastProcessedUrl = url;
    lastProcessedTime = now;
    return url;
  };

  const fromBranch = (params: BranchParams) => {
    const otherUrl = params['+non_branch_link'];
    if (otherUrl !== undefined) {
      const isNew = typeof otherUrl === 'string' && otherUrl !== lastPhoneUrl;
      return isNew && !isOneLinkUrl(otherUrl) && otherUrl.includes(prefix) ? otherUrl : undefined;
    }
    const path = pathIn(params);
    const click = params['+click_timestamp'];
    if (click !== undefined && click === lastClick) return undefined;
    return params['+clicked_branch_link'] && path ? openBranchLink(params, path) : undefined;
  };

  return {
    /** The link that launched the app. Simultaneous calls share one promise. */
    getInitialURL: () => {
      initialUrlPromise ??= fetchInitialURL().finally(() => {
        initialUrlPromise = undefined;
      });
      return initialUrlPromise;
    },

    /** Listens to links that arrive while the app runs. */
    subscribe: (listener: (url: string) => void) => {
      const forward = (url?: string) => {
        if (url) listener(url);
      };
      // The services also report the launch link: wait until it is known, to ignore it.
      const forwardAfterLaunch = (read: () => string | undefined) => {
        const forwardLink = () => forward(read());
        if (initialUrlPromise) initialUrlPromise.then(forwardLink, forwardLink);
        else forwardLink();
      };
      const subscriptions = [
        appsFlyer.onDeepLink((event) => forwardAfterLaunch(() => fromAppsFlyer(event))),
        branch.onOpen(({ error, params }) => {
          if (!error && params) forwardAfterLaunch(() => fromBranch(params));
        }),
        links.onLink(async (url) => {
          lastPhoneUrl = url;
          forward((isShopSiteLinkUrl(url) && (await processShopSiteLink(url))) || url);
        }),
      ];
      return () => {
        for (const unsubscribe of subscriptions) unsubscribe();
      };
    },
  };
};
