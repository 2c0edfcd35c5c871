import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { DeepRequired } from '../sandbox/http/WithNulls';
import type { BrandResponse } from '../src/api/brands/schemas';
import type { FiltersResponse } from '../src/api/catalogue/filters';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';
import { button, signIn } from './support/steps';

const CLINIC = 2004;

const openAt = (link: string) => ({ lang: 'en', link: `korvelle://${link}` });

const fetchJson = async <Answer>(sandbox: Sandbox, path: string): Promise<Answer> =>
  (await fetch(`${sandbox.url}/api/v3/${path}`)).json();

const scroll = async (page: Page, by: number) => {
  // The launch screen may still cover a page that has loaded quickly.
  await page.locator('#launch').waitFor({ state: 'detached' });
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, by);
};

journey(
  "a guest filters a brand's packages, and signs in to pay with a discount",
  openAt(`brand/details/${CLINIC}`),
  async ({ page, sandbox }) => {
    const { data: brand } = await fetchJson<DeepRequired<BrandResponse>>(sandbox, `brands/${CLINIC}`);
    const { filters } = await fetchJson<DeepRequired<FiltersResponse>>(sandbox, `brands/${CLINIC}/packages_filters`);
    const [tag] = filters.filter_by.category_tags?.filter_items ?? [];
    assert.ok(tag);
    const fitting = await fetchJson<DeepRequired<BrandResponse>>(sandbox, `brands/${CLINIC}?category_tags=${tag.id}`);
    const names = ({ attributes }: DeepRequired<BrandResponse>['data']) =>
      attributes.packages.map((sold) => sold.attributes.name);
    const shows = (expected: string[]) =>
      eventually(`the page shows ${expected.length} packages`, async () => {
        // The reviews below the packages mention their names, too.
        const [, section = ''] = /\nPackages\n(.*)\nReviews \(/s.exec(await page.locator('body').innerText()) ?? [];
        const lines = section.split('\n');
        return names(brand).every((name) => lines.includes(name) === expected.includes(name));
      });

    const { name } = brand.attributes;
    const title = page.getByText(name, { exact: true });
    await page.getByRole('heading', { name: 'Packages' }).waitFor();
    const titlesBefore = await title.count();
    assert.equal(await button(page, 'Category').count(), 0);
    await scroll(page, 300);
    await button(page, 'Category').waitFor();
    assert.equal(await title.count(), titlesBefore + 1);

    await button(page, 'Category').click();
    await page.getByRole('checkbox', { name: tag.name }).click();
    await button(page, `Confirm (${names(fitting.data).length})`).click();
    await shows(names(fitting.data));
    const asked = (await sandbox.requests('getBrand')).at(-1);
    assert.equal(asked?.query.category_tags, String(tag.id));

    await button(page, 'Reset').waitFor({ state: 'detached' });
    await button(page, 'Category (1)').click();
    await tap(button(page, 'Reset'));
    await shows(names(brand));
    await button(page, 'Category').click();
    await button(page, 'close modal').waitFor({ state: 'detached' });

    await scroll(page, -3000);
    await button(page, 'Category').waitFor({ state: 'detached' });
    await tap(button(page, 'Pay with discount'), { times: 3, apart: 250 });
    await signIn(page);
    await button(page, 'Pay with discount').waitFor();
    await page.getByRole('link', { name: 'All coupons' }).first().click();
    await eventually("the wallet requests the brand's coupons", async () =>
      (await sandbox.requests('getCombinedCoupons')).some(({ query }) => query.brand_id === `${CLINIC}`),
    );
  },
);
