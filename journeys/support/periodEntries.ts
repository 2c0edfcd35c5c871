import type { ToolStates } from '../../sandbox/functions/functions';
import type { Sandbox } from './sandbox';

type Entry = ToolStates['periodTracker']['entries'][number];

/** The phone's id: the diary belongs to it until the user signs in. */
export const DEVICE_ID = 'phone-of-mali';

const DAY = 86_400_000;
const BANGKOK_OFFSET_MS = 7 * 3_600_000;

/** A `Date` whose UTC day is the day in Bangkok. */
export const dayFromNow = (days: number) => new Date(Date.now() + BANGKOK_OFFSET_MS + days * DAY);
export const dateOf = (day: Date) => day.toISOString().slice(0, 10);

/** An entry that was created at this hour of its day, Bangkok time. */
export const entry = (id: string, days: number, fields: Partial<Entry> = {}, hour = 9): Entry => {
  const date = dateOf(dayFromNow(days));
  const createdAt = new Date(`${date}T${String(hour).padStart(2, '0')}:00:00+07:00`).toISOString();
  return {
    id,
    userId: DEVICE_ID,
    date,
    type: 'diary',
    isPrediction: false,
    createdAt,
    updatedAt: createdAt,
    ...fields,
  };
};

/** Setup for a journey that opens the tracker with these entries. */
export const withEntries = (...entries: Entry[]) => ({
  lang: 'en',
  link: 'korvelle://period_tracker/home',
  stored: { device_session: JSON.stringify({ id: DEVICE_ID }) },
  before: (sandbox: Sandbox): Promise<unknown> => sandbox.changeTool('periodTracker', { entries }),
});
