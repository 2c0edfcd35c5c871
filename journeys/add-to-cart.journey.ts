import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Addon, AddonGroup } from '../sandbox/world/catalogue/types';
import { text } from '../sandbox/world/LocalText';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import { packageLink, startAtPackage } from './support/packagePage';
import type { Sandbox } from './support/sandbox';
import { button } from './support/steps';

const ONE_BRANCH = 201002;
const ANOTHER = 201001;
const THREE_BRANCHES = 200103;
const WITH_ADDONS = 200104;
const ASK_OR_PAY_BY_QR = 200607;

const sheetButton = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).first();

/** Presses the darkened page beside the sheet. */
const closeSheet = async (page: Page) => {
  await button(page, 'close modal').click({ position: { x: 60, y: 20 } });
  await page.getByRole('dialog').waitFor({ state: 'detached' });
};

const added = (page: Page) => page.getByText('Want to buy more services from the same branch?');

const writes = async (sandbox: Sandbox) =>
  (await sandbox.requests()).filter(({ method, path }) => method !== 'GET' && path.startsWith('/api/v3/carts'));

const countErrorVibrations = async (sandbox: Sandbox) =>
  (await sandbox.events('haptics')).filter(({ name }) => name === 'notificationError').length;

const cartIdOf = (page: Page): Promise<string> =>
  page.evaluate(() => JSON.parse(localStorage.getItem('cart_session') ?? '{}').id);

type Line = {
  id: string;
  attributes: {
    count: number;
    selected_location?: { id: number } | null;
    selected_package_addon_ids?: Record<string, number[]>;
  };
};

/** The packages of the guest's cart, as the marketplace has stored them. */
const linesOf = async (page: Page, sandbox: Sandbox) => {
  const device = await page.evaluate(() => JSON.parse(localStorage.getItem('device_session') ?? '{}').id);
  const cart = await (await fetch(`${sandbox.url}/api/v3/carts/${await cartIdOf(page)}?device_id=${device}`)).json();
  return (cart.data.attributes.brands as { packages: Line[] }[]).flatMap(({ packages }) => packages);
};

const countsOf = async (page: Page, sandbox: Sandbox) =>
  Object.fromEntries((await linesOf(page, sandbox)).map(({ id, attributes }) => [id, attributes.count]));

journey(
  'a double tap adds a package once, and related packages can be added and removed',
  startAtPackage(ONE_BRANCH),
  async ({ page, sandbox }) => {
    await button(page, 'Add to Cart').dblclick();
    await added(page).waitFor();
    const [createRequest, branchRequest, ...others] = await writes(sandbox);
    assert.equal(createRequest?.name, 'createCart');
    assert.deepEqual((createRequest.body as { package_ids: number[] }).package_ids, [ONE_BRANCH]);
    assert.match(branchRequest?.path ?? '', new RegExp(`/carts_packages/${ONE_BRANCH}$`));
    assert.equal(others.length, 0);
    const [related, ...again] = await sandbox.requests('getProductCartRelatedProducts');
    assert.equal(again.length, 0);
    assert.deepEqual(related?.query, { cart_url: await cartIdOf(page), location_id: branchRequest?.query.location_id });

    await sandbox.answerNext('updatePackageCart', { status: 500 });
    const cartButtons = page.getByRole('button', { name: /^Add to Cart: / });
    const offered = await cartButtons.count();
    await cartButtons.first().click();
    await eventually('the phone vibrates for the error', async () => (await countErrorVibrations(sandbox)) === 1);
    assert.equal(await cartButtons.count(), offered);

    await cartButtons.first().click();
    await button(page, 'One more').click();
    await page.getByRole('dialog').getByText('2', { exact: true }).waitFor();
    await button(page, 'One less').click();
    await page.getByRole('dialog').getByText('1', { exact: true }).waitFor();
    await button(page, 'One less').click();
    await button(page, 'No').click();
    assert.equal((await linesOf(page, sandbox)).length, 2);
    await button(page, 'One less').click();
    await button(page, 'Yes').click();
    await button(page, 'One less').waitFor({ state: 'detached' });

    await button(page, 'Go to your shopping cart').click();
    await page.getByText('Total Price').waitFor();
    assert.deepEqual(await countsOf(page, sandbox), { [ONE_BRANCH]: 1 });
  },
);

