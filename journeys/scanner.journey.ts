import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { type Bitmap, writePhoto } from '../sandbox/pictures/photos';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';
import { answerAlert, button, pullToRefresh } from './support/steps';

const HOME = { lang: 'en', link: 'korvelle://face_skin_scanner/home', stored: { device_session: '{"id":"mali"}' } };

const photo = async (red: number) => {
  const drawn: Bitmap = { width: 60, height: 80, data: new Uint8Array(60 * 80 * 4) };
  for (let at = 0; at < drawn.data.length; at += 4) drawn.data.set([red, (at / 97) % 255, 90, 255], at);
  return (await writePhoto(drawn)).toString('base64');
};

/** Creates the user's history. */
const makeHistory = async (sandbox: Sandbox) => {
  const [p, q] = [await photo(210), await photo(40)];
  const make = async (action: string, fields: object) => {
    const response = await fetch(`${sandbox.url}/functions/faceSkinScanner`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ action, userId: 'mali', ...fields }),
    });
    assert.ok(response.ok, `${action}: ${response.status}`);
  };
  await make('analyze', { imageBase64: p, language: 'en' });
  await make('compare', { faceABase64: p, faceBBase64: q, language: 'en' });
  await make('babyGenerator', { faceABase64: p, faceBBase64: q });
  await make('passportPhoto', { faceImage: p, photoType: 'us_visa' });
};

const openHistory = async (page: Page) => {
  await tap(button(page, 'Settings'));
  await tap(page.getByRole('tab', { name: 'History' }));
};

/** Closes the window on top. */
const close = (page: Page) => tap(page.getByRole('button', { name: /^Close$/ }).last());

const row = (page: Page, title: string) => page.getByRole('region', { name: title }).getByRole('button');

const clicked = async (sandbox: Sandbox) =>
  (await sandbox.events('posthog'))
    .map(({ payload }) => JSON.stringify(payload))
    .flatMap((event) => /"feature_name":"(\w+)"/.exec(event)?.[1] ?? []);

journey('opens tools from the scanner’s home, and reloads the credits on return', HOME, async ({ page, sandbox }) => {
  // Presses the picture, not the button below it.
  await tap(page.locator('img[src*="demo-ai-scan"]'), { times: 2, apart: 250 });
  await page.getByText('AI Skin Analysis').first().waitFor();
  await tap(button(page, 'Back'));
  await tap(button(page, 'Tap to Scan Your Skin'));
  await page.getByText('AI Skin Analysis').first().waitFor();
  await tap(button(page, 'Back'));
  await tap(button(page, /^Thai Era/), { times: 3, apart: 250 });
  await button(page, 'Choose from Gallery').waitFor();
  await eventually('three presses are reported', async () => (await clicked(sandbox)).length >= 3);
  assert.deepEqual(await clicked(sandbox), ['skin_analysis', 'skin_analysis', 'thai_era']);

  const asked = async () => (await sandbox.requests('faceScanner/checkCredits')).length;
  const before = await asked();
  await tap(button(page, 'Back'));
  await eventually('the credits are asked for on each return', async () => (await asked()) === before + 1);
  await page.mouse.move(195, 500);
  await pullToRefresh(page);
  await eventually('and when the page is pulled down', async () => (await asked()) === before + 2);
});

