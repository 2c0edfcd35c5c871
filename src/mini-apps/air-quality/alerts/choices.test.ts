import { mockPhone } from '@/api/testing/mockPhone';
import { renderQueryHook } from '@/api/testing/renderQueryHook';

test('moves a guest’s alert settings to the member who signs in, and hides them from others', async () => {
  mockPhone({ stored: { device_session: '{"id":"phone"}' } });
  const { useHealthUser }: typeof import('@/mini-app-shared/healthUser') = require('@/mini-app-shared/healthUser');
  const { moveGuestChoices, readChoices, saveChoices }: typeof import('./choices') = require('./choices');
  await renderQueryHook(useHealthUser);
  const choose = async (person: string, to: string) => {
    const choices = await readChoices(person);
    await saveChoices(person, { ...choices, sms: { isOn: true, to, isVerified: true } });
  };
  const read = async (person: string) => {
    const { subscriberId, sms } = await readChoices(person);
    return [subscriberId, sms.to];
  };

  await choose('phone', '081');
  // The guest signs in. After they sign out, nobody else sees their number or gets their alerts.
  await moveGuestChoices('7');
  expect(await read('7')).toEqual(['phone', '081']);
  expect(await read('phone')).toEqual(['new-id', null]);
  expect(await read('8')).toEqual(['8', null]);
  expect(await read('7')).toEqual(['phone', '081']);
  // They have entered another number as a guest.
  await choose('phone', '082');
  await moveGuestChoices('7');
  expect(await read('7')).toEqual(['new-id', '082']);
  expect([await read('8'), await read('phone')]).toEqual([
    ['8', null],
    ['new-id', null],
  ]);
});

test('a guest’s alerts become the member’s even if the phone’s id was not read before', async () => {
  mockPhone({ stored: { device_session: '{"id":"phone"}' } });
  const { moveGuestChoices, readChoices, saveChoices }: typeof import('./choices') = require('./choices');
  await saveChoices('phone', { ...(await readChoices('phone')), sms: { isOn: true, to: '081', isVerified: true } });
  await moveGuestChoices('7');
  expect((await readChoices('7')).sms.to).toBe('081');
  expect((await readChoices('phone')).sms.to).toBeNull();
});
