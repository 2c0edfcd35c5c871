import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { CryRecording } from '../src/mini-apps/baby-cry/analyzeAudio';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';
import { button, pullToRefresh } from './support/steps';

const link = 'korvelle://baby_cry_analyzer/home';
const permissions = ['geolocation', 'notifications', 'microphone'];

/** Fakes a microphone that hears a baby cry, with pauses for breath. Runs in the page. */
const fakeCryingBaby = () => {
  navigator.mediaDevices.getUserMedia = async () => {
    const context = new AudioContext();
    const voice = new OscillatorNode(context, { frequency: 480 });
    const breath = new GainNode(context);
    for (let turn = 0; turn < 40; turn += 1) {
      breath.gain.setValueAtTime(0.3, turn * 1.4);
      breath.gain.setValueAtTime(0, turn * 1.4 + 0.9);
    }
    const heard = context.createMediaStreamDestination();
    voice.connect(breath).connect(heard);
    voice.start();
    return heard.stream;
  };
};

const record = (page: Page) => page.getByRole('button', { name: 'Record', exact: true });
const stop = (page: Page) => page.getByRole('button', { name: 'Stop recording' });

const eventsOf = async (sandbox: Sandbox) =>
  (await sandbox.events('posthog'))
    .map(({ name }) => name)
    .filter((name) => name.startsWith('baby_cry_analyzer_'))
    .map((name) => name.replace('baby_cry_analyzer_', ''));

/** The duration of a Base64 recording, in seconds. */
const lengthOf = (page: Page, audioData: string) =>
  page.evaluate(async (text) => {
    const file = await (await fetch(`data:audio/wav;base64,${text}`)).arrayBuffer();
    return (await new OfflineAudioContext(1, 1, 16_000).decodeAudioData(file)).duration;
  }, audioData);

journey(
  'a user records a cry, pays one credit for its analysis, and opens the assistant',
  { lang: 'en', link, permissions },
  async ({ page, sandbox }) => {
    await page.evaluate(fakeCryingBaby);
    await tap(record(page), { times: 3 });
    await page.getByRole('alertdialog', { name: 'Data Privacy & Safety' }).waitFor();
    await tap(page.getByRole('button', { name: 'Cancel' }));
    assert.equal(await stop(page).count(), 0);
    await tap(record(page));
    await tap(page.getByRole('button', { name: 'Confirm' }), { times: 2 });
    await page.getByText(/^0:0[1-9]$/).waitFor();

    await page.getByText('0:16').waitFor({ timeout: 25_000 });
    await tap(stop(page), { times: 3 });
    await page.getByRole('heading', { name: 'Listening to your baby...' }).waitFor();
    await page.keyboard.press('Escape');
    await page.getByRole('heading', { name: 'Why your baby may be crying' }).waitFor();
    await page.getByRole('heading', { name: 'Hungry' }).waitFor();
    await page
      .getByText(/^\d+% Confidence$/)
      .first()
      .waitFor();

    assert.equal((await sandbox.requests('babyCry/creditIntegrationBabyCry')).length, 1);
    const analyses = (await sandbox.requests('babyCry/analyzeBabyCry')).map(({ body }) => body as CryRecording);
    assert.equal(analyses.length, 1);
    const { audioData = '', duration = 0 } = analyses[0] ?? {};
    assert.ok(duration >= 16 && duration < 20, `${duration} s are reported`);
    const seconds = await lengthOf(page, audioData);
    // A busy machine loses part of what its browser records.
    assert.ok(seconds > duration * 0.6 && seconds < duration + 1.5, `The file lasts ${seconds} s`);

    await tap(button(page, 'Chat with Ruvo'));
    const words = "I have questions about my baby's cry and their needs.";
    await page.waitForFunction((text) => document.querySelector('textarea')?.value === text, words);
    // The browser adds the chat to its history a moment after the page is visible.
    await page.waitForTimeout(1000);
    await page.goBack();
    await tap(button(page, 'Your Credits'));
    await page.getByText('1 used today').waitFor();
    await page.getByText('4', { exact: true }).waitFor();

    // Drags the sheet down by its handle, once it has stopped moving.
    await page.waitForTimeout(1000);
    await page.mouse.move(195, 12);
    await page.mouse.down();
    await page.mouse.move(195, 500, { steps: 8 });
    await page.mouse.up();
    await page.getByText('1 used today').waitFor({ state: 'detached' });
    const checks = async () => (await sandbox.requests('babyCry/checkCreditsBabyCry')).length;
    const before = await checks();
    await pullToRefresh(page);
    await eventually('the balance is read again', async () => (await checks()) > before);

    const events = await eventsOf(sandbox);
    for (const name of ['recording_started', 'recording_stopped', 'recording_analyzed']) {
      assert.equal(events.filter((event) => event === name).length, 1, name);
    }
  },
);

