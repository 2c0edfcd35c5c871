import assert from 'node:assert/strict';
import { journey } from './support/journey';
import { fakeMicrophone, measureRecording, TONE_HZ } from './support/microphone';
import { setVisibility } from './support/steps';

/** Remembers the URI of the latest file that the page has created. Runs in the page. */
const noteFile = () => {
  const { createObjectURL } = URL;
  URL.createObjectURL = (file) => {
    const latestFile = createObjectURL(file);
    Object.assign(window, { latestFile });
    return latestFile;
  };
};

const setup = { lang: 'en', permissions: ['microphone'] };

journey('records a file of the right length, and plays it', setup, async ({ page, sandbox }) => {
  await page.addInitScript(fakeMicrophone, TONE_HZ);
  await page.addInitScript(noteFile);
  await page.goto(`${sandbox.url}/kit?section=sound`);
  await page.getByRole('button', { name: 'Record' }).click();
  await page.getByText('recording 2 s').waitFor();
  await page.getByRole('button', { name: 'Stop' }).click();
  const [, shown] = /audio\/wav, ([\d.]+) s/.exec(await page.getByText('stopped: ').innerText()) ?? [];

  const { seconds, tone } = await page.evaluate(
    measureRecording,
    await page.evaluate(() => Reflect.get(window, 'latestFile')),
  );
  assert.ok(seconds >= 1.9, `It lasts ${seconds} s`);
  assert.ok(Math.abs(Number(shown) - seconds) < 0.1, `${shown} s are said, ${seconds} s are there`);
  assert.ok(Math.abs(tone - TONE_HZ) < 0.1 * TONE_HZ, `It sounds at ${tone} Hz`);

  await page.getByRole('button', { name: 'Play', exact: true }).click();
  await page.getByText(`of ${shown} s`).waitFor();
  await page.getByText(/^playing 1/).waitFor();

  await page.getByRole('button', { name: 'Record' }).click();
  await page.getByText('recording 1 s').waitFor();
  await setVisibility(page, 'hidden');
  await page.getByText('interrupted: ').waitFor();
});
