import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';

const ONE_BRANCH = 201002;
const THREE_BRANCHES = 200103;
const WITH_ADDONS = 200901;

/** A person who shares the position already is not asked for it in the middle of the purchase. */
const openAt = (id: number) => ({
  lang: 'en',
  link: at(id),
  context: { permissions: ['geolocation'], geolocation: { latitude: 13.7563, longitude: 100.5018 } },
});

const at = (id: number) => `korvelle://product/details/${id}`;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

/** Beside the sheet, on the darkened page. */
const closeSheet = (page: Page) => button(page, 'close modal').click({ position: { x: 60, y: 20 } });

const added = 'Want to buy more services from the same branch?';

const writes = async (sandbox: Sandbox) =>
  (await sandbox.requests()).filter(({ method, path }) => method !== 'GET' && path.startsWith('/api/v3/carts'));

type Line = {
  id: string;
  attributes: { count: number; selected_location?: { id: number } | null; selected_package_addon_ids?: unknown };
};

/** The guest's cart as the marketplace has it. */
const cartLines = async (sandbox: Sandbox) => {
  const [created] = await sandbox.requests('createCart');
  const edit = (await writes(sandbox)).find(({ method }) => method === 'PUT');
  assert.ok(created);
  const { device_id } = created.body as { device_id: string };
  const slug = edit?.path.split('/')[4];
  const cart = await (await fetch(`${sandbox.url}/api/v3/carts/${slug}?device_id=${device_id}`)).json();
  return (cart.data.attributes.brands as { packages: Line[] }[]).flatMap(({ packages }) => packages);
};

const countsOf = async (sandbox: Sandbox) =>
  Object.fromEntries((await cartLines(sandbox)).map(({ id, attributes }) => [id, attributes.count]));

journey(
  'one branch: a double tap buys one, and the related packages follow the cart',
  openAt(ONE_BRANCH),
  async ({ page, sandbox }) => {
    await button(page, 'Add to Cart').dblclick();
    await page.getByText(added).waitFor();
    const [made, placed, ...others] = await writes(sandbox);
    assert.ok(made);
    assert.deepEqual((made.body as { package_ids: number[] }).package_ids, [ONE_BRANCH]);
    assert.match(placed?.path ?? '', new RegExp(`/carts_packages/${ONE_BRANCH}$`));
    assert.equal(others.length, 0);

    await button(page, /^Add to Cart: /).click();
    await button(page, 'One more').click();
    await page.getByRole('dialog').getByText('2', { exact: true }).waitFor();
    await button(page, 'One less').click();
    await page.getByRole('dialog').getByText('1', { exact: true }).waitFor();
    await button(page, 'One less').click();
    await button(page, 'No').click();
    assert.equal((await cartLines(sandbox)).length, 2);
    await button(page, 'One less').click();
    await button(page, 'Yes').click();
    await button(page, 'One less').waitFor({ state: 'detached' });
    assert.deepEqual(await countsOf(sandbox), { [ONE_BRANCH]: 1 });
  },
);

journey(
  'several branches: one must be chosen, or is left for later',
  openAt(THREE_BRANCHES),
  async ({ page, sandbox }) => {
    await button(page, 'Add to Cart').click();
    const branches = page.getByRole('radio');
    await branches.nth(2).waitFor();
    await page.getByRole('dialog').getByRole('button', { name: 'Add to Cart', exact: true }).click();
    assert.equal((await writes(sandbox)).length, 0);
    await branches.nth(1).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Add to Cart', exact: true }).click();
    await page.getByText(added).waitFor();
    await closeSheet(page);

    await page.getByText(added).waitFor({ state: 'detached' });
    await page.waitForTimeout(500);
    await button(page, 'Add to Cart').click();
    await button(page, /select a branch later/).click();
    await page.getByText('Added to cart!').waitFor();
    assert.deepEqual(await countsOf(sandbox), { [THREE_BRANCHES]: 2 });
  },
);

journey('a marketplace in trouble costs nobody their cart', openAt(ONE_BRANCH), async ({ page, sandbox, openLink }) => {
  await button(page, 'Add to Cart').click();
  await page.getByText(added).waitFor();
  await closeSheet(page);
  await openLink(at(201001));
  await page.waitForTimeout(1500);
  await sandbox.answerNext('updatePackageCart', { status: 500 });
  await button(page, 'Add to Cart').click();
  await page.waitForTimeout(1500);
  assert.equal(await page.getByText(added).count(), 0);
  assert.equal((await sandbox.requests('createCart')).length, 1);
  assert.deepEqual(await countsOf(sandbox), { [ONE_BRANCH]: 1 });

  await button(page, 'Add to Cart').click();
  await page.getByText(added).waitFor();
  assert.deepEqual(await countsOf(sandbox), { [ONE_BRANCH]: 1, 201001: 1 });
});

journey('add-ons are chosen first, then the branch', openAt(WITH_ADDONS), async ({ page, sandbox }) => {
  await button(page, 'Customize your package').click();
  await page.getByRole('checkbox').first().click();
  await page.getByRole('checkbox').nth(1).click();
  await button(page, '2,840 bath · Confirm and select the next branch').click();
  await page.getByRole('radio').nth(1).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Add to Cart', exact: true }).click();
  await page.getByText(added).waitFor();
  const [line] = await cartLines(sandbox);
  assert.deepEqual(line?.attributes.selected_package_addon_ids, { 4: [41, 42] });
  assert.ok(line?.attributes.selected_location);
});
