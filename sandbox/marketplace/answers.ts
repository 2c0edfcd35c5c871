/*
 * Turns families of answer functions, keyed by endpoint alias, into routes for the router. A
 * request has its path, query and body values parsed by the endpoint's declaration, then goes to
 * the function together with the world and a view of it. The result must fit the response schema
 * before it leaves as JSON. An `ApiError` thrown at any of these steps becomes the response, while
 * other errors pass on to the caller.
 */
import type { z } from 'zod';
import type { EndpointDeclaration } from '@/api/declaration';
import { type ApplicationApiEndpoints, applicationApiEndpoints } from '@/api/endpoints';
import { apiPaths, type EndpointAlias } from '@/api/paths';
import { formOf } from '../http/form';
import { type Call, type Method, type Route, route } from '../http/router';
import type { User } from '../world/accounts';
import type { World } from '../world/world';
import { ApiError } from './ApiError';
import { userOf } from './userOf';
import { type View, viewOf } from './view';

type Declared = keyof ApplicationApiEndpoints;
/**
 * One part of an endpoint's declaration, or `undefined` where the endpoint declares none. `Values`
 * then gives a record without names, and `body` becomes `undefined`.
 */
type Part<
  Alias extends Declared,
  Name extends keyof EndpointDeclaration,
> = Name extends keyof ApplicationApiEndpoints[Alias] ? ApplicationApiEndpoints[Alias][Name] : undefined;

type Values<Schemas> =
  Schemas extends Record<string, z.ZodType>
    ? { [Name in keyof Schemas]: z.output<Schemas[Name]> }
    : Record<never, never>;

export type Asked<Alias extends Declared = Declared> = {
  params: Values<Part<Alias, 'params'>>;
  queries: Values<Part<Alias, 'queries'>>;
  body: Part<Alias, 'body'> extends z.ZodType<infer Body> ? Body : undefined;
  /** Everything that stood behind the "?", also what the endpoint does not declare. */
  sent: URLSearchParams;
  request: Request;
  /** Whoever the token belongs to. */
  user: User | undefined;
  deviceId: string | undefined;
  world: World;
  view: View;
  now: Date;
};

/**
 * The input side of the response schema, because an answer is what goes into the parse, not what
 * comes out of it.
 */
type Answer<Alias extends Declared> = Part<Alias, 'response'> extends z.ZodType<unknown, infer Body> ? Body : never;

/**
 * What a family of endpoints answers, by alias:
 * `export const brandAnswers: Answers = { getBrand: ({ params, world }) => ... }`.
 * A refusal is thrown as an `ApiError`; each answer is held against its schema before it leaves.
 */
export type Answers = {
  [Alias in Declared]?: (asked: Asked<Alias>) => Answer<Alias> | Promise<Answer<Alias>>;
};

/**
 * Drops the types per alias so that one `respond` can serve all endpoints. `Answers` has already
 * checked that each function fits its alias.
 */
type AnyAnswer = (asked: object) => unknown;
type AnyDeclaration = Omit<EndpointDeclaration, 'params'> & { params?: Record<string, z.ZodType> };

/** Query and path values arrive as text; the declaration says what they are. */
const read = (schema: z.ZodType, text: string | undefined, name: string) => {
  // The order matters: text comes first, so "12" stays text for a string schema and becomes 12
  // only where text is refused. For a boolean schema, "true" gives true and any other text false.
  // A missing value is tried as `undefined`, which lets optional values and defaults through.
  const readings = text === undefined ? [undefined] : [text, Number(text), text === 'true'];
  for (const reading of readings) {
    const result = schema.safeParse(reading);
    if (result.success) return result.data;
  }
  throw new ApiError(400, `${name} is ${text === undefined ? 'missing' : 'not valid'}`);
};

const readAll = (schemas: Record<string, z.ZodType> | undefined, textOf: (name: string) => string | undefined) =>
  Object.fromEntries(Object.entries(schemas ?? {}).map(([name, schema]) => [name, read(schema, textOf(name), name)]));

/**
 * The JSON is read from a clone, since the answer function also gets the request and may read its
 * body again. A body that is empty or not JSON counts as `undefined`, which ends in a 400 unless
 * the schema accepts that.
 */
const readBody = async (schema: z.ZodType | undefined, request: Request) => {
  if (!schema) return undefined;
  const isForm = request.headers.get('content-type')?.startsWith('multipart/');
  const body: unknown = isForm
    ? await formOf(request)
    : await request
        .clone()
        .json()
        .catch(() => undefined);
  const result = schema.safeParse(body);
  if (!result.success) throw new ApiError(400, describe(result.error));
  return result.data;
};

/**
 * Joins all issues into one line: the path ["items", 0, "id"] gives "items.0.id: ...", and an
 * issue with the whole value is put under "body".
 */
const describe = ({ issues }: z.ZodError) =>
  issues.map(({ path, message }) => `${path.join('.') || 'body'}: ${message}`).join('; ');

/**
 * Only tests the answer. The parsed copy is dropped, so defaults, transforms and the removal of
 * unknown fields in the schema have no effect on what is sent.
 */
const check = (alias: string, schema: z.ZodType, answer: unknown) => {
  const result = schema.safeParse(answer);
  if (result.success) return;
  const fault = `The sandbox's answer to ${alias} breaks its schema: ${describe(result.error)}`;
  console.error(fault);
  throw new ApiError(500, fault);
};

const respond = async (alias: string, declaration: AnyDeclaration, answer: AnyAnswer, call: Call) => {
  const { request, url, params, world } = call;
  const sent = url.searchParams;
  try {
    // Parts are read in this order, so a bad path value is reported before a bad query, and the
    // body comes last. The answer function runs only if all of them are valid.
    const asked = {
      user: userOf(world, request),
      params: readAll(declaration.params, (name) => params[name]),
      queries: readAll(declaration.queries, (name) => sent.get(name) ?? undefined),
      body: await readBody(declaration.body, request),
      sent,
      request,
      deviceId: sent.get('device_id') ?? undefined,
      world,
      view: viewOf(world, url),
      now: world.clock.now(),
    };
    const body = await answer(asked);
    check(alias, declaration.response, body);
    return Response.json(body);
  } catch (error) {
    if (error instanceof ApiError) return error.toResponse();
    // Passing other errors on lets a `DroppedConnection` end the connection instead of becoming an
    // answer.
    throw error;
  }
};

const METHODS: Record<string, Method> = { get: 'GET', post: 'POST', put: 'PUT', patch: 'PATCH', delete: 'DELETE' };

/**
 * The alias becomes the route's name. An alias without a declaration gets no route, since there
 * would be no schemas to read the request or check the answer with.
 */
export const routesOf = (families: Answers[]): Route[] => {
  const declarations: { [Alias in EndpointAlias]?: AnyDeclaration } = applicationApiEndpoints;
  return families.flatMap((family) =>
    Object.entries(family).flatMap(([name, answer]) => {
      const alias = name as EndpointAlias;
      const declaration = declarations[alias];
      const [method, path] = apiPaths[alias];
      if (!declaration) return [];
      return [
        route(
          METHODS[method] ?? 'GET',
          path,
          (call: Call) => respond(alias, declaration, answer as AnyAnswer, call),
          alias,
        ),
      ];
    }),
  );
};
