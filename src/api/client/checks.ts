import { z } from 'zod';
import type { EndpointDeclaration } from '../declaration';
import { applicationApiEndpoints } from '../endpoints';
import type { EndpointAlias } from '../paths';

const declarations: Partial<Record<EndpointAlias, EndpointDeclaration>> = applicationApiEndpoints;

const check = (what: string, schema: z.ZodType, value: unknown) => {
  const { error } = schema.safeParse(value);
  if (error) throw new Error(`${what} doesn't fit its declaration:\n${z.prettifyError(error)}`);
};

/** Mistakes on either side of the wire, told at once. Only development builds load this. */
export const checkRequest = (
  alias: EndpointAlias,
  { params, queries, body }: { params?: unknown; queries?: unknown; body?: unknown },
) => {
  const declared = declarations[alias];
  check(`${alias}: the path`, z.object(declared?.params ?? {}), params ?? {});
  check(`${alias}: the query`, z.object(declared?.queries ?? {}), queries ?? {});
  if (declared?.body) check(`${alias}: the body`, declared.body, body);
};

export const checkAnswer = (alias: EndpointAlias, answer: unknown) => {
  const declared = declarations[alias];
  if (declared) check(`${alias}: the answer`, declared.response, answer);
};

export type RequestChecks = { checkRequest: typeof checkRequest; checkAnswer: typeof checkAnswer };
