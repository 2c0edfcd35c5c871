import { mockPhone } from '@/api/testing/mockPhone';
import { renderQueryHook } from '@/api/testing/renderQueryHook';

test('alerts stay with whoever has chosen them, under the id that the service sends them to', async () => {
  mockPhone({ stored: { device_session: '{"id":"phone"}' } });
  const { useHealthUser }: typeof import('@/health/healthUser') = require('@/health/healthUser');
  const { saveChoices, claimChoices }: typeof import('./choices') = require('./choices');
  await renderQueryHook(useHealthUser);
  const choose = async (person: string, to: string) => {
    const choices = await claimChoices(person);
    await saveChoices(person, { ...choices, sms: { isOn: true, to, isVerified: true } });
  };
  const read = async (person: string) => {
    const { userId, sms } = await claimChoices(person);
    return [userId, sms.to];
  };

  await choose('phone', '081');
  // The guest signs in. After they sign out, nobody else sees their number or gets their alerts.
  expect(await read('7')).toEqual(['phone', '081']);
  expect(await read('phone')).toEqual(['new-id', null]);
  expect(await read('8')).toEqual(['8', null]);
  expect(await read('7')).toEqual(['phone', '081']);
  // They have entered another number as a guest.
  await choose('phone', '082');
  expect(await read('7')).toEqual(['new-id', '082']);
  expect([await read('8'), await read('phone')]).toEqual([
    ['8', null],
    ['new-id', null],
  ]);
});
