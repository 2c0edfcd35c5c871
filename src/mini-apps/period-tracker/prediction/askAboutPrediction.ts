import type { Lookup } from '@/base/texts/lookup';
import { nearDay } from '@/base/time/days';
import type { PeriodEntry } from '../api/endpoints';
import { getDisplayDate } from '../entryDisplay';

const QUESTIONS = new Map([
  ['period', 'period_tracker.prediction.period_question'],
  ['ovulation', 'period_tracker.prediction.ovulation_question'],
  ['fertile', 'period_tracker.prediction.fertile_question'],
  ['pms', 'period_tracker.prediction.pms_question'],
] as const);

/** "Did you have a period today like we predicted?" */
export const askAboutPrediction = (
  { type, date }: Pick<PeriodEntry, 'type' | 'date'>,
  today: Date,
  i18n: Lookup,
  lang: string,
) => {
  const day = getDisplayDate(date, today, i18n, lang);
  const near = nearDay(date, today) && day.toLowerCase();
  const question = QUESTIONS.get(type as never);
  if (question) return i18n.t(question, { date: near ?? (lang === 'th' ? day : `on ${day}`) });
  const isEnglish = near === 'today' || near === 'yesterday';
  return i18n.t('period_tracker.prediction.default_question', { date: isEnglish ? near : day });
};
