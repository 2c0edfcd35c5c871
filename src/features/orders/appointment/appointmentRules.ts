import type { Lookup } from '@/base/texts/lookup';
import { preferredDateRules } from '@/catalogue/booking/preferredDateRules';
import { phoneRule } from '@/elements/inputs/phone/phoneRule';
import { maxLength, type Rule, type Rules, requiredText } from '@/elements/inputs/rulesResolver';
import type { AppointmentValues } from './appointmentValues';

const MAX_LENGTH = 255;

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/** Rules for `rulesResolver`. */
export const appointmentRules = (i18n: Lookup, questions: string[]): Rules<AppointmentValues> => {
  const required = (name: string) => requiredText(i18n.t('validations.required', { name }));
  const isShort = maxLength(i18n, MAX_LENGTH);
  const line =
    (name: string): Rule<AppointmentValues> =>
    (value) =>
      required(name)(value) ?? isShort(value);
  const isEmail = (value: unknown) =>
    EMAIL.test(String(value).trim()) ? undefined : i18n.t('validations.invalid', { name: i18n.t('inputs.email') });

  return {
    ...preferredDateRules(i18n),
    'customer_information_attributes.first_name': line(i18n.t('inputs.first_name')),
    'customer_information_attributes.last_name': line(i18n.t('inputs.last_name')),
    'customer_information_attributes.birthdate': required(i18n.t('inputs.date_of_birth')),
    'customer_information_attributes.honorific': required(i18n.t('inputs.gender')),
    'customer_information_attributes.email': (value, values) =>
      line(i18n.t('inputs.email'))(value, values) ?? isEmail(value),
    phone: phoneRule(i18n),
    ...Object.fromEntries(questions.map((question, index) => [`question_answers.${index}`, line(question)])),
  };
};
