import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import { startAtPackage } from './support/packagePage';
import { buyAsGuest, gatewayFrame, openedLinks, payButton, signIn } from './support/steps';

/** Appointments are made with its clinic directly, not in the app. */
const EYE_CHECK = 201002;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).first();

journey(
  'a user buys an eye check with a coupon, and asks the clinic for an appointment',
  startAtPackage(EYE_CHECK),
  async ({ page, sandbox }) => {
    await buyAsGuest(page);
    await page.getByText('See available discount coupons').click();
    await signIn(page);
    await page.getByText('Collect and apply code').click();

    // The second tap must not take the coupon off again.
    await button(page, 'Apply').dblclick();
    await page.getByText('Cancel use').dblclick();
    await page.getByText('Removed the code').waitFor();
    // The user leaves the wallet before the coupon is saved: the cart has to wait for it.
    await sandbox.answerNext('changeCartsCouponStatus', { delay: 1500 });
    await button(page, 'Apply').click();
    await page.goBack();
    await payButton(page).click();
    await gatewayFrame(page).getByRole('button', { name: 'Pay' }).click();
    await sandbox.settleNewestOrder('complete');
    await button(page, 'View my orders').click();
    await page.getByText('790.00', { exact: true }).waitFor();
    assert.equal((await sandbox.requests('changeCartsCouponStatus')).length, 3);

    await button(page, 'Reserve').click();
    await page
      .getByRole('radio', { name: /ศูนย์ตาแก้วตา/ })
      .first()
      .click();
    await page.getByRole('link', { name: 'Contact on LINE' }).click();
    const item = (await sandbox.orders()).at(-1)?.items[0]?.slug;
    const message = new RegExp(`@clinic\\d+/\\?I would like to make an appointment.*${item}/`);
    await eventually('the clinic is written to', async () =>
      (await openedLinks(sandbox)).some((link) => message.test(link)),
    );
  },
);

journey(
  'a guest signs in, collects coupons and postpones the appointment',
  { lang: 'en', link: 'korvelle://combined_coupons_modal/offline' },
  async ({ page, sandbox }) => {
    await signIn(page);
    await button(page, 'Claim').dblclick();
    await button(page, 'Not yet').dblclick();
    await page.getByText('Would you like to make an appointment?').waitFor({ state: 'detached' });
    assert.equal((await sandbox.requests('changeCombinedCouponStatus')).length, 1);
    assert.deepEqual(
      (await sandbox.appointmentRequests()).map(({ isDeclined }) => isDeclined),
      [true],
    );

    await page.getByRole('tab', { name: 'For in-app packages' }).click();
    const search = async (code: string) => {
      await page.getByPlaceholder('Enter coupon code').fill(code);
      await button(page, 'Search').click();
    };
    await search('nothing');
    await page.getByText('There is no coupon with this code.').or(page.getByText('ไม่พบคูปองสำหรับรหัสนี้')).waitFor();
    await search('healthy250');
    await page.getByText('Coupon added successfully').waitFor();
    await page.getByText('Your code: 250 baht off').waitFor();
    await search('healthy250');
    await page.getByText('Coupon has already been added to the list').waitFor();
  },
);
