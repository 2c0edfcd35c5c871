import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { journey } from './support/journey';
import { openAt } from './support/packagePage';
import { button } from './support/steps';

const pointIn = async (target: Locator): Promise<[x: number, y: number]> => {
  const { x, y } = (await target.boundingBox()) ?? { x: 0, y: 0 };
  return [x + 15, y + 15];
};

journey('the second tap of a double tap isn’t for the page that comes up', openAt(201002), async ({ page }) => {
  await page.getByRole('button', { name: 'Cart', exact: true }).click();
  await page.getByText('Nothing to see here').waitFor();
  await page.waitForTimeout(500);
  const back = await pointIn(page.getByRole('button', { name: 'Back' }));
  await page.touchscreen.tap(...back);
  await page.touchscreen.tap(...back);
  await page.getByRole('button', { name: 'Add to Cart' }).waitFor();
});

journey('nothing is bought on a sheet that slides away', openAt(200103), async ({ page, sandbox }) => {
  await button(page, 'Add to Cart').click();
  const later = button(page, /select a branch later/);
  await later.waitFor();
  await page.waitForTimeout(800);
  const buy = await pointIn(later);
  await page.touchscreen.tap(...(await pointIn(button(page, 'close modal'))));
  await page.touchscreen.tap(...buy);
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  const writes = (await sandbox.requests()).filter(({ method, path }) => method !== 'GET' && path.includes('/carts'));
  assert.deepEqual(writes, []);
});

journey('a page that a link opens comes up over an open sheet', openAt(201002), async ({ page, openLink }) => {
  await page.getByRole('button', { name: 'Add to Cart' }).click();
  const goOn = page.getByRole('button', { name: 'Go to your shopping cart' });
  await goOn.waitFor();
  await openLink('korvelle://sign_in');
  await page.getByRole('button', { name: 'Send OTP' }).click();
  await page.getByText('Phone number is required').waitFor();
  await page.goBack();
  await goOn.click();
  await page.getByText('Total Price').waitFor();
});
