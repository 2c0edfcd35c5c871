import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';

const countTracked = async (sandbox: Sandbox, name: string) =>
  (await sandbox.events('posthog')).filter((event) => event.name === name).length;

/** Checks that an event was sent exactly this many times. It may take a moment to arrive. */
const assertTracked = async (sandbox: Sandbox, name: string, times: number) => {
  await eventually(`${name} is tracked`, async () => (await countTracked(sandbox, name)) >= times);
  assert.equal(await countTracked(sandbox, name), times);
};

/** Moves slowly, as a quick flick opens the link however short it is. */
const swipeUp = async (page: Page, distance: number) => {
  await page.mouse.move(195, 600);
  await page.mouse.down();
  for (let way = 0; way < distance; way += 10) {
    await page.mouse.move(195, 600 - way - 10);
    await page.waitForTimeout(40);
  }
  await page.waitForTimeout(200);
  await page.mouse.up();
};

journey(
  'the splash screen appears once a day, and swiping up opens its link',
  {
    lang: 'en',
    before: (sandbox) =>
      sandbox.setHome({
        hasMainSplash: true,
        splashes: { main_screen: { target_type: 'Package', target_id: 200102 } },
      }),
  },
  async ({ page, sandbox }) => {
    const skip = page.getByText(/^Skip in \d+ sec$/);
    const greeting = page.getByRole('heading').first();

    await skip.waitFor();
    await skip.waitFor({ state: 'hidden' });
    await greeting.waitFor();
    assert.equal((await sandbox.requests('getHome')).length, 1);
    await page.reload();
    await greeting.waitFor();
    assert.equal(await skip.count(), 0);
    await assertTracked(sandbox, 'splash_screen_impression_home', 1);

    await page.evaluate(() => localStorage.removeItem('splash:dailyCounts'));
    await sandbox.setHome({
      splashes: { main_screen: { target_type: 'Package', target_id: 200102, skip_timer_seconds: 30 } },
    });
    await page.reload();
    await skip.waitFor();
    await page.waitForTimeout(800);
    await swipeUp(page, 60);
    await page.waitForTimeout(500);
    assert.equal(await skip.count(), 1);
    await swipeUp(page, 140);
    await page.getByRole('button', { name: 'Add to Cart' }).first().waitFor();
    await assertTracked(sandbox, 'splash_screen_cta_home', 1);
    await page.goBack();
    await greeting.waitFor();
    assert.equal(await skip.count(), 0);
  },
);

journey(
  'a health tool shows its splash screen once a day, but not when it is first opened',
  {
    lang: 'en',
    before: (sandbox) =>
      sandbox.setHome({
        splashPause: 0,
        splashes: { drink_water_reminder: { mini_app_name: 'Water Reminder', skip_timer_seconds: 20 } },
      }),
  },
  async ({ page, sandbox }) => {
    const card = page.getByRole('link', { name: 'Water Reminder' }).first();
    const skip = page.getByText(/^Skip in/);
    // The tool covers the home, whatever it shows.
    const opened = () => card.waitFor({ state: 'hidden' });
    const goBack = async () => {
      await page.goBack();
      await card.waitFor();
    };

    await tap(card, { times: 3 });
    await opened();
    await goBack();

    await tap(card);
    await page.getByText('Now launching').waitFor();
    assert.equal(await card.isVisible(), true);
    await tap(skip);
    await opened();
    await goBack();

    // The tab's sheet opens tools in the same way as the home.
    await tap(page.getByRole('tab', { name: 'AI Tools' }));
    await tap(page.getByRole('dialog').getByRole('link', { name: 'Water Reminder' }));
    await opened();
    assert.equal(await skip.count(), 0);
    await assertTracked(sandbox, 'home_screen_icon_click_mini_app_drink_water_reminder', 3);
    await assertTracked(sandbox, 'splash_screen_impression_drink_water_reminder', 1);
  },
);

const HOUR = 3_600_000;

journey(
  'flash deals disappear when they end, and return with the next campaign',
  { lang: 'en', before: (sandbox) => sandbox.endCampaign(1, new Date(Date.now() + HOUR)) },
  async ({ page, sandbox }) => {
    await page.clock.install();
    await page.reload();
    const deals = page.getByRole('heading', { name: 'Flash Deals' });
    await deals.waitFor();
    await page
      .getByRole('timer')
      .getByText(/^00:5\d:\d\d$/)
      .waitFor();
    await tap(page.getByRole('button', { name: 'View all' }).first());
    await page.getByRole('tab', { name: 'Discover', selected: true }).waitFor();
    await tap(page.getByRole('tab', { name: 'Home' }));
    await deals.waitFor();
    await page.clock.fastForward(HOUR);
    await deals.waitFor({ state: 'detached' });
    await sandbox.endCampaign(1, new Date(Date.now() + 3 * HOUR));
    await tap(page.getByRole('tab', { name: 'Discover' }));
    await tap(page.getByRole('tab', { name: 'Home' }));
    await deals.waitFor();
  },
);

journey(
  'a tag shows and hides its packages, and “Pay at clinic” leads to a branch',
  { lang: 'en' },
  async ({ page, sandbox }) => {
    const tag = page.getByRole('button', { name: 'วัคซีนไข้หวัดใหญ่' });
    await tap(tag);
    const viewAll = page.getByRole('button', { name: 'View all' }).first();
    await viewAll.waitFor();
    assert.equal(await tag.getAttribute('aria-expanded'), 'true');
    await tap(tag);
    assert.equal(await tag.getAttribute('aria-expanded'), 'false');

    await tap(page.getByRole('button', { name: 'Pay at clinic' }));
    await tap(page.getByRole('link', { name: /Offline .+OFF/ }).first());
    await page.getByText('Business hours').waitFor();
    await assertTracked(sandbox, 'home_screen_banner_tag_icon_click', 3);
  },
);
