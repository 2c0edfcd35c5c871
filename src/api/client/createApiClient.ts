import { parseJson } from '@/platform/json/parseJson';
import type { Declarations, EndpointDeclaration, QueryValue, ServicePaths } from '../declaration';
import { getUserGeneration, rejectIfUserChanged } from '../session/rejectIfUserChanged';
import { ApiRequestError } from './ApiRequestError';
import { abortAfter } from './abortAfter';
import { checkRequest, parseAnswer } from './checks';
import { dropNulls } from './dropNulls';
import { requestAddress } from './requestAddress';
import { toFormData } from './toFormData';
import type { ApiClient } from './types';
import { type WriteRecovery, writeOnce } from './writeOnce';

type Settings<Declared> = {
  /** Sent with every request. */
  headers?: Record<string, string>;
  queries?: Record<string, QueryValue>;
  /** Milliseconds until a request without an answer fails. By default a minute. */
  timeLimit?: number;
  /** Replaces `dropNulls` for answers with a list whose items must keep their positions. */
  clean?: typeof dropNulls;
  /** Returned in place of `null` for an answer without content. */
  nothing?: object;
  /** Only for services that know the shop's members. Other services get no token, and their refusals never sign the user out. */
  session?: {
    getToken: () => Promise<string | undefined>;
    /** Called when the service refuses the token. Without it a 401 says nothing about the session. */
    expireSession?: () => void;
  };
  /**
   * The endpoints' schemas. They type the client, and development builds check requests and answers against them. Pass it as
   * `__DEV__ ? ... : undefined`: only then does the bundler drop the schemas from release builds.
   */
  loadDeclarations?: () => Promise<Declared>;
  /** Parses answers with their schemas in every build: an answer that doesn't match fails, and undeclared fields are dropped. */
  readsAnswersAsDeclared?: boolean;
};

type Options = {
  params?: Record<string, string | number>;
  queries?: Record<string, QueryValue>;
  signal?: AbortSignal;
  token?: string;
};

type WriteOptions = Options & Partial<WriteRecovery<unknown>> & { isComplete?: (answer: unknown) => unknown };

/** Recognises a repeated press by its request, even if the user has moved since. Hashed, as the request may contain a photo. */
const attemptKeyOf = (...request: unknown[]) => {
  const text = JSON.stringify(request, (name, value) => (name === 'user_location' ? undefined : value));
  let [sum, mix] = [0, 0];
  for (let at = 0; at < text.length; at += 1) {
    sum = (Math.imul(sum, 31) + text.charCodeAt(at)) | 0;
    mix = Math.imul(mix ^ text.charCodeAt(at), 16_777_619);
  }
  return `${text.length} ${sum} ${mix}`;
};

/** The connection broke, or the answer can't be read. A timeout doesn't count: nobody waits for the time limit twice. */
const hasNoAnswer = (error: unknown) =>
  error instanceof ApiRequestError && error.status === undefined && !error.hasTimedOut;

/** The upload speed of a poor connection. */
const MIN_BYTES_PER_MS = 10;

/** Extra time for forms with files, so that a slow upload isn't cut off. */
const timeToSend = (body: string | FormData | undefined) => {
  if (!body || typeof body === 'string') return 0;
  const sizes = [...body.values()].map((part) => (typeof part === 'string' ? part.length : part.size));
  return sizes.reduce((sum, size) => sum + size, 0) / MIN_BYTES_PER_MS;
};

/**
 * Creates the client for one service: `createApiClient(ADDRESS, mealPaths, { loadDeclarations })`. Its requests are typed by
 * method and path. A refused or lost request rejects with an `ApiRequestError`.
 */
