import type { Lookup } from '@/base/texts/lookup';
import type { PeriodEntry } from '../api/endpoints';
import { getDisplayDate, getLongDate } from '../entryDisplay';

const QUESTIONS = new Map([
  ['period', 'period_tracker.prediction.period_question'],
  ['ovulation', 'period_tracker.prediction.ovulation_question'],
  ['fertile', 'period_tracker.prediction.fertile_question'],
  ['pms', 'period_tracker.prediction.pms_question'],
] as const);

const PREPOSITIONS = new Map([
  ['en', 'on '],
  ['id', 'pada '],
]);

/** "Did you have a period today like we predicted?" */
export const formatPredictionQuestion = (
  { type, date }: Pick<PeriodEntry, 'type' | 'date'>,
  today: Date,
  i18n: Lookup,
  lang: string,
) => {
  const day = getDisplayDate(date, today, i18n, lang);
  const near = day === getLongDate(date, lang) ? undefined : day.toLowerCase();
  const question = QUESTIONS.get(type as never);
  return question
    ? i18n.t(question, { date: near ?? `${PREPOSITIONS.get(lang) ?? ''}${day}` })
    : i18n.t('period_tracker.prediction.default_question', { date: near ?? day });
};
