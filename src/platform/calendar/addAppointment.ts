import { EntityTypes, getCalendars } from 'expo-calendar';
import { createEventInCalendarAsync } from 'expo-calendar/legacy';
import type { Appointment, AppointmentResult } from './types';

/** Into the person's main calendar. Needs the permissions to read and to write calendars. */
export const addAppointment = async ({ title, start, end, location }: Appointment): Promise<AppointmentResult> => {
  const event = { title, startDate: start, endDate: end, ...(location ? { location } : {}) };
  const writable = (await getCalendars(EntityTypes.EVENT)).filter(({ allowsModifications }) => allowsModifications);
  const calendar = writable.find(({ isPrimary }) => isPrimary) ?? writable[0];
  if (calendar) {
    await calendar.createEvent(event);
    return 'added';
  }
  await createEventInCalendarAsync(event);
  return 'offered';
};
