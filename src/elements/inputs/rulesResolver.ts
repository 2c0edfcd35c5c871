import { type FieldErrors, type FieldPath, type FieldValues, get, type Resolver, set } from 'react-hook-form';
import type { Lookup } from '@/base/texts/lookup';

/** What is wrong with a value, in the user's words; nothing when it is right. */
export type Rule<Values extends FieldValues> = (value: unknown, values: Values) => string | undefined;

export type Rules<Values extends FieldValues> = Partial<Record<FieldPath<Values>, Rule<Values>>>;

/**
 * Judges a form by one rule a value: `useForm({ resolver: rulesResolver({ 'user.first_name': filled(message) }) })`.
 * The schema library would do it too, but is a fifth of what the browser loads.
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

/** A text with something in it. */
export const requiredText = (message: string) => (value: unknown) =>
  typeof value === 'string' && value.length > 0 ? undefined : message;

/** What the marketplace keeps of most texts. */
const DEFAULT_MAX_LENGTH = 150;

export const maxLength =
  (i18n: Lookup, longest = DEFAULT_MAX_LENGTH) =>
  (value: unknown) =>
    String(value).length > longest ? i18n.t('validations.max', { number: longest }) : undefined;
