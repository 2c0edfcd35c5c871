import { mockPhone } from '@/api/testing/mockPhone';
import { renderQueryHook } from '@/api/testing/renderQueryHook';

const MALI = { username: '7', password: JSON.stringify({ sessionSecret: 'token' }) };

const startTools = () => {
  const healthUser: typeof import('./healthUser') = require('./healthUser');
  const { clearRecordsOnUserChange }: typeof import('./userStorageKeys') = require('./userStorageKeys');
  const { userRecord }: typeof import('./userRecord') = require('./userRecord');
  const session: typeof import('@/api/session/sessionLifecycle') = require('@/api/session/sessionLifecycle');
  clearRecordsOnUserChange();
  return { ...healthUser, ...session, userRecord };
};

test('returns no user until the keychain is read, even if the phone’s id is already known', async () => {
  mockPhone({ entry: MALI, stored: { device_session: '{"id":"phone"}' } });
  const { useHealthUser, forgetUser } = startTools();
  const seen: unknown[] = [];
  const screen = await renderQueryHook(() => {
    const userId = useHealthUser();
    seen.push(userId);
    return userId;
  });
  expect([...new Set(seen)]).toEqual([undefined, '7']);
  expect((await screen.during(() => forgetUser())).at(-1)).toBe('phone');
});

/** Starts with member 7 or a guest, plays the events, and returns what is left for the user who is there at the end. */
const play = async (first: string, events: string[]) => {
  const phone = mockPhone({ entry: first === '7' ? MALI : null, stored: { device_session: '{"id":"phone"}' } });
  const open = async () => {
    const tools = startTools();
    await tools.restoreSession();
    const { queryClient }: typeof import('@/api/queryClient') = require('@/api/queryClient');
    const user = await renderQueryHook(tools.useHealthUser);
    const sign = tools.userRecord('spiritual_wellness_selected_sign', '');
    const credits = tools.userRecord('baby_cry_analyzer_credits', 0);
    return { ...tools, queryClient, user, sign, credits };
  };
  let app = await open();
  app.sign.write(first, 'leo');
  app.credits.write(first, 5);
  app.queryClient.setQueryData(['water_reminder_settings', first], 'cached');
  for (const event of events) {
    if (event === 'restart' || event === 'lose') {
      // The keychain may lose its entry between two starts.
      if (event === 'lose') phone.entry = null;
      jest.resetModules();
      app = await open();
    } else if (event === 'begin') {
      app.sign.write(app.getHealthUser() ?? '', 'virgo');
    } else {
      await app.user.during(() => {
        if (event === 'expire') app.expireSession();
        else if (event === 'sign out') app.forgetUser();
        else app.beginSession(event);
      });
    }
  }
  const now = app.getHealthUser() ?? '';
  return {
    now,
    own: app.sign.read(now) !== '',
    copies: app.credits.read(now) !== 0,
    page: app.isHealthUser(first) && app.queryClient.getQueryData(['water_reminder_settings', first]) !== undefined,
  };
};

// `own`: data that only the phone has; `copies`: data that a service has, too; `page`: data on an open page of the first user.
test.each([
  ['7', [], { now: '7', own: true, copies: true, page: true }],
  ['7', ['sign out'], { now: 'phone', own: false, copies: false, page: false }],
  ['7', ['sign out', '7'], { now: '7', own: false, copies: false, page: false }],
  ['7', ['expire'], { now: 'phone', own: false, copies: false, page: true }],
  ['7', ['expire', 'expire', '7'], { now: '7', own: true, copies: false, page: true }],
  ['7', ['expire', '8'], { now: '8', own: false, copies: false, page: false }],
  ['7', ['expire', 'begin', '8'], { now: '8', own: true, copies: false, page: false }],
  ['7', ['expire', '8', 'sign out', '7'], { now: '7', own: false, copies: false, page: false }],
  ['7', ['expire', 'sign out', '7'], { now: '7', own: false, copies: false, page: false }],
  ['7', ['expire', 'restart'], { now: 'phone', own: false, copies: false, page: false }],
  ['7', ['expire', 'restart', '7'], { now: '7', own: true, copies: false, page: false }],
  ['7', ['expire', 'restart', '8'], { now: '8', own: false, copies: false, page: false }],
  ['7', ['7'], { now: '7', own: true, copies: false, page: true }],
  ['7', ['8'], { now: '8', own: false, copies: false, page: false }],
  ['7', ['lose'], { now: 'phone', own: false, copies: false, page: false }],
  ['7', ['lose', '7'], { now: '7', own: true, copies: false, page: false }],
  ['7', ['lose', 'restart', '8'], { now: '8', own: false, copies: false, page: false }],
  ['phone', ['7'], { now: '7', own: true, copies: false, page: false }],
  ['phone', ['7', 'sign out'], { now: 'phone', own: false, copies: false, page: false }],
])('the stored data of user %s after %j', async (first, events, expected) => {
  expect(await play(first, events)).toEqual(expected);
});

test('doesn’t store a late response for another user', async () => {
  mockPhone({ entry: MALI, stored: { device_session: '{"id":"phone"}' } });
  const { useHealthUser, expireSession, userRecord } = startTools();
  await renderQueryHook(useHealthUser);
  const credits = userRecord('baby_cry_analyzer_credits', 0);
  expect(credits.write('7', 5)).toBe(true);
  expireSession();
  expect(credits.write('7', 4)).toBe(false);
  expect(credits.write('phone', 1)).toBe(true);
  expect([credits.read('7'), credits.read('phone')]).toEqual([0, 1]);
});

test('deletes a member’s answers to any quiz at the sign-out, as the marketplace may add quizzes', async () => {
  mockPhone({ entry: MALI, stored: { device_session: '{"id":"phone"}' } });
  const { useHealthUser, forgetUser } = startTools();
  const { fastRecord }: typeof import('@/platform/storage/fastRecord') = require('@/platform/storage/fastRecord');
  const screen = await renderQueryHook(useHealthUser);
  const answers = fastRecord('quiz_progress_braces', '');
  answers.write('teeth');
  await screen.during(() => forgetUser());
  expect(answers.read()).toBe('');
});
