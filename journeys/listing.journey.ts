import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { journey } from './support/journey';

const SCALING = 200101;

const search = async (page: Page, words: string) => {
  await page.getByRole('textbox').fill(words);
  await page.getByRole('button', { name: 'Search' }).click();
};

journey('updates the prices on a brand’s card after another search', {}, async ({ page, sandbox }) => {
  await page.goto(`${sandbox.url}/kit?section=listing&lang=en`);
  await search(page, 'tartar siripha');
  const brand = page.getByRole('link', { name: 'สิริภา เดนทัล สตูดิโอ' });
  await page.getByText('750 baht', { exact: true }).waitFor();
  assert.equal(await brand.count(), 1);

  // The same brand's card is updated in place.
  await sandbox.changePackage(SCALING, { cashPriceWithRebate: 640 });
  await search(page, 'siripha tartar');
  await page.getByText('640 baht', { exact: true }).waitFor();
  await page.getByRole('link', { name: 'ขูดหินปูนและขัดฟัน, 640 baht, instead of 1,200 baht' }).waitFor();
  assert.equal(await page.getByText('750 baht', { exact: true }).count(), 0);

  // The bar moves to the top even if the results are too few to scroll.
  const bar = page.getByRole('textbox');
  const top = async () => (await bar.boundingBox())?.y ?? 0;
  const before = await top();
  await page.getByRole('button', { name: 'pin' }).click();
  await eventually('the bar is at the top', async () => before - (await top()) === 120);
});

journey('a long review opens and closes', {}, async ({ page, sandbox }) => {
  await page.goto(`${sandbox.url}/kit?section=reviews&lang=en`);
  const closed = page.getByRole('button', { expanded: false });
  await page.mouse.move(200, 700);
  while ((await closed.count()) === 0) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(200);
  }
  const shown = await closed.first().innerText();
  assert.match(shown, /\.\.\. View all$/);
  await closed.first().click();
  const open = page.getByRole('button', { expanded: true });
  const whole = await open.innerText();
  assert.ok(whole.startsWith(shown.replace('... View all', '')) && whole.length > shown.length);
  await open.click();
  await closed.first().waitFor();
});
