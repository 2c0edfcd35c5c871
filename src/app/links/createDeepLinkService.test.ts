import type { DeepLinkData } from '@/platform/appsflyer/types';
import type { BranchEvent, BranchParams } from '@/platform/branch/types';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { createListeners } from '@/platform/listeners/createListeners';
import { createDeepLinkService, type DeepLinkSources } from './createDeepLinkService';

const SETTINGS = {
  prefix: 'korvelle://',
  shopDomain: 'https://shop.test',
  oneLinkHosts: ['th.onelink.test', ''],
  branchHosts: ['th.branch.test', 'id.branch.test'],
};

const never = () => new Promise<never>(() => {});
const fails = async () => {
  throw new ExpectedError('out of order');
};

type Given = Partial<DeepLinkSources> & {
  launch?: () => Promise<string | null>;
  first?: () => Promise<BranchParams>;
  latest?: () => Promise<BranchParams>;
};

/**
 * Creates the service with fake sources, which report nothing but what a test case gives. Also returns functions that report a
 * link from each source.
 */
const start = ({ launch = async () => null, first = async () => ({}), latest = async () => ({}), ...given }: Given) => {
  const stored = new Map<string, string>();
  const captured: BranchParams[] = [];
  const forwarded: string[] = [];
  const appsFlyer = createListeners<DeepLinkData>();
  const branch = createListeners<BranchEvent>();
  let openLink: ((url: string) => unknown) | undefined;
  const service = createDeepLinkService(SETTINGS, {
    links: {
      getLaunchLink: launch,
      onLink: (listener) => {
        openLink = listener;
        return () => {
          openLink = undefined;
        };
      },
    },
    branch: { getFirstReferringParams: first, getLatestReferringParams: latest, onOpen: branch.add },
    appsFlyer: { onDeepLink: appsFlyer.add },
    mapShopLink: async () => [{ id: 12, type: 'package' }],
    toAppLink: ({ id, type }, address) => `korvelle://${type}/${id}?from=${address}`,
    captureBranchOpen: (params) => captured.push(params),
    store: {
      getItem: async (key) => stored.get(key) ?? null,
      setItem: async (key, value) => {
        stored.set(key, value);
      },
    },
    ...given,
  });
  const unsubscribe = service.subscribe((url) => forwarded.push(url));
  return {
    service,
    stored,
    captured,
    forwarded,
    unsubscribe,
    appsFlyer,
    branch,
    openLink: (url: string) => openLink?.(url),
  };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const launched = (url: string): Given => ({ launch: async () => url });
const by = (path: unknown) => async () => ({ $deeplink_path: path });

const ONE_LINK = 'https://th.onelink.test/x';
const BRANCH = 'https://th.branch.test/x';
const SHOP = 'https://shop.test/p/lasik%20eyes';

test.each<[string, Given, string | null]>([
  ['no link', {}, null],
  ['an app link', launched('korvelle://cart/details/abc'), 'korvelle://cart/details/abc'],
  ['a OneLink', launched(`${ONE_LINK}?a=1&deep_link_value=product%2Fdetails%2F5&b=2`), 'korvelle://product/details/5'],
  ['a OneLink with the app’s scheme', launched('korvelle://onelink?deep_link_value=sign_in'), 'korvelle://sign_in'],
  ['a OneLink without a value', launched(`${ONE_LINK}?other_deep_link_value=5&deep_link_value=`), null],
  ['a OneLink with invalid encoding', launched(`${ONE_LINK}?deep_link_value=search/50%`), 'korvelle://search/50%'],
  [
    'a OneLink that contains a shop URL',
    launched(`${ONE_LINK}?deep_link_value=sign_in&u=${SHOP}`),
    'korvelle://sign_in',
  ],
  ['a Branch link', { ...launched(BRANCH), latest: by('brand/details/9') }, 'korvelle://brand/details/9'],
  ['a Branch link without a path', { ...launched(BRANCH), latest: by(9) }, BRANCH],
  ['a shop URL', launched(SHOP), `korvelle://package/12?from=${SHOP}`],
  ['a shop URL that the server doesn’t know', { ...launched(SHOP), mapShopLink: async () => [] }, null],
  ['a shop URL while the server fails', { ...launched(SHOP), mapShopLink: fails }, null],
  ['a shop URL while the server doesn’t respond', { ...launched(SHOP), mapShopLink: never }, null],
  ['a link that the phone never reports', { launch: never }, null],
  ['a Branch link while Branch fails', { ...launched(BRANCH), first: fails, latest: fails }, BRANCH],
  ['a Branch link while Branch doesn’t respond', { ...launched(BRANCH), first: never, latest: never }, BRANCH],
  [
    'an install link while the storage fails',
    { first: by('sign_in'), store: { getItem: fails, setItem: fails } },
    'korvelle://sign_in',
  ],
])('finds the page to open when launched by %s', async (_, given, expected) => {
  const answer = start(given).service.getInitialURL();
  // The app's first page waits for this result, so it has to come soon, whatever fails.
  await jest.advanceTimersByTimeAsync(9000);
  expect(await Promise.race([answer, Promise.resolve('still waiting')])).toBe(expected);
});

test('opens the page of an install link only at the first launch', async () => {
  const { service, stored, captured } = start({ first: by('brand/details/9') });

  const urls = await Promise.all([service.getInitialURL(), service.getInitialURL()]);
  expect(urls).toEqual(['korvelle://brand/details/9', 'korvelle://brand/details/9']);
  expect(stored.get('branch_first_params')).toBe('brand/details/9');
  expect(captured).toEqual([{ $deeplink_path: 'brand/details/9' }]);

  expect(await service.getInitialURL()).toBeNull();
  expect(captured).toHaveLength(1);
});

test('ignores links that AppsFlyer has just reported, and the launch link', async () => {
  const { service, appsFlyer, forwarded } = start(launched(`${ONE_LINK}?deep_link_value=sign_in`));
  await service.getInitialURL();
  const report = (path: string) => appsFlyer.notify({ data: { deep_link_value: path } });

  report('sign_in');
  expect(forwarded).toEqual([]);

  report('sign_in');
  jest.advanceTimersByTime(1999);
  report('sign_in');
  expect(forwarded).toEqual(['korvelle://sign_in']);

  jest.advanceTimersByTime(1);
  report('sign_in');
  report('tab_deals');
  report('sign_in');
  appsFlyer.notify({});
  expect(forwarded.slice(1)).toEqual(['korvelle://sign_in', 'korvelle://tab_deals', 'korvelle://sign_in']);
});

test('ignores the launch link even if AppsFlyer reports it before the phone does', async () => {
  const { service, appsFlyer, forwarded } = start(launched(`${ONE_LINK}?deep_link_value=sign_in`));
  const launch = service.getInitialURL();
  appsFlyer.notify({ data: { deep_link_value: 'sign_in' } });
  expect(await launch).toBe('korvelle://sign_in');
  expect(forwarded).toEqual([]);

  appsFlyer.notify({ data: { deep_link_value: 'tab_deals' } });
  expect(forwarded).toEqual(['korvelle://tab_deals']);
});

test('ignores links that Branch reports again when the user returns to the app', async () => {
  const link = 'korvelle://cart/details/a';
  const click = { '+clicked_branch_link': true, '+click_timestamp': 1, $deeplink_path: 'sign_in' };
  const { service, branch, openLink, forwarded } = start(launched(link));
  await service.getInitialURL();
  const come = (params: BranchParams) => branch.notify({ params });

  come({ '+non_branch_link': link });
  expect(forwarded).toEqual([]);

  openLink('korvelle://tab_deals');
  come({ '+non_branch_link': 'korvelle://tab_deals' });
  come(click);
  come(click);
  come({ ...click, '+click_timestamp': 2 });
  expect(forwarded).toEqual(['korvelle://tab_deals', 'korvelle://sign_in', 'korvelle://sign_in']);
});

const OPENED = { '+clicked_branch_link': true, $deeplink_path: 'sign_in' };

test.each<[string, BranchEvent, string[], number]>([
  ['a Branch link', { params: OPENED }, ['korvelle://sign_in'], 1],
  ['an error', { error: 'no network', params: OPENED }, [], 0],
  ['a start without a link', { params: { '+clicked_branch_link': false } }, [], 0],
  ['an app link', { params: { '+non_branch_link': 'korvelle://cart/details/a' } }, ['korvelle://cart/details/a'], 0],
  ['a web URL', { params: { ...OPENED, '+non_branch_link': 'https://elsewhere.test' } }, [], 0],
  ['a OneLink', { params: { '+non_branch_link': 'korvelle://onelink?deep_link_value=x' } }, [], 0],
])('forwards only links to the app when Branch reports %s', (_, event, expected, captures) => {
  const { branch, forwarded, captured } = start({});
  branch.notify(event);
  expect(forwarded).toEqual(expected);
  expect(captured).toHaveLength(captures);
});

test('forwards links from the phone, and asks the server about shop URLs', async () => {
  const mapShopLink = jest.fn(async () => [{ id: 1, type: 'brand' }, { id: 2 }]);
  const { openLink, forwarded, unsubscribe } = start({ mapShopLink });
  await openLink('korvelle://sign_in');
  await openLink(SHOP);
  expect(forwarded).toEqual(['korvelle://sign_in', `korvelle://brand/1?from=${SHOP}`]);
  expect(mapShopLink).toHaveBeenCalledWith('https://shop.test/p/lasik eyes');

  mapShopLink.mockRejectedValue(new ExpectedError('offline'));
  await openLink(SHOP);
  expect(forwarded[2]).toBe(SHOP);

  unsubscribe();
  await openLink('korvelle://sign_in');
  expect(forwarded).toHaveLength(3);
});
