import { toIcs } from './toIcs';

test('escapes the appointment’s texts, so that they can’t add fields', () => {
  const file = toIcs(
    {
      title: 'นัดหมาย: Implant, 1 tooth; "A\\B"\r\nATTENDEE:mailto:x@y.z',
      start: new Date('2026-03-01T09:30:00+07:00'),
      end: new Date('2026-03-01T10:30:00+07:00'),
      location: 'Floor 2\nBangkok',
    },
    new Date('2026-02-01T00:00:00.123Z'),
  );
  expect(file.split('\r\n')).toEqual([
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Tavoro//Appointments//EN',
    'BEGIN:VEVENT',
    'UID:20260301T023000Z-1769904000123@tavoro',
    'DTSTAMP:20260201T000000Z',
    'DTSTART:20260301T023000Z',
    'DTEND:20260301T033000Z',
    'SUMMARY:นัดหมาย: Implant\\, 1 tooth\\; "A\\\\B"\\nATTENDEE:mailto:x@y.z',
    'LOCATION:Floor 2\\nBangkok',
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ]);
});
