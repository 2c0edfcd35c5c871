import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';
import { answerAlert, button } from './support/steps';

const tarot = 'korvelle://spiritual_wellness/tarot';
const birth = 'korvelle://spiritual_wellness/personal_reading';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const marked = (page: Page) => page.getByRole('tab', { selected: true }).innerText();
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const goBack = (page: Page) => tap(page.getByRole('button', { name: 'Back' }).last());

/** Swipes to the right, back to the previous card. */
const swipeBack = async (page: Page) => {
  const finger = await page.context().newCDPSession(page);
  for (const x of [60, 120, 180, 240, 300, 340]) {
    const type = x === 60 ? 'touchStart' : 'touchMove';
    await finger.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y: 400 }] });
    await page.waitForTimeout(16);
  }
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
};

const eventsOf = async (sandbox: Sandbox, end: string) =>
  (await sandbox.events('posthog'))
    .filter(({ name }) => name === `spiritual_wellness_personal_reading_${end}`)
    .map(({ payload }) => payload as Record<string, unknown>);

journey(
  'draws ten tarot cards, shows them one by one, and shares the reading',
  { lang: 'en', link: tarot },
  async ({ page, sandbox }) => {
    const drawn = () => sandbox.requests('spiritualWellness/generateTarotReading');
    await sandbox.answerNext('spiritualWellness/generateTarotReading', { status: 500, delay: 700 });
    await tap(button(page, /Celtic Cross/), { times: 3 });
    await page.getByText('Searching spiritual destiny...').waitFor();
    await page.getByText('Unable to generate reading. Please try again').waitFor();
    await answerAlert(page, 'OK');
    await tap(button(page, /Celtic Cross/), { times: 3 });
    await heading(page, 'Your Cards').waitFor();
    const bodies = (await drawn()).map(({ body }) => body as Record<string, unknown>);
    assert.equal(bodies.length, 2);
    const { userId, ...rest } = bodies[1] ?? {};
    assert.ok(userId);
    assert.deepEqual(rest, { spreadType: 'celtic-cross', language: 'EN' });

    const tiles = page.getByRole('button').filter({ hasText: /^\d+/ });
    assert.equal(await tiles.count(), 10);
    const tops = await Promise.all((await tiles.all()).map(async (tile) => (await tile.boundingBox())?.y));
    assert.deepEqual(
      [...new Set(tops)].map((top) => tops.filter((other) => other === top).length),
      [4, 4, 2],
    );
    await tap(tiles.nth(2), { times: 3 });
    await page.getByText('3 of 10').waitFor();
    await page.getByText('Card 3', { exact: true }).waitFor();
    await swipeBack(page);
    await page.getByText('2 of 10').waitFor();
    await page.keyboard.press('Escape');
    await page.getByText('2 of 10').waitFor({ state: 'detached' });
    assert.equal((await eventsOf(sandbox, 'tarot_report_generated_tarot_details_modal_view')).length, 1);

    await tap(tab(page, 'Card Interpretations'));
    await eventually('its section comes up', async () => {
      const place = await heading(page, 'Card Interpretations').boundingBox();
      return place !== null && place.y > 130 && place.y < 330;
    });
    assert.equal(await marked(page), 'Card Interpretations');
    // Waits until the page has stopped scrolling.
    await page.waitForTimeout(400);
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, -5000);
    await eventually('the first tab is marked', async () => (await marked(page)) === 'Your Cards');
    await tap(tab(page, 'Affirmation'));
    await page.waitForTimeout(700);
    assert.equal(await marked(page), 'Affirmation');

    await tap(button(page, 'Share Your Reading'), { times: 3 });
    const address = page.getByRole('dialog').getByText(/^http.*\/readings\//);
    await address.waitFor();
    assert.equal((await sandbox.requests('spiritualWellness/generateShareableReading')).length, 1);
    const friend = await page.context().newPage();
    await friend.goto(await address.innerText());
    const cards = friend.getByRole('img');
    assert.equal(await cards.count(), 10);
    assert.ok(await cards.evaluateAll((all) => all.every((card) => (card as HTMLImageElement).naturalWidth > 0)));
  },
);

const turn = (page: Page, wheel: string, value: string) =>
  page
    .getByRole('radiogroup', { name: wheel, exact: true })
    .getByRole('radio', { name: value, exact: true })
    .dispatchEvent('click');

const confirm = async (page: Page) => {
  await tap(page.getByRole('dialog').getByRole('button', { name: 'Confirm' }));
  await page.getByRole('dialog').waitFor({ state: 'detached' });
};

const generate = async (page: Page) => {
  await tap(button(page, 'Generate My Reading'), { times: 3 });
  await heading(page, 'Core Personality Blueprint').waitFor();
};

journey(
  'generates a reading from the birth data, and asks for a rating only once',
  { lang: 'en', link: birth },
  async ({ page, sandbox }) => {
    await sandbox.changeTool('spiritualWellness', { missing: ['careerPurpose'] });
    await tap(button(page, /^Date of Birth/));
    for (const [wheel, value] of Object.entries({ Year: '2000', Month: 'January', Day: '1' })) {
      await turn(page, wheel, value);
    }
    await confirm(page);
    await tap(button(page, /^Birth Time/));
    await turn(page, 'Hour', '19');
    await turn(page, 'Minute', '05');
    await confirm(page);
    await page.getByPlaceholder('For example Bangkok').fill('Bandung');
    await generate(page);
    const asked = await sandbox.requests('spiritualWellness/generatePersonalReading');
    assert.deepEqual(
      asked.map(({ body }) => (body as Record<string, unknown>).birthData),
      [{ gender: 'female', dateOfBirth: '2000-01-01', birthTime: '07:05 PM' }],
    );
    const [event] = await eventsOf(sandbox, 'astrology_generate_reading_button_click');
    assert.equal(event?.birth_city, 'Bandung');

    await heading(page, 'Enjoying the Tavoro app?').waitFor();
    await tap(button(page, 'Not Now'));
    assert.equal(await page.getByRole('tab').count(), 6);
    await tap(tab(page, 'Career & Goals'));
    await page.waitForTimeout(600);
    assert.equal(await marked(page), 'Career & Goals');
    const first = await heading(page, 'Core Personality Blueprint').boundingBox();
    assert.ok(first && first.y > 130, 'the page has not moved');

    await goBack(page);
    await page.getByText('1 January 2000').waitFor();
    await page.getByText('07:05 PM').waitFor();
    await generate(page);
    await page.waitForTimeout(5500);
    assert.equal(await heading(page, 'Enjoying the Tavoro app?').count(), 0);
  },
);

const today = new Date().toISOString().slice(0, 10);

journey(
  'warns before the last tarot reading of the day, then blocks further ones',
  {
    lang: 'en',
    link: tarot,
    stored: {
      'fast:spiritual_wellness_tarot_count': '99',
      'fast:spiritual_wellness_tarot_count_date': JSON.stringify(today),
    },
  },
  async ({ page, sandbox }) => {
    await page.getByText('You have 1 reading left today. You can reset the limit at midnight').waitFor();
    await answerAlert(page, 'OK');
    await tap(button(page, /Single Message/));
    await heading(page, 'Your Cards').waitFor();
    await goBack(page);
    await page.getByText(/^You have 100 tarot readings per day/).waitFor();
    assert.ok(await button(page, /Single Message/).isDisabled());
    assert.equal((await sandbox.requests('spiritualWellness/generateTarotReading')).length, 1);
  },
);
