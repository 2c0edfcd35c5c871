import type { Lookup } from '@/base/texts/lookup';
import { maxLength, type Rules, requiredText } from './rulesResolver';

/** The personal data that payments and appointments need. */
export type PersonValues = {
  user: {
    first_name: string;
    last_name: string;
    my_account_attributes: { gender: string; birthday_date: string };
  };
};

/** The rules of `PersonValues`, for `rulesResolver`. */
export const createObtainInformationSchema = (i18n: Lookup): Rules<PersonValues> => {
  const required = (name: string) => requiredText(i18n.t('validations.required', { name }));
  const name = (label: string) => (value: unknown) => maxLength(i18n)(value) ?? required(label)(value);
  return {
    'user.first_name': name(i18n.t('inputs.first_name')),
    'user.last_name': name(i18n.t('inputs.last_name')),
    'user.my_account_attributes.gender': required(i18n.t('inputs.gender')),
    'user.my_account_attributes.birthday_date': required(i18n.t('inputs.date_of_birth')),
  };
};
