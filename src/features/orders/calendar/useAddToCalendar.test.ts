import { mockPhone } from '@/api/testing/mockPhone';
import { renderQueryHook } from '@/api/testing/renderQueryHook';

type Phone = {
  /** The permissions before (`known`) and after (`answers`) the user is asked. */
  known?: [read: string, write: string];
  answers?: [read: string, write: string];
  calendar?: 'added' | 'offered' | 'broken';
  startDate?: string;
};

const press = async ({ known = ['granted', 'granted'], answers, calendar = 'added', startDate }: Phone) => {
  mockPhone();
  require('@/app/texts');
  const steps: string[] = [];
  const of = (permission: string, [read, write]: [string, string]) => (permission === 'read_calendar' ? read : write);
  jest.doMock('@/platform/permissions/permissions', () => ({
    checkPermission: async (permission: string) => of(permission, known),
    requestPermission: async (permission: string) => {
      steps.push(`ask ${permission}`);
      return of(permission, answers ?? known);
    },
  }));
  jest.doMock('@/platform/calendar/addCalendarEvent', () => ({
    addCalendarEvent: async ({ title, start }: { title: string; start: Date }) => {
      if (calendar === 'broken') throw new Error('No calendar');
      steps.push(`${title} at ${start.getUTCHours()}`);
      return calendar;
    },
  }));
  jest.doMock('@/platform/haptics/triggerHaptic', () => ({ triggerHaptic: () => {} }));
  jest.doMock('@/elements/toast/useToast', () => ({
    useToast: () => ({
      hideAll: () => {},
      show: (text: string) => steps.push(text.replace(/^.*(added|blocked|Failed).*$/, '$1')),
    }),
  }));
  const { useAddToCalendar }: typeof import('./useAddToCalendar') = require('./useAddToCalendar');
  const open = (start = startDate ?? '2025-03-14 8:00') =>
    renderQueryHook(() =>
      useAddToCalendar({
        name: 'Massage',
        appointment: { branch_name: 'Siam', start_date: start, end_date: '2025-03-14 9:00' },
        storageKey: 'calendar_item_1',
      }),
    );
  const screen = await open();
  await screen.last().onPress();
  expect((await open('2025-03-15 8:00')).last().isAdded).toBe(false);
  return { steps, isRemembered: (await open()).last().isAdded };
};

test.each<[string, Phone, string[], boolean]>([
  ['adds and remembers the appointment', {}, ['Appointment: Massage, Siam at 1', 'added'], true],
  [
    'adds the appointment after the user has granted the permissions',
    { known: ['denied', 'denied'], answers: ['granted', 'granted'] },
    ['ask read_calendar', 'ask write_calendar', 'Appointment: Massage, Siam at 1', 'added'],
    true,
  ],
  [
    'adds nothing if the user refuses the permission',
    { known: ['denied', 'denied'] },
    ['ask read_calendar', 'blocked'],
    false,
  ],
  [
    'tries even if writing is blocked, and shows the failure',
    { known: ['granted', 'blocked'], calendar: 'broken' },
    ['Failed'],
    false,
  ],
  [
    'doesn’t remember the appointment if the calendar opened its own form',
    { calendar: 'offered' },
    ['Appointment: Massage, Siam at 1'],
    false,
  ],
  ['adds nothing without a valid start date', { startDate: 'soon' }, [], false],
])('%s', async (_, phone, expected, isRemembered) => {
  expect(await press(phone)).toEqual({ steps: expected, isRemembered });
});
