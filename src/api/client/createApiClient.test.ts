import type { ApplicationApiEndpoints } from '../endpoints';
import { type ApiPaths, apiPaths } from '../paths';
import { createApiClient } from './createApiClient';
import { isEndpointError } from './isEndpointError';

const expireSession = jest.fn();
/** The token in the keychain. */
let token: string | undefined;
let answer: () => Promise<Response>;
let received: { address: string; method?: string; headers: Headers; body?: unknown }[];

const respond = (status: number, body: string) => async () => new Response(body, { status });
const refuse = (status: number) =>
  respond(status, JSON.stringify({ status, error: 'refused', description: 'Not today.' }));

beforeEach(() => {
  expireSession.mockClear();
  token = undefined;
  answer = respond(200, '{"quantity":2}');
  received = [];
  globalThis.fetch = async (address, { method, headers, body } = {}) => {
    received.push({ address: String(address), method, headers: new Headers(headers), body });
    return answer();
  };
});

const client = createApiClient<ApiPaths, ApplicationApiEndpoints>('https://shop.test', apiPaths, {
  headers: { 'content-type': 'application/json', 'app-version': '3.12.0' },
  session: { getToken: async () => token, expireSession },
  nothing: {},
});

const failureOf = (request: Promise<unknown>) =>
  request.then(
    () => undefined,
    (error: unknown) => error,
  );

describe('a request', () => {
  test('sends the app version, and the token of a signed-in user', async () => {
    expect(await client.get('/api/v3/packages/:id', { params: { id: 12 } })).toEqual({ quantity: 2 });
    token = 'secret';
    await client.get('/api/v3/search/suggestions');
    const [asGuest, asUser] = received;
    expect(asGuest).toMatchObject({ method: 'GET', address: 'https://shop.test/api/v3/packages/12' });
    expect(Object.fromEntries(asGuest?.headers ?? [])).toEqual({
      'content-type': 'application/json',
      'app-version': '3.12.0',
    });
    expect(asUser?.headers.get('authorization')).toBe('Bearer secret');
  });

  test('encodes query parameters, and leaves out those without a value', async () => {
    await client.get('/api/v3/quiz_search', {
      queries: { quiz_type: 'a&b', sso: null, budget: undefined, page: 0, 'root canal': true },
    });
    await client.post('/api/v3/packages/:id/frequently_asked_questions', undefined, {
      params: { id: 1 },
      queries: { text: 'Does it hurt?\nYes & no' },
      findResult: 'cannot_tell',
      about: 'Parking',
    });
    expect(received.map(({ address }) => address)).toEqual([
      'https://shop.test/api/v3/quiz_search?quiz_type=a%26b&page=0&root%20canal=true',
      'https://shop.test/api/v3/packages/1/frequently_asked_questions?text=Does%20it%20hurt%3F%0AYes%20%26%20no',
    ]);
  });

  test('encodes path parameters, and rejects those that would change the path', async () => {
    const open = (cart_url: string) =>
      client.get('/api/v3/carts/:cart_url/removed_package_addons', { params: { cart_url } });
    await open('../current_cart?x=1#y');
    expect(received[0]?.address).toBe(
      'https://shop.test/api/v3/carts/..%2Fcurrent_cart%3Fx%3D1%23y/removed_package_addons',
    );
    for (const climbing of ['', '.', '..']) await expect(open(climbing)).rejects.toThrow('cart_url');
    expect(received).toHaveLength(1);
  });

  test('does not compile, and is not sent, when its path is mistyped or lacks a value', async () => {
    const wrong = [
      // @ts-expect-error The path has "packages".
      () => client.get('/api/v3/package/:id', { params: { id: 1 } }),
      // @ts-expect-error This path can only be read.
      () => client.post('/api/v3/packages/:id', undefined, { params: { id: 1 } }),
      // @ts-expect-error The id is missing.
      () => client.get('/api/v3/packages/:id'),
    ];
    for (const send of wrong) await expect(send()).rejects.toThrow();
    expect(received).toEqual([]);
  });

  test.each(['', '{"quantity":', '<html>Sign in to this network</html>'])('treats %j as no response', async (text) => {
    answer = respond(200, text);
    expect(await failureOf(client.get('/api/v3/home'))).toMatchObject({ alias: 'getHome', status: undefined });
  });

  test.each([
    [204, null],
    [200, 'null'],
  ])('treats %i with the body %j as an empty response', async (status, body) => {
    answer = async () => new Response(body, { status });
    expect(await client.get('/api/v3/categories')).toEqual({});
  });

  test('accepts an empty body from a "text-answer" endpoint', async () => {
    answer = respond(200, '');
    const params = { id: 'a' };
    expect(await client.post('/api/v3/order_items/:id/appointment/feedback', undefined, { params })).toBe('');
  });
});

describe('the session', () => {
  const read = () => client.get('/api/v3/packages/:id', { params: { id: 1 } });

  test.each([
    { sentWith: 'old', nowHeld: 'old', signsOut: true, when: 'the token has expired' },
    { sentWith: 'old', nowHeld: undefined, signsOut: true, when: 'the user is signing out' },
    { sentWith: 'old', nowHeld: 'new', signsOut: false, when: 'a user has signed in since' },
    { sentWith: undefined, nowHeld: undefined, signsOut: false, when: 'a guest sent the request' },
    { sentWith: undefined, nowHeld: 'new', signsOut: false, when: 'the guest has signed in since' },
  ])('is ended by a 401 when $when: $signsOut', async ({ sentWith, nowHeld, signsOut }) => {
    token = sentWith;
    answer = () => {
      token = nowHeld;
      return refuse(401)();
    };
    expect(await failureOf(read())).toMatchObject({ status: 401 });
    expect(expireSession).toHaveBeenCalledTimes(signsOut ? 1 : 0);
  });

  test.each([400, 403, 404, 500])('isn’t ended by a %i', async (status) => {
    token = 'good';
    answer = refuse(status);
    expect(await failureOf(read())).toMatchObject({ status });
    expect(expireSession).not.toHaveBeenCalled();
  });
});

describe('an error', () => {
  const read = (signal?: AbortSignal) => client.get('/api/v3/packages/:id', { params: { id: 12 }, signal });

  test('matches only its own endpoint, and only with an error body', async () => {
    answer = refuse(422);
    const refused = await failureOf(read());
    expect(isEndpointError(refused, 'getProduct')).toBe(true);
    expect(isEndpointError(refused, 'getBrand')).toBe(false);
    // @ts-expect-error The search declares no `errors`.
    expect(isEndpointError(refused, 'getSearchProductsQuery')).toBe(false);

    answer = respond(502, 'Bad gateway');
    const wordless = await failureOf(read());
    expect(wordless).toMatchObject({ status: 502 });
    expect(isEndpointError(wordless, 'getProduct')).toBe(false);
  });

  test('has no status without a response, and is an AbortError if the request was aborted', async () => {
    const lost = new Error('fetch failed');
    answer = () => Promise.reject(lost);
    token = 'good';
    expect(await failureOf(read())).toMatchObject({ alias: 'getProduct', status: undefined, cause: lost });
    expect(await failureOf(read(AbortSignal.abort()))).toMatchObject({ name: 'AbortError' });
    expect(expireSession).not.toHaveBeenCalled();
  });
});
