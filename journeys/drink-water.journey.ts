import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';
import { answerAlert, button } from './support/steps';

const LINK = 'korvelle://drink_water_reminder/home';
const MALI = { lang: 'en', link: LINK, stored: { device_session: '{"id":"mali"}' } };

/** The card with the day's progress. The whole card is a button. */
const day = (page: Page, drunk: string, goal: string, percent: string) =>
  page.getByRole('button', { name: new RegExp(`${drunk}\\s*ml consumed\\s*${goal}\\s*ml target\\s*${percent}%`) });

const mali = async (sandbox: Sandbox) => (await sandbox.tool('drinkWater')).people.mali;

const add = async (page: Page, drink: string | RegExp) => {
  await tap(button(page, 'Log a drink'));
  await tap(page.getByRole('button', { name: drink }).first());
  await tap(button(page, 'Add'), { times: 3, apart: 250 });
};

const slow = { ...MALI, before: (sandbox: Sandbox) => sandbox.answerNext('drinkWater/getDailyTotal', { delay: 3000 }) };

journey('a new user sets a personal goal and logs a first drink', slow, async ({ page, sandbox }) => {
  await page.getByText('Loading your hydration data...').waitFor();
  await day(page, '0', '2,000', '0').waitFor();
  const water = page.locator('video');
  await eventually('the water moves', () => water.evaluate((film) => (film as HTMLVideoElement).currentTime > 0));

  await tap(button(page, 'Settings'));
  await tap(page.getByRole('radio', { name: 'Female' }));
  await page.getByRole('textbox', { name: 'Weight' }).fill('62.5');
  await sandbox.answerNext('drinkWater/saveNotificationSettings', { status: 500 });
  await tap(page.getByRole('switch', { name: 'Push Notifications' }));
  await tap(button(page, 'Save'), { times: 3, apart: 250 });
  await page.getByText('Failed to save settings. Please try again.').waitFor();
  await answerAlert(page, 'OK');
  // Only the switch for the reminders wasn't saved: it must keep the user's choice, and the window must stay open.
  assert.equal(await page.getByRole('switch', { name: 'Push Notifications' }).getAttribute('aria-checked'), 'false');
  await tap(button(page, 'Save'));
  await page.getByRole('switch').waitFor({ state: 'detached' });
  await day(page, '0', '2,200', '0').waitFor();
  const reminders = { notificationEnabled: false, oneSignalPlayerId: null, language: 'en', timezone: 'Asia/Bangkok' };
  const body = { weightKg: 62.5, gender: 'female', activityLevel: 'moderate', workEnvironment: 'indoor' };
  const { platform, recommendedDailyMl, userId, ...settings } = (await mali(sandbox))?.settings ?? { userId: '' };
  assert.deepEqual(settings, { ...body, ...reminders });
  assert.equal((await sandbox.requests('drinkWater/calculateIntake')).length, 2);

  await sandbox.answerNext('drinkWater/logWaterIntake', { delay: 800 });
  await add(page, /Mug/);
  await day(page, '350', '2,200', '16').waitFor();
  const [drink, ...others] = (await mali(sandbox))?.drinks ?? [];
  assert.deepEqual(others, []);
  assert.deepEqual([drink?.cupId, drink?.cupName], ['default-love-my-job-mug', "Ruvo's Mug"]);
  await page.getByRole('img', { name: /Daily water intake.* 350, target 2,200/ }).waitFor();

  await sandbox.answerNext('drinkWater/getDailyTotal', { delay: 5000 });
  await page.reload();
  await day(page, '350', '2,200', '16').waitFor({ timeout: 4500 });
  await tap(button(page, 'Back'));
  await page.getByRole('tab').first().waitFor();
});

/** Chooses a picture that is drawn in the page, as if it came from the gallery. */
const choosePicture = async (page: Page) => {
  const content = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 3000, height: 2000 });
    const context = canvas.getContext('2d');
    if (!context) return '';
    context.fillStyle = 'teal';
    context.fillRect(500, 0, 2000, 2000);
    return canvas.toDataURL('image/jpeg').split(',')[1] ?? '';
  });
  const chooser = page.waitForEvent('filechooser');
  await answerAlert(page, 'Choose from Gallery');
  await (await chooser).setFiles({ name: 'cup.jpg', mimeType: 'image/jpeg', buffer: Buffer.from(content, 'base64') });
};

const settingsFail = {
  ...MALI,
  before: (sandbox: Sandbox) => sandbox.answerNext('drinkWater/getSettings', { isDropped: true, times: 2 }),
};

