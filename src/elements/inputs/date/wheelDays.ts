type Day = { year: number; month: number; day: number };

export const daysIn = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

export const dayOf = (date: Date): Day => ({
  year: date.getFullYear(),
  month: date.getMonth(),
  day: date.getDate(),
});

/** The nearest existing day within the limits: 31 February becomes the last day of the month. */
export const toDate = ({ year, month, day }: Day, earliest?: Date, latest?: Date) => {
  const date = new Date(year, month, Math.min(day, daysIn(year, month)));
  if (earliest && date < earliest) return earliest;
  return latest && date > latest ? latest : date;
};

export const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);