journey(
  'a guest selects one of several branches, changes it, or leaves it for later',
  {
    ...startAtPackage(THREE_BRANCHES),
    before: (sandbox) => sandbox.answerNext('getProductCartBranches', { status: 500, times: 2 }),
  },
  async ({ page, sandbox }) => {
    await eventually(
      'the branches are requested twice',
      async () => (await sandbox.requests('getProductCartBranches')).length === 2,
    );
    // The press gets the branches. The sheet that it opens requests them again, and fails.
    await sandbox.answerNext('getProductCartBranches', { delay: 1 });
    await sandbox.answerNext('getProductCartBranches', { status: 500, times: 2 });
    await button(page, 'Add to Cart').click();
    await button(page, 'Retry').click();
    const branches = page.getByRole('radio');
    await branches.nth(2).waitFor();
    await branches.nth(1).click();
    await branches.nth(1).click();
    await sheetButton(page, 'Add to Cart').click();
    await eventually('the phone vibrates for the error', async () => (await countErrorVibrations(sandbox)) === 1);
    assert.equal((await writes(sandbox)).length, 0);

    // Without related packages the sheet closes, and the page stays open.
    await sandbox.answerNext('getProductCartRelatedProducts', { body: { data: [] } });
    await branches.nth(0).click();
    await sheetButton(page, 'Add to Cart').click();
    await page.getByText('Added to cart!').waitFor();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    const [line] = await linesOf(page, sandbox);
    assert.ok(line?.attributes.selected_location);

    await button(page, 'Add to Cart').click();
    await branches.nth(1).click();
    await sheetButton(page, 'Add to Cart').click();
    await added(page).waitFor();
    const [moved] = await linesOf(page, sandbox);
    assert.notEqual(moved?.attributes.selected_location?.id, line.attributes.selected_location.id);
    await closeSheet(page);

    await button(page, 'Add to Cart').click();
    await button(page, /select a branch later/).click();
    await page.getByText('Added to cart!').waitFor();
    assert.deepEqual(await countsOf(page, sandbox), { [THREE_BRANCHES]: 3 });
  },
);

const addon = (id: number, price: number, more: Partial<Addon> = {}): Addon => {
  const name = `Option ${id}`;
  return { id, price, name: text(name, name, name), description: null, ...more };
};

const group = (id: number, selection: AddonGroup['selection'], isRequired: boolean, addons: Addon[]): AddonGroup => {
  const title = `Group ${id}`;
  return { id, title: text(title, title, title), selection, isRequired, addons };
};

const HTML = '<p>Done <b>by a doctor</b></p><script>document.title = "Taken over"</script>';

const addonGroups = [
  group(13, 'multiple', false, [addon(7, 50), addon(8, 30)]),
  group(12, 'single', true, [
    addon(5, 200, { discountedPrice: 120, description: text(HTML, HTML, HTML) }),
    addon(6, 0),
  ]),
];

