import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { startAtPackage } from './support/packagePage';

/** `isSlow`: the finger stops before it is lifted, so that the swipe has no momentum. */
const swipeLeft = async (page: Page, picture: Locator, { isSlow = false } = {}) => {
  await picture.hover();
  const box = await picture.boundingBox();
  assert.ok(box);
  const y = box.y + box.height / 2;
  await page.mouse.move(box.x + box.width * 0.8, y);
  await page.mouse.down();
  for (const way of [0.7, 0.6, 0.5, 0.4, 0.3, 0.2, 0.1]) {
    await page.mouse.move(box.x + box.width * way, y);
    if (isSlow) await page.waitForTimeout(50);
  }
  await page.mouse.up();
};

journey("a user views a package's pictures and videos in full screen", startAtPackage(200101), async ({ page }) => {
  const counter = (text: string) => page.getByText(text, { exact: true }).first();
  const picture = page.getByRole('button', { name: 'Media Gallery' }).first();
  const thumbnail = (text: string) => page.getByRole('button', { name: text, exact: true });
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const back = page.getByRole('dialog').getByRole('button', { name: 'Back' });

  await counter('1/4').waitFor();
  await swipeLeft(page, picture);
  await counter('2/4').waitFor();
  await swipeLeft(page, picture, { isSlow: true });
  await counter('3/4').waitFor();

  // Opening and closing the gallery keeps the position, and repeated taps must not zoom in.
  await tap(picture, { times: 3, apart: 250 });
  for (const name of ['Package · 3/4', 'Brand · 3', 'Video · 2']) await tab(name).waitFor();
  assert.equal(await thumbnail('3 / 4').getAttribute('aria-pressed'), 'true');
  const widths = await page
    .getByRole('dialog')
    .locator('img')
    .evaluateAll((all) => all.map((one) => one.getBoundingClientRect().width));
  assert.equal(Math.max(...widths), 390);
  await back.click();
  await back.waitFor({ state: 'detached' });
  await counter('3/4').waitFor();

  await picture.click();
  await thumbnail('4 / 4').click();
  await tab('Package · 4/4').waitFor();
  await back.click();
  await back.waitFor({ state: 'detached' });
  await counter('4/4').waitFor();

  await picture.click();
  await tab('Video · 2').click();
  await tab('Video · 1/2').waitFor();
  await page.getByRole('button', { name: 'Play video' }).last().click();
  const clip = page.frameLocator('iframe');
  await clip.getByText('0:02').waitFor();
  await page.getByRole('button', { name: 'Stop video' }).click();
  await page.locator('iframe').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Play video' }).last().waitFor();

  // Buying from the gallery closes it.
  await page.getByRole('dialog').getByRole('button', { name: 'Add to Cart' }).click();
  await page.getByRole('button', { name: /select a branch later/ }).click();
  await page.getByText('Added to cart!').waitFor();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await counter('1/2').waitFor();
});

journey('a user adds a package to the cart from its gallery', startAtPackage(201002), async ({ page, sandbox }) => {
  const picture = page.getByRole('button', { name: 'Media Gallery' }).first();
  const inGallery = page.getByRole('dialog').getByRole('button', { name: 'Add to Cart', exact: true });

  // The gallery is closed before the package is in the cart: then the page has to tell the user.
  await sandbox.answerNext('createCart', { delay: 1500 });
  await picture.click();
  await inGallery.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Back' }).click();
  await page.getByText('Added to cart!').waitFor();

  await picture.click();
  await inGallery.click();
  const related = page.getByRole('button', { name: /^Add to Cart: / }).first();
  await related.click();
  await page.getByRole('button', { name: 'One less' }).waitFor();
  await page.getByRole('button', { name: 'Go to your shopping cart' }).click();
  await page.getByText('Total Price').waitFor();
  assert.equal(await page.getByRole('dialog').count(), 0);
});
