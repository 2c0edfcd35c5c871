import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { ToolStates } from '../sandbox/functions/functions';
import { fakeCamera } from './support/camera';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';
import { button } from './support/steps';

const LINK = 'korvelle://calorie_tracker/details';
const MALI = { calorie_tracker_user_id: 'mali' };

type Meal = ToolStates['calorieTracker']['meals'][number];

const card = (page: Page, name: RegExp) => page.getByRole('button', { name });
const totals = (page: Page, title: string) => page.getByRole('region', { name: title });

const PAD_THAI = {
  englishName: 'Pad Thai',
  thaiName: 'ผัดไทย',
  calories: 512.5,
  macros: { carbs: 60.2, protein: 21.5, fats: 20.4, sugar: 12 },
};

const EMPTY = { lang: 'en', link: LINK, permissions: ['camera', 'notifications'] };

journey('a user photographs a meal, adds details and saves it to the log', EMPTY, async ({ page, sandbox }) => {
  await page.addInitScript(fakeCamera, { ground: 'brown', square: 'white' });
  await page.reload();
  await page.getByText(/^No meal logs yet/).waitFor();
  assert.equal(await page.getByRole('region').count(), 0);

  await sandbox.answerNext('calorieTracker/analyzeMealPhoto', { body: PAD_THAI, delay: 1500 });
  await tap(button(page, 'Add a meal'));
  // The repeated taps must not take a photo.
  await tap(button(page, 'Got it'), { times: 3, apart: 250 });
  await tap(button(page, 'Take'));
  const analyzing = page.getByText('Analyzing your meal...');
  await analyzing.waitFor();
  await page.keyboard.press('Escape');
  await page.mouse.click(195, 30);
  assert.equal(await analyzing.isVisible(), true);
  await page.getByText('512.5 kcal').waitFor();
  await page.getByText('60.2 g').waitFor();

  await tap(button(page, 'Update details'));
  const details = page.getByPlaceholder('Share your input here!');
  await details.fill('Without egg');
  await sandbox.answerNext('calorieTracker/analyzeMealPhoto', { body: PAD_THAI });
  await tap(button(page, 'Update'));
  await tap(button(page, 'Update details'));
  assert.equal(await details.inputValue(), '');
  await tap(button(page, 'Update'));
  await button(page, 'Update details').waitFor();
  assert.equal((await sandbox.requests('calorieTracker/analyzeMealPhoto')).length, 2);

  await sandbox.answerNext('calorieTracker/createMeal', { delay: 800 });
  await tap(button(page, 'Add to log'), { times: 3, apart: 250 });
  await totals(page, 'Today’s Totals').getByText('512.5 kcal').waitFor();
  assert.equal((await sandbox.requests('calorieTracker/uploadMealPhoto')).length, 1);
  const { meals } = await sandbox.tool('calorieTracker');
  assert.equal(meals.length, 1);
  assert.match(meals[0]?.timestamp ?? '', /Z$/);
  assert.ok(meals[0]?.imageName && meals[0].thumbnailName);

  await page.reload();
  await card(page, /^Pad Thai, 512.5 kcal/).waitFor();
  const photo = page.locator(`img[src*="${meals[0].thumbnailName}"]`).first();
  assert.equal(await photo.evaluate((image) => (image as HTMLImageElement).naturalWidth > 0), true);
});

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const BANGKOK = 7 * 60 * MINUTE;

/** `perDay` meals for each of the last `days`: at noon, and every 15 minutes before. The newest comes first. */
const mealsOver = (days: number, perDay: number): Meal[] => {
  const today = Math.floor((Date.now() + BANGKOK) / DAY) * DAY - BANGKOK;
  return Array.from({ length: days * perDay }, (_, index) => {
    const [ago, turn] = [Math.floor(index / perDay), index % perDay];
    return {
      id: `${ago}-${turn}`,
      userId: 'mali',
      name: 'Rice',
      nameEn: `Rice ${ago}-${turn}`,
      nameTh: 'ข้าว',
      calories: 100,
      carbs: 20,
      protein: [10.1, 20.2][turn] ?? 0,
      fats: 1,
      sugar: 1,
      imageName: '',
      thumbnailName: '',
      comments: '',
      timestamp: new Date(today - ago * DAY + (12 * 60 - turn * 15) * MINUTE).toISOString(),
    };
  });
};

const LONG = {
  lang: 'en',
  link: LINK,
  stored: MALI,
  before: async (sandbox: Sandbox) => {
    const meals = mealsOver(12, 5);
    const atNight = new Date(Math.floor((Date.now() + BANGKOK) / DAY) * DAY - BANGKOK - 3 * DAY + 30 * MINUTE);
    const early = { ...meals[0], id: 'early', nameEn: 'Night soup', timestamp: atNight.toISOString() } as Meal;
    await sandbox.changeTool('calorieTracker', { meals: [...meals, early] });
  },
};

