import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { longPress, tap } from './support/finger';
import { journey } from './support/journey';
import { DEVICE_ID, dateOf, dayFromNow, entry, withEntries } from './support/periodEntries';
import { button, signIn } from './support/steps';

const setup = withEntries();

const day = (page: Page, name: string) => page.getByRole('region', { name, exact: true });
const menu = (page: Page) => button(page, 'How can I help you today?');
const choose = async (page: Page, name: RegExp) => {
  await tap(menu(page));
  await tap(page.getByRole('dialog').getByRole('button', { name }));
};

journey('a new user sees examples, enters their cycle and gets predictions', setup, async ({ page, sandbox }) => {
  const examples = page.getByText('Example', { exact: true });
  await day(page, 'Yesterday').getByText('Period Day').waitFor();
  assert.equal(await examples.count(), 7);
  assert.equal((await sandbox.requests('periodTracker/createUser')).length, 1);

  await tap(button(page, "Let's Go"), { times: 3, apart: 250 });
  await tap(page.getByRole('radio', { name: '6 days' }));
  await tap(page.getByRole('radio', { name: '30', exact: true }));
  await sandbox.answerNext('periodTracker/generateOnboardingPredictions', { body: { success: false } });
  await tap(button(page, 'Save'));
  await page.getByText('Failed to generate predictions').waitFor();
  await tap(button(page, 'OK'));
  await tap(button(page, 'Save'), { times: 3, apart: 250 });
  await page.getByText('Predictions generated successfully').waitFor();
  await tap(button(page, 'OK'));

  const asked = await sandbox.requests('periodTracker/generateOnboardingPredictions');
  const userProfile = { lastPeriodStart: dateOf(dayFromNow(0)), periodDuration: 6, cycleDuration: 30 };
  assert.equal(asked.length, 2);
  assert.deepEqual(asked[1]?.body, { userId: DEVICE_ID, userProfile, predictionDays: 90, locale: 'en' });

  await page.reload();
  await day(page, 'Tomorrow').getByText('Prediction').waitFor();
  assert.equal(await examples.count(), 0);
  assert.equal(await button(page, "Let's Go").count(), 0);
});

journey('replaces the examples once the first log is saved', setup, async ({ page, sandbox }) => {
  await choose(page, /^Add Log/);
  await tap(page.getByRole('radio', { name: 'Period Day' }));
  assert.equal(await button(page, 'Save').isDisabled(), true);
  await tap(page.getByRole('radio', { name: /First Day/ }));
  await sandbox.answerNext('periodTracker/createEntry', { status: 500 });
  await tap(button(page, 'Save'));
  await page.getByText('Failed to save log').waitFor();
  await tap(button(page, 'OK'));
  await sandbox.answerNext('periodTracker/createEntry', { delay: 1500 });
  await tap(button(page, 'Save'), { times: 3, apart: 250 });
  await day(page, 'Today').getByText('Click to add details').waitFor();
  assert.equal(await page.getByText('Example', { exact: true }).count(), 0);
  const { entries } = await sandbox.tool('periodTracker');
  assert.deepEqual(
    entries.map(({ date, type, metadata }) => ({ date, type, metadata })),
    [{ date: dateOf(dayFromNow(0)), type: 'period', metadata: { isPeriodStart: true, periodDay: 1 } }],
  );
});

const long = withEntries(
  ...Array.from({ length: 30 }, (_, days) => entry(`${days} days ago`, -days - 1)),
  entry('next', 9, { type: 'period', isPrediction: true, status: 'pending' }),
);

journey('a long diary opens at its latest day, where a new log appears', long, async ({ page }) => {
  const isInView = async (name: string) => {
    const { y = -1 } = (await day(page, name).boundingBox()) ?? {};
    return y > 0 && y < 700;
  };
  await eventually('yesterday is in view', () => isInView('Yesterday'));
  await choose(page, /^Add Log/);
  await tap(page.getByRole('radio', { name: 'Mood' }));
  await tap(button(page, 'Save'));
  await eventually('today is in view', () => isInView('Today'));
});

const kept = withEntries(
  entry('sleep', 0, { comments: 'Slept till noon' }),
  entry('tired', 0, { type: 'mood', comments: 'So tired' }),
  entry('next', 1, { type: 'period', isPrediction: true, status: 'pending' }),
);

