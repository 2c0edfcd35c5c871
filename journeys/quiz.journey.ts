import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { button } from './support/steps';

const QUIZ = { lang: 'en', link: 'korvelle://quiz/details/11' };

const answer = (page: Page, name: string | RegExp) =>
  page.getByRole('radio', { name, exact: typeof name === 'string' });
const step = (page: Page, place: string) => page.getByText(`Step ${place}`, { exact: true }).waitFor();
const next = (page: Page) => tap(button(page, 'Next'));
const chooseRetainer = (page: Page) => tap(button(page, /^A retainer/));

const pickPlace = async (page: Page, typed: string, name: string) => {
  await tap(answer(page, /^Enter your location/));
  await page.getByPlaceholder('Enter address or point of interest').pressSequentially(typed, { delay: 80 });
  await tap(button(page, name));
  await answer(page, new RegExp(name)).waitFor();
};

/** Asks for a cheap retainer near the Siam station. Only the last “Next” is left. */
const answerAll = async (page: Page) => {
  await chooseRetainer(page);
  await tap(answer(page, 'No'));
  await next(page);
  await tap(answer(page, 'Up to 5,000 baht'));
  await next(page);
  await pickPlace(page, 'Siam', 'BTS Siam');
};

const FROM_CATEGORY = { lang: 'en', link: 'korvelle://category/details/11' };

journey('finds the clinics that match the quiz answers', FROM_CATEGORY, async ({ page, sandbox }) => {
  await tap(page.getByRole('link', { name: /^Find Products Just for You/ }));
  await chooseRetainer(page);
  await step(page, '1 of 3');
  assert.equal(await button(page, 'Skip, view list').count(), 0);
  await next(page);
  await page.getByRole('alert').getByText('Do you want to use your social security? is required').waitFor();

  await tap(answer(page, 'No'));
  // Repeated taps must not skip the next question.
  await tap(button(page, 'Next'), { times: 3, apart: 250 });
  await tap(answer(page, 'Up to 20,000 baht'));
  await step(page, '2 of 4');
  await tap(answer(page, 'Up to 5,000 baht'));
  await step(page, '2 of 3');
  await next(page);

  await pickPlace(page, 'Siam', 'BTS Siam');
  assert.equal((await sandbox.requests('GET /maps/api/place/autocomplete/json')).length, 1);
  await sandbox.answerNext('GET /maps/api/place/details/json', { delay: 1500 });
  await tap(button(page, 'Next'), { times: 2 });
  await page.getByText('Your Results').waitFor();
  await page.getByRole('button', { name: /baht$/ }).first().waitFor();

  assert.equal((await sandbox.requests('GET /maps/api/place/details/json')).length, 1);
  const searches = (await sandbox.requests('getQuizSearchBrands')).map(({ query }) => query);
  assert.deepEqual(searches, [
    { quiz_type: 'retainer', budget: '5000', sso: 'false', user_location: '13.7456,100.5341' },
  ]);
  await eventually('the answers are kept, but not where', async () => (await sandbox.tool('quiz')).stored.length > 0);
  const stored = (await sandbox.tool('quiz')).stored.map(({ answers }) => answers);
  assert.deepEqual(stored, [{ quiz_type: 'dental-clinics_quiz', type: 'retainer', sso: 'false', budget: '5000' }]);

  await tap(button(page, 'Back'));
  await step(page, '3 of 3');
  await next(page);
  await page.getByText('Your Results').waitFor();
});

journey('restores an interrupted quiz, and handles failed and empty searches', QUIZ, async ({ page, sandbox }) => {
  await chooseRetainer(page);
  await tap(answer(page, 'No'));
  await next(page);
  await tap(answer(page, 'Up to 5,000 baht'));
  await next(page);
  await step(page, '3 of 3');

  await page.reload();
  await chooseRetainer(page);
  await step(page, '1 of 3');
  assert.equal(await answer(page, 'No').isChecked(), true);
  await next(page);
  await step(page, '2 of 3');
  assert.equal(await answer(page, 'Up to 5,000 baht').isChecked(), true);

  await tap(button(page, 'Back'));
  await step(page, '1 of 3');
  await tap(button(page, 'Back'));
  await sandbox.answerNext('quiz/submitQuizData', { status: 500 });
  await sandbox.answerNext('getQuizSearchBrands', { status: 500, times: 2 });
  await sandbox.answerNext('getQuizSearchBrands', { body: { data: [], meta: { next_page: null } } });
  await chooseRetainer(page);
  await step(page, '1 of 3');
  assert.equal(await page.getByRole('radio', { checked: true }).count(), 0);
  await tap(button(page, 'Back'));
  await answerAll(page);
  await next(page);

  await tap(button(page, 'Retry'));
  await tap(page.getByRole('dialog').getByRole('button', { name: 'Go back' }));
  await step(page, '3 of 3');
  await next(page);
  // The same answers still have no results: closing the sheet leaves the user on the empty map.
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.getByText('No clinic fits all your answers.').waitFor();
  await tap(button(page, 'Go to dental page'));
  await page.getByRole('link', { name: /^Find Products Just for You/ }).waitFor();
  await page.goBack();
  await page.getByText('Your Results').waitFor({ state: 'detached' });
  assert.equal(await page.getByText('Step 3 of 3').count(), 0);
});
