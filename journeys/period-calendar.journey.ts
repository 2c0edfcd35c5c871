import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { DEVICE_ID, dateOf, dayFromNow, entry, withEntries } from './support/periodEntries';
import { button } from './support/steps';

/** A day's name in the calendar. The tracker's other windows use `inWords`. */
const inCalendar = (day: Date) =>
  `${day.getUTCDate()} ${day.toLocaleDateString('en-US', { month: 'long', year: 'numeric', timeZone: 'UTC' })}`;
const inWords = (day: Date) =>
  day.toLocaleDateString('en-US', {
    weekday: 'long',
    month: 'long',
    day: 'numeric',
    year: 'numeric',
    timeZone: 'UTC',
  });

const openCalendar = async (page: Page) => {
  await tap(button(page, 'Calendar'));
  await page.getByRole('dialog').getByText('Calendar View').waitFor();
};

const close = async (page: Page) => {
  await tap(page.getByRole('button', { name: 'Close', exact: true }).last());
  await page.getByRole('dialog').waitFor({ state: 'detached' });
};

const openSettings = async (page: Page) => {
  await tap(button(page, 'How can I help you today?'));
  await tap(page.getByRole('dialog').getByRole('button', { name: /^Settings/ }));
  await button(page, 'Update Cycle Info').waitFor();
};

const someDays = withEntries(
  entry('cramps', -3, { type: 'period', comments: 'Light cramps' }),
  entry('mood', -3, { type: 'mood' }, 19),
  entry('sleep', -5, { type: 'period' }),
  entry('next', 4, { type: 'period', isPrediction: true, status: 'pending' }),
);

journey('opens a day, its entries and a new log from the calendar', someDays, async ({ page }) => {
  const sheet = page.getByRole('dialog');
  const day = (days: number, marker = '') => button(page, new RegExp(`^${inCalendar(dayFromNow(days))}${marker}$`));
  await openCalendar(page);
  await day(-5, ' 🩸').waitFor();
  assert.equal(await day(5).isDisabled(), true);

  await tap(day(-3, ' 2️⃣'), { times: 3, apart: 250 });
  await sheet.getByText('MORNING').waitFor();
  assert.deepEqual(await sheet.getByRole('heading').allTextContents(), [
    `Tracked ${inWords(dayFromNow(-3))}`,
    'MORNING',
    'EVENING',
  ]);
  await tap(sheet.getByText('Light cramps'), { times: 3, apart: 250 });
  await button(page, 'Save Edits').waitFor();
  await close(page);

  await openCalendar(page);
  await tap(day(-3, ' 2️⃣'));
  await page.getByText(/^Tracked /).waitFor();
  await page.getByText('Calendar View').waitFor({ state: 'detached' });
  await tap(button(page, 'Log Another Entry'), { times: 3, apart: 250 });
  await sheet.getByRole('button', { name: inWords(dayFromNow(-3)) }).waitFor();
  await close(page);

  await openCalendar(page);
  for (let month = 0; month < 3; month += 1) await tap(button(page, 'Previous month'));
  assert.equal(await button(page, new RegExp(`^${inCalendar(dayFromNow(0))}`)).count(), 0);
  await tap(button(page, 'Jump to Today'));
  await eventually('today is in the middle', async () => {
    const place = await day(0).boundingBox();
    return place !== null && place.y > 150 && place.y < 600;
  });

  await tap(day(-4), { times: 2 });
  await sheet.getByRole('button', { name: inWords(dayFromNow(-4)) }).waitFor();
});

