import type { QueryValue } from '../declaration';
import { apiPaths, type EndpointAlias } from '../paths';
import { ApiRequestError } from './ApiRequestError';
import type { RequestChecks } from './checks';
import { formBody } from './formBody';
import { requestAddress } from './requestAddress';
import type { ApiClient } from './types';

type Settings = {
  /** Sent with every request. */
  headers: Record<string, string>;
  session: {
    getToken: () => Promise<string | undefined>;
    /** Signs the person out on this phone. */
    forgetUser: () => void;
  };
  /** Development builds hold requests and answers against their declarations. */
  loadChecks?: () => Promise<RequestChecks>;
};

type Options = {
  params?: Record<string, string | number>;
  queries?: Record<string, QueryValue>;
  signal?: AbortSignal;
};

const endpoints = new Map(
  Object.entries(apiPaths).map(([alias, [method, path, format]]) => [
    `${method} ${path}`,
    { alias: alias as EndpointAlias, isForm: format === 'form-data' },
  ]),
);

/** Nothing for a text that can't be read; `null`, which the query cache can keep, for an empty one. */
const parse = (text: string): unknown => {
  if (text === '') return null;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

export const createApiClient = (baseAddress: string, { headers, session, loadChecks }: Settings): ApiClient => {
  /** A late refusal of an older token must not sign out whoever has signed in since. */
  const onRefused = async (token: string | undefined) => {
    if (!token) return;
    const present = await session.getToken();
    if (!present || present === token) session.forgetUser();
  };

  const requestHeaders = (token: string | undefined, form: FormData | undefined) => {
    const all = new Headers(headers);
    if (token) all.set('authorization', `Bearer ${token}`);
    // The transport names a form's type itself, with the boundary between its parts.
    if (form) all.delete('content-type');
    return all;
  };

  const send = async <Answer>(method: string, path: string, body?: unknown, options: Options = {}): Promise<Answer> => {
    const endpoint = endpoints.get(`${method} ${path}`);
    if (!endpoint) throw new Error(`There is no endpoint ${method} ${path}`);
    const { alias, isForm } = endpoint;
    const { params, queries, signal } = options;

    const checks = await loadChecks?.();
    checks?.checkRequest(alias, { params, queries, body });

    const address = baseAddress + requestAddress(path, params, queries);
    const token = await session.getToken();
    const form = isForm ? await formBody(body) : undefined;

    const exchange = async () => {
      try {
        const response = await fetch(address, {
          method: method.toUpperCase(),
          headers: requestHeaders(token, form),
          body: isForm ? form : JSON.stringify(body),
          signal,
        });
        return { isOk: response.ok, status: response.status, answer: parse(await response.text()) };
      } catch (cause) {
        throw signal?.aborted ? cause : new ApiRequestError({ alias }, { cause });
      }
    };

    const { isOk, status, answer } = await exchange();
    if (isOk && answer !== undefined) {
      checks?.checkAnswer(alias, answer);
      return answer as Answer;
    }
    if (status === 401) await onRefused(token);
    throw new ApiRequestError(isOk ? { alias } : { alias, status, body: answer });
  };

  return {
    get: (path, ...[options]) => send('get', path, undefined, options),
    post: (path, ...[body, options]) => send('post', path, body, options),
    put: (path, ...[body, options]) => send('put', path, body, options),
    patch: (path, ...[body, options]) => send('patch', path, body, options),
    delete: (path, ...[body, options]) => send('delete', path, body, options),
  };
};
