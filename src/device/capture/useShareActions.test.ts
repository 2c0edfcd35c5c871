import { renderQueryHook } from '@/api/testing/renderQueryHook';
import { mockServices } from '@/base/analytics/testing/mockServices';

const open = async (phone: { apiLevel: number; permission: string }) => {
  mockServices();
  const steps: string[] = [];
  const step = (name: string) => async () => {
    steps.push(name);
  };
  jest.doMock('@/platform/device/device', () => ({ device: { apiLevel: phone.apiLevel } }));
  jest.doMock('@/platform/permissions/permissions', () => ({ requestPermission: async () => phone.permission }));
  jest.doMock('@/platform/alerts/showAlert', () => ({ showAlert: step('alert') }));
  jest.doMock('@/platform/capture/savePhoto', () => ({ savePhoto: step('save') }));
  jest.doMock('@/platform/haptics/triggerHaptic', () => ({ triggerHaptic: () => {} }));
  jest.doMock('@/platform/links/links', () => ({}));
  jest.doMock('@/platform/share/share', () => ({}));
  jest.doMock('@/platform/share/copyText', () => ({}));
  const { useShareActions }: typeof import('./useShareActions') = require('./useShareActions');

  const screen = await renderQueryHook(() =>
    useShareActions({
      card: { current: { capture: async () => 'file:///card.png' } },
      name: 'home',
      screenName: 'home',
      close: step('close'),
      showPageToast: step('toast'),
    }),
  );
  return { steps, save: screen.last().save };
};

test.each([
  ['needs no permission since Android 10', { apiLevel: 29, permission: 'blocked' }, ['save', 'close', 'toast']],
  ['works on Android 9 with the permission', { apiLevel: 28, permission: 'granted' }, ['save', 'close', 'toast']],
  [
    'shows an alert and keeps the sheet open if the permission is denied',
    { apiLevel: 28, permission: 'denied' },
    ['alert'],
  ],
])('saving a card %s', async (_, phone, expected) => {
  const { steps, save } = await open(phone);
  await save();
  expect(steps).toEqual(expected);
});
