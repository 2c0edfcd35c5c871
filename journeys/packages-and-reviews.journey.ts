import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { DeepRequired } from '../sandbox/http/WithNulls';
import type { ProductsBrandResponse } from '../src/api/catalogue/schemas';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';
import { button } from './support/steps';

const CLINIC = 2004;

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });

const lastQuery = async (sandbox: Sandbox, name: Parameters<Sandbox['requests']>[0]) =>
  (await sandbox.requests(name)).at(-1)?.query;

journey(
  'searches and sorts all packages of a brand, and opens one',
  // The link's unused parameters are 0.
  { lang: 'en', link: `korvelle://packages_modal/${CLINIC}/0/0/0/0` },
  async ({ page, sandbox, openLink }) => {
    const packages = async (query: string) => {
      const answer = await fetch(`${sandbox.url}/api/v3/search/brand/${CLINIC}?${query}`);
      const { data }: DeepRequired<ProductsBrandResponse> = await answer.json();
      return data.map(({ attributes }) => attributes.name);
    };
    const first = (name: string | undefined) => page.getByRole('link', { name }).first();
    const [best = ''] = await packages('q=');
    const [laser = '', ...otherLasers] = await packages('q=laser');
    const [cheapest = ''] = await packages('q=&sort=price&direction=asc');
    assert.ok(laser && cheapest && !otherLasers.includes(best) && laser !== best);

    await first(best).waitFor();
    await page.getByPlaceholder('Enter product name').fill('laser');
    await button(page, 'Search').click();
    await first(best).waitFor({ state: 'detached' });
    await first(laser).waitFor();
    await page.getByPlaceholder('Enter product name').fill('');
    await button(page, 'Search').click();
    await first(best).waitFor();

    await button(page, 'Sort').click();
    await page.getByRole('checkbox').first().click();
    await eventually('the cheapest come first', async () => {
      const { sort, direction, q } = (await lastQuery(sandbox, 'getSearchBrandPackagesQuery')) ?? {};
      return sort === 'price' && direction === 'asc' && q === '';
    });
    await button(page, 'Sort').click();
    await first(cheapest).click();
    await button(page, 'Add to Cart').waitFor();
    await page.goBack();
    await button(page, /close/i).click();
    await page.getByRole('tab', { name: 'Home' }).waitFor();

    // If a page has opened the list, choosing a package closes it.
    const branches = await fetch(`${sandbox.url}/api/v3/brands/${CLINIC}/available_branches`);
    const [branch] = (await branches.json()).data;
    await openLink(`korvelle://branch/details/${branch.id}`);
    await heading(page, 'Packages').waitFor();
    // The home below has buttons of the same name.
    await page.getByRole('button', { name: 'View all' }).last().click();
    await heading(page, 'All products').waitFor();
    await first(best).click();
    await button(page, 'Add to Cart').waitFor();
    await page.goBack();
    await heading(page, branch.attributes.name).waitFor();
    assert.equal(await heading(page, 'All products').count(), 0);
  },
);

journey(
  'a review opens the list of all reviews, with itself at the top',
  { lang: 'en', link: `korvelle://brand/details/${CLINIC}` },
  async ({ page, sandbox }) => {
    const answer = await fetch(`${sandbox.url}/api/v3/brands/${CLINIC}`);
    const { reviews } = (await answer.json()).data.attributes;
    const [, second] = reviews.reviews;
    await heading(page, /^Reviews/).waitFor();
    await page
      .getByRole('link', { name: second.attributes.body })
      .first()
      .click({ position: { x: 20, y: 10 } });
    await page.getByText(`${reviews.reviews_count} Reviews`).waitFor();
    const { sort, selected_review_id } = (await lastQuery(sandbox, 'getBrandReviews')) ?? {};
    assert.deepEqual([sort, selected_review_id], ['usefulness', String(second.id)]);

    const pages = Math.ceil(reviews.reviews_count / 6);
    const pagesRead = async () => (await sandbox.requests('getBrandReviews')).length;
    await page.mouse.move(195, 600);
    const scrollOn = () => page.mouse.wheel(0, 3000);
    await eventually('all pages are read', async () => {
      await scrollOn();
      return (await pagesRead()) === pages;
    });
    for (let turn = 0; turn < 3; turn += 1) await scrollOn();

    assert.equal(await pagesRead(), pages);

    await sandbox.answerNext('getBrandReviews', { delay: 1500 });
    await button(page, 'Newest').click();
    await eventually('the newest are asked for', async () =>
      (await sandbox.requests('getBrandReviews')).some(({ query }) => query.sort === 'created_at'),
    );
    await page.getByText(second.attributes.body).filter({ visible: true }).first().waitFor();
    await button(page, /close/i).click();
    await heading(page, /^Reviews \(/).waitFor();
  },
);
