import type { z } from 'zod';
import type { ApiErrorBody } from './ApiErrorBody';
import type { ApiPaths, EndpointAlias } from './paths';

type PathParamName<Path extends string> = Path extends `${string}/:${infer Name}/${infer Rest}`
  ? Name | PathParamName<`/${Rest}`>
  : Path extends `${string}/:${infer Name}`
    ? Name
    : never;

/** A query without a value is left out of the address. */
export type QueryValue = string | number | boolean | null | undefined;

/** What one endpoint takes and answers. Its method and path stand in `apiPaths`. */
export type EndpointDeclaration = {
  description?: string;
  params?: Record<string, z.ZodType<string | number>>;
  queries?: Record<string, z.ZodType<QueryValue>>;
  /** Further queries, whose names come from the server's own data. */
  extraQueries?: z.ZodType<QueryValue>;
  body?: z.ZodType;
  response: z.ZodType;
  /** Missing where the server promises no such body: errors of these endpoints are never told apart. */
  errors?: typeof ApiErrorBody;
};

/** Exactly the names that stand in the path. */
type PathParams<Path extends string> = [PathParamName<Path>] extends [never]
  ? { params?: never }
  : { params: { [Name in PathParamName<Path>]: z.ZodType<string | number> } };

/** The form of a domain's endpoints: `export const cartEndpoints = { getCart: {...} } satisfies EndpointDeclarations`. */
export type EndpointDeclarations = {
  [Alias in EndpointAlias]?: Omit<EndpointDeclaration, 'params'> & PathParams<ApiPaths[Alias][1]>;
};
