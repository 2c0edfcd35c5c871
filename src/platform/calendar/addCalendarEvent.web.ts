import { saveToDownloads } from '../downloads/saveToDownloads';
import { toIcs } from './toIcs';
import type { CalendarEvent, CalendarEventResult } from './types';

/** Downloads the event as a file that the user's calendar can open. */
export const addCalendarEvent = async (appointment: CalendarEvent): Promise<CalendarEventResult> => {
  const content = toIcs(appointment, new Date());
  await saveToDownloads({ name: 'appointment.ics', mimeType: 'text/calendar', content });
  return 'added';
};
