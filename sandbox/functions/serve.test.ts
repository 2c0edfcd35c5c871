import { z } from 'zod';
import { createApiClient } from '@/api/client/createApiClient';
import type { Declarations, ServicePaths } from '@/api/declaration';
import { filePart } from '@/api/filePart';
import { createRequestHandler } from '../requestHandler';
import { createWorld } from '../world/world';
import { serve } from './serve';
import { addressOfFile, storedFileRoutes, storeFile } from './storedFiles';

/** Tests `serve` with an invented tool, from the app's client to the sandbox's answers. */

const paths = {
  analyze: ['post', '/scanner#analyze', 'manual_retry'],
  getCredits: ['get', '/scanner#checkCredits'],
  uploadPhoto: ['post', '/photos', 'manual_retry', 'form-data'],
  deletePhoto: ['delete', '/photos/:name', 'manual_retry', 'text-answer'],
} as const satisfies ServicePaths;

const userId = z.string();
const declarations = {
  analyze: { body: z.object({ userId, scores: z.array(z.number()) }), response: z.object({ best: z.number() }) },
  getCredits: { queries: { userId, limit: z.number().optional() }, response: z.object({ credits: z.number() }) },
  uploadPhoto: {
    body: z.object({ file: filePart, userId }),
    response: z.object({ url: z.string() }),
  },
  deletePhoto: { params: { name: z.string() }, response: z.unknown() },
} satisfies Declarations<typeof paths>;

const scanner = serve('/functions', paths, declarations, {
  analyze: ({ body }) => ({ best: Math.max(...body.scores) }),
  getCredits: ({ queries }) => ({ credits: queries.userId === 'mali' ? (queries.limit ?? 3) : Number.NaN }),
  uploadPhoto: ({ body, world, request }) => ({ url: addressOfFile(request, storeFile(world, body.file)) }),
  deletePhoto: ({ params }) => `Deleted ${params.name}`,
});

const { answer } = createRequestHandler([...scanner.routesNamed('scanner'), ...storedFileRoutes], createWorld('th'));
const fetchFile = globalThis.fetch;
globalThis.fetch = async (address, init) => {
  if (String(address).startsWith('data:')) return fetchFile(String(address));
  const request = new Request(String(address), init as RequestInit);
  return answer(request, new URL(request.url));
};

const client = createApiClient<typeof paths, typeof declarations>('http://box/functions', paths);

test('actions with the same URL have separate handlers', async () => {
  expect(await client.post('/scanner#analyze', { userId: 'mali', scores: [3, 9, 5] })).toEqual({ best: 9 });
  const queries = { userId: 'mali', limit: 50 };
  expect(await client.get('/scanner#checkCredits', { queries })).toEqual({ credits: 50 });
});

test('stores an uploaded photo, and returns a text response', async () => {
  const file = { uri: 'data:image/jpeg;base64,AAAA', name: 'cup.jpg', mimeType: 'image/jpeg' };
  const { url } = await client.post('/photos', { file, userId: 'mali' });
  const photo = await fetch(url);
  expect(photo.headers.get('content-type')).toBe('image/jpeg');
  expect(await photo.arrayBuffer()).toHaveProperty('byteLength', 3);
  expect(await client.delete('/photos/:name', undefined, { params: { name: 'cup 1.jpg' } })).toBe('Deleted cup 1.jpg');
});

test('rejects an invalid request, and a response that doesn’t match its schema', async () => {
  // @ts-expect-error `userId` is missing.
  const wrong = client.post('/scanner#analyze', { scores: [] });
  await expect(wrong).rejects.toMatchObject({ status: 400, body: { error: expect.stringContaining('userId') } });
  const consoleError = jest.spyOn(console, 'error').mockImplementation(() => {});
  const broken = client.get('/scanner#checkCredits', { queries: { userId: 'nobody' } });
  await expect(broken).rejects.toMatchObject({ alias: 'getCredits', status: 500 });
  expect(consoleError).toHaveBeenCalled();
  consoleError.mockRestore();
});
