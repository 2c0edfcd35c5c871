import { useState } from 'react';

/** The last thing that was there: a sheet that slides away still shows what it was about. */
export const useLastShown = <Thing>(thing: Thing | undefined) => {
  const [last, setLast] = useState(thing);
  if (thing !== undefined && thing !== last) setLast(thing);
  return thing ?? last;
};
