import assert from 'node:assert/strict';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { chooseFace } from './support/photo';
import { answerAlert, button } from './support/steps';

const setup = { lang: 'en', link: 'korvelle://face_skin_scanner/kpop_transform' };

journey('saves and shares pictures from the full-screen viewer', setup, async ({ page, sandbox }) => {
  const makeIdol = async () => {
    await chooseFace(page, 'olive', () => tap(button(page, 'Choose from Gallery')));
    await tap(button(page, 'Make Me an Idol'));
    await page.getByText('Your Auto idol look!').waitFor();
  };

  /** Opens a picture, and waits until it has faded in. */
  const lookAt = async (label: string) => {
    await tap(button(page, label));
    await button(page, 'Save picture').waitFor();
    await page.waitForTimeout(600);
  };

  await makeIdol();
  // The user's photo is a local file: the service needs its content, not its URI.
  await lookAt('You');
  const download = page.waitForEvent('download');
  await tap(button(page, 'Save picture'), { times: 3, apart: 250 });
  assert.match((await download).suggestedFilename(), /^face_skin_image_\d{13}\.jpg$/);
  await page.getByText('Image saved to your photo gallery.').waitFor();
  await answerAlert(page, 'OK');
  const footers = (await sandbox.requests('faceScanner/addFooter')).map(({ body, status }) => [
    Object.keys(body as object).toSorted(),
    status,
  ]);
  assert.deepEqual(footers, [[['action', 'featureType', 'imageBase64'], 200]]);

  await tap(button(page, 'Share picture'));
  await page.getByText('Become a K-Pop idol for free.').waitFor();
  await tap(button(page, 'Cancel'));
  await page.keyboard.press('Escape');
  await tap(button(page, 'Try Another Concept'));

  // An expired URL answers with an error, which must not be saved as a picture.
  await sandbox.changeTool('faceScanner', { addressMinutes: 0 });
  await sandbox.answerNext('faceScanner/addFooter', { status: 500 });
  await makeIdol();
  await lookAt('K-Pop Idol');
  await tap(button(page, 'Save picture'));
  await page.getByText('Could not save the image. Please try again.').waitFor();
  await answerAlert(page, 'OK');
  await tap(button(page, /^Close$/));
  await button(page, 'Try Another Concept').waitFor();
});
