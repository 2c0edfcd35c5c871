import type { z } from 'zod';
import { ApiErrorBody } from '@/api/ApiErrorBody';
import { dropNulls } from '@/api/client/dropNulls';
import { type ApplicationApiEndpoints, applicationApiEndpoints } from '@/api/endpoints';
import { apiPaths } from '@/api/paths';

type Alias = keyof ApplicationApiEndpoints;
/** Tests know what the sandbox tells, and would break on what it leaves out. */
export type DeepRequired<Value> = Value extends object
  ? { [Name in keyof Value]-?: DeepRequired<NonNullable<Value[Name]>> }
  : Value;
type Answer<Name extends Alias> = DeepRequired<z.output<ApplicationApiEndpoints[Name]['response']>>;
type Values = Record<string, string | number | boolean | undefined>;

export type RequestInput = { params?: Values; queries?: Values; body?: unknown };

/** Asks a running sandbox the way the app does: as a guest, or with a person's token. */
export const createTestClient = (url: string, token?: string) => {
  const send = (alias: Alias, { params = {}, queries = {}, body }: RequestInput = {}) => {
    const [method, path] = apiPaths[alias];
    const address = path.replace(/:(\w+)/g, (_, name: string) => encodeURIComponent(String(params[name])));
    const sent = Object.entries(queries).filter(([, value]) => value !== undefined);
    const isForm = body instanceof FormData;
    return fetch(`${url}${address}?${new URLSearchParams(sent.map(([name, value]) => [name, String(value)]))}`, {
      method: method.toUpperCase(),
      headers: {
        ...(token && { authorization: `Bearer ${token}` }),
        ...(!isForm && { 'content-type': 'application/json' }),
      },
      body: isForm ? body : JSON.stringify(body),
    });
  };

  return {
    /** The answer, held against its schema. */
    ask: async <Name extends Alias>(alias: Name, question?: RequestInput): Promise<Answer<Name>> => {
      const response = await send(alias, question);
      const answer = JSON.parse((await response.text()) || 'null', dropNulls);
      if (!response.ok) throw new Error(`${alias}: ${response.status} ${answer.description}`);
      return applicationApiEndpoints[alias].response.parse(answer) as Answer<Name>;
    },
    /** The status of a refusal, and its words. */
    refusal: async (alias: Alias, question?: RequestInput): Promise<[number, string]> => {
      const response = await send(alias, question);
      return [response.status, response.ok ? '' : ApiErrorBody.parse(await response.json()).description];
    },
  };
};

export type TestClient = ReturnType<typeof createTestClient>;