journey(
  'a guest selects required and optional add-ons, and adjusts them after one is withdrawn',
  {
    ...startAtPackage(WITH_ADDONS),
    before: (sandbox) => sandbox.changePackage(WITH_ADDONS, { price: 1000, priceWithRebate: 1000, addonGroups }),
  },
  async ({ page, sandbox, openLink }) => {
    const confirm = (price: string) => button(page, `${price} bath · Confirm and select the next branch`);
    const hint = page.getByText('Required · Select at least 1 option');
    const hintColor = () => hint.evaluate((element) => getComputedStyle(element).color);

    await button(page, 'Customize your package').click();
    await hint.waitFor();
    const initialColor = await hintColor();
    await confirm('1,000').click();
    await eventually('the hint turns red', async () => (await hintColor()) !== initialColor);
    assert.equal((await writes(sandbox)).length, 0);

    await sandbox.answerNext('getProductOptionInfo', { status: 500, times: 2 });
    await button(page, /Option 5/).click();
    await button(page, 'Retry').click();
    const description = page.getByRole('dialog').filter({ hasText: 'by a doctor' });
    await description.waitFor();
    assert.equal(await page.getByText('Taken over').count(), 0);
    assert.notEqual(await page.title(), 'Taken over');
    await description.getByRole('button', { name: 'Close' }).last().click();
    await description.waitFor({ state: 'detached' });

    await page.getByRole('radio', { name: 'Option 5' }).click();
    await confirm('1,120').waitFor();
    await page.getByRole('checkbox', { name: 'Option 7' }).click();
    await page.getByRole('checkbox', { name: 'Option 8' }).click();
    await confirm('1,200').click();
    await page.getByText('Please select a branch').waitFor();
    await page.getByRole('radio').nth(1).click();
    await sheetButton(page, 'Add to Cart').click();
    await added(page).waitFor();
    const [line] = await linesOf(page, sandbox);
    assert.deepEqual(line?.attributes.selected_package_addon_ids, { 12: [5], 13: [7, 8] });
    assert.ok(line?.attributes.selected_location);
    await closeSheet(page);

    const cartId = await cartIdOf(page);
    await sandbox.withdrawAddon(WITH_ADDONS, 7);
    await openLink(packageLink(ONE_BRANCH));
    await button(page, 'Add to Cart').click();
    await added(page).waitFor();
    assert.equal((await sandbox.requests('createCart')).length, 1);
    assert.equal(await cartIdOf(page), cartId);
    await button(page, 'Go to your shopping cart').click();
    await button(page, 'Adjust add-ons').click();
    await confirm('1,150').click();
    await page.getByText('Total Price').waitFor();
    assert.deepEqual(await countsOf(page, sandbox), { [WITH_ADDONS]: 1, [ONE_BRANCH]: 1 });
  },
);

journey(
  'the cart is kept when adding a package fails, and a retry adds it once',
  startAtPackage(ONE_BRANCH),
  async ({ page, sandbox, openLink }) => {
    await button(page, 'Add to Cart').click();
    await added(page).waitFor();
    await closeSheet(page);
    await openLink(packageLink(ANOTHER));
    const cartId = await cartIdOf(page);

    const failures = [
      () => sandbox.answerNext('updatePackageCart', { status: 500 }),
      () => page.route(/carts\/\w+\/packages/, (route) => route.abort()),
    ];
    for (const [round, causeFailure] of failures.entries()) {
      await causeFailure();
      await button(page, 'Add to Cart').click();
      await eventually(
        'the phone vibrates for the error',
        async () => (await countErrorVibrations(sandbox)) === round + 1,
      );
      assert.equal(await added(page).count(), 0);
      assert.equal((await sandbox.requests('createCart')).length, 1);
      assert.deepEqual(await countsOf(page, sandbox), { [ONE_BRANCH]: 1 });
    }

    await page.unrouteAll();

    // The package is added, but its branch is not: the next press must only set the branch.
    await sandbox.answerNext('updatePackageOptionsOrBranchCart', { status: 500 });
    await button(page, 'Add to Cart').click();
    await eventually('the add has failed', async () => (await countErrorVibrations(sandbox)) === failures.length + 1);
    await button(page, 'Add to Cart').click();
    await added(page).waitFor();
    assert.equal(await cartIdOf(page), cartId);
    assert.deepEqual(await countsOf(page, sandbox), { [ONE_BRANCH]: 1, [ANOTHER]: 1 });
    for (const { attributes } of await linesOf(page, sandbox)) assert.ok(attributes.selected_location);
  },
);

journey(
  'a package offers to pay by QR code, or to ask for the cash price',
  startAtPackage(ASK_OR_PAY_BY_QR),
  async ({ page, sandbox }) => {
    const checkouts = async () =>
      (await sandbox.events('posthog')).map(({ name }) => name).filter((name) => name.startsWith('checkout_button'));

    await button(page, 'Add to Cart').click();
    await page.getByText('Please select a branch').waitFor();
    await eventually('the press is tracked', async () => (await checkouts()).join() === 'checkout_button_click_qr');
    await closeSheet(page);
    await button(page, 'สอบถามราคาเงินสด').click();
    await button(page, 'Add to Cart').waitFor({ state: 'hidden' });
    assert.equal((await writes(sandbox)).length, 0);
  },
);
