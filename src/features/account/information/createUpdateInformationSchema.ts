import type { Lookup } from '@/base/texts/lookup';
import { createObtainInformationSchema, type PersonValues } from '@/elements/inputs/createObtainInformationSchema';
import { maxLength, type Rules } from '@/elements/inputs/rulesResolver';

export type InformationValues = {
  user: Omit<PersonValues['user'], 'my_account_attributes'> & {
    my_account_attributes: PersonValues['user']['my_account_attributes'] & { national_id: string };
  };
};

/** Rules for `rulesResolver`: clinics need a name and a birthday, the rest is optional. */
export const createUpdateInformationSchema = (i18n: Lookup): Rules<InformationValues> => ({
  ...createObtainInformationSchema(i18n),
  'user.my_account_attributes.gender': undefined,
  'user.my_account_attributes.national_id': maxLength(i18n),
});
