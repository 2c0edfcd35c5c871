import { mockServices } from './testing/mockServices';
import { renderHook } from './testing/renderHook';

const load = (settings?: Record<string, string>) => {
  const services = mockServices(settings);
  jest.doMock('@/platform/appState/appState', () => ({
    getAppState: () => 'active',
    onAppStateChange: (listener: (state: string) => void) => {
      appState.change = listener;
      return () => {};
    },
  }));
  jest.doMock('@react-navigation/native', () => ({
    useFocusEffect: (effect: () => void) => require('react').useEffect(effect),
  }));
  return {
    ...services,
    ...(require('./captureAnalyticsEvent') as typeof import('./captureAnalyticsEvent')),
    ...(require('./oneSignalTags') as typeof import('./oneSignalTags')),
    ...(require('./usePageTriggers') as typeof import('./usePageTriggers')),
    ...(require('./serviceUsers') as typeof import('./serviceUsers')),
    ...(require('./sessionMetrics') as typeof import('./sessionMetrics')),
    ...(require('./useScreenEvent') as typeof import('./useScreenEvent')),
    ...(require('./utmTags') as typeof import('./utmTags')),
  };
};
const appState: { change?: (state: string) => void } = {};

const tagOf = (key: string, value: string) => ['onesignal', 'addTags', { [key]: value }];

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate'], now: new Date(2025, 2, 10, 22) }));
afterEach(() => jest.useRealTimers());

const LINK = {
  agent_id: null,
  ai_id: null,
  latest_utm_source: 'line',
  latest_utm_medium: null,
  latest_utm_campaign: 'songkran',
  latest_utm_term: null,
  latest_utm_content: null,
};

test.each([
  ['before any link was opened', undefined, { latest_utm_source: 'mine', step: 1 }],
  ['after a link was opened', JSON.stringify(LINK), { ...LINK, step: 1 }],
  ['with a damaged record', '{oops', { latest_utm_source: 'mine', step: 1 }],
])('adds the last link’s tags to a product event: %s', async (_, record, properties) => {
  const app = load();
  if (record) app.stored.set('branch_utm_tags', record);
  app.captureAnalyticsEvent('');
  app.captureAnalyticsEvent('quiz', { latest_utm_source: 'mine', step: 1, answer: undefined });
  const [call, ...others] = await app.takeCalls();
  expect(call).toStrictEqual(['posthog', 'capture', 'quiz', properties]);
  expect(others).toEqual([]);
});

test.each([
  ['release', {}, ['logout', 'reset', 'setUserId', 'logout', 'addTags']],
  ['staging', { API_URL: 'https://staging.test' }, ['logout', 'addTags']],
])('tells the services about a sign-out in a %s build', async (_, settings, calls) => {
  const app = load(settings);
  app.logoutOneSignal();
  app.resetPostHog();
  app.clearFacebookUser();
  app.logoutTikTok();
  const sent = await app.takeCalls();
  expect(sent.map(([, call]) => call)).toEqual(calls);
  expect(sent.at(-1)).toEqual(tagOf('logged_in', 'false'));
});

test('sends only tags with a name and a value', async () => {
  const app = load();
  app.addOneSignalTag({ key: 'city', value: '' });
  app.addOneSignalTag({ value: 'Bangkok' });
  app.addOneSignalTag({ key: 'visits', value: '0' });
  expect(await app.takeCalls()).toEqual([tagOf('visits', '0')]);
});

test('counts the launches, and the days since the last one', async () => {
  const app = load();
  const launch = async (now: Date) => {
    jest.setSystemTime(now);
    renderHook(app.useOneSignalSessionMetrics, undefined);
    return (await app.takeCalls()).map(([, , tags]) => Object.values(tags as object)[0]);
  };
  expect(await launch(new Date(2025, 2, 10, 22))).toEqual(['1', '0']);
  expect(await launch(new Date(2025, 2, 10, 23))).toEqual(['2', '0']);
  expect(await launch(new Date(2025, 2, 13, 1))).toEqual(['3', '3']);
  expect(await launch(new Date(2025, 3, 9, 12))).toEqual(['4', '27']);
  const days = JSON.parse(app.stored.get('onesignal_sessions_detailed') ?? '');
  // 10 March is exactly thirty days ago: it is dropped.
  expect(Object.keys(days)).toEqual(['2025-03-13', '2025-04-09']);
});

test('sends the average duration of the last 30 visits of at least ten seconds', async () => {
  const app = load();
  app.stored.set('onesignal_session_durations', JSON.stringify([1000, ...Array(29).fill(1)]));
  renderHook(app.useSessionDurationTracking, undefined);
  const stayFor = async (seconds: number) => {
    jest.advanceTimersByTime(seconds * 1000);
    appState.change?.('inactive');
    appState.change?.('background');
    const calls = await app.takeCalls();
    jest.advanceTimersByTime(3_600_000);
    appState.change?.('active');
    expect(await app.takeCalls()).toEqual([tagOf('app_version', '7.1.0')]);
    return calls;
  };
  expect(await stayFor(9)).toEqual([]);
  expect(await stayFor(10)).toEqual([tagOf('avg_session_duration', '0.97')]);
  expect(await stayFor(60)).toEqual([tagOf('avg_session_duration', '0.97')]);
});

test('sends a screen event at most once a second', async () => {
  const app = load();
  const focus = renderHook((text: string) => app.useScreenEvent('search_result', { text }), 'a');
  focus('b');
  jest.advanceTimersByTime(1000);
  focus('c');
  expect(await app.takeCalls()).toEqual([
    ['posthog', 'screen', 'search_result', { text: 'a' }],
    ['posthog', 'screen', 'search_result', { text: 'c' }],
  ]);
});

test('sets the triggers for in-app messages once the page’s value is known', async () => {
  const app = load();
  type Page = { page: string; value?: string | null };
  const show = renderHook(({ page, value }: Page) => app.useOneSignalPageValueTrigger(page, value), { page: '' });
  const trigger = (key: string, value: string) => ['onesignal', 'addTrigger', key, value];

  show({ page: 'product', value: null });
  expect(await app.takeCalls()).toEqual([]);
  show({ page: 'product', value: 'botox' });
  expect(await app.takeCalls()).toEqual([trigger('page', 'product'), trigger('product', 'botox')]);
  app.stored.set('onesignal_cart_count', 'abc');
  show({ page: 'cart' });
  expect(await app.takeCalls()).toEqual([trigger('page', 'cart'), tagOf('cart_view_count', '1')]);

  const showTool = renderHook((key: string) => app.useMiniAppPageTrigger('calorie_tracker', key), '');
  showTool('settings');
  expect(await app.takeCalls()).toEqual([
    trigger('page', 'miniapp_calorie_tracker'),
    trigger('page', 'miniapp_calorie_tracker_settings'),
  ]);
});
