import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './support/journey';
import { openAt } from './support/packagePage';

const ONE_BRANCH = 201002;
const THREE_BRANCHES = 200103;
const WITH_ADDONS = 200901;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

const pay = (page: Page) => button(page, /Choose your payment method|Credit\/debit card/);

const gateway = (page: Page) => page.frameLocator('iframe');

const buyAsGuest = async (page: Page) => {
  await button(page, 'Add to Cart').click();
  await button(page, 'Go to your shopping cart').click();
  await pay(page).waitFor();
};

const signIn = async (page: Page) => {
  await page.getByPlaceholder('Type phone number').fill('5550123467');
  await page.getByPlaceholder('Please enter OTP code').fill('1234');
  await button(page, 'Login').click();
};

/** The marketplace hears of the next such request, but its answer never arrives. */
const loseAnswer = (page: Page, path: RegExp) =>
  page.route(
    path,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );

journey('a guest signs in at the till, pays, and finds the order', openAt(ONE_BRANCH), async (tools) => {
  const { page, sandbox, openLink } = tools;
  await buyAsGuest(page);
  await pay(page).click();
  await signIn(page);
  await page.getByText('Total Price').waitFor();
  assert.equal((await sandbox.requests('createOrder')).length, 0);
  const [merge] = await sandbox.requests('updateCart');
  assert.ok(merge?.headers.authorization);

  // Two taps, one order.
  await pay(page).dblclick();
  await gateway(page).getByRole('button', { name: 'Pay' }).click();
  await page.getByText('Payment successful!').waitFor();
  await button(page, 'View my orders').click();
  await button(page, 'Reserve').waitFor();
  assert.equal((await sandbox.requests('createOrder')).length, 1);
  const purchases = (await sandbox.events('firebase')).filter(({ name }) => name === 'purchase');
  assert.equal(purchases.length, 1);
  const reads = (await sandbox.requests('getCart')).slice(-1);
  assert.equal(reads[0]?.query.device_id, undefined);

  // The same payment, opened once more: it is paid, and nobody is told a second time.
  const [order] = (await sandbox.orders()).slice(-1);
  await openLink(`korvelle://payment/details/${order?.slug}`);
  await button(page, 'View my orders').click();
  await button(page, 'Back').click();
  await page.getByText(/^Hi /).waitFor();
  assert.equal(await gateway(page).getByRole('button').count(), 0);
  assert.equal((await sandbox.events('firebase')).filter(({ name }) => name === 'purchase').length, 1);

  // Anybody can send a link that says so.
  await openLink('korvelle://order/list/1/success');
  await button(page, 'Reserve').waitFor();
  await page.waitForTimeout(1000);
  assert.equal(await page.getByText('Payment successful!').count(), 0);
});

