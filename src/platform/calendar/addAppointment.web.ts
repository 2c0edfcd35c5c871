import { saveToDownloads } from '../downloads/saveToDownloads';
import { calendarFile } from './calendarFile';
import type { Appointment, AppointmentResult } from './types';

/** As a file that the person's calendar opens. */
export const addAppointment = async (appointment: Appointment): Promise<AppointmentResult> => {
  const content = calendarFile(appointment, new Date());
  await saveToDownloads({ name: 'appointment.ics', mimeType: 'text/calendar', content });
  return 'added';
};
