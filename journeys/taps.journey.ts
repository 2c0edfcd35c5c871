import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { packageLink, startAtPackage } from './support/packagePage';
import type { Sandbox } from './support/sandbox';
import { button, buyAsGuest, signIn } from './support/steps';

const ONE_BRANCH = 201002;
const THREE_BRANCHES = 200103;
const WITH_ADDONS = 200104;

/** Milliseconds until everything that a tap has started is done. */
const AFTERWARDS = 1500;

type Tools = { page: Page; sandbox: Sandbox; openLink: (link: string) => Promise<unknown> };

const add = (page: Page) => button(page, 'Add to Cart');

const addOne = async ({ page }: Tools) => {
  await add(page).click();
  await page.getByText('Want to buy more').waitFor();
};

const signInFirst = async (tools: Tools) => {
  const { page, openLink } = tools;
  await signIn(page);
  await button(page, 'Claim').waitFor();
  await openLink(packageLink(ONE_BRANCH));
};

const WALLET = { lang: 'en', link: 'korvelle://combined_coupons_modal/offline' };

type Case = {
  /** What is tapped, for the name of the journey. */
  name: string;
  setup: Parameters<typeof journey>[1];
  /** Leads to the target. */
  before?: (tools: Tools) => Promise<unknown>;
  target: (page: Page) => Locator;
  times: number;
  apart?: number;
  /** A text that the screen shows in the end. */
  shows: string;
  /** The writes that a single tap sends to the marketplace. */
  changes: string[];
};

const cases: Case[] = [
  {
    name: '“Add to Cart” with a choice of branches',
    setup: startAtPackage(THREE_BRANCHES),
    target: add,
    times: 4,
    apart: 250,
    shows: 'Please select a branch',
    changes: [],
  },
  {
    name: '“Customize your package”',
    setup: startAtPackage(WITH_ADDONS),
    target: (page) => button(page, 'Customize your package'),
    times: 4,
    apart: 250,
    shows: 'Additional services',
    changes: [],
  },
  {
    name: '“Add to Cart”, then the sheet that covers it',
    setup: startAtPackage(ONE_BRANCH),
    target: add,
    times: 7,
    apart: 300,
    shows: 'Want to buy more services from the same branch?',
    changes: ['createCart', 'updatePackageOptionsOrBranchCart'],
  },
  {
    name: 'the cart icon of a related package',
    setup: startAtPackage(ONE_BRANCH),
    before: addOne,
    target: (page) => button(page, /^Add to Cart: /),
    times: 2,
    shows: 'Want to buy more services from the same branch?',
    changes: ['updatePackageCart', 'updatePackageOptionsOrBranchCart'],
  },
  {
    name: 'a member’s “Go to your shopping cart”',
    setup: WALLET,
    before: async (tools) => {
      await signInFirst(tools);
      await addOne(tools);
    },
    target: (page) => button(page, 'Go to your shopping cart'),
    times: 3,
    apart: 250,
    shows: 'Total Price',
    changes: [],
  },
  {
    name: 'a coupon’s “Claim”',
    setup: WALLET,
    before: ({ page }) => signIn(page),
    target: (page) => button(page, 'Claim'),
    times: 3,
    shows: 'Would you like to make an appointment?',
    changes: ['changeCombinedCouponStatus'],
  },
  {
    name: 'a coupon’s “Apply”',
    setup: WALLET,
    before: async (tools) => {
      const { page } = tools;
      await signInFirst(tools);
      await addOne(tools);
      await button(page, 'Go to your shopping cart').click();
      await page.getByText('Collect and apply code').click();
    },
    target: (page) => page.getByRole('button', { name: 'Apply', exact: true }).first(),
    times: 3,
    shows: 'Cancel use',
    changes: ['changeCartsCouponStatus'],
  },
];

const changesOf = async (sandbox: Sandbox) =>
  (await sandbox.requests())
    .filter(({ method, path }) => method !== 'GET' && /carts|orders|coupons|offline/.test(path))
    .map(({ name }) => name);

for (const { name, setup, before, target, times, apart, shows, changes } of cases) {
  journey(`${times} taps have the same effect as one: ${name}`, setup, async (tools) => {
    const { page, sandbox } = tools;
    await before?.(tools);
    await target(page).waitFor();
    const earlier = await changesOf(sandbox);
    await tap(target(page), { times, apart });
    await page.getByText(shows).first().waitFor();
    await page.waitForTimeout(AFTERWARDS);
    assert.ok(await page.getByText(shows).first().isVisible());
    assert.deepEqual((await changesOf(sandbox)).slice(earlier.length), changes);
  });
}

const pointIn = async (target: Locator): Promise<[x: number, y: number]> => {
  const { x, y } = (await target.boundingBox()) ?? { x: 0, y: 0 };
  return [x + 15, y + 15];
};

journey('the second tap of a double tap presses nothing on the next page', startAtPackage(201002), async ({ page }) => {
  await page.getByRole('button', { name: 'Cart', exact: true }).click();
  await page.getByText('Nothing to see here').waitFor();
  await page.waitForTimeout(500);
  const back = await pointIn(page.getByRole('button', { name: 'Back' }));
  await page.touchscreen.tap(...back);
  await page.touchscreen.tap(...back);
  await page.getByRole('button', { name: 'Add to Cart' }).waitFor();
});

journey('the quantity button accepts a tap as soon as it is enabled', startAtPackage(ONE_BRANCH), async ({ page }) => {
  await buyAsGuest(page);
  const more = button(page, 'One more');
  // The first tap waits like a person who sees the page for the first time.
  await tap(more);
  await page.getByText('1,780.00 baht').first().waitFor();
  for (const total of ['2,670', '3,560']) {
    await more.click({ trial: true });
    await page.touchscreen.tap(...(await pointIn(more)));
    await page.getByText(`${total}.00 baht`).first().waitFor();
  }
});

journey('a tap on a closing sheet adds nothing to the cart', startAtPackage(200103), async ({ page, sandbox }) => {
  await button(page, 'Add to Cart').click();
  const later = button(page, /select a branch later/);
  await later.waitFor();
  await page.waitForTimeout(800);
  const buy = await pointIn(later);
  await page.touchscreen.tap(...(await pointIn(button(page, 'close modal'))));
  await page.touchscreen.tap(...buy);
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  const writes = (await sandbox.requests()).filter(({ method, path }) => method !== 'GET' && path.includes('/carts'));
  assert.deepEqual(writes, []);
});

journey('a deep link opens its page above an open sheet', startAtPackage(201002), async ({ page, openLink }) => {
  await page.getByRole('button', { name: 'Add to Cart' }).click();
  const goOn = page.getByRole('button', { name: 'Go to your shopping cart' });
  await goOn.waitFor();
  await openLink('korvelle://sign_in');
  await page.getByRole('button', { name: 'Send OTP' }).click();
  await page.getByText('Phone number is required').waitFor();
  await page.goBack();
  await goOn.click();
  await page.getByText('Total Price').waitFor();
});