journey('sets reminders, contacts support and updates predictions', withEntries(), async ({ page, sandbox }) => {
  await openSettings(page);
  const fertility = page.getByRole('switch', { name: 'Fertility Reminders' });
  await sandbox.answerNext('periodTracker/updateUserProfile', { body: { success: false } });
  await tap(fertility);
  await page.getByText('Failed to save reminder setting. Please try again.').waitFor();
  await tap(button(page, 'OK'));
  assert.equal(await fertility.getAttribute('aria-checked'), 'false');
  await tap(fertility, { times: 3, apart: 250 });
  await eventually(
    'the reminders are on',
    async () => (await sandbox.tool('periodTracker')).profiles[DEVICE_ID]?.fertilityRemindersEnabled === true,
  );

  const words = page.getByPlaceholder("XYZ isn't working properly...");
  await words.fill('   ');
  await tap(button(page, 'Send Message'));
  await page.getByText('Please enter a message before sending.').waitFor();
  await tap(button(page, 'OK'));
  await words.fill(' The calendar is lovely ');
  await sandbox.answerNext('periodTracker/contactSupport', { body: { success: false } });
  await tap(button(page, 'Send Message'));
  await page.getByText('Failed to send message. Please try again.').waitFor();
  await tap(button(page, 'OK'));
  // The message is kept when the window is closed.
  await close(page);
  await openSettings(page);
  await sandbox.answerNext('periodTracker/contactSupport', { delay: 900 });
  await tap(button(page, 'Send Message'), { times: 3, apart: 250 });
  await page.getByText('Message Sent!').waitFor();
  await tap(button(page, 'Confirm'));
  assert.equal(await words.inputValue(), '');
  assert.deepEqual((await sandbox.tool('periodTracker')).supportMessages, [
    { userId: DEVICE_ID, message: 'The calendar is lovely', platform: 'android' },
  ]);

  await tap(button(page, 'Force Prediction Update'));
  await page.getByText('More Data Needed').waitFor();
  await tap(button(page, 'Confirm'));
  const firstDays = [-84, -56, -28].map((days) =>
    entry(`day ${days}`, days, { type: 'period', metadata: { isPeriodStart: true, periodDay: 1 } }),
  );
  await sandbox.changeTool('periodTracker', { entries: firstDays });
  await tap(button(page, 'Force Prediction Update'), { times: 3, apart: 250 });
  await page.getByText('Predictions Updated').waitFor();
  await tap(button(page, 'Confirm'));

  await tap(button(page, 'Update Cycle Info'), { times: 3, apart: 250 });
  await page.getByText('When did your last period start?').waitFor();
  await tap(button(page, "I'll do it later"));
  await page.getByText('Prediction', { exact: true }).first().waitFor();
});

const kept = withEntries(
  entry('cramps', -3, { comments: 'Cramps, "light"' }),
  entry('report', -2, { type: 'discharge_analysis' }),
);

journey('exports all entries as CSV, then deletes them', kept, async ({ page, sandbox }) => {
  await openSettings(page);
  await sandbox.answerNext('periodTracker/exportCSV', { body: { success: true } });
  await tap(button(page, 'Export as CSV'));
  await page.getByText('Could not export your data. Please try again.').waitFor();
  await tap(button(page, 'OK'));
  const download = page.waitForEvent('download');
  await tap(button(page, 'Export as CSV'));
  const file = await download;
  const name = `period-tracker-export-${dateOf(dayFromNow(0))}.csv`;
  assert.equal(file.suggestedFilename(), name);
  assert.match(await readFile(await file.path(), 'utf8'), /,"Cramps, ""light""",/);
  await page.getByText(`Your data has been saved to Downloads/${name}`).waitFor();
  await tap(button(page, 'Confirm'));

  const confirmTwice = async () => {
    await tap(button(page, 'Delete All My Data'));
    await tap(button(page, /^Delete$/));
    await tap(button(page, 'Yes, Delete All'));
  };
  await tap(button(page, 'Delete All My Data'), { times: 3, apart: 250 });
  await tap(button(page, /^Delete$/));
  await tap(button(page, 'Cancel'));
  assert.deepEqual(await sandbox.requests('periodTracker/deleteUserData'), []);

  await sandbox.answerNext('periodTracker/deleteUserData', { body: { success: false } });
  await confirmTwice();
  await page.getByText('Could not delete your data:').waitFor();
  await tap(button(page, 'OK'));
  assert.equal((await sandbox.tool('periodTracker')).entries.length, 2);

  await confirmTwice();
  await page.getByText('• 1 entries deleted').waitFor();
  await tap(button(page, 'Confirm'));
  await page.getByText('Example', { exact: true }).first().waitFor();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  const { entries, profiles } = await sandbox.tool('periodTracker');
  assert.deepEqual([entries, Object.keys(profiles)], [[], [DEVICE_ID]]);
});
