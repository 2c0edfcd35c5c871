import assert from 'node:assert/strict';
import { journey } from './support/journey';
import { startAtPackage } from './support/packagePage';
import { button, buyAsGuest, gatewayFrame, payButton, signIn } from './support/steps';

const ONE_BRANCH = 201002;
const THREE_BRANCHES = 200103;
const WITH_ADDONS = 200901;

journey(
  'a lost response still updates the cart, and leaving the cart stops the payment',
  startAtPackage(THREE_BRANCHES),
  async ({ page, sandbox }) => {
    await button(page, 'Add to Cart').click();
    await button(page, /select a branch later/).click();
    await page.getByText('Added to cart!').waitFor();
    await button(page, 'Cart').click();
    await page.getByText('900.00 baht').first().waitFor();
    await sandbox.answerNext('updatePackageCart', { isAnswerLost: true });
    await button(page, 'One more').click();
    await page.getByText('1,800.00 baht').first().waitFor();

    // The user closes the sheet while the branch is being saved: the payment must not continue.
    await payButton(page).click();
    await page.getByRole('radio').first().click();
    await sandbox.answerNext('updatePackageOptionsOrBranchCart', { delay: 1000 });
    await button(page, 'Next Step').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Close', exact: true }).click();
    await page.getByText("Haven't chosen a branch yet").waitFor({ state: 'detached' });
    assert.equal(await page.getByPlaceholder('Type phone number').count(), 0);

    await payButton(page).click();
    await signIn(page);
    await page.getByText('Total Price').waitFor();
    await sandbox.answerNext('createOrder', { delay: 1500 });
    const created = page.waitForResponse(/\/orders\?/);
    await payButton(page).click();
    await button(page, 'Back').click();
    await created;
    await button(page, 'Add to Cart').click();
    await page.getByRole('dialog').waitFor();
    assert.equal(await page.locator('iframe').count(), 0);
  },
);

journey(
  'the user must select a missing branch before the payment',
  startAtPackage(THREE_BRANCHES),
  async ({ page, sandbox }) => {
    await button(page, 'Add to Cart').click();
    await button(page, /select a branch later/).click();
    await page.getByText('Added to cart!').waitFor();
    await button(page, 'Cart').click();
    await page.getByText("Haven't chosen a branch yet").waitFor();
    await payButton(page).click();
    await button(page, 'Next Step').click();
    assert.equal((await sandbox.requests('updatePackageOptionsOrBranchCart')).length, 0);
    await page.getByRole('radio').first().click();
    await button(page, 'Next Step').click();
    await page.getByPlaceholder('Type phone number').waitFor();
    assert.equal((await sandbox.requests('updatePackageOptionsOrBranchCart')).length, 1);
  },
);

journey('the cart updates its total and installment offer', startAtPackage(ONE_BRANCH), async ({ page, sandbox }) => {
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
  'the user replaces a withdrawn add-on, and the payment continues',
  startAtPackage(WITH_ADDONS),
  async ({ page, sandbox }) => {
    await button(page, 'Customize your package').click();
    await page.getByRole('checkbox').first().click();
    await button(page, /Confirm and select/).click();
    await page.getByRole('radio').first().click();
    await page.getByRole('dialog').getByRole('button', { name: 'Add to Cart', exact: true }).click();
    await button(page, 'Go to your shopping cart').click();
    await payButton(page).click();
    await signIn(page);
    // Waits for the refetch after the sign-in: it would find the withdrawn add-on before the payment does.
    await payButton(page).click({ trial: true });
    await sandbox.withdrawAddon(WITH_ADDONS, 41);
    await payButton(page).click();
    await button(page, 'Adjust add-ons').click();
    await page.getByRole('dialog').getByRole('checkbox').last().click();
    await button(page, /Confirm and select/).dblclick();
    await gatewayFrame(page).getByRole('button', { name: 'Pay' }).waitFor();
    const statuses = async () => (await sandbox.requests('createOrder')).map(({ status }) => status);
    assert.deepEqual(await statuses(), [422, 200]);

    // The second time, the payment doesn't continue by itself: the user has to press again.
    await button(page, 'Back').click();
    await page.getByText('Total Price').waitFor();
    await button(page, 'One more').click();
    await page.getByText('2', { exact: true }).last().waitFor();
    await payButton(page).click({ trial: true });
    await sandbox.withdrawAddon(WITH_ADDONS, 43);
    await payButton(page).click();
    await button(page, 'Adjust add-ons').click();
    await page.getByRole('dialog').getByRole('checkbox').last().click();
    await button(page, /Confirm and select/).click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await payButton(page).click();
    await gatewayFrame(page).getByRole('button', { name: 'Pay' }).waitFor();
    assert.deepEqual(await statuses(), [422, 200, 422, 200]);
  },
);
