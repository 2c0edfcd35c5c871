import assert from 'node:assert/strict';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { button } from './support/steps';

/** “Week of smiles”: the shop's own texts are always Thai. */
const SMILES = 'สัปดาห์แห่งรอยยิ้ม';

journey('a user opens a campaign from the “Discover” tab', { lang: 'en' }, async ({ page, sandbox, openLink }) => {
  const tab = (name: string) => page.getByRole('tab', { name });
  await tab('Discover').click();
  await button(page, 'View all').waitFor();
  const tabsColor = () =>
    page
      .getByRole('tablist')
      .last()
      .evaluate((bar) => {
        for (let place = bar.parentElement; place; place = place.parentElement) {
          const { backgroundColor } = getComputedStyle(place);
          if (!/rgba\(.*, 0\)|transparent/.test(backgroundColor)) return backgroundColor;
        }
      });
  await eventually('the colour reaches behind the tabs', async () => (await tabsColor()) === 'rgb(255, 233, 220)');

  await tap(button(page, 'View all'), { times: 3, apart: 250 });
  await page.getByRole('heading', { name: SMILES }).waitFor();
  await page.getByText('690', { exact: true }).first().waitFor();
  await button(page, 'View more information').click();
  await page.frameLocator('iframe').getByRole('heading').waitFor();
  await button(page, 'Close').click();

  await button(page, 'View all').click();
  await eventually('one page of the section was asked for', async () => {
    const asked = await sandbox.requests('getSectionPackages');
    return asked.length === 1 && asked[0]?.query.page === '1';
  });

  await openLink(`korvelle://highlight/details/304/${encodeURIComponent('https://x.example/?utm_source=line&b=1')}`);
  const site = page.frameLocator('iframe');
  await site.getByRole('heading').waitFor();
  const address = await site.locator('html').evaluate(() => location.search + location.hash);
  assert.equal(address, '?b=1&edition=2&from=campaign&in_app=true&utm_source=line#top');
});

journey(
  '“Browse” recovers from a failed request, and leads to clinics and campaigns',
  { lang: 'en', before: (sandbox) => sandbox.answerNext('getCategories', { status: 500, times: 2 }) },
  async ({ page }) => {
    await page.getByRole('tab', { name: 'Browse' }).click();
    await button(page, 'Retry').click();
    await page.getByRole('tab', { name: 'All Hospitals & Clinics' }).click();
    await button(page, 'แพ็กเกจทำฟัน').click();
    await page.getByRole('link', { name: 'สิริภา เดนทัล สตูดิโอ' }).waitFor();

    await page.getByRole('tab', { name: 'แพ็กเกจทำฟัน' }).click();
    await button(page, 'ดูแลฟัน').click();
    await button(page, 'ขูดหินปูน').waitFor();
    await button(page, 'ยิ้มใหม่').click();
    await button(page, 'ขูดหินปูน').waitFor({ state: 'detached' });
    await button(page, 'ฟอกสีฟัน').click();
    await page.getByRole('heading', { name: SMILES }).waitFor();
  },
);
