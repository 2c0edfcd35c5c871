import assert from 'node:assert/strict';
import { journey } from './support/journey';

const facts = {
  lang: 'en',
  context: { permissions: ['geolocation'], geolocation: { latitude: 13.7308, longitude: 100.5695 } },
};

journey('the map asks for what it shows, and only a hand asks again', facts, async ({ page, sandbox }) => {
  await page.goto(`${sandbox.url}/kit?section=map`);
  const pins = page.getByRole('button', { name: /baht/ });
  await pins.first().waitFor();
  const reads = () => sandbox.requests('getSearchBranchesQuery');
  const areas = async () => new Set((await reads()).map(({ query }) => query.viewport_coordinates)).size;
  assert.equal(await areas(), 1);

  // A pin flies the map there and lights up: no new question.
  await page.getByRole('button', { name: 'Near Me' }).click();
  await page.waitForTimeout(2000);
  assert.equal(await areas(), 1);

  await page.mouse.move(200, 300);
  await page.mouse.down();
  await page.mouse.move(80, 260, { steps: 8 });
  await page.mouse.up();
  await page.waitForTimeout(1800);
  assert.equal(await areas(), 2);
});
