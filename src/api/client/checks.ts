import type { z } from 'zod';
import type { EndpointDeclaration } from '../declaration';
import { describeIssues } from '../describeIssues';

const read = (what: string, schema: z.ZodType, value: unknown) => {
  const { data, error } = schema.safeParse(value);
  if (error) throw new Error(`${what} doesn't fit its declaration: ${describeIssues(error)}`);
  return data;
};

type Sent = { params?: Record<string, unknown>; queries?: Record<string, unknown>; body?: unknown };

/** A mistake on this side of the wire, told before anything is sent. */
export const checkRequest = (alias: string, declared: EndpointDeclaration, { params, queries, body }: Sent) => {
  for (const [name, schema] of Object.entries(declared.params ?? {})) read(`${alias}: ${name}`, schema, params?.[name]);
  for (const [name, schema] of Object.entries(declared.queries ?? {})) {
    read(`${alias}: the query ${name}`, schema, queries?.[name]);
  }
  if (declared.body) read(`${alias}: the body`, declared.body, body);
};

/** The answer as its declaration reads it, without the fields that stand in no declaration. */
export const parseAnswer = (alias: string, declared: EndpointDeclaration, answer: unknown) =>
  read(`${alias}: the answer`, declared.response, answer);
