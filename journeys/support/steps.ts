import type { Page } from 'playwright-core';

/** What many errands have in common. */

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

/** As Mali Srisuk, who has been here before. */
export const signIn = async (page: Page) => {
  await page.getByPlaceholder('Type phone number').fill('5550123467');
  await page.getByPlaceholder('Please enter OTP code').fill('1234');
  await button(page, 'Login').click();
};

export const pay = (page: Page) => button(page, /Choose your payment method|Credit\/debit card/);

/** Where the money goes. */
export const gateway = (page: Page) => page.frameLocator('iframe');

/** From a package's page to the cart. */
export const buyAsGuest = async (page: Page) => {
  await button(page, 'Add to Cart').click();
  await button(page, 'Go to your shopping cart').click();
  await pay(page).waitFor();
};

/** Has a page read again. */
export const pullDown = async (page: Page) => {
  await page.mouse.wheel(0, -5000);
  await page.waitForTimeout(300);
  await page.mouse.move(300, 200);
  await page.mouse.down();
  await page.mouse.move(300, 480, { steps: 8 });
  await page.mouse.up();
};
