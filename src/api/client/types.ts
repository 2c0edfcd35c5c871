import type { z } from 'zod';
import type { EndpointDeclaration, HttpMethod, QueryValue, ServicePaths } from '../declaration';
import type { ApplicationApiEndpoints } from '../endpoints';
import type { WriteRecovery } from './writeOnce';

type Values<Shape> = Shape extends z.ZodRawShape ? z.input<z.ZodObject<Shape>> : never;
type Extra<Declaration> = Declaration extends { extraQueries: z.ZodType<QueryValue> }
  ? Record<string, QueryValue>
  : unknown;

/**
 * The path parameters of an endpoint: `EndpointParams<'getCart'>`. For other services than the marketplace, add their
 * declarations: `EndpointParams<'getMeal', typeof mealEndpoints>`. The next three types work the same way.
 */
export type EndpointParams<Alias extends keyof Declared, Declared = ApplicationApiEndpoints> = Declared[Alias] extends {
  params: infer Shape;
}
  ? Values<Shape>
  : undefined;

/** The query parameters of an endpoint. */
export type EndpointQueries<
  Alias extends keyof Declared,
  Declared = ApplicationApiEndpoints,
> = Declared[Alias] extends { queries: infer Shape } ? Values<Shape> & Extra<Declared[Alias]> : undefined;

/** The request body of an endpoint. */
export type EndpointBody<Alias extends keyof Declared, Declared = ApplicationApiEndpoints> = Declared[Alias] extends {
  body: infer Body extends z.ZodType;
}
  ? z.input<Body>
  : undefined;

/** The answer of an endpoint. */
export type EndpointAnswer<Alias extends keyof Declared, Declared = ApplicationApiEndpoints> = Declared[Alias] extends {
  response: infer Body extends z.ZodType;
}
  ? z.output<Body>
  : never;

type Nothing = Record<never, never>;

/** An option that can be left out if all its fields can. */
type Field<Name extends string, Value> = Nothing extends Value
  ? { [N in Name]?: Value }
  : undefined extends Value
    ? { [N in Name]?: Value }
    : { [N in Name]: Value };

type RequestOptions<Alias extends keyof Declared, Declared> = Field<'params', EndpointParams<Alias, Declared>> &
  Field<'queries', EndpointQueries<Alias, Declared>>;

type Cancellable = { signal?: AbortSignal };

/** Replaces the session's token in this one request, e.g. for a user who has just signed out. */
type TokenOption = { token?: string };

/** Whether the answer has everything that the caller needs. If not, it is treated as lost. */
type CompletenessCheck<Answer> = { isComplete?: (answer: Answer) => unknown };

/** A "once" write can't be cancelled: nobody would know whether it went through. */
type WriteOptions<Alias extends keyof Declared, Declared, Place> = RequestOptions<Alias, Declared> &
  CompletenessCheck<EndpointAnswer<Alias, Declared>> &
  TokenOption &
  (Place extends readonly [HttpMethod, string, 'once', ...unknown[]]
    ? WriteRecovery<EndpointAnswer<Alias, Declared>>
    : Cancellable & (WriteRecovery<EndpointAnswer<Alias, Declared>> | { findResult?: never }));

type OptionsArgument<Options> = Nothing extends Options ? [options?: Options] : [options: Options];

type BodyAndOptions<Body, Options> = undefined extends Body
  ? Nothing extends Options
    ? [body?: Body, options?: Options]
    : [body: Body, options: Options]
  : [body: Body, ...OptionsArgument<Options>];

type PathOf<Paths extends ServicePaths, Method extends HttpMethod> = {
  [Alias in keyof Paths]: Paths[Alias][0] extends Method ? Paths[Alias][1] : never;
}[keyof Paths];

type AliasAt<Paths extends ServicePaths, Method extends HttpMethod, Path extends string> = {
  [Alias in keyof Paths]: Paths[Alias] extends readonly [Method, Path, ...unknown[]] ? Alias : never;
}[keyof Paths];

type AnyDeclarations<Paths extends ServicePaths> = Record<keyof Paths, Pick<EndpointDeclaration, 'response'>>;

type Read<Paths extends ServicePaths, Declared extends AnyDeclarations<Paths>> = <Path extends PathOf<Paths, 'get'>>(
  path: Path,
  ...options: OptionsArgument<RequestOptions<AliasAt<Paths, 'get', Path>, Declared> & Cancellable>
) => Promise<EndpointAnswer<AliasAt<Paths, 'get', Path>, Declared>>;

type Write<Paths extends ServicePaths, Declared extends AnyDeclarations<Paths>, Method extends HttpMethod> = <
  Path extends PathOf<Paths, Method>,
>(
  path: Path,
  ...bodyAndOptions: BodyAndOptions<
    EndpointBody<AliasAt<Paths, Method, Path>, Declared>,
    WriteOptions<AliasAt<Paths, Method, Path>, Declared, Paths[AliasAt<Paths, Method, Path>]>
  >
) => Promise<EndpointAnswer<AliasAt<Paths, Method, Path>, Declared>>;

/** A service's client: `client.get('/meals/:id', { params: { id } })`. The declared path gives the types of everything else. */
export type ApiClient<Paths extends ServicePaths, Declared extends AnyDeclarations<Paths>> = {
  get: Read<Paths, Declared>;
  post: Write<Paths, Declared, 'post'>;
  put: Write<Paths, Declared, 'put'>;
  patch: Write<Paths, Declared, 'patch'>;
  delete: Write<Paths, Declared, 'delete'>;
};
