import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { startAtPackage } from './support/packagePage';
import type { Sandbox } from './support/sandbox';
import {
  button,
  buttonInFront,
  buyAsGuest,
  buyAsMember,
  gatewayFrame,
  payButton,
  setVisibility,
  signIn,
  signInAsNewUser,
} from './support/steps';

const ONE_BRANCH = 201002;

/** Starts at a package that costs less when it is paid by QR code. */
const cheaperByQr = {
  ...startAtPackage(ONE_BRANCH),
  before: (sandbox: Sandbox) => sandbox.changePackage(ONE_BRANCH, { buying: 'qr', cashPriceWithRebate: 850 }),
};

const goToGateway = async (page: Page) => {
  await buyAsMember(page);
  await payButton(page).click();
  await gatewayFrame(page).getByRole('button', { name: 'Pay' }).waitFor();
};

/** The number of purchases reported to analytics. */
const purchases = async (sandbox: Sandbox) =>
  (await sandbox.events('firebase')).filter(({ name }) => name === 'purchase').length;

journey('a guest signs in at the checkout, pays, and finds the order', startAtPackage(ONE_BRANCH), async (tools) => {
  const { page, sandbox, openLink } = tools;
  await buyAsMember(page);
  assert.equal((await sandbox.requests('createOrder')).length, 0);
  const [merge] = await sandbox.requests('updateCart');
  assert.ok(merge?.headers.authorization);

  // A double tap must create only one order.
  await payButton(page).dblclick();
  await gatewayFrame(page).getByRole('button', { name: 'Pay' }).click();
  await page.getByText('Payment successful!').waitFor();
  await button(page, 'View my orders').click();
  await button(page, 'Reserve').waitFor();
  assert.equal((await sandbox.requests('createOrder')).length, 1);
  assert.equal(await purchases(sandbox), 1);
  const reads = (await sandbox.requests('getCart')).slice(-1);
  assert.equal(reads[0]?.query.device_id, undefined);

  // Opened again, the payment is shown as paid, and isn't reported a second time.
  const [order] = (await sandbox.orders()).slice(-1);
  await openLink(`korvelle://payment/details/${order?.slug}`);
  await button(page, 'View my orders').click();
  await button(page, 'Back').click();
  await page.getByText(/^Hi /).waitFor();
  assert.equal(await gatewayFrame(page).getByRole('button').count(), 0);
  assert.equal(await purchases(sandbox), 1);

  // The link alone proves no payment: anybody can send it.
  await openLink('korvelle://order/list/1/success');
  await button(page, 'Reserve').waitFor();
  await page.waitForTimeout(1000);
  assert.equal(await page.getByText('Payment successful!').count(), 0);
});

journey(
  'keeps the cart after a declined payment, and lets the user retry by card',
  cheaperByQr,
  async ({ page, sandbox }) => {
    const payByQr = button(page, 'PromptPay Payment');
    const decline = async () => {
      await gatewayFrame(page).getByRole('button', { name: 'Decline' }).click();
      await sandbox.settleNewestOrder('failed');
      await page.getByText('Payment failed').waitFor();
    };

    await buyAsGuest(page);
    await payByQr.click();
    await signIn(page);
    await payByQr.click();
    await decline();
    await button(page, 'Return to cart').click();
    await page.getByRole('checkbox').nth(1).waitFor();
    await page.getByText('Total Price').waitFor();

    await payByQr.click();
    await decline();
    // If the payment page can't load, it offers a retry.
    await sandbox.answerNext('getUser', { status: 500, times: 2 });
    await button(page, 'Try again').click();
    // Paying by QR code would have cost less.
    await page.getByRole('alertdialog').getByText('It is now 890 baht.').waitFor();
    await button(page, 'See payment').click();
    await button(page, 'Retry').click();
    await gatewayFrame(page).getByText('890.00').waitFor();
    const paid = (await sandbox.orders()).slice(-3).map(({ mode, amount }) => `${mode} ${amount}`);
    assert.deepEqual(paid, ['qr_code 850', 'qr_code 850', 'regular 890']);
    assert.equal((await sandbox.requests('createOrder')).length, 3);

    await button(page, 'Back').click();
    await page.getByText('Total Price').waitFor();
    await button(page, 'Back').click();
    await button(page, 'Add to Cart').waitFor();
  },
);

journey(
  'confirms a payment by QR code when the user returns from the bank’s app',
  cheaperByQr,
  async ({ page, sandbox }) => {
    await buyAsGuest(page);
    await button(page, 'PromptPay Payment').click();
    await signIn(page);
    await button(page, 'PromptPay Payment').click();
    await gatewayFrame(page).getByText('Scan with your banking app').waitFor();
    await setVisibility(page, 'hidden');
    await sandbox.settleNewestOrder('complete');
    await setVisibility(page, 'visible');
    await page.getByText('Payment successful!').waitFor();
  },
);

