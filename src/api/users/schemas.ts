import { z } from 'zod';
import { recordOf } from '../recordOf';

export const AuthRegistrationResponse = z.object({ status: z.string(), ref: z.string().optional() });

export const AuthSendOtpResponse = z.object({
  status: z.string(),
  /** Whether the number has an account; without one it is registered before the code is checked. */
  user: z.boolean(),
  description: z.string().optional(),
  /** Also part of the text message, so that users know which code to enter. */
  ref: z.string().optional(),
});

export const AuthCheckOtpResponse = z.object({
  /** Identifies the user in all later requests. */
  token: z.string(),
  user: z.object({ id: z.number(), role: z.string() }),
});

export const AuthLogoutResponse = z.object({ status: z.string() });

const UserAttributes = z.object({
  mobile: z.string(),
  first_name: z.string().optional(),
  last_name: z.string().optional(),
  national_id: z.string().optional(),
  /** "male", "female" or "other". */
  gender: z.string().optional(),
  /** "yyyy-MM-dd". */
  birthday_date: z.string().optional(),
  /** The phone number's country, "th". */
  country_code: z.string().optional(),
});

export const UserResponse = z.object({ data: recordOf(UserAttributes) });
export type UserResponse = z.infer<typeof UserResponse>;

/** Only what has changed. A new phone number needs its country, and the code that was sent to it. */
export const UpdateUserData = z.object({
  user: z.object({
    mobile: z.string().optional(),
    country_code: z.string().optional(),
    first_name: z.string().optional(),
    last_name: z.string().optional(),
    my_account_attributes: z
      .object({ gender: z.string(), birthday_date: z.string(), national_id: z.string().optional() })
      .optional(),
  }),
});

export const UpdateUserResponse = z.object({
  status: z.string(),
  /** Set after a change of the phone number: the old token is no longer valid. */
  new_token: z.string().optional(),
});
