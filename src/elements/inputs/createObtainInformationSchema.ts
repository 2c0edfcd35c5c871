import { z } from 'zod';
import type { Lookup } from '@/app/texts/lookup';
import '../texts';

/** Who a person is, as payments and appointments need it. */
export const createObtainInformationSchema = (i18n: Lookup) => {
  const required = (name: string) => {
    const message = i18n.t('validations.required', { name });
    return z.string({ error: message }).min(1, message);
  };
  return z.object({
    user: z.object({
      first_name: required(i18n.t('inputs.first_name')),
      last_name: required(i18n.t('inputs.last_name')),
      my_account_attributes: z.object({
        gender: required(i18n.t('inputs.gender')),
        birthday_date: required(i18n.t('inputs.date_of_birth')),
      }),
    }),
  });
};
