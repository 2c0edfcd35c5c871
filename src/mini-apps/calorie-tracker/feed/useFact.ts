import { useState } from 'react';
import { FACT_COUNT } from '../facts';

const draw = () => Math.floor(Math.random() * FACT_COUNT);

/** One of the facts; another whenever the occasion changes. */
export const useFact = (occasion: string) => {
  const [fact, setFact] = useState(() => ({ occasion, number: draw() }));
  if (fact.occasion !== occasion) setFact({ occasion, number: draw() });
  return fact.number;
};