journey(
  'opens, shares and deletes results from the history',
  { ...HOME, before: makeHistory },
  async ({ page, sandbox }) => {
    await openHistory(page);
    assert.match(
      await row(page, 'Skin Analysis').innerText(),
      /^Skin Analysis\nScore: \d+\/100 • Skin Age: .+\nToday • /,
    );

    // The history only has the score. The details are loaded separately, which may fail.
    await sandbox.answerNext('faceScanner/getScan', { status: 500, times: 2 });
    await tap(row(page, 'Skin Analysis'));
    await page.getByText('Overall Score').waitFor();
    assert.equal(await page.getByText('Detailed Analysis').count(), 0);
    await close(page);
    await tap(row(page, 'Skin Analysis'), { times: 2, apart: 250 });
    const scores = page.getByRole('region', { name: 'Detailed Analysis' }).getByText(/^\d+$/);
    await scores.first().waitFor();
    const found = (await scores.allTextContents()).map(Number);
    assert.equal(found.length, 11);
    assert.deepEqual(
      found,
      found.toSorted((one, other) => other - one),
    );

    const share = async () => {
      await tap(button(page, 'Share'), { times: 2, apart: 250 });
      await answerAlert(page, 'Generate Link');
    };
    await sandbox.answerNext('faceScanner/share', { status: 500 });
    await share();
    await page.getByText('Unable to generate share link. Please try again.').waitFor();
    await answerAlert(page, 'OK');
    await share();
    await page.getByText(/Check out my full AI skin analysis:\s+http.+\/shared-skin\//).waitFor();
    await tap(button(page, 'Cancel'));

    const remove = async () => {
      await tap(page.getByRole('button', { name: /^Delete$/ }).last());
      await answerAlert(page, 'Delete');
    };
    await sandbox.answerNext('faceScanner/deleteItem', { status: 500 });
    await remove();
    await page.getByText('Failed to delete data. Please try again.').waitFor();
    await answerAlert(page, 'OK');
    await page.getByText('Detailed Analysis').waitFor();
    // The item must disappear even if the history can't be reloaded.
    await sandbox.answerNext('faceScanner/getHistory', { status: 500, times: 2 });
    await remove();
    await row(page, 'Skin Analysis').waitFor({ state: 'detached' });

    await tap(row(page, 'Skin Comparison'));
    await page.getByRole('region', { name: 'Category Breakdown' }).waitFor();
    await close(page);
    await sandbox.answerNext('faceScanner/getBaby', { status: 404 });
    await tap(row(page, 'Baby Prediction'));
    await page.getByText('This result could not be loaded.').waitFor();
    await close(page);

    await tap(row(page, 'Passport Photo'));
    await tap(button(page, 'Share'));
    await page.getByText('Look what AI made of my photo!').waitFor();
    await tap(button(page, 'Cancel'));
    await tap(button(page, /^ID Photo/));
    await page.waitForTimeout(600);
    const download = page.waitForEvent('download');
    await tap(button(page, 'Save picture'));
    assert.match((await download).suggestedFilename(), /^face_skin_image_\d{13}\.jpg$/);
    assert.deepEqual(await sandbox.requests('faceScanner/addFooter'), []);
  },
);

journey(
  'shows the credits, sends a message to support, and deletes all data',
  { ...HOME, before: makeHistory },
  async ({ page, sandbox }) => {
    await tap(button(page, 'Settings'));
    await page.getByRole('region', { name: 'Credits' }).getByText('26', { exact: true }).waitFor();
    await page.getByText(/^Resets on 1st of \w{3} \d{4}$/).waitFor();

    await tap(button(page, 'Send Message'));
    await page.getByText('Please enter a message before sending.').waitFor();
    await answerAlert(page, 'OK');
    const field = page.getByPlaceholder("XYZ isn't working properly...");
    await field.fill('  The beam is too blue  ');
    await sandbox.answerNext('faceScanner/sendSupportMessage', { body: { success: false } });
    await tap(button(page, 'Send Message'));
    await page.getByText('Failed to send message. Please try again.').waitFor();
    await answerAlert(page, 'OK');
    await sandbox.answerNext('faceScanner/sendSupportMessage', { delay: 1000 });
    await tap(button(page, 'Send Message'), { times: 3, apart: 250 });
    await page.getByText('Message Sent!').waitFor();
    await answerAlert(page, 'OK');
    assert.equal(await field.inputValue(), '');
    assert.deepEqual((await sandbox.tool('faceScanner')).supportMessages, [
      { userId: 'mali', message: 'The beam is too blue', platform: 'android' },
    ]);

    const removeAll = async () => {
      await tap(button(page, 'Delete All My Data'), { times: 2, apart: 250 });
      await answerAlert(page, 'Delete All My Data');
    };
    await sandbox.answerNext('faceScanner/deleteAllHistory', { body: { success: false } });
    await removeAll();
    await page.getByText('Failed to delete data. Please try again.').waitFor();
    await answerAlert(page, 'OK');
    assert.equal((await sandbox.tool('faceScanner')).items.length, 4);
    await sandbox.answerNext('faceScanner/deleteAllHistory', { isAnswerLost: true });
    await removeAll();
    await page.getByText('All your Face Scanner data has been deleted.').waitFor();
    assert.deepEqual((await sandbox.tool('faceScanner')).items, []);
    await answerAlert(page, 'OK');
    await page.getByText('Danger Zone').waitFor({ state: 'detached' });

    await openHistory(page);
    await page.getByText('No History Yet').waitFor();
    await tap(button(page, /^Close$/));
    // The settings open again at the tab where they were closed.
    await tap(button(page, 'Settings'));
    await page.getByText('No History Yet').waitFor();
  },
);
