import type { z } from 'zod';
import type { QueryValue } from '../declaration';
import type { ApplicationApiEndpoints } from '../endpoints';
import type { ApiPaths, EndpointAlias } from '../paths';

type Alias = keyof ApplicationApiEndpoints;
type Method = ApiPaths[EndpointAlias][0];

type Values<Shape> = Shape extends z.ZodRawShape ? z.input<z.ZodObject<Shape>> : never;
type Extra<Declaration> = Declaration extends { extraQueries: z.ZodType<QueryValue> }
  ? Record<string, QueryValue>
  : unknown;

/** What stands in an endpoint's path: `EndpointParams<'getCart'>`. */
export type EndpointParams<A extends Alias> = ApplicationApiEndpoints[A] extends { params: infer Shape }
  ? Values<Shape>
  : undefined;

/** What an endpoint takes as queries. */
export type EndpointQueries<A extends Alias> = ApplicationApiEndpoints[A] extends { queries: infer Shape }
  ? Values<Shape> & Extra<ApplicationApiEndpoints[A]>
  : undefined;

/** The body that an endpoint takes. */
export type EndpointBody<A extends Alias> = ApplicationApiEndpoints[A] extends { body: infer Body extends z.ZodType }
  ? z.input<Body>
  : undefined;

/** The body that an endpoint answers. */
export type EndpointAnswer<A extends Alias> = z.output<ApplicationApiEndpoints[A]['response']>;

type Nothing = Record<never, never>;

/** May be left out when all that it holds may be. */
type Field<Name extends string, Value> = Nothing extends Value
  ? { [N in Name]?: Value }
  : undefined extends Value
    ? { [N in Name]?: Value }
    : { [N in Name]: Value };

type RequestOptions<A extends Alias> = Field<'params', EndpointParams<A>> &
  Field<'queries', EndpointQueries<A>> & { signal?: AbortSignal };

type OptionsArgument<A extends Alias> =
  Nothing extends RequestOptions<A> ? [options?: RequestOptions<A>] : [options: RequestOptions<A>];

type BodyAndOptions<A extends Alias> =
  undefined extends EndpointBody<A>
    ? Nothing extends RequestOptions<A>
      ? [body?: EndpointBody<A>, options?: RequestOptions<A>]
      : [body: EndpointBody<A>, options: RequestOptions<A>]
    : [body: EndpointBody<A>, ...OptionsArgument<A>];

type PathOf<M extends Method> = { [A in Alias]: ApiPaths[A][0] extends M ? ApiPaths[A][1] : never }[Alias];

type AliasAt<M extends Method, Path extends string> = {
  [A in Alias]: ApiPaths[A] extends readonly [M, Path, ...unknown[]] ? A : never;
}[Alias];

type Read = <Path extends PathOf<'get'>>(
  path: Path,
  ...options: OptionsArgument<AliasAt<'get', Path>>
) => Promise<EndpointAnswer<AliasAt<'get', Path>>>;

type Write<M extends Method> = <Path extends PathOf<M>>(
  path: Path,
  ...bodyAndOptions: BodyAndOptions<AliasAt<M, Path>>
) => Promise<EndpointAnswer<AliasAt<M, Path>>>;

/** Requests are named by method and declared path; values and answers are typed by the endpoint's declaration. */
export type ApiClient = {
  get: Read;
  post: Write<'post'>;
  put: Write<'put'>;
  patch: Write<'patch'>;
  delete: Write<'delete'>;
};
