import { type FieldErrors, type FieldPath, type FieldValues, get, type Resolver, set } from 'react-hook-form';
import type { Lookup } from '@/base/texts/lookup';

/** Returns an error message for the user, or nothing if the value is valid. */
export type Rule<Values extends FieldValues> = (value: unknown, values: Values) => string | undefined;

export type Rules<Values extends FieldValues> = Partial<Record<FieldPath<Values>, Rule<Values>>>;

/**
 * Validates a form by one rule per value: `useForm({ resolver: rulesResolver({ 'user.first_name': requiredText(text) }) })`.
 * Zod could do it too, but is a fifth of what the browser loads.
 */
export const rulesResolver =
  <Values extends FieldValues>(rules: Rules<Values>): Resolver<Values> =>
  (values) => {
    const errors: FieldErrors<Values> = {};
    for (const [name, rule] of Object.entries<Rule<Values> | undefined>(rules)) {
      const message = rule?.(get(values, name), values);
      if (message) set(errors, name, { type: 'rule', message });
    }
    return Object.keys(errors).length > 0 ? { values: {}, errors } : { values, errors: {} };
  };

/** The text must not be empty. */
export const requiredText = (message: string) => (value: unknown) =>
  typeof value === 'string' && value.length > 0 ? undefined : message;

/** The marketplace stores most texts only up to this length. */
const DEFAULT_MAX_LENGTH = 150;

export const maxLength =
  (i18n: Lookup, longest = DEFAULT_MAX_LENGTH) =>
  (value: unknown) =>
    String(value).length > longest ? i18n.t('validations.max', { number: longest }) : undefined;