journey(
  'a declined payment leaves the cart as it was, and is tried again by card',
  {
    ...openAt(ONE_BRANCH),
    before: (sandbox) => sandbox.changePackage(ONE_BRANCH, { buying: 'qr', cashPriceWithRebate: 850 }),
  },
  async ({ page, sandbox }) => {
    const payByQr = button(page, 'PromptPay Payment');
    const decline = async () => {
      await gateway(page).getByRole('button', { name: 'Decline' }).click();
      await sandbox.hearFromBank('failed');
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
    // What keeps the payment's page from showing is asked for again.
    await sandbox.answerNext('getUser', { status: 500 });
    await button(page, 'Try again').click();
    await button(page, 'Retry').click();
    await gateway(page).getByText('890.00').waitFor();
    const paid = (await sandbox.orders()).slice(-3).map(({ mode, amount }) => `${mode} ${amount}`);
    assert.deepEqual(paid, ['qr_code 850', 'qr_code 850', 'regular 890']);
    assert.equal((await sandbox.requests('createOrder')).length, 3);

    await button(page, 'Back').click();
    await page.getByText('Total Price').waitFor();
    await button(page, 'Back').click();
    await button(page, 'Add to Cart').waitFor();
  },
);

journey('who leaves before the bank has answered goes on with the next cart', openAt(ONE_BRANCH), async (tools) => {
  const { page, sandbox } = tools;
  await buyAsGuest(page);
  await pay(page).click();
  await signIn(page);
  await pay(page).click();
  await gateway(page).getByRole('button', { name: 'Pay' }).waitFor();
  await button(page, 'Back').click();
  await page.getByText('Total Price').waitFor();
  await sandbox.hearFromBank('complete');
  await pay(page).click();
  await button(page, 'OK').click();
  await page.getByText('Nothing to see here').waitFor();
});

journey('a new customer says who they are before they pay', openAt(ONE_BRANCH), async ({ page, sandbox }) => {
  await buyAsGuest(page);
  await pay(page).click();
  await page.getByPlaceholder('Type phone number').fill('0812345678');
  await button(page, 'Send OTP').click();
  const code = page.getByPlaceholder(/^Ref code/);
  await code.waitFor();
  await code.fill(await sandbox.lastCode('0812345678'));
  await button(page, 'Login').click();
  await button(page, 'Skip').click();
  await pay(page).click();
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
  await gateway(page).getByRole('button', { name: 'Pay' }).waitFor();
  assert.equal((await sandbox.requests('createOrder')).length, 1);
});

journey('what gets lost on the way is seen all the same', openAt(THREE_BRANCHES), async ({ page, sandbox }) => {
  await button(page, 'Add to Cart').click();
  await button(page, /select a branch later/).click();
  await page.getByText('Added to cart!').waitFor();
  await button(page, 'Cart').click();
  await page.getByText('900.00 baht').first().waitFor();
  await loseAnswer(page, /\/packages\/\d+\?/);
  await button(page, 'One more').click();
  await page.getByText('1,800.00 baht').first().waitFor();

  // Closed while the branch is on its way: the person has thought better of paying.
  await pay(page).click();
  await page.getByRole('radio').first().click();
  await sandbox.answerNext('updatePackageOptionsOrBranchCart', { delay: 1000 });
  await button(page, 'Next Step').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close', exact: true }).click();
  await page.getByText("Haven't chosen a branch yet").waitFor({ state: 'detached' });
  assert.equal(await page.getByPlaceholder('Type phone number').count(), 0);

  await pay(page).click();
  await signIn(page);
  await page.getByText('Total Price').waitFor();
  await sandbox.answerNext('createOrder', { delay: 1500 });
  const created = page.waitForResponse(/\/orders\?/);
  await pay(page).click();
  await button(page, 'Back').click();
  await created;
  await button(page, 'Add to Cart').click();
  await page.getByRole('dialog').waitFor();
  assert.equal(await page.locator('iframe').count(), 0);
});

journey(
  'a line without a branch is asked for one before it is paid',
  openAt(THREE_BRANCHES),
  async ({ page, sandbox }) => {
    await button(page, 'Add to Cart').click();
    await button(page, /select a branch later/).click();
    await page.getByText('Added to cart!').waitFor();
    await button(page, 'Cart').click();
    await page.getByText("Haven't chosen a branch yet").waitFor();
    await pay(page).click();
    await button(page, 'Next Step').click();
    assert.equal((await sandbox.requests('updatePackageOptionsOrBranchCart')).length, 0);
    await page.getByRole('radio').first().click();
    await button(page, 'Next Step').click();
    await page.getByPlaceholder('Type phone number').waitFor();
    assert.equal((await sandbox.requests('updatePackageOptionsOrBranchCart')).length, 1);
  },
);

journey('the cart follows what is ticked and counted', openAt(ONE_BRANCH), async ({ page, sandbox }) => {
  await buyAsGuest(page);
  const seePlans = async (missing: string) => {
    await page.getByRole('link', { name: `Add ${missing}.00 baht more for installments` }).click();
    await page.getByText(`${missing} baht`).first().waitFor();
    await button(page, 'close modal').click();
    await button(page, 'close modal').waitFor({ state: 'detached' });
  };
  await seePlans('2,110');
  await button(page, 'One more').click();
  await page.getByText('1,780.00 baht').first().waitFor();
  await seePlans('1,220');
  await sandbox.answerNext('updatePackageCart', { status: 500 });
  await button(page, 'One more').click();
  await button(page, 'One less').click();
  await page.getByText('890.00 baht').first().waitFor();
  await page.getByRole('checkbox').nth(1).click();
  await page.getByText('Total Price').waitFor({ state: 'detached' });
  await button(page, 'One less').click();
  await button(page, 'Yes').click();
  await page.getByText('Nothing to see here').waitFor();
});

journey(
  'a withdrawn add-on is chosen anew, and the payment goes on',
  openAt(WITH_ADDONS),
  async ({ page, sandbox }) => {
    await button(page, 'Customize your package').click();
    await page.getByRole('checkbox').first().click();
    await button(page, /Confirm and select/).click();
    await page.getByRole('radio').first().click();
    await page.getByRole('dialog').getByRole('button', { name: 'Add to Cart', exact: true }).click();
    await button(page, 'Go to your shopping cart').click();
    await pay(page).click();
    await signIn(page);
    await page.getByText('Total Price').waitFor();
    await sandbox.withdrawAddon(WITH_ADDONS, 41);
    await pay(page).click();
    await button(page, 'Adjust add-ons').click();
    await page.getByRole('dialog').getByRole('checkbox').last().click();
    await button(page, /Confirm and select/).dblclick();
    await gateway(page).getByRole('button', { name: 'Pay' }).waitFor();
    const answers = async () => (await sandbox.requests('createOrder')).map(({ status }) => status);
    assert.deepEqual(await answers(), [422, 200]);

    // Asked a second time, the person presses again when they are ready.
    await button(page, 'Back').click();
    await page.getByText('Total Price').waitFor();
    await sandbox.withdrawAddon(WITH_ADDONS, 43);
    await pay(page).click();
    await button(page, 'Adjust add-ons').click();
    await page.getByRole('dialog').getByRole('checkbox').last().click();
    await button(page, /Confirm and select/).click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await pay(page).click();
    await gateway(page).getByRole('button', { name: 'Pay' }).waitFor();
    assert.deepEqual(await answers(), [422, 200, 422, 200]);
  },
);
