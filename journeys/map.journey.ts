import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import { packageLink } from './support/packagePage';
import type { Sandbox } from './support/sandbox';

const SIAM = { latitude: 13.7449, longitude: 100.5332 };

const pinsOf = (page: Page) => page.getByRole('button', { name: /baht$/ });
const litPin = (page: Page) => page.getByRole('button', { name: /baht$/, disabled: true });
const nearMe = (page: Page) => page.getByRole('button', { name: 'Near Me' });
const sheetTitle = (page: Page) => page.getByRole('heading', { name: 'Enable location authorization' });

/** The name of the brand whose card is in front. */
const cardInFront = (page: Page) =>
  page.evaluate(() => {
    const card = document.elementFromPoint(150, 590)?.closest('[role=link]');
    return card?.getAttribute('aria-label')?.split(', ')[0];
  });

/** Swipes by the card's header: lower down, the finger would scroll the card's packages. */
const swipeCard = async (page: Page) => {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: string, x?: number) =>
    finger.send('Input.dispatchTouchEvent', {
      type: type as 'touchMove',
      touchPoints: x === undefined ? [] : [{ x, y: 590 }],
    });
  await touch('touchStart', 320);
  for (let x = 300; x >= 60; x -= 20) await touch('touchMove', x);
  await touch('touchEnd');
};

const pan = async (page: Page, x: number) => {
  await page.mouse.move(330, 200);
  await page.mouse.down();
  await page.mouse.move(330 + x, 200, { steps: 8 });
  await page.mouse.up();
};

const searches = async (sandbox: Sandbox) =>
  (await sandbox.requests('getSearchProductsQuery')).map(({ query }) => query);

/** Moves the map from the old town, where it starts, to the clinics. */
const openCentre = async (page: Page, sandbox: Sandbox) => {
  await page.goto(`${sandbox.url}/kit?section=map`);
  await pinsOf(page).first().waitFor();
  await pan(page, -280);
  await pinsOf(page).nth(5).waitFor();
  await nearMe(page).waitFor();
};

journey(
  'pins and cards select each other without starting a new search',
  { lang: 'en', permissions: null },
  async ({ page, sandbox }) => {
    await openCentre(page, sandbox);
    const [first, second, ...others] = await searches(sandbox);
    const corners = first?.viewport_coordinates?.split(', ').map((corner) => Number(corner).toFixed(4));
    assert.deepEqual(corners, ['13.7223', '100.4861', '13.7903', '100.5175']);
    assert.notEqual(second?.viewport_coordinates, first?.viewport_coordinates);
    assert.deepEqual(others, []);

    const start = await cardInFront(page);
    await swipeCard(page);
    await litPin(page).waitFor();
    const swiped = await cardInFront(page);
    assert.ok(swiped && swiped !== start);
    assert.ok((await litPin(page).getAttribute('aria-label'))?.startsWith(swiped));

    // The map zooms in on the selected pin, which may move the others off the screen.
    await page.waitForTimeout(1500);
    const next = pinsOf(page).and(page.locator('[aria-disabled=false]')).first();
    const name = await next.getAttribute('aria-label');
    await next.dispatchEvent('click');
    await eventually('the pin’s card is in front', async () =>
      Boolean(name?.startsWith((await cardInFront(page)) ?? 'none')),
    );
    assert.equal(await litPin(page).getAttribute('aria-label'), name);

    await nearMe(page).click();
    await sheetTitle(page).waitFor();
    assert.equal((await searches(sandbox)).length, 2);
  },
);

const FILLINGS = 'อุดฟัน';

journey('a filter updates the pins and keeps the card in front', { lang: 'en' }, async ({ page, sandbox }) => {
  await openCentre(page, sandbox);
  const brand = await cardInFront(page);
  assert.ok(brand);
  await page
    .getByRole('button', { name: `${brand} 750 - 35,900 baht` })
    .first()
    .waitFor();

  await page.getByRole('button', { name: 'Category' }).click();
  await page.getByRole('checkbox', { name: FILLINGS }).click();
  await page.getByRole('button', { name: /^Confirm \(\d+\)$/ }).click();
  await page
    .getByRole('button', { name: `${brand} 900 baht` })
    .first()
    .waitFor();
  await eventually('the brand is still in front', async () => (await cardInFront(page)) === brand);

  await swipeCard(page);
  await litPin(page).waitFor();
  assert.ok((await litPin(page).getAttribute('aria-label'))?.startsWith((await cardInFront(page)) ?? 'none'));
});

journey(
  'works without the user’s location, and uses it once it is allowed',
  { lang: 'en', link: packageLink(200101), permissions: null },
  async ({ page, sandbox, openLink }) => {
    // The app asks for the location only after its question about notifications is closed.
    await page.getByRole('heading', { name: 'Don’t miss out on exclusive specials!' }).waitFor();
    await page.waitForTimeout(500);
    assert.equal(await sheetTitle(page).count(), 0);
    await page.keyboard.press('Escape');
    await sheetTitle(page).waitFor();
    await page.context().grantPermissions([]);
    await page.getByRole('dialog').getByRole('button', { name: 'Enable Now' }).click();
    await sheetTitle(page).waitFor({ state: 'detached' });

    await openLink(packageLink(200105));
    await page.waitForTimeout(5500);
    assert.equal(await sheetTitle(page).count(), 0);
    const positions = (await sandbox.requests('getProduct')).map(({ query }) => query.user_location);
    assert.deepEqual(positions, [undefined, undefined]);

    await page.goto(`${sandbox.url}/kit?section=map`);
    await pinsOf(page).first().waitFor();
    assert.equal(await page.getByText(/\d km$/).count(), 0);

    await page.context().grantPermissions(['geolocation']);
    await page.context().setGeolocation(SIAM);
    await nearMe(page).click();
    await page
      .getByText(/\d km$/)
      .first()
      .waitFor();
    assert.equal((await searches(sandbox)).at(-1)?.user_location, '13.7449,100.5332');
  },
);
