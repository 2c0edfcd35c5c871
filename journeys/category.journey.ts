import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { DeepRequired } from '../sandbox/http/WithNulls';
import type { ProductsQueryResponse } from '../src/api/catalogue/schemas';
import type { CategoryBrandsResponse } from '../src/api/categories/schemas';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';

const DENTAL = 11;
const WHITENING = { id: '105', name: 'ฟอกสีฟัน' };
const IMPLANTS = 109;

const chip = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first();
const brandsTitle = (page: Page) => page.getByRole('heading', { name: 'Selected Brands' });

/** Makes the marketplace select nine brands. The last one links to a treatment. */
const selectNine = async (sandbox: Sandbox) => {
  const found = await fetch(`${sandbox.url}/api/v3/shopping_pages/${DENTAL}/selected_brands`);
  const { data }: DeepRequired<CategoryBrandsResponse> = await found.json();
  const [first] = data;
  assert.ok(first);
  const tiles = Array.from({ length: 9 }, (_, index) => {
    const { id, type, attributes } = data[index] ?? first;
    const isLast = index === 8;
    const redirect = isLast ? { type: 'CategoryTag', id: IMPLANTS } : attributes.redirect;
    return {
      id: `${id}${index}`,
      type,
      attributes: { ...attributes, name: isLast ? 'All implants' : attributes.name, redirect },
    };
  });
  await sandbox.answerNext('getCategoryBrandsSelectedBrands', { body: { data: tiles } });
};

journey(
  'a user filters a category, and opens one of its treatments without the filters',
  { lang: 'en', link: `korvelle://category/details/${DENTAL}`, before: selectNine },
  async ({ page, sandbox }) => {
    const lastQuery = async (name: 'getCategoryBrands' | 'getCategoryBrandsFilters') =>
      (await sandbox.requests(name)).at(-1)?.query ?? {};
    const pressed = (name: string) => chip(page, name).getAttribute('aria-pressed');

    await brandsTitle(page).waitFor();
    assert.equal(await pressed('Recommended'), 'true');

    // The page scrolls meanwhile: the repeated taps must neither press what moves under the finger nor close anything.
    await tap(chip(page, 'All treatments'), { times: 3, apart: 250 });
    await tap(page.getByRole('button', { name: 'Collapse' }));
    await page.getByRole('button', { name: 'Collapse' }).waitFor({ state: 'detached' });
    await tap(chip(page, WHITENING.name), { times: 3, apart: 250 });
    await eventually(
      'the list is filtered by whitening',
      async () => (await lastQuery('getCategoryBrands')).category_tags === WHITENING.id,
    );
    await brandsTitle(page).waitFor({ state: 'detached' });
    assert.equal(await pressed(WHITENING.name), 'true');
    assert.equal(await pressed('Recommended'), 'false');
    const isBarAtTop = async () => {
      const bar = await page.getByRole('button', { name: 'Others' }).boundingBox();
      return Boolean(bar && bar.y < 64);
    };
    await eventually('the filter bar is at the top', isBarAtTop);

    await tap(chip(page, WHITENING.name));
    await brandsTitle(page).waitFor();

    // The cards change places. The page must not follow the one that was first.
    const brandNames = () => page.getByRole('link', { name: /, Rating/ }).allInnerTexts();
    const unsorted = await brandNames();
    await tap(page.getByRole('button', { name: 'Sort' }));
    await tap(page.getByRole('checkbox', { name: 'ราคา' }));
    await eventually('the brands are sorted', async () => String(await brandNames()) !== String(unsorted));
    assert.ok(await isBarAtTop());
    await tap(page.getByRole('button', { name: 'Sort' }));

    await tap(page.getByRole('button', { name: 'Others' }));
    await tap(page.getByRole('tab', { name: 'Rating' }));
    await tap(page.getByRole('checkbox').first());
    await tap(page.getByRole('button', { name: /^Confirm/ }));
    await page.getByRole('button', { name: 'Others (1)' }).waitFor();

    await tap(page.getByRole('link', { name: 'All implants' }));
    await page.getByRole('button', { name: 'Others', exact: true }).waitFor();
    assert.equal(await chip(page, 'Recommended').count(), 0);
    for (const name of ['getCategoryTagBrands', 'getCategoryTagBrandsFilters'] as const) {
      const asked = await sandbox.requests(name);
      assert.ok(asked.length > 0 && asked.every(({ query }) => !query.rate), name);
    }
  },
);

const brandsOf = async (sandbox: Sandbox): Promise<DeepRequired<ProductsQueryResponse>> =>
  (await fetch(`${sandbox.url}/api/v3/shopping_pages/${DENTAL}/brands`)).json();

/** Answers with incomplete records, and without filters. */
const sendIncompleteResponses = async (sandbox: Sandbox) => {
  const { data, meta } = await brandsOf(sandbox);
  const [first, ...others] = data;
  const sections = (meta?.tag_carousels?.data ?? []).map(({ id }) => ({ id, attributes: {} }));
  await sandbox.answerNext('getCategoryBrands', {
    body: { data: [{ id: first?.id }, ...others], meta: { ...meta, tag_carousels: { data: sections } } },
  });
  await sandbox.answerNext('getCategoryBrandsTags', { body: { data: [{ id: '1' }] } });
  await sandbox.answerNext('getCategoryBrandsSelectedBrands', { body: {} });
  await sandbox.answerNext('getCategoryBrandsFilters', { body: { filters: {} } });
};

journey(
  'a category hides an incomplete brand, and shows the others',
  { lang: 'en', link: `korvelle://category/details/${DENTAL}`, before: sendIncompleteResponses },
  async ({ page, sandbox }) => {
    await page.getByText('Coupon for new customers').waitFor();
    const [incomplete, complete] = (await brandsOf(sandbox)).data.map(({ attributes }) => attributes.name);
    assert.ok(incomplete && complete);
    await page.getByRole('link', { name: complete }).waitFor();
    assert.equal(await page.getByRole('link', { name: incomplete }).count(), 0);
  },
);

journey(
  'the surgery category shows a web page, and the packages below it',
  { lang: 'en', link: 'korvelle://category/details/14' },
  async ({ page }) => {
    await page.frameLocator('iframe').getByText('Know the price before you decide.').waitFor();
    const surgery = page.getByRole('link', { name: 'ผ่าตัดไส้เลื่อนผ่านกล้อง' });
    await surgery.click();
    await page.getByRole('heading', { name: 'ผ่าตัดไส้เลื่อนผ่านกล้อง' }).waitFor();
  },
);
