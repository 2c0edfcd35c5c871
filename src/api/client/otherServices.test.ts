import { z } from 'zod';
import type { Declarations, ServicePaths } from '../declaration';
import { filePart } from '../filePart';
import { createApiClient } from './createApiClient';
import { orIfNotFound } from './orIfNotFound';

jest.mock('@/platform/files/files', () => ({
  appendFile: async (form: FormData, field: string, { name }: { name: string }) => form.append(field, `file ${name}`),
}));

const paths = {
  getMeal: ['get', '/meals/:id'],
  deleteMeal: ['delete', '/meals/:id', 'manual_retry', 'text-answer'],
  uploadPhoto: ['post', '/photos', 'auto_retry', 'form-data'],
  analyze: ['post', '/scanner#analyze', 'manual_retry'],
  compare: ['post', '/scanner#compare', 'manual_retry'],
  getCredits: ['get', '/scanner#checkCredits'],
} as const satisfies ServicePaths;

const declarations = {
  getMeal: { params: { id: z.string() }, queries: { userId: z.string() }, response: z.object({ name: z.string() }) },
  deleteMeal: { params: { id: z.string() }, body: z.object({ userId: z.string() }), response: z.unknown() },
  uploadPhoto: { body: z.object({ file: filePart }), response: z.object({ imageName: z.string() }) },
  analyze: { body: z.object({ image: z.string() }), response: z.object({ score: z.number() }) },
  compare: { body: z.object({ images: z.array(z.string()) }), response: z.object({ winner: z.string() }) },
  getCredits: { queries: { userId: z.string() }, response: z.object({ credits: z.number() }) },
} satisfies Declarations<typeof paths>;

const loadDeclarations = async () => declarations;
const client = createApiClient('https://tools.test', paths, { loadDeclarations });

let answer: (signal?: AbortSignal | null) => Promise<Response>;
let received: { address: string; headers: object; body?: unknown }[];

beforeEach(() => {
  received = [];
  globalThis.fetch = async (address, { headers, body, signal } = {}) => {
    received.push({ address: String(address), headers: Object.fromEntries(new Headers(headers)), body });
    return answer(signal);
  };
});

const respond = (body: unknown, status = 200) => {
  answer = async () => Response.json(body, { status });
};

test('selects endpoints that share a URL by their action, and types each of them', async () => {
  respond({ score: 81 });
  const { score } = await client.post('/scanner#analyze', { image: 'abc' });
  expect(score.toFixed()).toBe('81');
  respond({ credits: 3 });
  await client.get('/scanner#checkCredits', { queries: { userId: 'a' } });
  // @ts-expect-error `images` belong to "compare".
  await expect(client.post('/scanner#analyze', { images: [] })).rejects.toThrow('analyze: the body');
  // @ts-expect-error There is no such action.
  await expect(client.post('/scanner#analyse', { image: 'abc' })).rejects.toThrow('no endpoint');
  expect(received).toEqual([
    {
      address: 'https://tools.test/scanner',
      headers: { 'content-type': 'application/json' },
      body: '{"action":"analyze","image":"abc"}',
    },
    { address: 'https://tools.test/scanner?action=checkCredits&userId=a', headers: {}, body: undefined },
  ]);
});

test('sends a file in a form, and leaves the content type to `fetch`', async () => {
  respond({ imageName: 'cup.jpg' });
  await client.post('/photos', { file: { uri: 'file:///cup.jpg', name: 'cup.jpg', mimeType: 'image/jpeg' } });
  const [{ headers, body } = { headers: {} }] = received;
  expect(headers).toEqual({ accept: 'application/json' });
  expect((body as FormData).get('file')).toBe('file cup.jpg');
});

test('returns a "text-answer" response as text', async () => {
  answer = async () => new Response('Deleted');
  expect(await client.delete('/meals/:id', { userId: 'a' }, { params: { id: 'm/1' } })).toBe('Deleted');
  expect(received[0]).toMatchObject({ address: 'https://tools.test/meals/m%2F1', body: '{"userId":"a"}' });
});

test.each([
  [404, '{"error":"Unknown user"}', 'none'],
  [204, null, 'none'],
  [200, 'null', 'none'],
  [200, '{"credits":3}', 3],
  [200, '', 'failed'],
  [500, 'null', 'failed'],
])('orIfNotFound: a %d response with the body %s gives "%s"', async (status, body, credits) => {
  answer = async () => new Response(body, { status });
  const asked = client.get('/scanner#checkCredits', { queries: { userId: 'a' } });
  const known = await orIfNotFound<{ credits: unknown }>(asked, { credits: 'none' }).catch(() => ({
    credits: 'failed',
  }));
  expect(known).toEqual({ credits });
});

test('a 401 rejects with the response body, and doesn’t end the session', async () => {
  respond({ success: false, error: 'No credits left' }, 401);
  const refused = await client.post('/scanner#analyze', { image: 'abc' }).catch((error: unknown) => error);
  expect(refused).toMatchObject({ alias: 'analyze', status: 401, body: { success: false } });
  const named = createApiClient('https://tools.test', paths, {
    loadDeclarations,
    session: { getToken: async () => 'secret' },
  });
  await expect(named.post('/scanner#analyze', { image: 'abc' })).rejects.toMatchObject({ hasEndedSession: false });
});

describe('without a response', () => {
  const hasty = createApiClient('https://tools.test', paths, { loadDeclarations, timeLimit: 20 });
  const file = (name: string) => ({ file: { uri: `file:///${name}`, name, mimeType: 'image/jpeg' } });

  test.each([
    ['rejects with an AbortError', (fail: (error: Error) => void) => fail(new DOMException('Ended', 'AbortError'))],
    ['rejects with another error', (fail: (error: Error) => void) => fail(new Error('fetch failed: Canceled'))],
    ['never settles', () => {}],
  ])('a request times out or is aborted, without a retry, if `fetch` %s', async (_, end) => {
    answer = (signal) => new Promise((_answer, fail) => signal?.addEventListener('abort', () => end(fail)));
    await expect(hasty.post('/photos', file('cup.jpg'))).rejects.toMatchObject({
      status: undefined,
      hasTimedOut: true,
    });
    expect(received).toHaveLength(1);
    const caller = new AbortController();
    const cancelled = hasty.post('/photos', file('cup.jpg'), { signal: caller.signal });
    setTimeout(() => caller.abort(), 5);
    await expect(cancelled).rejects.toMatchObject({ name: 'AbortError' });
    expect(received).toHaveLength(2);
  });

  test('a large upload gets more time', async () => {
    answer = () => new Promise((answered) => setTimeout(() => answered(Response.json({ imageName: 'cup.jpg' })), 60));
    await expect(hasty.post('/photos', file('cup.jpg'))).rejects.toMatchObject({ hasTimedOut: true });
    expect(await hasty.post('/photos', file('a'.repeat(5000)))).toEqual({ imageName: 'cup.jpg' });
  });
});

test('returns undeclared fields, unless `readsAnswersAsDeclared` is set', async () => {
  respond({ credits: 3, month: '2026-03' });
  const queries = { userId: 'a' };
  expect(await client.get('/scanner#checkCredits', { queries })).toEqual({ credits: 3, month: '2026-03' });
  const strict = createApiClient('https://tools.test', paths, { loadDeclarations, readsAnswersAsDeclared: true });
  expect(await strict.get('/scanner#checkCredits', { queries })).toEqual({ credits: 3 });
  respond({ month: '2026-03' });
  await expect(strict.get('/scanner#checkCredits', { queries })).rejects.toThrow('getCredits: the answer');
});
