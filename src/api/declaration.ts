import type { z } from 'zod';
import type { ApiErrorBody } from './ApiErrorBody';

export type HttpMethod = 'get' | 'post' | 'put' | 'patch' | 'delete';

/**
 * What becomes of a write whose answer was lost.
 * - "once": it would be done twice, and can't be sent without telling where to look first (`findDone`).
 * - "repeatable": the person may ask for it again.
 * - "repeated": nobody would notice a second time, as when something is set, removed or stored. The client itself sends it
 *   once more. Where a `findDone` is told as well, it looks there first.
 */
type Repetition = 'once' | 'repeatable' | 'repeated';

type Format = 'form-data' | 'text-answer';

/**
 * Every endpoint of a service by its name:
 * `{ getRooms: ['get', '/rooms/:id'], book: ['post', '/rooms/:id', 'once'] } as const satisfies ServicePaths`.
 * - Bodies and answers are JSON, but where the last place says "form-data" (the body is a form, with `filePart`s in it)
 *   or "text-answer" (handed out as it came, even if nothing came; right for answers that nobody reads, too).
 * - A service that has one address for everything tells its endpoints apart by a field `action`. It stands behind a "#":
 *   `['post', '/scanner#analyze', 'once']`. The client puts it first in the body, or in the query of a "get".
 */
export type ServicePaths = Readonly<
  Record<
    string,
    | readonly [method: 'get', path: string]
    | readonly [method: 'get', path: string, repetition: 'repeated', format: 'text-answer']
    | readonly [method: Exclude<HttpMethod, 'get'>, path: string, repetition: Repetition, format?: Format]
  >
>;

type WithoutAction<Path extends string> = Path extends `${infer Address}#${string}` ? Address : Path;

type PathParamName<Path extends string> = Path extends `${string}/:${infer Name}/${infer Rest}`
  ? Name | PathParamName<`/${Rest}`>
  : Path extends `${string}/:${infer Name}`
    ? Name
    : never;

/** A query without a value is left out of the address. */
export type QueryValue = string | number | boolean | null | undefined;

/** What one endpoint takes and answers. Its method and path stand in the service's table of paths. */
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

/** What a service's endpoints take and answer: `{ getRooms: {...} } satisfies Declarations<typeof recordPaths>`. */
export type Declarations<Paths extends ServicePaths> = {
  [Alias in keyof Paths]: Omit<EndpointDeclaration, 'params'> & PathParams<WithoutAction<Paths[Alias][1]>>;
};