journey('edits an entry, deletes one after a long press, and rejects a prediction', kept, async ({ page, sandbox }) => {
  const today = day(page, 'Today');
  await tap(today.getByText('Slept till noon'));
  await tap(page.getByRole('dialog').getByText('Slept till noon'));
  await page.getByRole('textbox').fill('Slept till ten');
  await tap(button(page, 'Update'));
  await sandbox.answerNext('periodTracker/getEntries', { delay: 1200 });
  await tap(button(page, 'Save Edits'), { times: 3, apart: 250 });
  await page.getByText('Loading').waitFor();
  await page.getByText('Loading').waitFor({ state: 'detached' });
  await today.getByText('Slept till ten').waitFor();
  assert.equal(await page.getByRole('dialog').count(), 0);

  const tired = today.getByText('So tired');
  await longPress(tired);
  await tap(button(page, 'Cancel'));
  await longPress(tired);
  await tap(button(page, 'Delete'), { times: 3, apart: 250 });
  await tired.waitFor({ state: 'detached' });

  await tap(day(page, 'Tomorrow').getByText('Period Day'));
  await tap(page.getByRole('button', { name: 'No', exact: true }));
  // The service has replaced the prediction by a new one meanwhile.
  const { entries } = await sandbox.tool('periodTracker');
  await sandbox.changeTool('periodTracker', {
    entries: entries.map((one) => (one.isPrediction ? { ...one, id: 'anew' } : one)),
  });
  await tap(button(page, 'Save'));
  await page.getByText('Something went wrong').waitFor();
  await tap(button(page, 'OK'));
  await tap(button(page, 'Save'));
  await page.getByText('Thanks for Your Feedback').waitFor();
  await tap(button(page, 'OK'));
  await day(page, 'Tomorrow').waitFor({ state: 'detached' });
  assert.deepEqual(
    (await sandbox.tool('periodTracker')).entries.map(({ id, comments }) => [id, comments]),
    [['sleep', 'Slept till ten']],
  );
});

journey('slow responses lose no edits and don’t close another window', kept, async ({ page, sandbox }) => {
  const today = day(page, 'Today');
  const sheet = page.getByRole('dialog');
  await tap(today.getByText('Slept till noon'));
  await tap(sheet.getByText('Slept till noon'));
  await page.getByRole('textbox').fill('Slept till ten');
  await tap(button(page, 'Update'));
  await sandbox.answerNext('periodTracker/updateEntry', { status: 500, delay: 2500 });
  await tap(button(page, 'Save Edits'));
  await page.keyboard.press('Escape');
  await page.getByText('Failed to update entry').waitFor();
  await tap(button(page, 'OK'));
  await sheet.getByText('Slept till ten').waitFor();

  // The entry is saved, but the list can't be reloaded. Meanwhile the user opens the calendar.
  await sandbox.answerNext('periodTracker/getEntries', { status: 500, delay: 2500 });
  await tap(button(page, 'Save Edits'));
  await sheet.waitFor({ state: 'detached' });
  await tap(button(page, 'Calendar'));
  await today.getByText('Slept till ten').waitFor();
  await sheet.getByText('Calendar View').waitFor();
  await page.keyboard.press('Escape');
  await sheet.waitFor({ state: 'detached' });

  await sandbox.answerNext('periodTracker/deleteEntry', { delay: 4000 });
  const tired = today.getByText('So tired');
  await tap(tired);
  await tap(button(page, 'Delete Log'));
  await tap(page.getByRole('button', { name: 'Delete', exact: true }));
  await sheet.waitFor({ state: 'detached' });
  await tap(today.getByText('Slept till ten'));
  await tired.waitFor({ state: 'detached' });
  await sheet.getByText('Slept till ten').waitFor();
});

journey('hides a guest’s entries from a member who signs in', kept, async (tools) => {
  const { page, sandbox, openLink } = tools;
  await page.getByText('Slept till noon').waitFor();
  await openLink('korvelle://sign_in');
  await signIn(page);
  await page.getByText('Example', { exact: true }).first().waitFor();
  assert.equal(await page.getByText('Slept till noon').count(), 0);
  const member = (await sandbox.requests('periodTracker/createUser')).at(-1)?.body as { userId: string };
  assert.notEqual(member.userId, DEVICE_ID);
});
