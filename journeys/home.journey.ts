import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './support/journey';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

const facts = {
  lang: 'en',
};

journey('the feed goes on, and a card leads to its package and into the cart', facts, async ({ page, sandbox }) => {
  const cards = page.getByRole('link', { name: /./ });
  await cards.first().waitFor();
  const pages = async () => (await sandbox.requests('getHome')).map(({ query }) => query.page);
  assert.deepEqual(await pages(), ['1']);
  await page.mouse.move(195, 600);
  for (let turn = 0; turn < 12 && (await pages()).length < 2; turn += 1) {
    await page.mouse.wheel(0, 900);
    await page.waitForTimeout(150);
  }
  assert.deepEqual((await pages()).slice(0, 2), ['1', '2']);

  // Of every two links the first is the package, the second its brand.
  const card = cards.nth((await cards.count()) - 2);
  await card.click();
  await button(page, /Add to Cart|Customize your package|Contact|Ask/).waitFor();
  const [chosen] = (await sandbox.events('firebase')).filter(({ name }) => name === 'select_item');
  assert.match(JSON.stringify(chosen), /"item_list_id":"feed_products_home"/);
  assert.equal((await sandbox.requests('getProduct')).length, 1);
});

journey(
  'a home that can’t be read offers another try',
  { ...facts, before: (sandbox) => sandbox.answerNext('getHome', { status: 500, times: 9 }) },
  async ({ page, sandbox }) => {
    await button(page, 'Retry').waitFor({ timeout: 30_000 });
    await sandbox.reset();
    await button(page, 'Retry').click();
    await page.getByRole('link', { name: /./ }).first().waitFor();
  },
);
