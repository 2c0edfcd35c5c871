import assert from 'node:assert/strict';
import { isDeepStrictEqual } from 'node:util';
import type { Page } from 'playwright-core';
import type { DeepRequired } from '../sandbox/http/WithNulls';
import type { ProductsQueryResponse } from '../src/api/catalogue/schemas';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

const searchWhitening = async (page: Page, sandbox: Sandbox) => {
  await page.goto(`${sandbox.url}/kit?section=filters&lang=en`);
  await page.getByRole('textbox').fill('whitening');
  const answers = [/search\/filters\?q=whitening/, /search\/products\?q=whitening/].map((asked) =>
    page.waitForResponse(asked),
  );
  await button(page, 'Search').click();
  await Promise.all(answers);
};

/** Waits until the open filter has faded out. */
const closed = (page: Page) => button(page, 'close modal').waitFor({ state: 'detached' });

/** The app's last request. The journey sends requests, too, but not from a browser. */
const lastQuery = async (sandbox: Sandbox, name: 'getSearchProductsQuery' | 'getSearchBrandsFiltersQuery') =>
  (await sandbox.requests(name)).filter(({ headers }) => headers['user-agent']?.startsWith('Mozilla')).at(-1)?.query;

/** Waits until the page shows exactly the packages that the marketplace finds, and returns their number. */
const waitForResults = async (page: Page, sandbox: Sandbox, filters: string) => {
  const found = await fetch(`${sandbox.url}/api/v3/search/products?q=whitening&${filters}`);
  const { data }: DeepRequired<ProductsQueryResponse> = await found.json();
  const names = data.map(({ attributes: { name, packages } }) => [
    name,
    ...packages.map((sold) => sold.attributes.name),
  ]);
  await eventually(`${filters || 'no filter'}: ${names.flat().length} lines`, async () => {
    const shown = await page.getByRole('listitem').allInnerTexts();
    return isDeepStrictEqual(
      shown.map((text) => text.split('\n')),
      names,
    );
  });
  return names.flat().length - data.length;
};

journey('a user filters search results by tag, and removes the filter again', {}, async ({ page, sandbox }) => {
  await searchWhitening(page, sandbox);
  const searches = (await sandbox.requests('getSearchProductsQuery')).length;

  await button(page, 'Category').click();
  await page.getByRole('checkbox').first().click();
  await button(page, 'Confirm (6)').waitFor();
  assert.deepEqual(await lastQuery(sandbox, 'getSearchBrandsFiltersQuery'), { q: 'whitening', category_tags: '105' });
  assert.equal((await sandbox.requests('getSearchProductsQuery')).length, searches);

  await button(page, 'Confirm (6)').click();
  await button(page, 'Category (1)').waitFor();
  assert.equal(await waitForResults(page, sandbox, 'category_tags=105'), 6);

  // A press outside discards what wasn't confirmed.
  await button(page, 'Category (1)').click();
  await page.getByRole('checkbox').nth(1).click();
  await button(page, 'Category (2)').waitFor();
  await page.getByRole('textbox').click();
  await button(page, 'Category (1)').waitFor();
  await closed(page);

  // If the marketplace can't refresh the filters, those on the screen must still work.
  await sandbox.answerNext('getSearchBrandsFiltersQuery', { status: 500, times: 9 });
  await button(page, 'Category (1)').click();
  await page.getByRole('checkbox').first().click();
  await button(page, /^Confirm$/).click();
  await closed(page);
  await waitForResults(page, sandbox, '');
  assert.deepEqual(await lastQuery(sandbox, 'getSearchProductsQuery'), { q: 'whitening' });
});

const FREE = 200207;

journey(
  'a user filters search results by price, faster than the filters load',
  { before: (sandbox) => sandbox.changePackage(FREE, { price: 0 }) },
  async ({ page, sandbox }) => {
    await searchWhitening(page, sandbox);
    await tap(button(page, 'Price'), { times: 2, apart: 250 });
    // The first mouse press after a touch is ignored, as browsers emulate one for each touch.
    await page.mouse.click(5, 5);
    const [low, high] = [page.getByRole('slider').first(), page.getByRole('slider').last()];
    await page.getByText('12,500 baht+').waitFor();
    const [start, end] = [await low.boundingBox(), await high.boundingBox()];
    assert.ok(start && end);

    const middle = (box: { x: number; y: number }) => [box.x + 12, box.y + 12] as const;
    const [left, y] = middle(start);
    const [right] = middle(end);
    await page.mouse.move(right, y);
    await page.mouse.down();
    await page.mouse.move(left + ((right - left) * 1200) / 12_500, y, { steps: 5 });
    await sandbox.answerNext('getSearchBrandsFiltersQuery', { delay: 2000 });
    await page.mouse.up();
    await page.getByText('Lower than 1,200 baht').waitFor();
    assert.equal(await button(page, 'Confirm').isDisabled(), true);

    await button(page, 'Confirm (1)').click();
    await closed(page);
    await waitForResults(page, sandbox, 'price_gte=0&price_lte=1200');
    const priced = { price_gte: '0', price_lte: '1200', initial_price_gte: '0', initial_price_lte: '12500' };
    assert.deepEqual(await lastQuery(sandbox, 'getSearchProductsQuery'), { q: 'whitening', ...priced });

    await button(page, 'Price').click();
    await button(page, 'Reset').click();
    await page.getByText('12,500 baht+').waitFor();
    await waitForResults(page, sandbox, '');
    assert.equal(await button(page, 'Price').getAttribute('aria-expanded'), 'true');

    // The filter is closed before the slider's new price is applied: the price is discarded.
    await high.press('PageDown');
    await page.getByText('Lower than 11,500 baht').waitFor();
    await button(page, 'Price').click();
    await page.waitForTimeout(600);
    await button(page, 'Price').click();
    await page.getByText('12,500 baht+').waitFor();

    // A link's price must be shown even before the price range is loaded.
    const linked = encodeURIComponent('price_gte=0&price_lte=1200');
    await page.goto(`${sandbox.url}/kit?section=filters&lang=en&query=${linked}`);
    await button(page, 'Price').click();
    await page.getByText('Lower than 1,200 baht').waitFor();
  },
);