journey(
  'the user is told when a recording is too short, or no credits are left',
  { lang: 'en', link, permissions, before: (sandbox) => sandbox.changeTool('babyCry', { welcomeCredits: 0 }) },
  async ({ page, sandbox }) => {
    await page.evaluate(fakeCryingBaby);
    await tap(record(page));
    await tap(page.getByRole('button', { name: 'Confirm' }));
    await page.getByText(/^0:0[1-9]$/).waitFor();
    await tap(stop(page), { times: 3 });
    await page.getByRole('alertdialog', { name: /^Recording too short/ }).waitFor();
    await tap(page.getByRole('button', { name: 'OK' }));

    // The app shows its privacy notice only once per visit.
    await tap(record(page));
    await page.getByRole('alertdialog', { name: 'Recording Complete' }).waitFor({ timeout: 50_000 });
    await page.waitForTimeout(1500);
    await tap(page.getByRole('button', { name: 'OK' }));
    await page.getByRole('alertdialog', { name: 'Analysis failed' }).waitFor();
    await page.getByText('No credits remaining').waitFor();
    await tap(page.getByRole('button', { name: 'OK' }));
    await record(page).waitFor();
    assert.deepEqual(await sandbox.requests('babyCry/analyzeBabyCry'), []);
  },
);

journey(
  'recording needs the microphone permission, and inviting a friend earns credits',
  { lang: 'en', link },
  async ({ page, sandbox }) => {
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    await tap(record(page));
    await tap(page.getByRole('button', { name: 'Confirm' }));
    await page.getByRole('alertdialog', { name: 'Microphone permission denied' }).waitFor();
    await tap(page.getByRole('button', { name: 'OK' }));

    await tap(button(page, 'Your Credits'));
    await tap(button(page, /\/baby-cry-friends\//), { times: 3 });
    await page.getByText('Referral link copied to clipboard!').waitFor();
    const address = await page.evaluate(() => navigator.clipboard.readText());
    await tap(page.getByRole('button', { name: 'OK' }));
    await tap(button(page, 'Share the link'));
    await page.getByText(`Install Tavoro app for free here: ${address}`).waitFor();
    await tap(page.getByRole('button', { name: 'Cancel' }));
    await page.keyboard.press('Escape');

    const friend = await page.context().newPage();
    await friend.goto(address);
    await friend.getByRole('button', { name: 'Install the app' }).click();
    await friend.getByText('Your friend has earned credits.').waitFor();
    await friend.close();

    // The last known balance is shown until the response arrives.
    await sandbox.answerNext('babyCry/checkCreditsBabyCry', { delay: 4000 });
    await page.reload();
    await tap(button(page, 'Your Credits'));
    await page.getByText('5', { exact: true }).waitFor({ timeout: 3500 });
    await page.getByText('10', { exact: true }).waitFor();
  },
);

/** Collects every sound that the page plays. Runs in the page. */
const collectSounds = () => {
  const sounds: HTMLAudioElement[] = [];
  Object.assign(window, { sounds });
  window.Audio = class extends Audio {
    constructor(address?: string) {
      super(address);
      sounds.push(this);
    }
  };
};

const isSounding = (page: Page) =>
  page.evaluate(() => {
    const { sounds } = window as unknown as { sounds: HTMLAudioElement[] };
    return sounds.some(({ paused, currentTime }) => !paused && currentTime > 0);
  });

journey(
  'white noise repeats endlessly, and stops when its sheet is closed',
  { lang: 'en', link },
  async ({ page, sandbox }) => {
    const file = 'GET /cdn/baby-cry-analyzer-mini-app/white_noise_60min_stereo.m4a';
    await page.addInitScript(collectSounds);
    await page.reload();
    await sandbox.answerNext(file, { status: 503 });
    await tap(button(page, 'Try White Noise'));
    await tap(button(page, 'Play the sound'));
    await page.getByText('Could not play audio stream. Please check your connection.').waitFor();
    await tap(page.getByRole('button', { name: 'OK' }));
    await tap(button(page, 'Play the sound'), { times: 3 });
    await button(page, 'Pause the sound').waitFor();
    assert.ok(await isSounding(page));

    await page.evaluate(() => {
      const { sounds } = window as unknown as { sounds: HTMLAudioElement[] };
      for (const sound of sounds) sound.currentTime = sound.duration - 0.5;
    });
    await page.waitForTimeout(1500);
    assert.ok(await isSounding(page));
    await tap(button(page, 'Pause the sound'));
    await tap(button(page, 'Play the sound'));
    await button(page, 'Pause the sound').waitFor();

    await page.keyboard.press('Escape');
    await eventually('the sound has stopped', async () => !(await isSounding(page)));
    await tap(button(page, 'Try White Noise'));
    await button(page, 'Play the sound').waitFor();
  },
);
