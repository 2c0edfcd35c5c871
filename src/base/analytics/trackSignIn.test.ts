import { mockServices, type ServiceCall } from './testing/mockServices';

const start = (settings?: Record<string, string>) => {
  const services = mockServices(settings);
  const { trackSignIn }: typeof import('./trackSignIn') = require('./trackSignIn');
  const announce = async (isNew: boolean) => {
    trackSignIn({ userId: '8', mobile: '0812345678', isNew });
    return services.takeCalls();
  };
  return { ...services, announce };
};

const named = (calls: ServiceCall[]) => calls.map(([service, call, name]) => `${service} ${call} ${name}`);

const toPostHog = (calls: ServiceCall[]) => calls.filter(([service]) => service === 'posthog');

test('tells every service who has signed in, and whether they are new', async () => {
  const { announce } = start();
  const login = await announce(false);
  expect(named(login)).toEqual([
    'firebase logEvent login',
    'firebase setUserId 8',
    'onesignal login 8',
    'facebook setUserId 8',
    'tiktok trackEvent Login',
    'appsflyer logEvent af_login',
    'onesignal addOutcome login',
    'onesignal addTags [object Object]',
    'tiktok identify 8',
    'posthog identify 0812345678',
    'posthog capture user_logged_in',
  ]);
  expect(login).toContainEqual(['tiktok', 'identify', '8', '', '0812345678', '']);
  expect(login).toContainEqual(['onesignal', 'addTags', { logged_in: 'true' }]);

  expect(named(await announce(true))).toEqual(
    expect.arrayContaining([
      'firebase logEvent sign_up',
      'facebook logStandardEvent CompletedRegistration',
      'tiktok trackEvent Registration',
      'appsflyer logEvent af_complete_registration',
      'onesignal addOutcome complete_registration',
      'posthog capture user_signed_up',
    ]),
  );
});

test('sends the first link’s tags at the first sign-in and at each registration', async () => {
  const { announce, stored } = start();
  stored.set('branch_utm_tags', JSON.stringify({ agent_id: '5', latest_utm_source: 'line', latest_utm_term: '' }));
  const own = { mobile: '0812345678', user_id: '8', agent_id: '5', ai_id: null };
  const latest = {
    ...own,
    latest_utm_source: 'line',
    latest_utm_medium: null,
    latest_utm_campaign: null,
    latest_utm_term: null,
    latest_utm_content: null,
  };
  const first = {
    ...own,
    first_utm_source: 'line',
    first_utm_medium: null,
    first_utm_campaign: null,
    first_utm_term: null,
    first_utm_content: null,
  };
  expect(toPostHog(await announce(false))).toEqual([
    ['posthog', 'identify', '0812345678', { $set: latest, $set_once: first }],
    ['posthog', 'capture', 'user_logged_in', latest],
  ]);
  expect(toPostHog(await announce(false))[0]).toEqual(['posthog', 'identify', '0812345678', { $set: latest }]);
  const [identify] = toPostHog(await announce(true));
  expect(identify?.[3]).toMatchObject({ $set: { signup_date: expect.any(String) }, $set_once: first });
});

test('tells only the push service in a staging build', async () => {
  const { announce } = start({ API_URL: 'https://staging.api.test' });
  const services = (await announce(false)).map(([service]) => service);
  expect([...new Set(services)]).toEqual(['onesignal']);
});