journey('a user adds a cup with a photo, drinks from it and deletes it', settingsFail, async ({ page, sandbox }) => {
  // Without the settings the user's goal is unknown: the page must offer a retry, not show the default goal.
  await tap(button(page, 'Retry'));
  await day(page, '0', '2,000', '0').waitFor();
  await tap(button(page, 'Log a drink'));
  await tap(button(page, 'Add cup'));
  await page.getByPlaceholder('Cup size').fill('300');
  await tap(button(page, 'Add Photo (Optional)'));
  await choosePicture(page);
  const photo = page.getByRole('dialog').locator('img[src^="blob:"]');
  await photo.waitFor();

  await sandbox.answerNext('drinkWater/uploadImage', { status: 500 });
  await tap(button(page, 'Save Cup'));
  await page.getByText('Failed to save cup. Please try again.').waitFor();
  await answerAlert(page, 'OK');
  assert.equal(await photo.isVisible(), true);
  await tap(button(page, 'Save Cup'), { times: 3, apart: 250 });
  const cup = page.getByRole('button', { name: /Glass\s*300 ml/ });
  const picture = cup.locator('img[src*="stored-files"]');
  await picture.waitFor();
  const sizeOf = (image: Element) => [
    (image as HTMLImageElement).naturalWidth,
    (image as HTMLImageElement).naturalHeight,
  ];
  await eventually('the picture is there', async () => (await picture.evaluate(sizeOf))[0] === 400);
  assert.deepEqual(await picture.evaluate(sizeOf), [400, 400]);
  assert.equal((await mali(sandbox))?.cups.length, 1);

  await tap(page.getByRole('button', { name: 'Close', exact: true }));
  await add(page, /Glass/);
  await day(page, '300', '2,000', '15').waitFor();
  assert.equal((await mali(sandbox))?.cups[0]?.usageCount, 1);

  await tap(button(page, 'Log a drink'));
  await cup.click({ delay: 700 });
  await page.getByText('Are you sure you want to delete "Glass"?').waitFor();
  await sandbox.answerNext('drinkWater/getCustomCups', { status: 500, times: 2 });
  await answerAlert(page, 'Delete');
  await cup.waitFor({ state: 'detached' });
  assert.deepEqual((await mali(sandbox))?.cups, []);
});

/** Types an amount and confirms it, once the field has the focus. */
const type = async (page: Page, amount: string) => {
  await tap(button(page, /^Enter amount/));
  const field = page.getByPlaceholder('Enter amount');
  await eventually('the field has the focus', () => field.evaluate((input) => input === document.activeElement));
  await page.keyboard.type(`${amount}\n`);
};

const EVENING = new Date('2026-03-09T23:50:00+07:00');
const MORNING = new Date('2026-03-10T07:30:00+07:00');

journey('a user reaches the goal in the evening, and the next day starts at zero', MALI, async ({ page, sandbox }) => {
  await sandbox.moveClock(EVENING);
  await page.clock.install({ time: EVENING });
  await page.reload();
  await day(page, '0', '2,000', '0').waitFor();

  await tap(button(page, 'Log a drink'));
  await tap(button(page, 'Log Water'));
  await page.getByText('Please enter a valid amount greater than 0.').waitFor();
  await answerAlert(page, 'OK');
  await type(page, '1800');
  await sandbox.answerNext('drinkWater/logWaterIntake', { status: 500 });
  await tap(button(page, 'Add'));
  await page.getByText('Failed to log water intake. Please try again.').waitFor();
  await answerAlert(page, 'OK');
  // The drink is saved: it must count even if the day can't be reloaded.
  await sandbox.answerNext('drinkWater/getDailyTotal', { status: 500 });
  await add(page, '500 ml');
  await day(page, '500', '2,000', '25').waitFor();
  await tap(button(page, 'Log a drink'));
  await type(page, '1500');
  await tap(button(page, 'Add'));
  await page.getByText('Enjoying the Tavoro app?').waitFor();
  await tap(button(page, 'Not Now'));
  await day(page, '2,000', '2,000', '100').waitFor();

  // The app stays open all night.
  await sandbox.moveClock(MORNING);
  await page.clock.fastForward(MORNING.getTime() - EVENING.getTime());
  await day(page, '0', '2,000', '0').waitFor();
  await add(page, '500 ml');
  await day(page, '500', '2,000', '25').waitFor();
});
