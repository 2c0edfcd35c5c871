import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { buttonInFront as button, findBoughtTreatment, gatewayFrame, signIn, signInAsNewUser } from './support/steps';

const amount = (page: Page) => page.getByRole('textbox', { name: 'Bill amount' });

journey(
  'pays exactly the typed amount at a branch over a slow connection',
  { lang: 'en', link: 'korvelle://branch/details/101' },
  async ({ page, sandbox }) => {
    await tap(button(page, 'Pay with discount'));
    await signIn(page);
    await sandbox.answerNext('createOfflinePayment', { delay: 3000 });
    await sandbox.answerNext('updateOfflinePayment', { isDropped: true });
    await tap(button(page, 'Pay with discount'));
    await amount(page).fill('500');
    await page.touchscreen.tap(290, 800);
    await page.waitForTimeout(300);
    await page.touchscreen.tap(290, 800);
    assert.equal((await sandbox.requests('createOfflinePaymentOrder')).length, 0);
    await eventually('the bill holds what was typed', async () => (await sandbox.bills()).at(-1)?.consumption === 500);

    await tap(button(page, 'Pay Now'), { times: 3 });
    await gatewayFrame(page).getByText('500.00').waitFor();
    assert.equal((await sandbox.requests('createOfflinePaymentOrder')).length, 1);
    await gatewayFrame(page).getByRole('button', { name: 'Pay' }).click();
    await page.getByText('Successful Payment').waitFor();
    await page.getByText(/Please show this to the cashier at/).waitFor();

    // The form for the next bill is empty.
    await tap(button(page, 'Back'));
    await button(page, 'Please select a branch').waitFor();
    assert.equal(await amount(page).inputValue(), '');
  },
);

journey(
  'pays a bill only once, however the user returns before the bank has responded',
  { lang: 'en', link: 'korvelle://branch/details/101', stored: { OFFLINE_PURCHASE_COUNT: '2' } },
  async ({ page, sandbox, openLink }) => {
    await tap(button(page, 'Pay with discount'));
    await signIn(page);
    await page.route('**/api/v3/orders/*', async (route) => {
      await page.waitForTimeout(2500);
      await route.continue();
    });
    const seePayment = button(page, 'See payment');
    const ways = [
      async () => {
        await tap(button(page, 'Back'));
        await tap(seePayment, { times: 3 });
      },
      async () => {
        await page.goBack();
        await seePayment.waitFor();
        // A new form for the same branch and amount is the same bill.
        await tap(button(page, 'Back'));
        await tap(button(page, 'Pay with discount'));
        await amount(page).fill('500');
        await tap(seePayment);
      },
      async (slug: string) => {
        await tap(button(page, 'Back'));
        await openLink(`korvelle://offline_payment/details/${slug}/inprogress`);
      },
    ];
    for (const comeBack of ways) {
      await tap(button(page, 'Pay with discount'));
      await amount(page).fill('500');
      await tap(button(page, 'Pay Now'));
      await gatewayFrame(page).getByText('500.00').waitFor();
      const { slug = '' } = (await sandbox.orders()).at(-1) ?? {};
      await fetch(`${sandbox.url}/gateway/${slug}/paid`, { method: 'POST' });
      await comeBack(slug);
      await page.getByText('Successful Payment').waitFor();
      await tap(button(page, 'Back'));
      // The app asks, as the user may have gone on to another clinic.
      await page.getByText('Are you here now?').waitFor();
      await tap(button(page, 'Yes'));
      assert.equal(await amount(page).inputValue(), '');
      await tap(button(page, 'Back'));
    }
    const paid = (await sandbox.orders()).filter(({ status, billId }) => status === 'complete' && billId);
    assert.deepEqual([paid.length, new Set(paid.map(({ billId }) => billId)).size], [ways.length, ways.length]);
  },
);

journey(
  'hides an unpaid bill from the next user, and lets its owner pay it once',
  { lang: 'en', link: 'korvelle://branch/details/101' },
  async ({ page, sandbox, openLink }) => {
    const openBillPage = async () => {
      await openLink('korvelle://branch/details/101');
      await tap(button(page, 'Pay with discount'));
    };
    await tap(button(page, 'Pay with discount'));
    await signIn(page);
    await tap(button(page, 'Pay with discount'));
    await amount(page).fill('777');
    await tap(button(page, 'Pay Now'));
    await gatewayFrame(page).getByText('777.00').waitFor();
    await tap(button(page, 'Back'));
    await button(page, 'See payment').waitFor();

    await sandbox.revokeTokens();
    await signInAsNewUser(page, sandbox);
    await openBillPage();
    await button(page, 'Pay Now').waitFor();
    assert.equal(await amount(page).inputValue(), '');

    await sandbox.revokeTokens();
    await amount(page).fill('5');
    await signIn(page);
    await openBillPage();
    await amount(page).fill('777');
    // The gateway's “Cancel” appears under the finger: the repeated taps must not press it.
    await tap(button(page, 'See payment'), { times: 3 });
    await gatewayFrame(page).getByRole('button', { name: 'Pay' }).click();
    await page.getByText('Successful Payment').waitFor();
    assert.equal((await sandbox.orders()).filter(({ billId }) => billId).length, 1);
  },
);

