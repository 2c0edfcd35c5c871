import { act, create, type ReactTestRenderer } from 'react-test-renderer';
import type { AppState } from '@/platform/appState/types';
import { toIsoDay } from './days';
import { useNow } from './useNow';
import { useToday } from './useToday';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const mockListeners = new Set<(state: AppState) => void>();
jest.mock('@/platform/appState/appState', () => ({
  onAppStateChange: (listener: (state: AppState) => void) => {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));

/** In the weeks before, no country changes its clocks. */
const END = new Date(2026, 5, 20, 12);
let shown = { day: new Date(), isOver: false };

const Page = () => {
  const day = useToday();
  const isOver = useNow(() => END) >= END;
  shown = { day, isOver };
  return null;
};

/** Advances hour by hour: `useNow` only sets its next timer after rendering. */
const pass = (hours: number) => {
  for (let hour = 0; hour < hours; hour++) act(() => jest.advanceTimersByTime(3_600_000));
};

let page: ReactTestRenderer;
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 4, 9, 22) });
  act(() => {
    page = create(<Page />);
  });
});
afterEach(() => {
  act(() => page.unmount());
  expect([jest.getTimerCount(), mockListeners.size]).toEqual([0, 0]);
  jest.useRealTimers();
});

test.each([
  { what: 'an hour later', hours: 1, day: '2026-05-09', isOver: false },
  { what: 'after midnight', hours: 2, day: '2026-05-10', isOver: false },
  { what: 'after weeks, longer than a timer can wait', hours: 41 * 24 + 13, day: '2026-06-20', isOver: false },
  { what: 'at the end time', hours: 41 * 24 + 14, day: '2026-06-20', isOver: true },
])('keeps an open page up to date: $what', ({ hours, day, isOver }) => {
  pass(hours);
  expect(shown).toMatchObject({ day: new Date(`${day}T00:00:00`), isOver });
});

test('shows the new day when the app returns to the front the next morning', () => {
  const { day } = shown;
  const comeBack = () =>
    act(() => {
      for (const listener of mockListeners) listener('active');
    });
  comeBack();
  expect(shown.day).toBe(day);
  jest.setSystemTime(new Date(2026, 4, 10, 7));
  expect(toIsoDay(shown.day)).toBe('2026-05-09');
  comeBack();
  expect(toIsoDay(shown.day)).toBe('2026-05-10');
});
