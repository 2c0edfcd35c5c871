import { useState } from 'react';

/** The last thing that was there: a form keeps what it was filled from while its record is away or read again. */
export const useLastDefined = <Thing>(thing: Thing | undefined) => {
  const [last, setLast] = useState(thing);
  if (thing !== undefined && thing !== last) setLast(thing);
  return thing ?? last;
};
