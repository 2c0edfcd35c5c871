import { z } from 'zod';
import { ExpectedError } from '@/platform/errorReports/reportError';
import type { Declarations, ServicePaths } from '../declaration';
import { createApiClient } from './createApiClient';
import { askPersonWith, isTold } from './writeOnce';

/** What the person presses on each question, in turn. */
let presses: ('later' | 'more')[];
askPersonWith(async () => presses.shift() === 'more');

const paths = {
  book: ['post', '/visits', 'once'],
  rename: ['put', '/name', 'repeated'],
  greet: ['post', '/greetings', 'repeatable'],
} as const satisfies ServicePaths;
const record = z.object({ id: z.string() });
const loadDeclarations = async () =>
  ({
    book: { body: z.object({ when: z.string() }), response: record },
    rename: { response: record },
    greet: { response: record },
  }) satisfies Declarations<typeof paths>;
const client = createApiClient('https://clinic.test', paths, { loadDeclarations });

/** What the clinic has noted, and how the next requests go. */
let visits: string[];
let line: ('good' | 'refused' | 'broken' | 'answer lost' | 'overloaded' | 'late overload')[];
let isReadable: boolean;

const STATUS = { good: 200, refused: 422, overloaded: 503, 'late overload': 503, broken: 0, 'answer lost': 0 };

beforeEach(() => {
  visits = [];
  isReadable = true;
  presses = [];
  globalThis.fetch = async () => {
    const how = line.shift() ?? 'good';
    if (how === 'good' || how === 'answer lost' || how === 'late overload') visits.push('visit');
    if (STATUS[how] === 0) throw new Error('The line is gone');
    return Response.json({ id: 'answer' }, { status: STATUS[how] });
  };
});

const book = (when = 'monday') => {
  const before = visits.length;
  return client
    .post(
      '/visits',
      { when },
      {
        findDone: async () => {
          if (!isReadable) throw new ExpectedError('The line is still gone');
          return visits.length > before ? { id: 'record' } : undefined;
        },
      },
    )
    .then(
      (answer) => answer,
      (error: unknown) => (isTold(error) ? 'unknown' : 'failed'),
    );
};

test.each([
  { how: 'good', ends: { id: 'answer' }, noted: 1 },
  { how: 'refused', ends: 'failed', noted: 0 },
  { how: 'broken', ends: 'failed', noted: 0 },
  { how: 'answer lost', ends: { id: 'record' }, noted: 1 },
  { how: 'overloaded', ends: 'failed', noted: 0 },
  { how: 'late overload', ends: { id: 'record' }, noted: 1 },
] as const)('a write whose request is $how ends as it went', async ({ how, ends, noted }) => {
  line = [how];
  expect(await book()).toEqual(ends);
  expect(visits).toHaveLength(noted);
});

test.each([
  { how: 'answer lost', next: { id: 'record' } },
  { how: 'broken', next: { id: 'answer' } },
] as const)('while nobody can tell, pressing again looks before it writes ($how)', async ({ how, next }) => {
  line = [how];
  isReadable = false;
  presses = ['more', 'later', 'later'];
  expect(await book()).toBe('unknown');
  expect(await book()).toBe('unknown');
  isReadable = true;
  expect(await book()).toEqual(next);
  expect(visits).toHaveLength(1);
  // The next wish of the same kind is one of its own.
  expect(await book()).toEqual({ id: 'answer' });
  expect(visits).toHaveLength(2);
});

test('where no record tells, only the person has it sent again', async () => {
  const ask = () => client.post('/visits', { when: 'friday' }, { findDone: 'nowhere' }).catch(isTold);
  line = ['answer lost'];
  expect(await ask()).toBe(true);
  expect(await ask()).toBe(true);
  expect(visits).toHaveLength(1);
  presses = ['more'];
  expect(await ask()).toEqual({ id: 'answer' });
  line = ['broken'];
  presses = ['more'];
  expect(await ask()).toEqual({ id: 'answer' });
  expect(visits).toHaveLength(3);
});

test('what only sets something is sent once more by itself when its answer is lost', async () => {
  const ends = (write: Promise<unknown>) => write.catch(() => 'failed');
  line = ['answer lost'];
  expect(await ends(client.put('/name'))).toEqual({ id: 'answer' });
  line = ['broken', 'broken'];
  expect(await ends(client.put('/name'))).toBe('failed');
  for (const how of ['refused', 'overloaded'] as const) {
    line = [how];
    expect(await ends(client.put('/name'))).toBe('failed');
  }
  line = ['answer lost'];
  expect(await ends(client.post('/greetings'))).toBe('failed');

  visits = [];
  const findDone = async () => (visits.length > 0 ? { id: 'record' } : undefined);
  line = ['broken'];
  expect(await client.put('/name', undefined, { findDone })).toEqual({ id: 'answer' });
  line = ['answer lost'];
  expect(await client.put('/name', undefined, { findDone })).toEqual({ id: 'record' });
  expect(visits).toHaveLength(2);
});

test('does not compile without a place to look', () => {
  // @ts-expect-error A second one would be another visit.
  const wrong = () => client.post('/visits', { when: 'friday' });
  const right = () => client.put('/name');
  expect([wrong, right]).toHaveLength(2);
});
