import type { z } from 'zod';
import type { EndpointDeclaration } from '../declaration';
import { describeIssues } from '../describeIssues';

const read = (what: string, schema: z.ZodType, value: unknown) => {
  const { data, error } = schema.safeParse(value);
  if (error) throw new Error(`${what} doesn't fit its declaration: ${describeIssues(error)}`);
  return data;
};

type Sent = { params?: Record<string, unknown>; queries?: Record<string, unknown>; body?: unknown };

/** Throws if a request doesn't match its declaration, before it is sent. */
export const checkRequest = (alias: string, declared: EndpointDeclaration, { params, queries, body }: Sent) => {
  for (const [name, schema] of Object.entries(declared.params ?? {})) read(`${alias}: ${name}`, schema, params?.[name]);
  for (const [name, schema] of Object.entries(declared.queries ?? {})) {
    read(`${alias}: the query ${name}`, schema, queries?.[name]);
  }
  if (declared.body) read(`${alias}: the body`, declared.body, body);
};

/** Parses an answer with its schema, which drops undeclared fields. Throws if the answer doesn't match. */
export const parseAnswer = (alias: string, declared: EndpointDeclaration, answer: unknown) =>
  read(`${alias}: the answer`, declared.response, answer);
