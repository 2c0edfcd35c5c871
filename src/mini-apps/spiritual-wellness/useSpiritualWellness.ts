/*
 * Keeps a person's choices and readings on the phone, and counts tarot readings against a daily
 * limit. View and count are stored once for the phone; the sign, the birth data and the last
 * readings are stored under a user id. The hook also holds view and count in React state, so a
 * change has to write the record and the state.
 */
import { useState } from 'react';
import { greenwichDay } from '@/base/time/days';
import { personRecord } from '@/health/personRecord';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { fastRecord } from '@/platform/storage/fastRecord';
import type { BirthData, ForecastType, SpreadType } from './api/spiritualWellnessApiClient';
import { askForPersonalReading, askForTarotReading, type PersonalReading, type TarotReading } from './readings';
import type { SignKey } from './signs';

/** Tarot readings a day on one phone. */
const TAROT_LIMIT = 100;

const keptView = fastRecord<string>('spiritual_wellness_current_view', 'daily');
const keptCount = fastRecord('spiritual_wellness_tarot_count', 0);
const keptDay = fastRecord('spiritual_wellness_tarot_count_date', '');

const keptSign = personRecord('spiritual_wellness_selected_sign', '');
const keptBirthData = personRecord<BirthData | null>('spiritual_wellness_user_birth_data', null);
const lastTarotReading = personRecord<TarotReading | null>('spiritual_wellness_last_tarot_reading', null);
const lastPersonalReading = personRecord<PersonalReading | null>('spiritual_wellness_last_personal_reading', null);

/**
 * Any stored text other than `monthly` counts as `daily`, so an unexpected value can't reach the
 * screen as a view.
 */
const readView = (): ForecastType => (keptView.read() === 'monthly' ? 'monthly' : 'daily');

/** The cards' day is that of Greenwich. */
const today = () => greenwichDay(new Date());

/**
 * Count and day are written together, since a count only means something beside its day.
 */
const keepCount = (count: number) => {
  keptCount.write(count);
  keptDay.write(today());
  return count;
};

/**
 * The first read on a new day also writes: 100 from yesterday becomes 0 with today's date.
 */
const readCount = () => (keptDay.read() === today() ? keptCount.read() : keepCount(0));

/** What the phone knows of the tool's use, and the readings that somebody can have written. */
export const useSpiritualWellness = (userId: string) => {
  const [currentView, showView] = useState(readView);
  const [tarotCount, setTarotCount] = useState(readCount);

  return {
    /** Which forecasts the home offers. */
    currentView,
    setCurrentView: (view: ForecastType) => {
      keptView.write(view);
      showView(view);
    },
    selectSign: (sign: SignKey) => {
      keptSign.write(userId, sign);
    },

    tarotCount,
    tarotLimit: TAROT_LIMIT,
    generateTarotReading: async (spreadType: SpreadType) => {
      // Asks the record, not `tarotCount`, which may be yesterday's if the screen stayed open. At
      // 99 one more is allowed, at 100 none.
      if (readCount() >= TAROT_LIMIT) throw new ExpectedError('All of today’s readings are used');
      const reading = await askForTarotReading(userId, spreadType);
      lastTarotReading.write(userId, reading);
      // Reads the count anew, since midnight or another reading may have come during the request.
      // A failed request throws before this and uses up nothing.
      setTarotCount(keepCount(readCount() + 1));
      return reading;
    },
    generatePersonalReading: async (birthData: BirthData) => {
      const reading = await askForPersonalReading(userId, birthData);
      lastPersonalReading.write(userId, reading);
      // Birth data are kept only once they have led to a reading.
      keptBirthData.write(userId, birthData);
      return reading;
    },
  };
};
