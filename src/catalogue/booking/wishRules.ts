import { atClinic } from '@/api/orders/readDate';
import type { Lookup } from '@/base/texts/lookup';
import { filled, type Rules } from '@/elements/inputs/rulesResolver';
import { isOver, type Wishes } from './wishes';

/** For `rulesResolver`: two days, and neither of them past by the time it is sent. */
export const wishRules = (i18n: Lookup) => {
  const required = (name: string) => filled(i18n.t('validations.required', { name }));
  const hasFirst = required(i18n.t('inputs.first_alternative'));
  const hasSecond = required(i18n.t('inputs.second_alternative'));
  const inTime = (day: string, slot: Wishes['start_date_time']) =>
    isOver(day, slot, atClinic(new Date())) ? i18n.t('validations.time_is_over') : undefined;
  return {
    start_date: (day, wishes) => hasFirst(day) ?? inTime(wishes.start_date, wishes.start_date_time),
    end_date: (day, wishes) => hasSecond(day) ?? inTime(wishes.end_date, wishes.end_date_time),
  } satisfies Rules<Wishes>;
};
