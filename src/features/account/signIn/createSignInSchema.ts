import { DEMO_PHONE } from '@/base/config';
import type { Lookup } from '@/base/texts/lookup';
import type { Rules } from '@/elements/inputs/rulesResolver';
import { createPhoneOtpSchema, type PhoneOtpValues } from '../phone/createPhoneOtpSchema';

/** The phone number of the demo account. It belongs to no country, so the phone rules don't apply. */
export const isDemoPhone = (phone: string) => phone !== '' && phone === DEMO_PHONE;

/** Rules for `rulesResolver`. */
export const createSignInSchema = (i18n: Lookup): Rules<PhoneOtpValues> => {
  const rules = createPhoneOtpSchema(i18n);
  return {
    ...rules,
    phone: (value, values) => (isDemoPhone(values.phone) ? undefined : rules.phone(value, values)),
  };
};
