import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { pressBack, tap } from './support/finger';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';
import { answerAlert, button } from './support/steps';

const openFinder = async (page: Page) => {
  await page.getByRole('link', { name: 'เสริมสวยตามงบ' }).click();
  await page.getByText('Yourself Today').waitFor();
};

const chooseMassage = async (page: Page) => {
  await openFinder(page);
  await tap(button(page, 'Spa & Massage'));
  await tap(button(page, /^Aromatherapy Massage/));
  await tap(page.getByRole('radio', { name: '90 minutes' }));
  await tap(button(page, 'Next'), { times: 3 });
  await page.getByText('Median price in your area:').waitFor();
};

const searches = async (sandbox: Sandbox) =>
  (await sandbox.requests('salon/searchDeals')).map(({ body }) => body as { maxPrice: number; excludedIds: string[] });

const searching = (page: Page) => page.getByText('Take a deep breath in.');
const found = (page: Page, salon: string) => page.getByText(salon, { exact: true }).last().waitFor();

journey(
  'finds one massage deal after another within the budget, until none is left',
  { lang: 'en' },
  async ({ page, sandbox }) => {
    const { salons } = await sandbox.tool('salon');
    await sandbox.changeTool('salon', { salons: salons.slice(0, 2) });
    await chooseMassage(page);
    // The average price of 90 minutes at the two salons.
    await page.getByText('1,125 THB').waitFor();
    await page.getByRole('slider').focus();
    await page.keyboard.press('ArrowRight');
    const budget = Number(await page.getByRole('slider').getAttribute('aria-valuenow'));
    assert.ok(budget > 1125);

    const asked = page.waitForRequest('**/search').then(() => Date.now());
    const pressed = Date.now();
    await tap(button(page, 'Find Deals'), { times: 3 });
    await page.getByText("Searching for a great 'Aromatherapy Massage (90 min)' deal within 5 km from you.").waitFor();
    assert.ok((await asked) - pressed >= 3600, 'there is time to breathe');
    await found(page, 'Lotus Hands');
    for (const text of ['฿900', '฿1,200', '(25%) ฿300', '13 min walk', '546 m']) {
      await page.getByText(text, { exact: true }).last().waitFor();
    }
    const [first, ...others] = await searches(sandbox);
    assert.deepEqual(others, []);
    assert.equal(first?.maxPrice, budget);
    assert.deepEqual(first?.excludedIds, []);

    await tap(button(page, 'Find another one'), { times: 3 });
    await found(page, 'Mali Beauty House');
    await tap(button(page, 'Find another one'));
    await page.getByRole('alertdialog', { name: 'No Deals Found' }).waitFor();
    assert.deepEqual(
      (await searches(sandbox)).map(({ excludedIds }) => excludedIds),
      [[], ['s-lotus'], ['s-lotus', 's-mali']],
    );

    // Going back leads to the earlier result and then to the budget, never to a finished search.
    await answerAlert(page, 'OK');
    await searching(page).waitFor({ state: 'detached' });
    await found(page, 'Mali Beauty House');
    await pressBack(page);
    await found(page, 'Lotus Hands');

    await tap(button(page, 'Checkout & Walk-In'), { times: 3 });
    await page.getByText('Thank You For').waitFor();
    const { interactions, messages } = await sandbox.tool('salon');
    const [attempt, ...more] = interactions.filter(({ action }) => action === 'checkout_attempted');
    assert.deepEqual(more, []);
    assert.equal(attempt?.data.salonName, 'Lotus Hands');
    assert.equal(attempt?.data.savings, 300);
    assert.equal(interactions.filter(({ action }) => action === 'deal_found').length, 2);
    assert.equal(messages.filter(({ text }) => text.endsWith('checkout_attempted')).length, 1);

    await tap(button(page, 'Got it'));
    await page.getByText('Thank You For').waitFor({ state: 'detached' });
    await pressBack(page);
    await button(page, 'Find Deals').waitFor();
    assert.equal(await searching(page).count(), 0);
  },
);

journey(
  'lets the user continue after a price or deal request fails',
  { lang: 'en' },
  async ({ page, sandbox, openLink }) => {
    await openFinder(page);
    await tap(button(page, 'Nails'));
    await sandbox.answerNext('salon/getPriceRange', { isDropped: true, times: 2 });
    await tap(button(page, /^Gel Nails/));
    // The app retries once by itself.
    const isRetried = async () => (await sandbox.requests('salon/getPriceRange')).length === 2;
    await eventually('two requests are lost', isRetried);
    await page.getByText('Working hard for you...').waitFor({ state: 'detached' });

    // A response without the average price is enough.
    await sandbox.answerNext('salon/getPriceRange', { body: { priceRange: { min: 3000, max: 8000 } } });
    await tap(button(page, /^Gel Nails/));
    await page.getByText('3,000 THB').waitFor();
    await page.getByText('฿8,000').waitFor();
    await tap(button(page, 'Back'));

    // If the service answers with an error, the app uses default prices.
    await sandbox.answerNext('salon/getPriceRange', { status: 500 });
    await tap(button(page, /^Gel Nails/));
    await page.getByText('Median price in your area: ฿1,000').waitFor();

    // The user is on another page when the search fails: the alert has to wait until they come back.
    await sandbox.answerNext('salon/searchDeals', { status: 500 });
    await tap(button(page, 'Find Deals'));
    await searching(page).waitFor();
    await openLink('korvelle://air_quality/tracker');
    await eventually('a deal was asked for', async () => (await searches(sandbox)).length === 1);
    await page.waitForTimeout(800);
    assert.equal(await page.getByRole('alertdialog').count(), 0);
    await page.keyboard.press('Escape');
    await page.getByRole('alertdialog', { name: 'Error' }).waitFor();
    await answerAlert(page, 'OK');
    await button(page, 'Find Deals').waitFor();

    // Leaving before the search has started must not send a request.
    await tap(button(page, 'Find Deals'));
    await searching(page).waitFor();
    await pressBack(page);
    await searching(page).waitFor({ state: 'detached' });
    await page.waitForTimeout(4000);
    assert.equal((await searches(sandbox)).length, 1);
  },
);
