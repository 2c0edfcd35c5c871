export type CalendarEvent = { title: string; start: Date; end: Date; location?: string };

/** "offered": the person was shown the calendar's own form, which doesn't say whether they kept the appointment. */
export type CalendarEventResult = 'added' | 'offered';
