import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';
import { button, buyAsGuest, payButton, signIn } from './support/steps';

const MOBILE = '0812345678';

const PACKAGE = 'korvelle://product/details/201002';

const phoneField = (page: Page) => page.getByLabel('Phone number');
const codeField = (page: Page) => page.getByLabel('OTP code');
const question = (page: Page) => page.getByText('Help us make a better experience for you');

const askForCode = async (page: Page, typed = '081 234 5678') => {
  await phoneField(page).fill(typed);
  await button(page, 'Send OTP').click();
  await page.getByPlaceholder(/^Ref code: \w+$/).waitFor();
};

const typeCode = async (page: Page, code: string) => {
  await codeField(page).fill(code);
  await button(page, 'Login').click();
};

const fillInDetails = async (page: Page) => {
  await page.getByLabel('First name').fill('Ann');
  await page.getByLabel('Last name').fill('Lee');
  await page.getByRole('radio', { name: 'Female' }).click();
  await page.getByRole('radiogroup', { name: 'Month' }).getByText('October').click();
};

/** A new customer signs in to ask a pharmacist, who needs their details. */
const askPharmacist = async (page: Page, sandbox: Sandbox) => {
  await page.getByRole('link', { name: 'แชทกับเภสัชกร' }).click();
  await askForCode(page);
  await typeCode(page, await sandbox.lastCode(MOBILE));
  await question(page).waitFor();
};

const goToCheckout = async (page: Page) => {
  await buyAsGuest(page);
  await payButton(page).click();
};

journey(
  'a new customer signs in at the checkout, enters their details, and returns to the cart',
  { lang: 'en', link: PACKAGE },
  async ({ page, sandbox }) => {
    await goToCheckout(page);
    await button(page, 'Send OTP').click();
    await page.getByText('Phone number is required').waitFor();
    await phoneField(page).fill('+380 50 123 4567');
    await button(page, 'Send OTP').click();
    await page.getByText('Phone number is invalid').waitFor();
    assert.equal((await sandbox.requests('authSendOtp')).length, 0);

    await askForCode(page);
    await button(page, /^Send again \(In \d+s\)$/).waitFor();
    const [sent, ...others] = await sandbox.requests('authSendOtp');
    assert.equal(sent?.path, `/api/v3/logins/${MOBILE}/send_otp`);
    assert.equal(sent?.query.country_code, 'th');
    assert.equal(others.length, 0);
    assert.equal((await sandbox.requests('authRegistration')).length, 1);

    const code = await sandbox.lastCode(MOBILE);
    await typeCode(page, code === '0000' ? '0001' : '0000');
    await page.getByRole('alert').waitFor();
    assert.equal((await sandbox.requests('updateCart')).length, 0);

    // A double tap must check the code only once, as it is valid only once.
    await codeField(page).fill(code);
    await button(page, 'Login').dblclick();
    await question(page).waitFor();
    assert.equal((await sandbox.requests('authCheckOtp')).length, 2);

    await button(page, 'Confirm').click();
    for (const name of ['First name', 'Last name', 'Date of Birth'])
      await page.getByText(`${name} is required`).waitFor();
    assert.equal((await sandbox.requests('updateUserInfo')).length, 0);
    await fillInDetails(page);
    await button(page, 'Confirm').click();
    await page.getByText('Total Price').waitFor();

    const [saved] = await sandbox.requests('updateUserInfo');
    assert.match(JSON.stringify(saved?.body), /"first_name":"Ann".*"birthday_date":"\d{4}-10-\d\d"/);

    // The member's cart has its own slug, and is never requested with a guest's device id.
    const [first, ...later] = await sandbox.requests('getCart');
    const mine = later.filter(({ path }) => path !== first?.path);
    assert.ok(mine.length > 0 && mine.every(({ query }) => !query.device_id));
    await payButton(page).click();
    await page.getByText('Secure Payment').waitFor();
  },
);

journey(
  'completes the sign-in and keeps the cart if the requests after the code fail',
  { lang: 'en', link: PACKAGE },
  async ({ page, sandbox }) => {
    await goToCheckout(page);
    await sandbox.answerNext('updateCart', { status: 500 });
    await sandbox.answerNext('getUser', { isDropped: true });
    await signIn(page);
    await page.getByText('Total Price').waitFor();
    await payButton(page).click();
    await page.getByText('Secure Payment').waitFor();
    const logins = (await sandbox.events('firebase')).filter(({ name }) => name === 'login');
    assert.equal(logins.length, 1);
  },
);

