import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import { journey } from './support/journey';
import { startAtPackage } from './support/packagePage';
import type { Sandbox } from './support/sandbox';

/** A button of the share sheet. */
const button = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true });

const takeScreenshot = (sandbox: Sandbox) => sandbox.sendPageEvent('screenshot', {});

/** The analytics events about screenshots, in order, such as "modal_open product". */
const screenshotEvents = async (sandbox: Sandbox) =>
  (await sandbox.events('posthog')).flatMap(({ name, payload }) => {
    const [, event] = /^user_screenshot_(.*)/.exec(name) ?? [];
    return event ? [`${event} ${(payload as Record<string, unknown>).screen_name}`] : [];
  });

/** The average difference between the upper parts of two pictures: 0 if they are equal, up to 255. */
const distance = (page: Page, pictures: Buffer[]) =>
  page.evaluate(
    async (sources) => {
      const [width, height] = [78, 160];
      const [one = [], other = []] = await Promise.all(
        sources.map(async (source) => {
          const picture = await createImageBitmap(await (await fetch(source)).blob());
          const context = new OffscreenCanvas(width, height).getContext('2d');
          context?.drawImage(picture, 0, 0, width, (width * picture.height) / picture.width);
          return [...(context?.getImageData(0, 0, width, height).data ?? [])];
        }),
      );
      return one.reduce((sum, value, index) => sum + Math.abs(value - (other[index] ?? 0)), 0) / one.length;
    },
    pictures.map((picture) => `data:image/png;base64,${picture.toString('base64')}`),
  );

const setup = startAtPackage(200101);
const TITLE = 'Scaling 1/2: upper teeth';

journey(
  'after a screenshot, saves and shares a card of the package, and copies its link',
  {
    ...setup,
    permissions: ['geolocation', 'clipboard-read', 'clipboard-write'],
    before: (sandbox) => sandbox.changePackage(200101, { name: { en: TITLE, th: TITLE, id: TITLE } }),
  },
  async ({ page, sandbox }) => {
    await page.getByText(TITLE).first().waitFor();
    await page.locator('#launch').waitFor({ state: 'detached' });
    // Pictures that are off the screen load later.
    await page.waitForFunction(() =>
      [...document.images].every((image) => {
        const { left, right, top } = image.getBoundingClientRect();
        return image.complete || right <= 0 || left >= innerWidth || top >= innerHeight;
      }),
    );
    const seen = await page.screenshot();
    await takeScreenshot(sandbox);
    await button(page, 'Download').waitFor();
    await page.getByText('Get 200 THB off first order Download tavoro app now!').first().waitFor();
    await takeScreenshot(sandbox);

    const saved = page.waitForEvent('download');
    await button(page, 'Download').click();
    const card = await readFile(await (await saved).path());
    await page.getByText('Image has saved in your photo album').waitFor();
    assert.ok((await distance(page, [seen, card])) < 8, 'the card shows the screen');

    await takeScreenshot(sandbox);
    await button(page, 'Copy link').click();
    await page.getByText('Successfully copied the link').waitFor();
    assert.match(await page.evaluate(() => navigator.clipboard.readText()), /^http.+200101/);

    await takeScreenshot(sandbox);
    await button(page, 'Share').click();
    const sheet = page.getByRole('dialog', { name: TITLE });
    const shared = page.waitForEvent('download');
    await sheet.getByRole('button', { name: 'Save' }).click();
    assert.equal((await shared).suggestedFilename(), 'Scaling 1_2_ upper teeth.png');

    assert.deepEqual(await screenshotEvents(sandbox), [
      ...['taken product', 'modal_open product', 'taken product', 'modal_save_image product', 'modal_close product'],
      ...['taken product', 'modal_open product', 'modal_copy_link product', 'modal_close product'],
      ...['taken product', 'modal_open product', 'modal_more product', 'modal_close product'],
    ]);
  },
);

journey('shows an error instead of a success if the card can’t be drawn', { lang: 'en' }, async ({ page, sandbox }) => {
  // The app notices screenshots only once its home is open.
  await page.getByRole('searchbox').first().waitFor();
  await page.evaluate(() => {
    HTMLCanvasElement.prototype.toBlob = (done) => done(null);
  });
  await takeScreenshot(sandbox);
  await button(page, 'Download').click();
  await page.getByText('Media gallery permission was blocked').waitFor();
  assert.equal(await button(page, 'Copy link').count(), 0);
  await button(page, 'Close').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});