journey(
  'accepts an amount such as “1,500”, and rejects zero and amounts that are too high',
  { lang: 'en', link: 'korvelle://brand/details/2001' },
  async ({ page, sandbox }) => {
    await tap(button(page, 'Pay with discount'));
    await signIn(page);
    await tap(button(page, 'Pay with discount'));
    await tap(button(page, 'No'));
    await tap(page.getByRole('radio').first());
    await amount(page).fill('0');
    await tap(button(page, 'Pay Now'));
    await page.getByText('Bill amount must be greater than zero').waitFor();

    await amount(page).fill('900000');
    await page.getByRole('alert').filter({ hasText: '500,000' }).waitFor();
    assert.ok(await button(page, 'Pay Now').isDisabled());

    // Changing the amount and the branch at once must save both.
    await amount(page).fill('5000');
    await tap(button(page, 'Change'));
    await tap(page.getByRole('radio').nth(1));
    await amount(page).fill('1,500');
    await tap(button(page, 'Pay Now'));
    await gatewayFrame(page).getByText('1,500.00').waitFor();
    const [first, bill] = [(await sandbox.requests('createOfflinePayment'))[0], (await sandbox.bills()).at(-1)];
    assert.equal(bill?.consumption, 1500);
    assert.notEqual(String(bill?.branchId), first?.query.location_id);
  },
);

journey(
  'retries a declined payment for a step of a treatment',
  { lang: 'en', link: 'korvelle://order/list' },
  async ({ page, sandbox, openLink }) => {
    await signIn(page);
    await page.getByText('Order & Reserve').waitFor();
    const { slug } = await findBoughtTreatment(sandbox);
    await openLink(`korvelle://order/details/${slug}`);
    await tap(button(page, 'Pay Now'));

    const isLocked = async () => {
      await page.getByText(/Pay additional Fee/).waitFor();
      assert.equal(await amount(page).inputValue(), '5000');
      assert.ok(!(await amount(page).isEditable()));
      assert.equal(await page.getByText('Discounts from Tavoro').count(), 0);
    };
    await isLocked();
    await tap(button(page, 'Pay the bill now'));
    await gatewayFrame(page).getByRole('button', { name: 'Decline' }).waitFor();
    await tap(button(page, 'Back'));
    await tap(button(page, 'Back'));
    await tap(button(page, 'See payment'));
    await gatewayFrame(page).getByRole('button', { name: 'Decline' }).click();
    await page.getByText('Payment failed').waitFor();
    await tap(button(page, 'Try again'));
    await isLocked();
    await page.getByText('Payment failed').waitFor({ state: 'detached' });
    // The failed payment's own page says so again.
    await openLink(`korvelle://offline_payment/details/${(await sandbox.orders()).at(-1)?.slug}`);
    await tap(button(page, 'Try again'));
    await isLocked();

    // The session expires while the app checks the earlier orders: then the form needs no error message.
    let isExpired = false;
    await page.route('**/api/v3/orders/*', async (route) => {
      while (!isExpired) await page.waitForTimeout(100);
      await route.continue();
    });
    await tap(button(page, 'Pay the bill now'));
    await sandbox.revokeTokens();
    isExpired = true;
    await signIn(page);

    await tap(button(page, 'Pay the bill now'));
    await gatewayFrame(page).getByRole('button', { name: 'Pay' }).click();
    await page.getByText('Successful Payment').waitFor();
    assert.ok((await sandbox.bills()).every(({ stepId }) => stepId));

    await tap(button(page, 'Back'));
    await tap(page.getByRole('link', { name: 'Payment received: 5,000 baht' }));
    await page.getByText('Successful Payment').waitFor();
    await tap(button(page, 'Back'));
    await page.getByText('Payment received: 5,000 baht').waitFor();
    assert.equal(await page.getByText('0 baht', { exact: true }).count(), 0);
  },
);
