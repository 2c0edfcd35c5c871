import { mockPhone } from '@/api/testing/mockPhone';

const place = { lat: 18.8, lon: 99, name: 'Chiang Mai' };

const save = async ({ isKept = true, isSent = true, isHere = true }) => {
  const phone = mockPhone({ marketplace: () => ({ success: isSent }) });
  const kept: string[] = [];
  jest.doMock('@/mini-app-shared/healthUser', () => ({ isHealthUser: () => isHere }));
  jest.doMock('./findAlertPlace', () => ({ findAlertPlace: async () => place }));
  jest.doMock('./usePushChannel', () => ({ saveOneSignalPlayerId: async () => {} }));
  const real: typeof import('./choices') = jest.requireActual('./choices');
  const { notifications, ...choices } = await real.readChoices('mali');
  jest.doMock('./choices', () => ({
    ...real,
    saveChoices: async (owner: string) => {
      kept.push(owner);
      return isKept;
    },
  }));
  const { saveAlerts }: typeof import('./saveAlerts') = require('./saveAlerts');
  const saved = await saveAlerts('mali', { ...choices, notifications: { ...notifications, dailyUpdates: true } });
  return { saved, kept, sent: phone.requests.map(({ path }) => path.replace(/.*\//, '')) };
};

test.each([
  ['returns "saved" if both the phone and the service store the settings', {}, 'saved'],
  ['returns "phone_only" if the service fails', { isSent: false }, 'phone_only'],
  ['returns "phone_full" if the phone has no storage left', { isKept: false }, 'phone_full'],
  ['returns "phone_full" if both fail', { isKept: false, isSent: false }, 'phone_full'],
])('%s', async (_, how, outcome) => {
  expect(await save(how)).toEqual({
    saved: { outcome, place },
    kept: ['mali'],
    sent: ['save-settings', 'update-user-location'],
  });
});

test('saves nothing if the user has signed out meanwhile', async () => {
  expect(await save({ isHere: false })).toEqual({ saved: { outcome: 'user_changed', place }, kept: [], sent: [] });
});
