import type { Lookup } from '@/base/texts/lookup';
import { wishRules } from '@/catalogue/booking/wishRules';
import { phoneRule } from '@/elements/inputs/phone/phoneRule';
import { filled, type Rule, type Rules, shortEnough } from '@/elements/inputs/rulesResolver';
import type { AppointmentValues } from './appointmentValues';

const LONGEST = 255;

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/** For `rulesResolver`. */
export const appointmentRules = (i18n: Lookup, questions: string[]): Rules<AppointmentValues> => {
  const required = (name: string) => filled(i18n.t('validations.required', { name }));
  const isShort = shortEnough(i18n, LONGEST);
  const line =
    (name: string): Rule<AppointmentValues> =>
    (value) =>
      required(name)(value) ?? isShort(value);
  const isEmail = (value: unknown) =>
    EMAIL.test(String(value).trim()) ? undefined : i18n.t('validations.invalid', { name: i18n.t('inputs.email') });

  return {
    ...wishRules(i18n),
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
