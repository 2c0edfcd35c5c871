import { EntityTypes, getCalendars } from 'expo-calendar';
import { createEventInCalendarAsync } from 'expo-calendar/legacy';
import type { CalendarEvent, CalendarEventResult } from './types';

/** Adds an event to the user's main calendar, or else to a visible one. Needs the permissions to read and write calendars. */
export const addCalendarEvent = async ({
  title,
  start,
  end,
  location,
}: CalendarEvent): Promise<CalendarEventResult> => {
  const event = { title, startDate: start, endDate: end, ...(location ? { location } : {}) };
  const calendars = (await getCalendars(EntityTypes.EVENT)).filter(
    ({ allowsModifications, isVisible }) => allowsModifications && isVisible,
  );
  const calendar = calendars.find(({ isPrimary }) => isPrimary) ?? calendars[0];
  if (calendar) {
    await calendar.createEvent(event);
    return 'added';
  }
  await createEventInCalendarAsync(event);
  return 'offered';
};
