import type { CalendarEvent } from './types';

const inUtc = (date: Date) => date.toISOString().replace(/[-:]|\.\d+/g, '');

/** Also escapes line breaks, which would start a new field. */
const quote = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n|\r/g, '\\n');

/** The event in the iCalendar format. */
export const toIcs = ({ title, start, end, location }: CalendarEvent, now: Date) =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Tavoro//Appointments//EN',
    'BEGIN:VEVENT',
    `UID:${inUtc(start)}-${now.getTime()}@tavoro`,
    `DTSTAMP:${inUtc(now)}`,
    `DTSTART:${inUtc(start)}`,
    `DTEND:${inUtc(end)}`,
    `SUMMARY:${quote(title)}`,
    ...(location ? [`LOCATION:${quote(location)}`] : []),
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ].join('\r\n');
