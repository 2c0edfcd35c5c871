import { readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import type { Browser } from 'playwright-core';
import { launchChromium } from '../journeys/support/chromium';
import { startSandbox } from '../journeys/support/sandbox';
import { root, run } from './build.mjs';

/** Tells how big the first download of each build is, compressed, what it is made of, and how soon the app is there. */

const FOLDER = '.build/bench';

const DIGITS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

const decode = (segment: string) => {
  const numbers: number[] = [];
  let value = 0;
  let shift = 0;
  for (const letter of segment) {
    const digit = DIGITS.indexOf(letter);
    value += (digit & 31) << shift;
    shift += 5;
    if (digit & 32) continue;
    numbers.push(value & 1 ? -(value >> 1) : value >> 1);
    value = 0;
    shift = 0;
  }
  return numbers;
};

const packageOf = (source: string) =>
  /node_modules\/((?:@[^/]+\/)?[^/]+)(?!.*node_modules)/.exec(source)?.[1] ??
  /src\/[^/]+(?:\/[^/]+(?=\/))?/.exec(source)?.[0] ??
  'other';

/** How many characters of a file come from each package or room. */
const partsOf = (file: string) => {
  const map: { sources: string[]; mappings: string } = JSON.parse(readFileSync(`${file}.map`, 'utf8'));
  const lines = readFileSync(file, 'utf8').split('\n');
  const sizes = new Map<string, number>();
  let source = 0;
  for (const [index, line] of map.mappings.split(';').entries()) {
    let column = 0;
    let owner: string | undefined;
    const count = (end: number) => owner && sizes.set(owner, (sizes.get(owner) ?? 0) + end - column);
    for (const segment of line ? line.split(',') : []) {
      const [step = 0, sourceStep] = decode(segment);
      count(column + step);
      column += step;
      if (sourceStep === undefined) continue;
      source += sourceStep;
      owner = packageOf(map.sources[source] ?? '');
    }
    count(lines[index]?.length ?? column);
  }
  return sizes;
};

type Start = { files: string[]; laterFiles: string[]; firstText: number; largestPart: number };

/** Runs in the page before the app does, and notes when the first words and the largest part of the page are drawn. */
const watch = () => {
  const marks = { firstText: 0, largestPart: 0 };
  Object.assign(window, { marks });
  const words = new MutationObserver(() => {
    if (!document.getElementById('root')?.textContent) return;
    marks.firstText = performance.now();
    words.disconnect();
  });
  words.observe(document, { childList: true, characterData: true, subtree: true });
  new PerformanceObserver((list) => {
    marks.largestPart = list.getEntries().at(-1)?.startTime ?? 0;
  }).observe({ type: 'largest-contentful-paint', buffered: true });
};

/** One start with nothing in the browser's cache, on a processor that is `slowness` times slower than this one. */
const start = async (browser: Browser, url: string, slowness: number): Promise<Start> => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowness });
  await page.addInitScript(watch);
  await page.goto(url, { waitUntil: 'commit' });
  await page.locator('#root :text-matches(".")').first().waitFor();
  // Until the page is complete, and before it offers notifications.
  await page.waitForTimeout(3500);
  const { marks, asked } = await page.evaluate(() => ({
    marks: (window as unknown as { marks: Pick<Start, 'firstText' | 'largestPart'> }).marks,
    asked: performance.getEntriesByType('resource').map(({ name, startTime }) => ({ name, startTime })),
  }));
  await context.close();
  const code = asked.filter(({ name }) => /\/_expo\/.*\.js$/.test(name));
  const named = (files: typeof code) => files.map(({ name }) => new URL(name).pathname);
  return {
    ...marks,
    files: named(code.filter(({ startTime }) => startTime < marks.firstText)),
    laterFiles: named(code.filter(({ startTime }) => startTime >= marks.firstText)),
  };
};

const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} kB`;

const compressed = (file: string) => brotliCompressSync(new Uint8Array(readFileSync(join(root, FOLDER, file)))).length;

const total = (sizes: number[]) => kilobytes(sizes.reduce((sum, size) => sum + size, 0));

const times = ({ firstText, largestPart }: Start) =>
  `first text after ${Math.round(firstText)} ms, largest part after ${Math.round(largestPart)} ms`;

const measure = async () => {
  await run('npx', ['expo', 'export', '-p', 'web', '--source-maps', '--output-dir', FOLDER], {
    env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  const browser = await launchChromium();
  for (const country of ['th', 'id'] as const) {
    const sandbox = await startSandbox({ country, appDir: FOLDER });
    await start(browser, sandbox.url, 1); // The sandbox compresses each file when it is first asked for.
    const here = await start(browser, sandbox.url, 1);
    const slow = await start(browser, sandbox.url, 4);
    sandbox.stop();

    console.log(`\n"${country}": ${total(here.files.map(compressed))} before the first page`);
    console.log(`  here: ${times(here)}`);
    console.log(`  on a processor four times slower: ${times(slow)}`);
    for (const file of here.files) console.log(`  ${kilobytes(compressed(file)).padStart(8)}  ${basename(file)}`);
    for (const file of here.laterFiles)
      console.log(`  ${kilobytes(compressed(file)).padStart(8)}  ${basename(file)}, afterwards`);

    const parts = new Map<string, number>();
    for (const file of here.files) {
      for (const [name, size] of partsOf(join(root, FOLDER, file))) parts.set(name, (parts.get(name) ?? 0) + size);
    }
    console.log('  made of (before compression):');
    for (const [name, size] of [...parts].sort((a, b) => b[1] - a[1]).slice(0, 25)) {
      console.log(`  ${kilobytes(size).padStart(8)}  ${name}`);
    }
  }
  await browser.close();
};

measure();
