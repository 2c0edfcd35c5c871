import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './support/journey';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

journey('a first launch in Thailand asks for the version once and opens in Thai', {}, async ({ page, sandbox }) => {
  for (const name of ['หน้าแรก', 'หมวดหมู่', 'ค้นพบ', 'แชท', 'โปรไฟล์', 'เครื่องมือ AI']) await tab(page, name).waitFor();
  const [request, ...more] = await sandbox.requests('GET /api/v3/version');
  assert.equal(more.length, 0);
  assert.equal(request?.headers['content-type'], 'application/json');
  assert.match(request?.headers['app-version'] ?? '', /^\d+\.\d+\.0$/);
  assert.equal(request?.headers.authorization, undefined);
});

journey('opens in the language that the user has chosen', { lang: 'en' }, async ({ page }) => {
  for (const name of ['Home', 'Browse', 'Discover', 'Chat', 'Profile', 'AI Tools']) await tab(page, name).waitFor();
});

journey('a damaged stored language falls back to the build’s own', { lang: '\u0000??' }, async ({ page }) => {
  await tab(page, 'หน้าแรก').waitFor();
});

journey(
  'shows maintenance rather than a required update',
  { lang: 'en', before: (sandbox) => sandbox.setVersion({ maintenance: true, minimum_version: '99.0.0' }) },
  async ({ page }) => {
    await page.getByText('Ongoing maintenance').waitFor();
    assert.equal(await page.getByRole('button').count(), 0);
  },
);

journey(
  'an app that is too old leads to the store',
  { lang: 'en', before: (sandbox) => sandbox.setVersion({ minimum_version: '99.0.0' }) },
  async ({ page }) => {
    const store = page.waitForEvent('popup');
    await page.getByRole('button', { name: 'Update now' }).click();
    await store;
  },
);

journey(
  'a newer version is suggested, and the store opens at once',
  { lang: 'en', before: (sandbox) => sandbox.setStore({ needsUpdate: true }) },
  async ({ page }) => {
    const store = page.waitForEvent('popup');
    await page.getByRole('button', { name: 'Download now' }).click();
    await store;
  },
);

journey(
  'shows the maintenance screen while the server is down',
  { before: (sandbox) => sandbox.answerNext('GET /api/v3/version', { isDropped: true, times: 9 }) },
  async ({ page, sandbox }) => {
    await page.getByText('กำลังปรับปรุงระบบ').waitFor();
    // The app checks the server again when the user returns to it.
    await sandbox.reset();
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await tab(page, 'หน้าแรก').waitFor({ timeout: 10_000 });
  },
);

journey(
  'shows an error for an unknown link, and goes back to the home',
  { lang: 'en', link: 'korvelle://nowhere/1' },
  async ({ page }) => {
    await page.getByText('Oops!').waitFor();
    await page.goBack();
    await tab(page, 'Home').waitFor();
  },
);

journey('the Indonesian app opens without a version check', { country: 'id' }, async ({ page, sandbox }) => {
  await page.getByRole('heading', { name: 'Penjaga Kesehatan AI' }).waitFor();
  assert.equal(await page.getByRole('tab').count(), 0);
  assert.equal((await sandbox.requests('GET /api/v3/version')).length, 0);
});
