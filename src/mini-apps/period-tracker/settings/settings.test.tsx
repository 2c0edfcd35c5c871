import { type MockMarketplace, mockPhone } from '@/api/testing/mockPhone';
import { renderQueryHook } from '@/api/testing/renderQueryHook';
import type { showAlert } from '@/platform/alerts/showAlert';

/** A mock phone. `alerts` and `files` collect what the user was shown, and what was saved in the downloads. */
const openPhone = async (marketplace: MockMarketplace) => {
  const phone = mockPhone({ stored: { device_session: '{"id":"phone"}' }, marketplace });
  require('@/app/texts');
  const alerts: Parameters<typeof showAlert>[] = [];
  const files: string[] = [];
  jest.doMock('@/platform/alerts/showAlert', () => ({
    showAlert: (...alert: (typeof alerts)[number]) => alerts.push(alert),
  }));
  jest.doMock('@/platform/downloads/saveToDownloads', () => ({
    saveToDownloads: async ({ name, content }: { name: string; content: string }) => {
      files.push(content);
      return name.replace('.csv', ' (1).csv');
    },
  }));
  jest.doMock('@/platform/files/clearUserFiles', () => ({ clearUserFiles: async () => {} }));
  jest.doMock('@/platform/haptics/triggerHaptic', () => ({ triggerHaptic: () => {} }));
  jest.doMock('@/elements/Icon', () => ({ Icon: () => null }));
  jest.doMock('@/elements/Button', () => ({ Button: () => null }));
  const { useHealthUser }: typeof import('@/mini-app-shared/healthUser') = require('@/mini-app-shared/healthUser');
  await renderQueryHook(useHealthUser);
  const { setAuthSessionState }: typeof import('@/api/session/authSession') = require('@/api/session/authSession');
  return {
    phone,
    alerts,
    files,
    signIn: () => setAuthSessionState({ id: '7', isAuthorized: true }),
    press: (text: string) =>
      alerts
        .at(-1)?.[2]
        ?.find((button) => button.text === text)
        ?.onPress?.(),
  };
};

/** Renders a hook. `act` calls a function with the hook's last result. */
const openHook = async <Result,>(useIt: () => Result) => {
  const { last, during } = await renderQueryHook(useIt);
  const act = (work: (given: Result) => unknown) => {
    const given = last();
    return during(() => work(given));
  };
  return { last, act };
};

test('exports the data, but not if another user has signed in meanwhile', async () => {
  let isLate = false;
  const { alerts, files, signIn } = await openPhone(() => {
    if (isLate) signIn();
    return { success: true, csv: 'Date,Type' };
  });
  const { useExport }: typeof import('./useExport') = require('./useExport');
  const { act } = await openHook(() => useExport('phone'));
  await act((table) => table.handleExportData());
  expect(files).toEqual(['Date,Type']);
  expect(alerts).toHaveLength(1);
  expect(alerts[0]?.[1]).toMatch(/Downloads\/period-tracker-export-\d{4}-\d\d-\d\d \(1\)\.csv$/);

  isLate = true;
  await act((table) => table.handleExportData());
  expect([files.length, alerts.length]).toEqual([1, 1]);
});

test('deletes all entries if responses are lost, but none after another user signs in', async () => {
  const { phone, alerts, signIn, press } = await openPhone(({ method }) => {
    if (method === 'GET') return { success: true, entries: [] };
    throw new TypeError('Network request failed');
  });
  const onDeleted = jest.fn();
  const onRead = jest.fn();
  const { DeletePeriodData }: typeof import('./DeletePeriodData') = require('./DeletePeriodData');
  const { DeleteAllButton }: typeof import('@/mini-app-shared/settings/DeleteAllButton') =
    require('@/mini-app-shared/settings/DeleteAllButton');
  const { act } = await openHook(() => DeleteAllButton(DeletePeriodData({ userId: 'phone', onDeleted, onRead }).props));
  const confirmTwice = () =>
    act((button) => {
      button.props.onPress();
      press('Delete');
      press('Yes, Delete All');
    });

  await confirmTwice();
  expect(phone.requests).toMatchObject([{ method: 'DELETE' }, { method: 'DELETE' }, { method: 'GET' }]);
  expect(alerts.at(-1)?.[1]).toContain('– entries deleted');
  expect([onDeleted, onRead].map((step) => step.mock.calls.length)).toEqual([1, 0]);
  press('Confirm');
  expect(onRead).toHaveBeenCalledTimes(1);

  signIn();
  await confirmTwice();
  expect(phone.requests).toHaveLength(3);
  expect(alerts.at(-1)?.[1]).toBe('No user ID found');
});

test('resets a reminder’s switch if the service doesn’t save it, or else asks to allow notifications', async () => {
  let takes = false;
  const allowReminders = jest.fn();
  jest.doMock('@/mini-app-shared/allowReminders', () => ({ allowReminders }));
  const { phone, alerts } = await openPhone(async ({ method }) => {
    if (method === 'GET') return { success: true, profile: { userId: 'phone' } };
    await new Promise((done) => setTimeout(done, 20));
    return { success: takes };
  });
  const { useReminders }: typeof import('./useReminders') = require('./useReminders');
  const { last, act } = await openHook(() => useReminders('phone', true));
  expect(last()).toMatchObject({ reminders: { period: true, fertility: false }, isLocked: false });

  const drawn = await act(({ handleReminderToggle }) => handleReminderToggle('fertility', true));
  expect(drawn.some(({ reminders }) => reminders.fertility)).toBe(true);
  expect(last()).toMatchObject({ reminders: { period: true, fertility: false }, isLocked: false });
  expect(alerts).toHaveLength(1);
  expect(allowReminders).not.toHaveBeenCalled();

  takes = true;
  await act(({ handleReminderToggle }) => handleReminderToggle('fertility', true));
  expect(allowReminders).toHaveBeenCalledTimes(1);
  expect(last().reminders).toEqual({ period: true, fertility: true });
  expect(phone.requests.at(-1)?.body).toEqual({ fertilityRemindersEnabled: true });
});
