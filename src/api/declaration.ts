import type { z } from 'zod';
import type { ApiErrorBody } from './ApiErrorBody';

export type HttpMethod = 'get' | 'post' | 'put' | 'patch' | 'delete';

/**
 * What to do when the answer to a write is lost:
 * - "once": a second request would do the work twice. Callers must pass a `findResult` to check for the first one.
 * - "manual_retry": the write fails, and the user may try again.
 * - "auto_retry": a second request does no harm, as when a value is set or deleted. The client sends it again by itself, after a
 *   check with `findResult` if there is one.
 */
type Repetition = 'once' | 'manual_retry' | 'auto_retry';

type Format = 'form-data' | 'text-answer';

/**
 * All endpoints of a service by name:
 * `{ getMeal: ['get', '/meals/:id'], addMeal: ['post', '/meals', 'once'] } as const satisfies ServicePaths`.
 * - Bodies and answers are JSON, unless a fourth item says otherwise. "form-data": the body is a form, which may hold
 *   `filePart`s. "text-answer": callers get the answer as text, even an empty one. Use it also for answers that nobody reads.
 * - Some services have one address for all endpoints, and tell them apart by a field `action`. Write the action after a "#":
 *   `['post', '/scanner#analyze', 'once']`. The client adds it to the body, or to the query of a "get".
 */
export type ServicePaths = Readonly<
  Record<
    string,
    | readonly [method: 'get', path: string]
    | readonly [method: 'get', path: string, repetition: 'auto_retry', format: 'text-answer']
    | readonly [method: Exclude<HttpMethod, 'get'>, path: string, repetition: Repetition, format?: Format]
  >
>;

type WithoutAction<Path extends string> = Path extends `${infer Address}#${string}` ? Address : Path;

type PathParamName<Path extends string> = Path extends `${string}/:${infer Name}/${infer Rest}`
  ? Name | PathParamName<`/${Rest}`>
  : Path extends `${string}/:${infer Name}`
    ? Name
    : never;

/** `null` and `undefined` are left out of the address. */
export type QueryValue = string | number | boolean | null | undefined;

/** The schemas of one endpoint. Its method and path are in the service's `ServicePaths`. */
export type EndpointDeclaration = {
  description?: string;
  params?: Record<string, z.ZodType<string | number>>;
  queries?: Record<string, z.ZodType<QueryValue>>;
  /** For queries whose names come from the server's own data. */
  extraQueries?: z.ZodType<QueryValue>;
  body?: z.ZodType;
  response: z.ZodType;
  /** Missing if the server promises no `ApiErrorBody`. `isEndpointError` doesn't take such endpoints. */
  errors?: typeof ApiErrorBody;
};

/** Requires a schema for each parameter in the path, and allows no others. */
type PathParams<Path extends string> = [PathParamName<Path>] extends [never]
  ? { params?: never }
  : { params: { [Name in PathParamName<Path>]: z.ZodType<string | number> } };

/** The schemas of a service's endpoints: `{ getMeal: {...} } satisfies Declarations<typeof mealPaths>`. */
export type Declarations<Paths extends ServicePaths> = {
  [Alias in keyof Paths]: Omit<EndpointDeclaration, 'params'> & PathParams<WithoutAction<Paths[Alias][1]>>;
};
