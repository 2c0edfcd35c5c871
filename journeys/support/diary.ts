import type { ToolStates } from '../../sandbox/functions/functions';
import type { Sandbox } from './sandbox';

type Entry = ToolStates['periodTracker']['entries'][number];

/** Whose diary it is, before they sign in. */
export const DEVICE_ID = 'phone-of-mali';

const DAY = 86_400_000;
const BANGKOK_OFFSET_MS = 7 * 3_600_000;

/** A moment whose date in UTC is the day in Bangkok. */
export const dayFromNow = (days: number) => new Date(Date.now() + BANGKOK_OFFSET_MS + days * DAY);
export const dateOf = (day: Date) => day.toISOString().slice(0, 10);

/** Written at an hour of its own day in Bangkok. */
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

/** The tracker, as it opens for somebody who has these entries. */
export const withEntries = (...entries: Entry[]) => ({
  lang: 'en',
  link: 'korvelle://period_tracker/home',
  stored: { device_session: JSON.stringify({ id: DEVICE_ID }) },
  before: (sandbox: Sandbox): Promise<unknown> => sandbox.changeTool('periodTracker', { entries }),
});
