import type { z } from 'zod';
import { ApiErrorBody } from '@/api/ApiErrorBody';
import { dropNulls } from '@/api/client/dropNulls';
import { type ApplicationApiEndpoints, applicationApiEndpoints } from '@/api/endpoints';
import { apiPaths } from '@/api/paths';
import type { DeepRequired } from './http/WithNulls';

type Alias = keyof ApplicationApiEndpoints;
/** All fields are required: the tests know which ones the sandbox returns. */
type Answer<Name extends Alias> = DeepRequired<z.output<ApplicationApiEndpoints[Name]['response']>>;
type Values = Record<string, string | number | boolean | undefined>;

export type RequestInput = { params?: Values; queries?: Values; body?: unknown };

/** Sends requests to a running sandbox as the app does: as a guest, or as the owner of the token. */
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
    /** Returns the answer, checked against its schema. */
    ask: async <Name extends Alias>(alias: Name, input?: RequestInput): Promise<Answer<Name>> => {
      const response = await send(alias, input);
      const answer = JSON.parse((await response.text()) || 'null', dropNulls);
      if (!response.ok) throw new Error(`${alias}: ${response.status} ${answer.description}`);
      return applicationApiEndpoints[alias].response.parse(answer) as Answer<Name>;
    },
    /** Returns the status and the description of a refused request. */
    refusal: async (alias: Alias, input?: RequestInput): Promise<[number, string]> => {
      const response = await send(alias, input);
      return [response.status, response.ok ? '' : ApiErrorBody.parse(await response.json()).description];
    },
  };
};

export type TestClient = ReturnType<typeof createTestClient>;
