export type CalendarEvent = { title: string; start: Date; end: Date; location?: string };

/** "offered": the calendar's own form was shown, which doesn't tell whether the user saved the event. */
export type CalendarEventResult = 'added' | 'offered';
