import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';
import { button } from './support/steps';

const SEARCH = { lang: 'en', link: 'korvelle://search/input' };

/** As many searches as the phone remembers. */
const EARLIER = Array.from({ length: 10 }, (_, index) => `tooth ${index}`);

const field = (page: Page) => page.getByRole('textbox');
const searched = (page: Page, text: string) => page.getByRole('searchbox', { name: text, exact: true });
const recent = (page: Page) => page.getByRole('heading', { name: 'Recent searches' });
const word = (page: Page, text: string) => page.getByRole('button', { name: text, exact: true });
const submit = (page: Page) => tap(button(page, 'Search'), { times: 3, apart: 250 });
const back = (page: Page) => tap(button(page, 'Back'));

const queriesOf = async (sandbox: Sandbox, name: Parameters<Sandbox['requests']>[0]) =>
  (await sandbox.requests(name)).map(({ query }) => query);

const reopen = async (page: Page) => {
  await page.reload();
  await page.getByRole('heading', { name: 'Popular searches' }).waitFor();
};

journey(
  'searches for a text with a percent sign, and remembers it',
  {
    ...SEARCH,
    stored: { recent_search: JSON.stringify(EARLIER) },
    before: (sandbox) => sandbox.changePackage(200207, { name: { en: 'Braces', th: 'จัดฟัน ลด 50%', id: 'Behel' } }),
  },
  async ({ page, sandbox }) => {
    await field(page).pressSequentially('ลด 50%', { delay: 80 });
    await word(page, 'จัดฟัน ลด 50%').waitFor();
    assert.deepEqual((await queriesOf(sandbox, 'getSearchSuggestionsQuery')).at(-1), { query: 'ลด 50%' });

    await submit(page);
    await searched(page, 'ลด 50%').waitFor();
    await page.getByText('จัดฟัน ลด 50%').filter({ visible: true }).first().waitFor();
    const [{ q } = {}] = await queriesOf(sandbox, 'getSearchProductsQuery');
    assert.equal(q, 'ลด 50%');

    await back(page);
    await word(page, 'ลด 50%').waitFor();
    assert.equal(await field(page).inputValue(), '');
    await reopen(page);
    await word(page, 'ลด 50%').waitFor();
    const words = page.getByRole('button', { name: /^(tooth \d|ลด 50%)$/ });
    assert.deepEqual(await words.allTextContents(), ['ลด 50%', ...EARLIER.slice(0, 9)]);

    await tap(button(page, 'Clear'));
    await recent(page).waitFor({ state: 'detached' });
    await reopen(page);
    assert.equal(await recent(page).count(), 0);
  },
);

journey('keeps typed text, and shows suggestions only for the latest text', SEARCH, async ({ page, sandbox }) => {
  await sandbox.answerNext('getSearchSuggestionsQuery', { delay: 2500 });
  await field(page).pressSequentially('tooth', { delay: 60 });
  await eventually(
    'the first text is asked for',
    async () => (await sandbox.requests('getSearchSuggestionsQuery')).length > 0,
  );
  // Letters typed while the page updates for the first text must not be lost.
  await field(page).fill('');
  await field(page).pressSequentially('scaling', { delay: 60 });
  const found = page.getByRole('button', { name: /scaling/i });
  await found.first().waitFor();
  assert.equal(await field(page).inputValue(), 'scaling');
  await page.waitForTimeout(2500);
  assert.equal(await page.getByRole('button', { name: /tooth/i }).count(), 0);

  await tap(found.first());
  await page.getByRole('tab', { name: 'Branches' }).waitFor();
  await page.getByRole('searchbox').click();
  assert.match(await field(page).inputValue(), /scaling/i);
});

const pan = async (page: Page, x: number) => {
  await page.mouse.move(200, 300);
  await page.mouse.down();
  await page.mouse.move(200 + x, 300, { steps: 8 });
  await page.mouse.up();
};

journey(
  'searches again when the user pans the map, in the sort order of the list',
  { lang: 'en', link: 'korvelle://search/result/tooth' },
  async ({ page, sandbox }) => {
    await tap(button(page, 'Sort'));
    await tap(page.getByRole('checkbox', { name: /ราคา/ }), { times: 3, apart: 250 });
    await eventually('the list is sorted', async () =>
      (await queriesOf(sandbox, 'getSearchProductsQuery')).some(({ sort }) => sort === 'price'),
    );
    await tap(button(page, 'Sort'));
    await page.getByRole('checkbox', { name: /ราคา/ }).waitFor({ state: 'detached' });
    await tap(button(page, 'Map'));
    await page.getByRole('button', { name: /baht$/ }).first().waitFor();
    const onMap = (await queriesOf(sandbox, 'getSearchProductsQuery')).filter(
      ({ viewport_coordinates }) => viewport_coordinates,
    );
    assert.deepEqual(
      onMap.map(({ q, sort }) => [q, sort]),
      [['tooth', 'price']],
    );
    const partsSeen = async () =>
      new Set((await queriesOf(sandbox, 'getSearchProductsQuery')).map((query) => query.viewport_coordinates ?? ''))
        .size - 1;

    await pan(page, -180);
    await eventually('the new part is asked for', async () => (await partsSeen()) === 2);
    // The app moves the map itself here: that must not start a search.
    await tap(button(page, 'Near Me'));
    await page.waitForTimeout(2000);
    assert.equal(await partsSeen(), 2);

    await tap(button(page, 'List'));
    await page.getByRole('tab', { name: 'Products', selected: true }).waitFor();
    await eventually('the page is reported again for another view', async () => {
      const events = (await sandbox.events('posthog')).map((event) => JSON.stringify(event));
      return events.filter((event) => event.includes('"text":"tooth","$screen_name":"search_result"')).length > 1;
    });
  },
);
