import type { Lookup } from '@/base/texts/lookup';
import { phoneRule } from '@/elements/inputs/phone/phoneRule';
import { type Rules, requiredText } from '@/elements/inputs/rulesResolver';

/** A number, its country ("th") and the code that was sent to it. */
export type PhoneOtpValues = { phone: string; otp: string; country_code: string };

const CODE_LENGTH = 4;

/** Rules for `rulesResolver`. */
export const createPhoneOtpSchema = (i18n: Lookup) => {
  const hasCode = requiredText(i18n.t('validations.required', { name: i18n.t('inputs.otp_code') }));
  return {
    phone: phoneRule(i18n),
    otp: (value, { otp }) =>
      hasCode(value) ?? (otp.length > CODE_LENGTH ? i18n.t('validations.max', { number: CODE_LENGTH }) : undefined),
  } satisfies Rules<PhoneOtpValues>;
};
