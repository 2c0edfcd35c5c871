import { openScreen } from '@/api/testing/openScreen';
import { startPhone } from '@/api/testing/startPhone';

const MALI = { username: '7', password: JSON.stringify({ sessionSecret: 'token' }) };
const PHONE = { device_session: '{"id":"phone"}' };

const openReading = async () => {
  const { useLeaveWithReader }: typeof import('./useLeaveWithReader') = require('./useLeaveWithReader');
  const { forgetUser }: typeof import('@/api/session/forgetUser') = require('@/api/session/forgetUser');
  const leave = jest.fn();
  const screen = await openScreen(() => useLeaveWithReader(leave));
  return { leave, change: (userId?: string) => screen.during(() => forgetUser(userId)) };
};

test('a member’s reading closes when they sign out', async () => {
  startPhone({ entry: MALI, stored: PHONE });
  const { leave, change } = await openReading();
  expect(leave).not.toHaveBeenCalled();
  await change();
  expect(leave).toHaveBeenCalledTimes(1);
});

test('a guest who signs in goes on reading', async () => {
  startPhone({ stored: PHONE });
  const { leave, change } = await openReading();
  await change('8');
  expect(leave).not.toHaveBeenCalled();
});
