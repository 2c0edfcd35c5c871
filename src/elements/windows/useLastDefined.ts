import { useState } from 'react';

/** The last value that wasn't undefined, so that a form keeps its record while that is missing or refetched. */
export const useLastDefined = <Thing>(thing: Thing | undefined) => {
  const [last, setLast] = useState(thing);
  if (thing !== undefined && thing !== last) setLast(thing);
  return thing ?? last;
};
