import { type ReactNode, useEffect, useState } from 'react';
import { useVisit } from '@/elements/visit/VisitProvider';

type Props<Reading> = { read: () => Reading | null; children: (reading: Reading) => ReactNode };

/** The page of the reading that somebody has just had. Whoever comes after them has none: it closes. */
export const LastReading = <Reading,>({ read, children }: Props<Reading>) => {
  const [reading] = useState(read);
  const visit = useVisit();
  useEffect(() => {
    if (!reading) visit.close();
  }, [reading, visit]);
  return reading && children(reading);
};
