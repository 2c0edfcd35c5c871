import { mockPhone } from '@/api/testing/mockPhone';

const place = { lat: 18.8, lon: 99, name: 'Chiang Mai' };

const save = async ({ isKept = true, isSent = true, isHere = true }) => {
  const phone = mockPhone({ marketplace: () => ({ success: isSent }) });
  const kept: string[] = [];
  jest.doMock('@/health/healthUser', () => ({ isHealthUser: () => isHere }));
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
  const { subscribe }: typeof import('./subscribe') = require('./subscribe');
  const saved = await subscribe('mali', { ...choices, notifications: { ...notifications, dailyUpdates: true } });
  return { saved, kept, sent: phone.requests.map(({ path }) => path.replace(/.*\//, '')) };
};

test.each([
  ['all goes well', {}, 'saved'],
  ['the service has not got it', { isSent: false }, 'only_here'],
  ['the phone is full', { isKept: false }, 'not_kept'],
  ['nobody has it', { isKept: false, isSent: false }, 'not_kept'],
])('%s', async (_, how, outcome) => {
  expect(await save(how)).toEqual({
    saved: { outcome, place },
    kept: ['mali'],
    sent: ['save-settings', 'update-user-location'],
  });
});

test('a person who has signed out meanwhile leaves nothing behind', async () => {
  expect(await save({ isHere: false })).toEqual({ saved: { outcome: 'left', place }, kept: [], sent: [] });
});