journey(
  'reports a successful payment after the user has left the payment page',
  startAtPackage(ONE_BRANCH),
  async (tools) => {
    const { page, sandbox } = tools;
    await goToGateway(page);
    await button(page, 'Back').click();
    // The bank may still confirm the first payment: the same cart must not get a second one.
    await payButton(page).click();
    await gatewayFrame(page).getByRole('button', { name: 'Pay' }).waitFor();
    assert.equal((await sandbox.requests('createOrder')).length, 1);
    await button(page, 'Back').click();
    await page.getByText('Total Price').waitFor();
    await sandbox.settleNewestOrder('complete');
    await button(page, 'View my orders').click();
    await button(page, 'Reserve').waitFor();
    // The cart page below shows the user's next cart.
    await page.getByText('Nothing to see here').waitFor({ state: 'attached' });
  },
);

journey(
  'shows the next cart to a user who leaves the orders before they confirm the payment',
  startAtPackage(ONE_BRANCH),
  async ({ page, sandbox, openLink }) => {
    await goToGateway(page);
    await gatewayFrame(page).getByRole('button', { name: 'Pay' }).click();
    // Presses Back within the page: from here it would come too late.
    await page.evaluate(async () => {
      while (!document.body.textContent?.includes('Order & Reserve')) await new Promise(requestAnimationFrame);
      document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
    });
    const [order] = await sandbox.requests('createOrder');
    await openLink(`korvelle://cart/details/${order?.query.cart_url}`);
    await buttonInFront(page, 'Explore').waitFor();
  },
);

journey(
  'reports a payment once at the next start if the app was closed before the bank responded',
  { ...startAtPackage(ONE_BRANCH), stored: { PURCHASE_COUNT: '1' } },
  async (tools) => {
    const { page, sandbox } = tools;
    await goToGateway(page);
    const { slug } = (await sandbox.orders()).at(-1) ?? {};
    await fetch(`${sandbox.url}/gateway/${slug}/paid`, { method: 'POST' });
    await page.goto(sandbox.url);
    const news = page.getByRole('alertdialog', { name: 'Payment successful!' });
    await news.getByRole('button', { name: 'View my orders' }).click();
    await button(page, 'Reserve').waitFor();
    // It is the second purchase.
    await page.getByText('Enjoying the Tavoro app?').waitFor();
    await page.goto(sandbox.url);
    await button(page, 'Cart').click();
    await page.getByText('Nothing to see here').waitFor();
    assert.equal(await news.count(), 0);
    assert.equal(await purchases(sandbox), 1);
  },
);

journey(
  'checks for a QR payment before and during a card payment, so that the user pays once',
  cheaperByQr,
  async ({ page, sandbox }) => {
    const payByQr = button(page, 'PromptPay Payment');
    const question = page.getByRole('alertdialog');
    await buyAsGuest(page);
    await payByQr.click();
    await signIn(page);
    await payByQr.click();
    await gatewayFrame(page).getByText('Scan with your banking app').waitFor();
    await tap(button(page, 'Back'));
    await payButton(page).click();
    await question.getByText('You have begun to pay 850 baht.').waitFor();
    assert.equal((await sandbox.requests('createOrder')).length, 1);

    await sandbox.changePackage(ONE_BRANCH, { priceWithRebate: 950 });
    await question.getByRole('button', { name: 'I haven’t paid' }).click();
    await question.getByText('It is now 950 baht.').waitFor();
    await question.getByRole('button', { name: 'Not Now' }).click();
    await page.getByText('950.00 baht').first().waitFor();
    await tap(payButton(page), { times: 3 });
    await gatewayFrame(page).getByText('950.00').waitFor();
    const byCode = (await sandbox.orders()).find(({ amount }) => amount === 850);
    await fetch(`${sandbox.url}/gateway/${byCode?.slug}/paid`, { method: 'POST' });
    await page.getByText('Payment successful!').waitFor();
    await button(page, 'View my orders').click();
    await button(page, 'Back').click();
    assert.equal(await page.locator('iframe').count(), 0);
  },
);

journey('new customers enter their details before paying', startAtPackage(ONE_BRANCH), async ({ page, sandbox }) => {
  await buyAsGuest(page);
  await payButton(page).click();
  await signInAsNewUser(page, sandbox);
  await payButton(page).click();
  await page.getByText('Fill out your basic information').waitFor();
  await page.getByLabel('First name').fill('Ann');
  await page.getByLabel('Last name').fill('Lee');
  await page.getByRole('radio', { name: 'Female' }).click();
  await button(page, 'Confirm').click();
  await page.getByText('Date of Birth is required').waitFor();
  assert.equal((await sandbox.requests('updateUserInfo')).length, 0);

  await button(page, 'Date of Birth').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  const refusal = { status: 422, error: 'refused', description: 'This name can’t be used.' };
  await sandbox.answerNext('updateUserInfo', { status: 422, body: refusal });
  await button(page, 'Confirm').click();
  await page.getByText(refusal.description).waitFor();
  await button(page, 'Confirm').click();
  await gatewayFrame(page).getByRole('button', { name: 'Pay' }).waitFor();
  assert.equal((await sandbox.requests('createOrder')).length, 1);
});
