import assert from 'node:assert/strict';
import { journey } from './support/journey';

const TONE = 440;

/** A microphone that hears one tone. The files that the page makes are kept to be looked at. */
const playMicrophone = (tone: number) => {
  navigator.mediaDevices.getUserMedia = async () => {
    const context = new AudioContext();
    const source = new OscillatorNode(context, { frequency: tone });
    const heard = context.createMediaStreamDestination();
    source.connect(heard);
    source.start();
    return heard.stream;
  };
  const { createObjectURL } = URL;
  URL.createObjectURL = (file) => {
    Object.assign(window, { latestFile: file });
    return createObjectURL(file);
  };
};

/** How long the latest file is, and how high the tone in it. */
const listen = async () => {
  const { latestFile } = window as unknown as { latestFile: Blob };
  const sound = await new OfflineAudioContext(1, 1, 16_000).decodeAudioData(await latestFile.arrayBuffer());
  const samples = sound.getChannelData(0);
  const rises = samples.filter((sample, index) => sample > 0 && (samples[index - 1] ?? 0) <= 0).length;
  return { seconds: sound.duration, tone: rises / sound.duration };
};

const facts = { lang: 'en', permissions: ['microphone'] };

journey('a recording is a file of its real length, and plays', facts, async ({ page, sandbox }) => {
  await page.addInitScript(playMicrophone, TONE);
  await page.goto(`${sandbox.url}/kit?section=sound`);
  await page.getByRole('button', { name: 'Record' }).click();
  await page.getByText('recording 2 s').waitFor();
  await page.getByRole('button', { name: 'Stop' }).click();
  const [, shown] = /audio\/wav, ([\d.]+) s/.exec(await page.getByText('stopped: ').innerText()) ?? [];

  const { seconds, tone } = await page.evaluate(listen);
  assert.ok(seconds >= 1.9, `It lasts ${seconds} s`);
  assert.ok(Math.abs(Number(shown) - seconds) < 0.1, `${shown} s are said, ${seconds} s are there`);
  assert.ok(Math.abs(tone - TONE) < 0.1 * TONE, `It sounds at ${tone} Hz`);

  await page.getByRole('button', { name: 'Play', exact: true }).click();
  await page.getByText(`of ${shown} s`).waitFor();
  await page.getByText(/^playing 1/).waitFor();

  await page.getByRole('button', { name: 'Record' }).click();
  await page.getByText('recording 1 s').waitFor();
  await page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await page.getByText('interrupted: ').waitFor();
});
