import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { tap } from './finger';
import type { Sandbox } from './sandbox';

/** Steps that many journeys share. */

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

/** A button of the page in front. The pages below stay mounted, with buttons of the same name. */
export const buttonInFront = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

/** Presses a button of the app's alert. */
export const answerAlert = (page: Page, name: string) =>
  tap(page.getByRole('alertdialog').getByRole('button', { name }));

/** Signs in as Mali Srisuk, an existing member. */
export const signIn = async (page: Page) => {
  await page.getByPlaceholder('Type phone number').fill('5550123467');
  await page.getByPlaceholder('Please enter OTP code').fill('1234');
  await button(page, 'Login').click();
};

/** Signs in on a page that leads to the profile. */
export const openProfile = async (page: Page) => {
  await signIn(page);
  await page.getByText('Hi Mali Srisuk!').waitFor();
};

/** Signs in with a new number, and skips the questions about the person. */
export const signInAsNewUser = async (page: Page, sandbox: Sandbox) => {
  const mobile = '0812345678';
  await page.getByLabel('Phone number').fill(mobile);
  await button(page, 'Send OTP').click();
  await page.getByLabel('OTP code').fill(await sandbox.lastCode(mobile));
  await button(page, 'Login').click();
  await button(page, 'Skip').click();
};

export const payButton = (page: Page) => button(page, /Choose your payment method|Credit\/debit card/);

/** The payment gateway's page. */
export const gatewayFrame = (page: Page) => page.frameLocator('iframe');

/** From a package's page to the cart. */
export const buyAsGuest = async (page: Page) => {
  await button(page, 'Add to Cart').click();
  await button(page, 'Go to your shopping cart').click();
  await payButton(page).waitFor();
};

/** Like `buyAsGuest`, and then signs in, as the pay button asks guests to. */
export const buyAsMember = async (page: Page) => {
  await buyAsGuest(page);
  await payButton(page).click();
  await signIn(page);
  await page.getByText('Total Price').waitFor();
};

export const pullToRefresh = async (page: Page) => {
  await page.mouse.wheel(0, -5000);
  await page.waitForTimeout(300);
  await page.mouse.move(300, 200);
  await page.mouse.down();
  await page.mouse.move(300, 480, { steps: 8 });
  await page.mouse.up();
};

/** Simulates leaving the app for another one, or coming back to it. */
export const setVisibility = (page: Page, visibility: 'hidden' | 'visible') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibility);

/** The URLs that the app has opened in other apps. */
export const openedLinks = async (sandbox: Sandbox) =>
  (await sandbox.events('links')).map(({ payload }) => decodeURIComponent((payload as { url: string }).url));

/** The braces that Mali has bought: a treatment in several steps. */
export const findBoughtTreatment = async (sandbox: Sandbox) => {
  const item = (await sandbox.orders()).flatMap(({ items }) => items).find(({ stepIds }) => stepIds.length > 0);
  assert.ok(item);
  const [, payment = 0, visit = 0] = item.stepIds;
  return { slug: item.slug, payment, visit };
};
