import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { journey } from './support/journey';

/** A large picture, in Base64. Runs in the page. */
const drawPicture = () => {
  const canvas = Object.assign(document.createElement('canvas'), { width: 3000, height: 4000 });
  canvas.getContext('2d')?.fillRect(0, 0, 1500, 4000);
  return canvas.toDataURL('image/png').split(',')[1] ?? '';
};

const downloadFrom = async (page: Page, button: string) => {
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    page.getByRole('button', { name: button, exact: true }).click(),
  ]);
  return { name: download.suggestedFilename(), text: await readFile(await download.path(), 'utf8') };
};

journey('a photo is shrunk for the upload, and files can be downloaded', { lang: 'en' }, async ({ page, sandbox }) => {
  await page.goto(`${sandbox.url}/kit?section=files`);
  const buffer = Buffer.from(await page.evaluate(drawPicture), 'base64');
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('button', { name: 'From the library' }).click(),
  ]);
  await chooser.setFiles({ name: 'large.png', mimeType: 'image/png', buffer });
  await page.getByText('768 x 1024').waitFor();
  await page.getByRole('button', { name: 'Send' }).click();
  await eventually('the service has the photo', async () =>
    (await sandbox.requests('updateOfflinePayment')).some(({ body }) =>
      JSON.stringify(body).startsWith('{"receipt":{"name":"photo.jpg","type":"image/jpeg","size":'),
    ),
  );

  const table = await downloadFrom(page, 'Save');
  assert.deepEqual(table, { name: 'days.csv', text: 'day,note\n1,ปวดท้อง\n' });
  const appointment = await downloadFrom(page, 'Add');
  assert.equal(appointment.name, 'appointment.ics');
  assert.match(appointment.text, /SUMMARY:นัดหมาย: ขูดหินปูน\r\n/);
});
