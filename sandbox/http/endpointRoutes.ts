import type { z } from 'zod';
import { dropNulls } from '@/api/client/dropNulls';
import type { EndpointDeclaration, HttpMethod, ServicePaths } from '@/api/declaration';
import { describeIssues } from '@/api/describeIssues';
import type { World } from '../world/world';
import { formOf } from './form';
import type { Refusal } from './Refusal';
import { type Call, type Method, type Route, route } from './router';
import type { WithNulls } from './WithNulls';

/** Turns the answers of a service into routes, typed by the declarations that also type the app's client. */

type Part<Declared, Name extends keyof EndpointDeclaration> = Name extends keyof Declared ? Declared[Name] : undefined;

type Values<Schemas> =
  Schemas extends Record<string, z.ZodType>
    ? { [Name in keyof Schemas]: z.output<Schemas[Name]> }
    : Record<never, never>;

/** A request to an endpoint. */
export type EndpointCall<Declared> = {
  params: Values<Part<Declared, 'params'>>;
  queries: Values<Part<Declared, 'queries'>>;
  body: Part<Declared, 'body'> extends z.ZodType<infer Body> ? Body : undefined;
  /** The whole query, including what the endpoint doesn't declare. */
  sent: URLSearchParams;
  request: Request;
  world: World;
  now: Date;
};

type Answer<Declared> = Part<Declared, 'response'> extends z.ZodType<unknown, infer Body> ? WithNulls<Body> : never;

/** Handlers by alias. Each response is checked against its schema before it is sent. Throw to refuse a request. */
export type HandlersOf<Declarations, Facts = unknown> = {
  [Alias in keyof Declarations]?: (
    asked: EndpointCall<Declarations[Alias]> & Facts,
  ) => Answer<Declarations[Alias]> | Promise<Answer<Declarations[Alias]>>;
};

type Service<Declarations, Facts> = {
  paths: ServicePaths;
  declarations: Declarations;
  /** `address` is put before the service's paths, and `name` before its endpoints' names in the log. */
  address?: string;
  name?: string;
  refuse: (status: number, reason: string) => Refusal;
  /** What the service knows about the sender of a request. */
  factsOf: (call: Call) => Facts;
};

type AnyDeclaration = Omit<EndpointDeclaration, 'params'> & { params?: Record<string, z.ZodType> };
type AnyAnswer = (asked: object) => unknown;

const METHODS: Record<HttpMethod, Method> = { get: 'GET', post: 'POST', put: 'PUT', patch: 'PATCH', delete: 'DELETE' };

const sentBody = async (request: Request): Promise<unknown> => {
  if (request.headers.get('content-type')?.startsWith('multipart/')) return formOf(request);
  return request
    .clone()
    .json()
    .catch(() => undefined);
};

export const routesOf = <Declarations extends object, Facts>(
  { paths, declarations, address = '', name, refuse, factsOf }: Service<Declarations, Facts>,
  answers: HandlersOf<Declarations, Facts>,
): Route[] => {
  /** Query and path values arrive as strings. The schema decides whether one is meant as a string, a number or a boolean. */
  const read = (schema: z.ZodType, text: string | undefined, what: string) => {
    const readings = text === undefined ? [undefined] : [text, Number(text), text === 'true'];
    for (const reading of readings) {
      const result = schema.safeParse(reading);
      if (result.success) return result.data;
    }
    throw refuse(400, `${what} is ${text === undefined ? 'missing' : 'not valid'}`);
  };

  const readAll = (schemas: Record<string, z.ZodType> | undefined, textOf: (name: string) => string | undefined) =>
    Object.fromEntries(Object.entries(schemas ?? {}).map(([what, schema]) => [what, read(schema, textOf(what), what)]));

  const readBody = async (schema: z.ZodType | undefined, request: Request) => {
    const result = schema?.safeParse(await sentBody(request));
    if (result?.error) throw refuse(400, describeIssues(result.error));
    return result?.data;
  };

  const check = (alias: string, schema: z.ZodType, answer: unknown) => {
    const { error } = schema.safeParse(JSON.parse(JSON.stringify(answer ?? null), dropNulls));
    if (!error) return;
    const fault = `The sandbox's answer to ${alias} breaks its schema: ${describeIssues(error)}`;
    console.error(fault);
    throw refuse(500, fault);
  };

  const respond = async (alias: string, declared: AnyDeclaration, answer: AnyAnswer, call: Call) => {
    const { request, url, params, world } = call;
    const sent = url.searchParams;
    const facts = factsOf(call);
    const asked = {
      params: readAll(declared.params, (what) => params[what]),
      queries: readAll(declared.queries, (what) => sent.get(what) ?? undefined),
      body: await readBody(declared.body, request),
      sent,
      request,
      world,
      now: world.clock.now(),
    };
    const body = await answer({ ...asked, ...facts });
    check(alias, declared.response, body);
    if (paths[alias]?.[3] !== 'text-answer') return Response.json(body);
    return typeof body === 'string' ? new Response(body) : new Response(null, { status: 204 });
  };

  return Object.entries(answers).flatMap(([alias, answer]) => {
    const declared = (declarations as Record<string, AnyDeclaration | undefined>)[alias];
    const [method, path] = paths[alias] ?? [];
    if (!declared || !method || !path) return [];
    const [place = '', action] = path.split('#');
    const answerCall = (call: Call) => respond(alias, declared, answer as AnyAnswer, call);
    return [{ ...route(METHODS[method], address + place, answerCall, name ? `${name}/${alias}` : alias), action }];
  });
};