journey(
  'opens no other sheet during a sign-in, and stays on the page if it is closed early',
  { lang: 'en', link: PACKAGE, permissions: null },
  async ({ page, sandbox }) => {
    // The app asks for the location and for notifications, in either order.
    const sheet = page.getByText(/Enable location authorization|Don’t miss out on exclusive specials!/);
    // On a busy machine a question of the app may already cover the link.
    await page.getByText('Login to get a discount').dispatchEvent('click');
    await phoneField(page).waitFor();
    await page.waitForTimeout(6000);
    assert.equal(await sheet.count(), 0);

    await sandbox.answerNext('authCheckOtp', { delay: 1500 });
    await signIn(page);
    await button(page, 'close modal').click();
    await page.getByText('Collect coupon with discount').waitFor();
    await button(page, 'Add to Cart').waitFor();
    await sheet.waitFor();
  },
);

journey(
  'the next user sees nothing of the user who signed out',
  { lang: 'en', link: 'korvelle://tab_profile' },
  async ({ page, sandbox, openLink }) => {
    const profile = page.getByRole('tab', { name: 'Profile' });
    await signIn(page);
    await profile.click();
    await page.getByText('Hi Mali Srisuk!').waitFor();
    await page.reload();
    await profile.click();
    await page.getByText('Hi Mali Srisuk!').waitFor();
    await openLink('korvelle://order/list');
    await button(page, 'Item details').waitFor();
    await button(page, 'Back').click();
    await button(page, 'Settings').click();
    const answer = { message: JSON.stringify({ streaming_url: 'https://ai.example/5' }), message_id: 5 };
    await sandbox.sendPageEvent('push', {
      service: 'firebase',
      message: { data: { sendbird: JSON.stringify(answer), message: 'Three clinics near you' } },
    });
    await page.getByLabel('Ask the AI assistant, 1 unread').waitFor({ state: 'attached' });

    await sandbox.answerNext('authLogout', { status: 500 });
    await button(page, 'Log out').click();
    await button(page, 'Log out').waitFor({ state: 'detached' });
    await profile.waitFor();
    assert.equal(await phoneField(page).count(), 0);
    assert.equal(await page.getByText('Mali').count(), 0);
    await eventually('the services have let go', async () => {
      const left = (await sandbox.events()).filter(({ name }) => /^(logout|\$reset)$/.test(name));
      return left.map(({ service }) => service).join() === 'onesignal,posthog,tiktok';
    });

    await profile.click();
    // The text message arrives before the marketplace's response, and before the account is created.
    await sandbox.answerNext('authSendOtp', { delay: 2000 });
    await phoneField(page).fill(MOBILE);
    await button(page, 'Send OTP').click();
    await typeCode(page, await sandbox.lastCode(MOBILE));
    await question(page).waitFor();
    // The notification's banner still covers the button.
    await button(page, 'Skip').dispatchEvent('click');
    await profile.click();
    await page.getByText(/^Hi\s+!$/).waitFor();
    await openLink('korvelle://order/list');
    await page.getByText('No orders').waitFor();
  },
);

journey(
  'requires a new customer’s details for the pharmacist, unless the session expires',
  { lang: 'en' },
  async ({ page, sandbox }) => {
    await askPharmacist(page, sandbox);
    assert.equal(await button(page, 'Skip').count(), 0);
    await page.goBack();
    await page.waitForTimeout(500);
    await question(page).waitFor();

    await fillInDetails(page);
    await sandbox.revokeTokens();
    await button(page, 'Confirm').click();
    await button(page, 'Skip').click();
    await page.getByRole('tab', { name: 'Home' }).waitFor();
  },
);

journey('a new customer enters their details and continues to the pharmacist', { lang: 'en' }, async (tools) => {
  const { page, sandbox } = tools;
  await askPharmacist(page, sandbox);
  await fillInDetails(page);
  await button(page, 'Confirm').click();
  await button(page, 'Accept and Continue').waitFor();
});

journey(
  'allows another code at once after a refusal or a change of country',
  { lang: 'en', link: 'korvelle://sign_in' },
  async ({ page, sandbox }) => {
    await sandbox.answerNext('authSendOtp', { status: 429 });
    await phoneField(page).fill(MOBILE);
    await button(page, 'Send OTP').click();
    await page.getByText('Too many tries.').waitFor();
    await askForCode(page);
    await button(page, /^Send again/).waitFor();

    for (let tap = 0; tap < 10; tap += 1) await page.getByText('+66').click();
    await button(page, 'Select country').click();
    await page.getByText('Ukraine (Україна) (+380)').click();
    await page.getByText('+380').waitFor();
    await askForCode(page, '050 123 4567');
    const sent = (await sandbox.requests('authSendOtp')).at(-1);
    assert.equal(sent?.path, '/api/v3/logins/0501234567/send_otp');
    assert.equal(sent?.query.country_code, 'ua');
  },
);
