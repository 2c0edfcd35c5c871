import { type ReactNode, useEffect, useState } from 'react';
import { useVisit } from '@/elements/visit/VisitProvider';

type Props<Reading> = { read: () => Reading | null; children: (reading: Reading) => ReactNode };

/** Renders the user's last reading. Closes the page if there is none, as after a change of user. */
export const LastReading = <Reading,>({ read, children }: Props<Reading>) => {
  const [reading] = useState(read);
  const visit = useVisit();
  useEffect(() => {
    if (!reading) visit.close();
  }, [reading, visit]);
  return reading && children(reading);
};
