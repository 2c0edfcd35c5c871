import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { fakeCamera } from './support/camera';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { DEVICE_ID, withEntries } from './support/periodEntries';
import { chooseFace } from './support/photo';
import type { Sandbox } from './support/sandbox';
import { button } from './support/steps';

const setup = { ...withEntries(), permissions: ['camera', 'notifications'] };

const openAnalyzer = async (page: Page) => {
  await tap(button(page, 'How can I help you today?'));
  await tap(button(page, /^Analyze Discharge/));
};

const eventNames = async (sandbox: Sandbox) => (await sandbox.events('posthog')).map(({ name }) => name);

const measure = async (address: string) => {
  const { width, height } = await createImageBitmap(await (await fetch(address)).blob());
  return [width, height];
};

/** The size of the window's first photo, once it has loaded. */
const measurePhoto = async (page: Page) => {
  const photo = page.getByRole('dialog').locator('img').first();
  return photo.evaluate(async (element) => {
    const image = element as HTMLImageElement;
    await image.decode();
    return [image.naturalWidth, image.naturalHeight];
  });
};

journey('shows a report only after the service has created it', setup, async ({ page, sandbox }) => {
  await openAnalyzer(page);
  await chooseFace(page, 'ivory', () => tap(button(page, 'Choose From Gallery')));
  const submit = button(page, 'Submit for Analysis (Free)');
  await submit.waitFor();
  assert.deepEqual(await measurePhoto(page), [600, 800]);

  const refused = { success: false, analysis: { riskLevel: 'low' } };
  await sandbox.answerNext('periodTracker/analyzeDischarge', { body: refused, delay: 800 });
  await tap(submit);
  await page.getByText('Failed to analyze the image. Please try again.').waitFor();
  await tap(button(page, 'OK'));
  assert.equal(await page.getByText('Overall Risk Level').count(), 0);

  // The report is shown even if the list of entries can't be loaded.
  await sandbox.answerNext('periodTracker/getEntries', { status: 500, delay: 800 });
  await tap(submit, { times: 3, apart: 250 });
  await page.getByText('Analyzing...').waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('Vaginal Discharge Report').waitFor();
  const [entry, ...others] = (await sandbox.tool('periodTracker')).entries;
  assert.deepEqual(others, []);
  await page.getByText(entry?.metadata?.riskLevel?.toUpperCase() ?? 'none', { exact: true }).waitFor();
  await page.getByText('Analyzing...').waitFor({ state: 'detached' });
  assert.equal(await page.getByText('Oops!').count(), 0);

  const ready = (await eventNames(sandbox)).filter((name) => name.endsWith('report_ready'));
  assert.equal(ready.length, 1);
  const sent = (await sandbox.requests('periodTracker/uploadDischargeImage')).at(-1)?.body;
  const { image, userId } = sent as { image: { name: string; type: string }; userId: string };
  assert.equal(userId, DEVICE_ID);
  assert.match(image.name, /^discharge_phone-of-mali_\d{13}\.jpg$/);
  assert.equal(image.type, 'image/jpeg');
  assert.deepEqual(await page.evaluate(measure, entry?.metadata?.imageUrl ?? ''), [1200, 1600]);
});

journey('analyzes a camera photo, shows an unknown risk, and opens Ruvo', setup, async ({ page, sandbox }) => {
  await page.addInitScript(fakeCamera, { ground: 'ivory', square: 'white' });
  await page.reload();
  await openAnalyzer(page);
  await tap(button(page, 'Click to Upload Photo'), { times: 3, apart: 250 });
  await tap(page.getByRole('button', { name: 'Back' }).last());
  const shutter = page.getByRole('button', { name: 'Take photo', exact: true });
  await tap(button(page, 'Take Photo'));
  await tap(shutter);
  await tap(button(page, 'Cancel'), { times: 3, apart: 250 });
  await tap(button(page, 'Take Photo'));
  await tap(shutter);

  const analysis = { summary: 'Hard to see', keyInsights: [], analysis: 'The photo is too bright.' };
  await sandbox.answerNext('periodTracker/analyzeDischarge', { body: { success: true, analysis }, delay: 1000 });
  await tap(button(page, 'Submit for Analysis (Free)'));
  await page.getByText('UNKNOWN', { exact: true }).waitFor();
  assert.equal(await page.getByText('Key Insights').count(), 0);
  await tap(button(page, 'Ask Ruvo AI Health Assistant for Free'), { times: 3, apart: 250 });
  await page.getByText('Ruvo AI Women’s Health Assistant').waitFor();
  const asked = (await eventNames(sandbox)).filter((name) => name.endsWith('view_ask_ruvo_ai_button_click'));
  assert.equal(asked.length, 1);
});

const PHOTO =
  '<svg xmlns="http://www.w3.org/2000/svg" width="40" height="30"><rect width="40" height="30" fill="pink"/></svg>';

/** Creates a report whose photo URL has expired. */
const keepOldReport = async (sandbox: Sandbox) => {
  await sandbox.changeTool('periodTracker', { photoLife: -60 });
  const form = new FormData();
  form.append('image', new Blob([PHOTO], { type: 'image/svg+xml' }), 'photo.svg');
  form.append('userId', DEVICE_ID);
  const ask = async (path: string, body: FormData | string) =>
    (await fetch(`${sandbox.url}/functions/${path}`, { method: 'POST', body })).json();
  const { imageName, imageUrl } = await ask('periodTrackerImageUpload', form);
  await ask('periodTrackerAnalyzeVaginalDischarge/', JSON.stringify({ userId: DEVICE_ID, imageName, imageUrl }));
  await sandbox.changeTool('periodTracker', { photoLife: 3600 });
};

const old = { ...setup, before: keepOldReport };

journey('refreshes the expired photo of an old report, then deletes the report', old, async ({ page, sandbox }) => {
  const report = page.getByText('Discharge Analysis');
  await sandbox.answerNext('periodTracker/refreshImageUrl', { body: { success: true }, delay: 800 });
  await tap(report, { times: 3, apart: 250 });
  await page.getByText('Refreshing image...').waitFor();
  await page.getByText('Failed to load image').waitFor();
  await tap(button(page, 'Tap to refresh'), { times: 3, apart: 250 });
  await page.getByText('Overall Risk Level:').waitFor();
  assert.deepEqual(await measurePhoto(page), [40, 30]);
  assert.equal((await sandbox.requests('periodTracker/refreshImageUrl')).length, 2);

  await page.keyboard.press('Escape');
  await tap(report);
  await tap(button(page, 'Delete Log'), { times: 3, apart: 250 });
  await tap(button(page, 'Cancel'));
  await tap(button(page, 'Delete Log'));
  await tap(page.getByRole('button', { name: 'Delete', exact: true }), { times: 3, apart: 250 });
  await report.waitFor({ state: 'detached' });
  assert.deepEqual((await sandbox.tool('periodTracker')).entries, []);
});
