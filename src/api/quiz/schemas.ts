import { z } from 'zod';

/** `value` is the answer that is kept when the option is chosen. "I am not sure" has none. */
export const QuizOptionSchema = z.object({
  value: z.union([z.string(), z.boolean(), z.null()]).optional(),
  label: z.string(),
});
export type QuizOptionSchema = z.infer<typeof QuizOptionSchema>;

/** Holds when the earlier answer `field` equals `value`. */
const QuizDependencySchema = z.object({
  field: z.string(),
  value: z.string(),
  operator: z.literal('equals'),
});

export const QuizQuestionSchema = z.object({
  key: z.string(),
  title: z.string().optional(),
  text: z.string(),
  type: z.enum(['radio', 'checkbox', 'select', 'location']),
  options: z.array(QuizOptionSchema).optional(),
  multiple: z.boolean().optional(),
  required: z.boolean(),
  budget_context: z.string().optional(),
  /** The question is asked only when all of them hold. */
  dependencies: z.array(QuizDependencySchema).optional(),
});
export type QuizQuestionSchema = z.infer<typeof QuizQuestionSchema>;

export const QuizItemSchema = z.object({
  quiz_type: z.string(),
  title: z.string(),
  description: z.string(),
  questions: z.array(QuizQuestionSchema),
});
export type QuizItemSchema = z.infer<typeof QuizItemSchema>;

export const QuizResponseSchema = z.object({
  data: z.object({
    title: z.string().optional(),
    description: z.string().optional(),
    quiz: z.array(QuizItemSchema),
  }),
});
export type QuizResponseSchema = z.infer<typeof QuizResponseSchema>;
