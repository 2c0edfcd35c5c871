import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { chooseFace, drawFace } from './support/photo';
import { answerAlert, button } from './support/steps';

const at = (page: string) => ({ lang: 'en', link: `korvelle://face_skin_scanner/${page}` });

const fromGallery = (page: Page, ground: string) =>
  chooseFace(page, ground, () => tap(button(page, 'Choose from Gallery')));

journey('analyzes a face photo, and generates the future skin', at('single_scan'), async ({ page, sandbox }) => {
  await fromGallery(page, 'steelblue');
  await page.getByText('Ready for Analysis').waitFor();
  await sandbox.changeTool('faceScanner', { isHeld: true });
  await tap(button(page, 'Start Analysis'), { times: 3, apart: 250 });
  await page.getByText('Examining your skin...').waitFor();
  assert.equal(await button(page, 'Back').isVisible(), false);
  await sandbox.changeTool('faceScanner', { isHeld: false });

  await page.getByText(/^\d+ \/ 100$/).waitFor();
  assert.equal((await sandbox.requests('faceScanner/analyze')).length, 1);
  const scores = await page.getByRole('region', { name: 'Detailed Analysis' }).getByText(/^\d+$/).allTextContents();
  assert.equal(scores.length, 11);
  assert.deepEqual(
    scores,
    scores.toSorted((one, other) => Number(other) - Number(one)),
  );

  await tap(button(page, 'Let AI Generate Your Future Skin'));
  await page.getByText('Your Future Skin', { exact: true }).waitFor();
  const [analysis] = await sandbox.requests('faceScanner/analyze');
  const [future] = await sandbox.requests('faceScanner/tobeGenerator');
  const sent = (body: unknown) => (body as { imageBase64: string }).imageBase64;
  assert.equal(sent(future?.body), sent(analysis?.body));

  await tap(page.getByText('Tap to compare'));
  await page.getByText('Drag the line to compare').waitFor();
  await page.keyboard.press('Escape');
  const download = page.waitForEvent('download');
  await tap(button(page, 'Save Future Skin Image'));
  assert.match((await download).suggestedFilename(), /^future_skin_\d{14}\.jpg$/);
  await answerAlert(page, 'OK');
  await tap(button(page, 'Back to Results'));
  await page.getByText(/^\d+ \/ 100$/).waitFor();
});

journey('while checking credits, locks the style and cancels for a new photo', at('kpop_transform'), async (tools) => {
  const { page, sandbox } = tools;
  await fromGallery(page, 'olive');
  await tap(page.getByRole('radio', { name: /Fierce/ }));
  await sandbox.answerNext('faceScanner/checkCredits', { delay: 8000 });
  await tap(button(page, 'Make Me an Idol'));
  await tap(page.getByRole('radio', { name: /Cute/ }));
  assert.equal(await page.getByRole('radio', { name: /Fierce/ }).getAttribute('aria-checked'), 'true');
  await tap(button(page, 'Choose a Different Photo'));
  await page.getByText('Your K-Pop Debut').waitFor();
  await page.waitForTimeout(8000);
  assert.deepEqual(await sandbox.requests('faceScanner/kpopTransform'), []);

  await fromGallery(page, 'olive');
  await sandbox.answerNext('faceScanner/kpopTransform', { body: { success: true, kpop: {} } });
  await tap(button(page, 'Make Me an Idol'));
  await page.getByText('The Debut Has to Wait').waitFor();
  await answerAlert(page, 'OK');
  assert.equal(await page.getByRole('radio', { name: /Auto/ }).getAttribute('aria-checked'), 'true');
  await tap(page.getByRole('radio', { name: /Fierce/ }));
  await sandbox.answerNext('faceScanner/kpopTransform', { status: 500 });
  await tap(button(page, 'Make Me an Idol'));
  await page.getByText('The Debut Has to Wait').waitFor();
  await answerAlert(page, 'OK');
  await tap(button(page, 'Make Me an Idol'));
  await page.getByText('Your Fierce idol look!').waitFor();
  const download = page.waitForEvent('download');
  await tap(button(page, 'Save'), { times: 3, apart: 250 });
  assert.match((await download).suggestedFilename(), /^kpop_fierce_\d{13}\.jpg$/);
  await answerAlert(page, 'OK');
  const stamps = await sandbox.requests('faceScanner/addFooter');
  assert.deepEqual(
    stamps.map(({ body }) => (body as { featureType: string }).featureType),
    ['kpop'],
  );
});

