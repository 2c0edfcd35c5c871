import { useState } from 'react';
import { FACT_COUNT } from '../facts';

const pickRandom = () => Math.floor(Math.random() * FACT_COUNT);

/** The index of a random fact. It changes whenever `occasion` changes. */
export const useRandomFact = (occasion: string) => {
  const [fact, setFact] = useState(() => ({ occasion, number: pickRandom() }));
  if (fact.occasion !== occasion) setFact({ occasion, number: pickRandom() });
  return fact.number;
};
