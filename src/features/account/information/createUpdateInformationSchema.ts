import type { Lookup } from '@/base/texts/lookup';
import { createObtainInformationSchema, type PersonValues } from '@/elements/inputs/createObtainInformationSchema';
import type { Rule, Rules } from '@/elements/inputs/rulesResolver';
import '@/elements/texts';

export type InformationValues = {
  user: Omit<PersonValues['user'], 'my_account_attributes'> & {
    my_account_attributes: PersonValues['user']['my_account_attributes'] & { national_id: string };
  };
};

const LONGEST = 150;

/** Clinics need a name and a birthday; the rest is welcome. For `rulesResolver`. */
export const createUpdateInformationSchema = (i18n: Lookup): Rules<InformationValues> => {
  const needed = createObtainInformationSchema(i18n);
  const short: Rule<InformationValues> = (value) =>
    String(value).length > LONGEST ? i18n.t('validations.max', { number: LONGEST }) : undefined;
  const both =
    (rule?: Rule<PersonValues>): Rule<InformationValues> =>
    (value, values) =>
      short(value, values) ?? rule?.(value, values);
  return {
    'user.first_name': both(needed['user.first_name']),
    'user.last_name': both(needed['user.last_name']),
    'user.my_account_attributes.birthday_date': both(needed['user.my_account_attributes.birthday_date']),
    'user.my_account_attributes.national_id': short,
  };
};