journey(
  'shows an error instead of saving a picture whose URL has expired',
  {
    ...at('pet_twin'),
    before: (sandbox) => sandbox.changeTool('faceScanner', { addressMinutes: 0 }),
  },
  async ({ page, sandbox }) => {
    await fromGallery(page, 'khaki');
    await tap(button(page, 'Find My Twin'));
    await page.getByText('Your twin is a Dog!').waitFor();
    await tap(button(page, 'Save'), { times: 3, apart: 250 });
    await page.getByText('Could not save the image. Please try again.').waitFor();
    assert.deepEqual(await sandbox.requests('faceScanner/addFooter'), []);
  },
);

journey(
  'leaving the page cancels an unsent photo, and shows no alert about a sent one',
  at('kpop_transform'),
  async (tools) => {
    const { page, sandbox, openLink } = tools;
    await fromGallery(page, 'olive');
    await sandbox.answerNext('faceScanner/checkCredits', { delay: 2000 });
    await tap(button(page, 'Make Me an Idol'));
    await button(page, 'Make Me an Idol').and(page.locator('[aria-busy=true]')).waitFor();
    await tap(button(page, 'Back'));
    await openLink('korvelle://face_skin_scanner/pet_twin');
    await fromGallery(page, 'khaki');
    await page.waitForTimeout(2000);
    assert.deepEqual(await sandbox.requests('faceScanner/kpopTransform'), []);

    await sandbox.answerNext('faceScanner/petTwin', { status: 500, delay: 2000 });
    await tap(button(page, 'Find My Twin'));
    await eventually('it is sent', async () => (await sandbox.requests('faceScanner/petTwin')).length === 1);
    // The outcome of the request can't be checked. The user has left, so they must not be asked about it.
    await sandbox.answerNext('faceScanner/checkCredits', { status: 500, times: 9 });
    await page.goBack();
    await page.waitForTimeout(2500);
    assert.equal(await page.getByRole('alertdialog').count(), 0);
  },
);

const addFace = async (page: Page, label: string, ground: string) => {
  await chooseFace(page, ground, async () => {
    await tap(button(page, label));
    await answerAlert(page, 'Choose from Gallery');
  });
  await button(page, label).locator('img').waitFor();
};

journey('two faces are compared', at('pk_comparison'), async ({ page, sandbox }) => {
  await addFace(page, 'Face A', 'tomato');
  assert.equal(await button(page, 'Start Comparison').isDisabled(), true);
  await addFace(page, 'Face B', 'seagreen');
  const compared = (await button(page, 'Face A').locator('img').first().getAttribute('src')) ?? '';
  // The user chooses another photo while the credits are being checked.
  const late = await drawFace(page, 'black');
  const chooser = page.waitForEvent('filechooser');
  await tap(button(page, 'Face A'));
  await answerAlert(page, 'Choose from Gallery');
  await chooser;
  await sandbox.answerNext('faceScanner/checkCredits', { delay: 2000 });
  await tap(button(page, 'Start Comparison'), { times: 2 });
  await (await chooser).setFiles(late);
  await page.getByText('Comparison Summary').waitFor();
  await page.locator(`img[src="${compared}"]`).first().waitFor();
  // It is stored under the phone's id, which the history, the credits and the deletion use as well.
  const phone = await page.evaluate(() => localStorage.getItem('device_session'));
  const asked = await sandbox.requests('faceScanner/compare');
  assert.deepEqual(
    asked.map(({ body }) => (body as { userId: string }).userId),
    [JSON.parse(phone ?? '').id],
  );
  await tap(button(page, 'Share Results'));
  await answerAlert(page, 'Generate Link');
  await eventually('a link is made', async () => (await sandbox.requests('faceScanner/share')).length === 1);
});

journey('shows one baby picture if the other can’t be generated', at('baby_generator'), async ({ page, sandbox }) => {
  await sandbox.changeTool('faceScanner', { failedChildren: ['girl'] });
  await addFace(page, 'Mom', 'tomato');
  await addFace(page, 'Dad', 'seagreen');
  await tap(button(page, 'Generate Baby'));
  await page.getByText('Baby Prediction Ready').waitFor();
  await tap(page.getByRole('radio', { name: 'Girl' }));
  await page.getByText('Generation failed').waitFor();
  assert.equal(await button(page, 'Save').isDisabled(), true);
});

journey(
  'generates nothing without credits',
  {
    ...at('passport_photo'),
    before: (sandbox) => sandbox.changeTool('faceScanner', { maxCredits: 0 }),
  },
  async ({ page, sandbox }) => {
    await fromGallery(page, 'lightgrey');
    await tap(button(page, 'Make My Photo'));
    await page.getByText("You don't have enough credits to complete this analysis.").waitFor();
    await answerAlert(page, 'OK');
    assert.deepEqual(await sandbox.requests('faceScanner/passportPhoto'), []);
    await button(page, 'Make My Photo').waitFor();
  },
);
