import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';
import { button } from './support/steps';

const link = 'korvelle://spiritual_wellness/home';

/** The forecasts requested so far, such as "daily EN" or "monthly EN Leo". */
const asked = async (sandbox: Sandbox) =>
  (await sandbox.requests('spiritualWellness/getForecasts')).map(({ query }) =>
    [query.type, query.language, query.sign].filter(Boolean).join(' '),
  );

const assertEnglish = async (page: Page) =>
  assert.doesNotMatch(await page.locator('body').innerText(), /[\u0E00-\u0E7F]/);

const openSign = (page: Page, name: string) => tap(button(page, new RegExp(`^${name}`)), { times: 3 });
const goBack = (page: Page) => tap(page.getByRole('button', { name: 'Back' }).last());

journey(
  'shows a monthly forecast, offers to share it, and shows it again offline',
  { lang: 'en', link },
  async ({ page, sandbox }) => {
    await page.getByText('Apr 13 - May 14').waitFor();
    await assertEnglish(page);
    await eventually('the day is read', async () => (await asked(sandbox)).length > 0);
    for (const view of ['Monthly', 'Daily', 'Monthly']) await tap(button(page, `${view} Forecasts`));
    const month = new Date().toLocaleDateString('en-US', { month: 'long', year: 'numeric', timeZone: 'Asia/Bangkok' });
    await page.getByText(month, { exact: true }).waitFor();
    assert.deepEqual(await asked(sandbox), ['daily EN', 'monthly EN']);

    await openSign(page, 'Leo');
    const monthly = page.getByText(/^Leo: .*generosity/);
    await monthly.waitFor();
    await assertEnglish(page);
    assert.doesNotMatch(await page.locator('body').innerText(), /<\/?p>/);
    await eventually('all signs follow', async () => (await asked(sandbox)).length === 6);
    assert.deepEqual((await asked(sandbox)).slice(2).sort(), [
      'daily EN',
      'daily EN Leo',
      'monthly EN',
      'monthly EN Leo',
    ]);

    await tap(button(page, 'Share'), { times: 3 });
    const sheet = page.getByRole('dialog', { name: 'Leo Monthly Forecast' });
    await sheet.getByText(/♌ LEO MONTHLY FORECAST/).waitFor();
    assert.equal(await sheet.count(), 1);
    await tap(sheet.getByRole('button', { name: 'Cancel' }));
    await tap(button(page, 'Share'));
    // The browser refuses access to its clipboard, which it allows only now.
    await tap(sheet.getByRole('button', { name: 'Copy' }));
    await eventually('the text is copied', async () => (await sandbox.events('share')).length > 0);
    await page.context().grantPermissions(['clipboard-read']);
    assert.match(await page.evaluate(() => navigator.clipboard.readText()), /♌ LEO MONTHLY FORECAST/);

    const words = await monthly.innerText();
    await goBack(page);
    await sandbox.answerNext('spiritualWellness/getForecasts', { isDropped: true, times: 50 });
    await page.reload();
    await openSign(page, 'Leo');
    await page.getByText(words).waitFor();
    assert.equal(await page.getByRole('alertdialog').count(), 0);
  },
);

journey(
  'loads a missing forecast when the user opens its tab again',
  { lang: 'en', link },
  async ({ page, sandbox }) => {
    await sandbox.changeTool('spiritualWellness', { missing: ['Virgo'] });
    await openSign(page, 'Virgo');
    await page.getByText('Daily forecasts coming soon...').waitFor();
    await sandbox.changeTool('spiritualWellness', { missing: [] });
    await sandbox.answerNext('spiritualWellness/getForecasts', { delay: 2000 });
    await tap(page.getByRole('tab', { name: 'Daily Forecast' }), { times: 3 });
    await page.getByText(/^Virgo: /).waitFor();
  },
);

journey(
  'loads the Indonesian forecasts, and reopens in the monthly view',
  { country: 'id', lang: 'id', link: 'tavoro-id://spiritual_wellness/home' },
  async ({ page, sandbox }) => {
    await tap(button(page, 'Ramalan Bulanan'));
    await openSign(page, 'Aries');
    await page.getByText(/^Aries: .*keberanian/).waitFor();
    const requests = await sandbox.requests('spiritualWellness/getForecastsIndo');
    assert.ok(requests.length > 0 && requests.every(({ query }) => query.language === 'ID'));
    assert.deepEqual(await asked(sandbox), []);

    await page.reload();
    await page.getByRole('button', { name: 'Ramalan Bulanan', pressed: true }).waitFor();
  },
);
