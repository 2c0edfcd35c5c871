import { useState } from 'react';
import { toUtcDay } from '@/base/time/days';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { fastRecord } from '@/platform/storage/fastRecord';
import type { SpreadType } from '../api/spiritualWellnessApiClient';
import { fetchTarotReading } from '../readings';

/** Readings per day on one phone. */
export const TAROT_LIMIT = 100;

const keptCount = fastRecord('spiritual_wellness_tarot_count', 0);
const keptDay = fastRecord('spiritual_wellness_tarot_count_date', '');

/** The count starts again at midnight UTC. */
const today = () => toUtcDay(new Date());

const saveCount = (count: number) => {
  keptCount.write(count);
  keptDay.write(today());
  return count;
};

const readCount = () => (keptDay.read() === today() ? keptCount.read() : saveCount(0));

/** Counts today's readings on this phone, and generates new ones. */
export const useTarotReadings = (userId: string) => {
  const [count, setCount] = useState(readCount);
  return {
    count,
    generate: async (spreadType: SpreadType) => {
      if (readCount() >= TAROT_LIMIT) throw new ExpectedError('All of today’s readings are used');
      const reading = await fetchTarotReading(userId, spreadType);
      setCount(saveCount(readCount() + 1));
      return reading;
    },
  };
};
