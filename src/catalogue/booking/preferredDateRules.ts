import { toClinicTime } from '@/api/orders/parseMarketplaceTime';
import type { Lookup } from '@/base/texts/lookup';
import { type Rules, requiredText } from '@/elements/inputs/rulesResolver';
import { isSlotOver, type PreferredDates } from './preferredDates';

/** Rules for `rulesResolver`: both days are required, and neither time slot may be over when the form is sent. */
export const preferredDateRules = (i18n: Lookup) => {
  const required = (name: string) => requiredText(i18n.t('validations.required', { name }));
  const hasFirst = required(i18n.t('inputs.first_alternative'));
  const hasSecond = required(i18n.t('inputs.second_alternative'));
  const inTime = (day: string, slot: PreferredDates['start_date_time']) =>
    isSlotOver(day, slot, toClinicTime(new Date())) ? i18n.t('validations.time_is_over') : undefined;
  return {
    start_date: (day, dates) => hasFirst(day) ?? inTime(dates.start_date, dates.start_date_time),
    end_date: (day, dates) => hasSecond(day) ?? inTime(dates.end_date, dates.end_date_time),
  } satisfies Rules<PreferredDates>;
};