export const createApiClient = <const Paths extends ServicePaths, Declared extends Declarations<Paths>>(
  baseAddress: string,
  paths: Paths,
  settings: Settings<Declared> = {},
): ApiClient<Paths, Declared> => {
  const { session, timeLimit = 60_000, clean = dropNulls, nothing = null } = settings;
  const { loadDeclarations, readsAnswersAsDeclared } = settings;

  const endpoints = new Map(
    Object.entries(paths).map(([alias, [method, path, repetition, format]]) => {
      const [address = '', action] = path.split('#');
      const fixed = action === undefined ? undefined : { action };
      return [`${method} ${path}`, { alias, address, fixed, repetition, format }];
    }),
  );

  /** A late refusal of an old token must not sign out a user who has signed in since. */
  const onRefused = async (token: string) => {
    const present = await session?.getToken();
    if (!present || present === token) session?.expireSession?.();
  };

  const requestHeaders = (token: string | undefined, body: string | FormData | undefined) => {
    const all = new Headers(settings.headers);
    if (token) all.set('authorization', `Bearer ${token}`);
    if (typeof body === 'string') all.set('content-type', 'application/json');
    else if (body) {
      // `fetch` sets the content type of a form itself, as it contains the boundary between the parts.
      all.delete('content-type');
      all.set('accept', 'application/json');
    }
    return all;
  };

  const request = async (method: string, path: string, given?: unknown, options: Options = {}): Promise<unknown> => {
    const endpoint = endpoints.get(`${method} ${path}`);
    if (!endpoint) throw new Error(`There is no endpoint ${method} ${path}`);
    const { alias, address, fixed, format } = endpoint;
    const { params, signal } = options;

    const declarations: Record<string, EndpointDeclaration> | undefined = await loadDeclarations?.();
    const declared = declarations?.[alias];
    if (declared && __DEV__) checkRequest(alias, declared, { params, queries: options.queries, body: given });

    const isRead = method === 'get';
    const queries = { ...(isRead && fixed), ...options.queries, ...settings.queries };
    const fields = fixed && !isRead ? { ...fixed, ...(given as object | undefined) } : given;
    const url = baseAddress + requestAddress(address, params, queries);
    const token = options.token ?? (await session?.getToken());
    const body = format === 'form-data' ? await toFormData(fields) : JSON.stringify(fields);

    const exchange = async (ending: AbortSignal) => {
      const headers = requestHeaders(token, body);
      const response = await fetch(url, { method: method.toUpperCase(), headers, body, signal: ending });
      // A 204 means that there is no content. Any other empty answer was cut off.
      const text = isRead && response.status === 204 ? 'null' : await response.text();
      const isText = response.ok && format === 'text-answer';
      return { isOk: response.ok, status: response.status, answer: isText ? text : parseJson(text, clean) };
    };

    const limit = timeLimit + timeToSend(body);
    const { isOk, status, answer } = await abortAfter(limit, exchange, signal).catch((cause) => {
      throw signal?.aborted ? cause : new ApiRequestError({ alias }, { cause });
    });
    if (isOk && answer !== undefined) {
      if (answer === null) return nothing;
      const read = declared ? parseAnswer(alias, declared, answer) : answer;
      return readsAnswersAsDeclared ? read : answer;
    }
    const hasEndedSession = status === 401 && token !== undefined && session?.expireSession !== undefined;
    if (hasEndedSession) await onRefused(token);
    throw new ApiRequestError(isOk ? { alias } : { alias, status, body: answer, hasEndedSession });
  };

  const write =
    (method: string) =>
    (path: string, ...[body, given = {}]: [body?: unknown, options?: WriteOptions]) => {
      const { findResult, about = '', shown, before, usualTime, isComplete, ...options } = given;
      const endpoint = endpoints.get(`${method} ${path}`);
      const generation = getUserGeneration();
      const send = async () => {
        const answer = await rejectIfUserChanged(() => request(method, path, body, options), generation);
        if (isComplete && !(answer && isComplete(answer))) throw new ApiRequestError({ alias: endpoint?.alias });
        return answer;
      };
      const ask = () => {
        if (!findResult) return send();
        return writeOnce({
          key: attemptKeyOf(method, path, body, options, shown),
          send,
          findResult:
            findResult === 'cannot_tell'
              ? findResult
              : (earlier) => rejectIfUserChanged(() => findResult(earlier), generation),
          about,
          before,
          usualTime,
        });
      };
      return ask().catch((error) => {
        if (endpoint?.repetition === 'auto_retry' && hasNoAnswer(error)) return ask();
        throw error;
      });
    };

  // Release builds trust the service to answer as declared; development builds check it.
  return {
    get: (path: string, ...[options]: [options?: Options]) =>
      rejectIfUserChanged(() => request('get', path, undefined, options)),
    post: write('post'),
    put: write('put'),
    patch: write('patch'),
    delete: write('delete'),
  } as ApiClient<Paths, Declared>;
};
