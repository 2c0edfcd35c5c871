import { type ReactNode, useState } from 'react';
import { Place } from '@/elements/visit/Place';

/** Each try, from the first photo on, is a visit: who starts again leaves behind what was begun. */
export const Tries = ({ children }: { children: (startAgain: () => void) => ReactNode }) => {
  const [turn, setTurn] = useState(0);
  return <Place key={turn}>{children(() => setTurn(turn + 1))}</Place>;
};
