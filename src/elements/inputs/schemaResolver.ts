import { type FieldErrors, type FieldValues, type Resolver, set } from 'react-hook-form';
import type { ZodType } from 'zod';

/** Lets a schema judge a form: each value gets the message of its first failure. */
export const schemaResolver =
  <Values extends FieldValues, Output = Values>(schema: ZodType<Output, Values>): Resolver<Values, unknown, Output> =>
  async (values) => {
    const result = await schema.safeParseAsync(values);
    if (result.success) return { values: result.data, errors: {} };
    const errors: FieldErrors<Values> = {};
    for (const { path, code, message } of result.error.issues.toReversed()) {
      set(errors, path.join('.') || 'root', { type: code, message });
    }
    return { values: {}, errors };
  };
