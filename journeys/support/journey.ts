import assert from 'node:assert/strict';
import { mkdirSync } from 'node:fs';
import { after, test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import type { Browser, Page } from 'playwright-core';
import type { Country } from '../../sandbox/world/world';
import { findBareTexts } from './bareTexts';
import { launchChromium } from './chromium';
import { type Sandbox, startSandbox } from './sandbox';

/** The state of the phone and the sandbox when a journey starts. */
type Setup = {
  country?: Country;
  /** The language that the user has chosen. Leave it out for a fresh install. */
  lang?: string;
  /** Other entries of the phone's storage, from earlier visits. */
  stored?: Record<string, string>;
  /** The permissions that the user has granted, so that the app needn't ask. `null`: it has never asked. */
  permissions?: string[] | null;
  /** Prepares the sandbox before the app opens. */
  before?: (sandbox: Sandbox) => Promise<unknown>;
  /** The app is opened by this deep link or shop URL. */
  link?: string;
};

type Tools = { page: Page; sandbox: Sandbox; openLink: (link: string) => Promise<unknown> };

const PICTURES = '.build/journeys';

let browser: Promise<Browser> | undefined;
const sandboxes = new Map<Country, Promise<Sandbox>>();

/** One sandbox per country, reset for each journey. */
const sandboxOf = async (country: Country = 'th') => {
  const started = sandboxes.get(country) ?? startSandbox({ country, appDir: process.env.APP_DIR });
  sandboxes.set(country, started);
  const sandbox = await started;
  await sandbox.reset();
  return sandbox;
};

/** On a busy machine this may take too long. The browser ends with this process anyway. */
const closeBrowser = async () =>
  Promise.race([(await browser)?.close(), setTimeout(10_000, undefined, { ref: false })]);

after(async () => {
  for (const sandbox of sandboxes.values()) (await sandbox).stop();
  await closeBrowser();
});

type Play = (tools: Tools) => Promise<unknown>;

const playOnce = async (name: string, setup: Setup, play: Play) => {
  browser ??= launchChromium();
  const sandbox = await sandboxOf(setup.country);
  const context = await (await browser).newContext({
    viewport: { width: 390, height: 844 },
    timezoneId: 'Asia/Bangkok',
    locale: 'en-US',
    hasTouch: true,
    geolocation: { latitude: 13.7563, longitude: 100.5018 },
    permissions: setup.permissions === null ? undefined : (setup.permissions ?? ['geolocation', 'notifications']),
  });
  // A busy machine is ten times slower.
  context.setDefaultTimeout(30_000);
  const page = await context.newPage();
  const bareTexts = await findBareTexts(page);
  try {
    await setup.before?.(sandbox);
    const stored = { ...(setup.lang ? { lang: setup.lang } : {}), ...setup.stored };
    await page.addInitScript((texts) => {
      // Only at the first start: what the app stores later must survive a reload.
      if (localStorage.getItem('journey')) return;
      localStorage.setItem('journey', 'begun');
      for (const [key, text] of Object.entries(texts)) localStorage.setItem(key, text);
    }, stored);
    await page.goto(setup.link ? `${sandbox.url}/?link=${encodeURIComponent(setup.link)}` : sandbox.url);
    await play({ page, sandbox, openLink: (url) => sandbox.sendPageEvent('link', { url }) });
    assert.deepEqual(bareTexts, [], 'Texts outside of <Text> end the app on a phone');
  } catch (error) {
    mkdirSync(PICTURES, { recursive: true });
    const picture = `${PICTURES}/${name.replace(/\W+/g, '-')}.png`;
    await page.screenshot({ path: picture }).catch(() => {});
    console.error(`Screenshot of the failure of "${name}": ${picture}`);
    throw error;
  } finally {
    await context.close();
  }
};

/**
 * Tests one task of a user in the real app, with a new phone and a reset sandbox. A busy machine may make it fail: then it runs a
 * second time, and both failures are printed.
 */
export const journey = (name: string, setup: Setup, play: Play) =>
  test(name, { timeout: 480_000 }, () =>
    playOnce(name, setup, play).catch(async (error) => {
      console.error('Failed, and runs a second time:', error);
      await playOnce(name, setup, play);
      console.error(`Only at the second try: ${name}`);
    }),
  );