journey('a long log opens at the newest meal, and older ones can be commented on and deleted', LONG, async (tools) => {
  const { page, sandbox } = tools;
  const today = totals(page, 'Today’s Totals');
  await today.getByText('30.3 g').waitFor();
  await button(page, 'Add a meal').waitFor();
  assert.equal((await sandbox.requests('calorieTracker/getMeals')).length, 4);
  await card(page, /^Rice 0-0,/).click({ trial: true });

  // The soup was eaten three days ago at 00:30: it is the first meal of its day.
  await page.mouse.move(195, 400);
  await eventually('the soup is in view', async () => {
    await page.mouse.wheel(0, -200);
    const box = await card(page, /^Night soup/)
      .boundingBox({ timeout: 200 })
      .catch(() => null);
    return box !== null && box.y > 100;
  });
  await card(page, /^Night soup, 100 kcal, 00:30/).waitFor();
  await page.getByRole('region', { name: /^\d+ \w+ \d{4}'s Totals$/ }).waitFor();

  await tap(card(page, /^Night soup/));
  await tap(button(page, 'Add comments about this meal...'));
  await page.getByPlaceholder('Add comments about this meal...').fill('Too late for me');
  await tap(button(page, 'Update'));
  await tap(button(page, 'Save edits'), { times: 3, apart: 250 });
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  assert.equal((await sandbox.requests('calorieTracker/updateMeal')).length, 1);

  await tap(card(page, /^Night soup/));
  await page.getByText('Too late for me').waitFor();
  await sandbox.answerNext('calorieTracker/deleteMeal', { status: 500 });
  await tap(button(page, 'Delete'));
  await tap(button(page, 'Yes'));
  await tap(button(page, 'OK'));
  await tap(button(page, 'Delete'));
  await tap(button(page, 'Yes'));
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await card(page, /^Rice 0-0,/).waitFor();
  await today.waitFor();
});

journey('the log works without the camera permission', { ...LONG, permissions: [] }, async ({ page }) => {
  await tap(button(page, 'Add a meal'));
  await tap(button(page, 'Got it'));
  await button(page, 'Open permission settings').waitFor();
  await tap(page.getByRole('dialog').getByRole('button', { name: 'Close', exact: true }));
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // However fast the user scrolls, the list reaches the oldest day.
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, -20_000);
  await card(page, /^Rice 11-4,/).waitFor();
});

journey('an incomplete log offers a retry, and sends no requests by itself', LONG, async ({ page, sandbox }) => {
  await button(page, 'Add a meal').waitFor();
  await sandbox.answerNext('calorieTracker/getMeals', { status: 500, times: 2 });
  await page.reload();
  await tap(button(page, 'Retry'));
  await totals(page, 'Today’s Totals').waitFor();
  await button(page, 'Add a meal').waitFor();

  // The first page of the list loads, the second fails.
  await sandbox.answerNext('calorieTracker/getMeals', { delay: 1 });
  await sandbox.answerNext('calorieTracker/getMeals', { status: 500, times: 2 });
  await page.reload();
  await page.getByText('Some meals may be missing.').waitFor();
  await card(page, /^Rice 6-0,/).waitFor();
  const { length } = await sandbox.requests('calorieTracker/getMeals');
  await page.waitForTimeout(1000);
  assert.equal((await sandbox.requests('calorieTracker/getMeals')).length, length);
  await tap(button(page, 'Retry'));
  await page.getByText('Some meals may be missing.').waitFor({ state: 'detached' });
});

journey('a user calculates daily targets, and compares them with their meals', LONG, async ({ page, sandbox }) => {
  await tap(button(page, 'Settings'));
  const cells = (name: string) => page.getByRole('row', { name: new RegExp(name) }).getByRole('cell');
  const calculations = async () =>
    (await sandbox.requests('calorieTracker/updateCalorieTrackerCalculateMacros')).map(({ body }) => body);
  await page.getByText(/^Recommended \(2270 kcal\)/).waitFor();
  const usual = { gender: 'male', age: 30, weightKg: 70, heightCm: 170, workoutHoursPerWeek: 3 };
  assert.deepEqual(await calculations(), [{ userId: 'mali', ...usual, occupation: 'Office worker' }]);

  await page.getByRole('textbox', { name: 'Weight' }).fill('90,5');
  await sandbox.answerNext('calorieTracker/updateCalorieTrackerCalculateMacros', { status: 500 });
  await tap(button(page, 'Calculate & Save My Macros'));
  await page.getByText('Something went wrong.').waitFor();
  await tap(button(page, 'Calculate & Save My Macros'), { times: 3, apart: 250 });
  await eventually(
    'the new targets are there',
    async () => (await cells('Calories').nth(1).innerText()) !== '2270 kcal',
  );
  assert.equal((await calculations()).length, 3);
  const target = await cells('Calories').nth(1).innerText();
  await page.getByText(`Recommended (${target})`).waitFor();

  await tap(button(page, 'Today'));
  await tap(page.getByRole('radio', { name: 'Yesterday' }));
  await cells('Calories').getByText('500 kcal').waitFor();
  await cells('Protein').getByText('30.3 g').waitFor();

  await tap(button(page, 'Generate Free Report Now'));
  const report = page.getByRole('dialog');
  await report.getByText(new RegExp(`Today you have eaten 500 of ${target}`)).waitFor();
  await report.getByText(/latest meal was Rice 0-0,/).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  await tap(button(page, 'Back'));
  await tap(button(page, 'Settings'));
  assert.equal(await page.getByRole('textbox', { name: 'Weight' }).inputValue(), '90,5');
  assert.equal((await calculations()).length, 3);
});
