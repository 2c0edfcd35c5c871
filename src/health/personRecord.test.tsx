import { openScreen } from '@/api/testing/openScreen';
import { startPhone } from '@/api/testing/startPhone';

const MALI = { username: '7', password: JSON.stringify({ sessionSecret: 'token' }) };

const startTools = () => {
  const { useHealthUser }: typeof import('./healthUser') = require('./healthUser');
  const { forgetPersonRecords }: typeof import('./personKeys') = require('./personKeys');
  const { personRecord }: typeof import('./personRecord') = require('./personRecord');
  const { forgetUser }: typeof import('@/api/session/forgetUser') = require('@/api/session/forgetUser');
  forgetPersonRecords();
  return { useHealthUser, forgetUser, personRecord };
};

test('a tool knows nobody until the keychain has answered, however early the phone is known', async () => {
  startPhone({ entry: MALI, stored: { device_session: '{"id":"phone"}' } });
  const { useHealthUser, forgetUser } = startTools();
  const seen: unknown[] = [];
  const screen = await openScreen(() => {
    const userId = useHealthUser();
    seen.push(userId);
    return userId;
  });
  expect([...new Set(seen)]).toEqual([undefined, '7']);
  expect((await screen.during(() => forgetUser())).at(-1)).toBe('phone');
});

test('what the phone keeps of a person goes with them, and a late answer is not kept', async () => {
  const phone = startPhone({ entry: MALI, stored: { device_session: '{"id":"phone"}' } });
  phone.stored.set('@air_quality_settings', '{"smsNumber":"0812345678"}');
  const { useHealthUser, forgetUser, personRecord } = startTools();
  await openScreen(useHealthUser);
  const credits = personRecord('baby_cry_analyzer_credits', 0);
  expect(credits.write('7', 5)).toBe(true);
  expect(credits.read()).toBe(5);

  forgetUser();
  expect(credits.read()).toBe(0);
  expect(phone.stored.has('@air_quality_settings')).toBe(false);
  expect(credits.write('7', 4)).toBe(false);
  expect(credits.write('phone', 1)).toBe(true);

  forgetUser('8');
  expect(credits.read()).toBe(0);
});
