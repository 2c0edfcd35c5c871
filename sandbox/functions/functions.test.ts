import { createApiClient } from '@/api/client/createApiClient';
import { quizDataEndpoints } from '@/features/search/quiz/api/endpoints';
import { quizDataPaths } from '@/features/search/quiz/api/paths';
import { type Sandbox, startSandbox } from '../../journeys/support/sandbox';

/** Tests the app's own clients against a sandbox. */

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
}, 30_000);
afterAll(() => sandbox.stop());

test('stores quiz answers, and explains why invalid ones are rejected', async () => {
  const client = createApiClient(`${sandbox.url}/quiz-data`, quizDataPaths, {
    loadDeclarations: async () => quizDataEndpoints,
  });
  const answers = { quiz_type: 'dental_quiz', type: 'scaling', sso: 'false' };
  const { id } = await client.post('/submit', answers);
  expect((await sandbox.tool('quiz')).stored).toEqual([{ id, storedAt: expect.any(String), answers }]);

  const unchecked = createApiClient<typeof quizDataPaths, typeof quizDataEndpoints>(
    `${sandbox.url}/quiz-data`,
    quizDataPaths,
  );
  // @ts-expect-error Answers must be strings.
  await expect(unchecked.post('/submit', { sso: false })).rejects.toMatchObject({
    alias: 'submitQuizData',
    status: 422,
    body: { detail: expect.stringContaining('sso') },
  });

  await sandbox.answerNext('quiz/submitQuizData', { status: 500, body: { message: 'Full' } });
  await expect(client.post('/submit', answers)).rejects.toMatchObject({ status: 500, body: { message: 'Full' } });
  expect(await sandbox.requests('quiz/submitQuizData')).toHaveLength(3);
});
