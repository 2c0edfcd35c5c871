import { DEMO_PHONE } from '@/base/config';
import type { Lookup } from '@/base/texts/lookup';
import type { Rules } from '@/elements/inputs/rulesResolver';
import { createPhoneOtpSchema, type PhoneOtpValues } from '../phone/createPhoneOtpSchema';

/** The number with which the app is shown to others. It belongs to no country. */
export const isDemoPhone = (phone: string) => phone !== '' && phone === DEMO_PHONE;

/** For `rulesResolver`. */
export const createSignInSchema = (i18n: Lookup): Rules<PhoneOtpValues> => {
  const rules = createPhoneOtpSchema(i18n);
  return {
    ...rules,
    phone: (value, values) => (isDemoPhone(values.phone) ? undefined : rules.phone(value, values)),
  };
};
