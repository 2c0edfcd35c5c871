import { readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import type { Browser } from 'playwright-core';
import { launchChromium } from '../journeys/support/chromium';
import { startSandbox } from '../journeys/support/sandbox';
import type { Country } from '../sandbox/world/world';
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

const firstFiles = async (browser: Browser, country: Country) => {
  const sandbox = await startSandbox({ country, appDir: FOLDER });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const files: string[] = [];
  page.on('response', (response) => {
    const { pathname } = new URL(response.url());
    if (pathname.endsWith('.js') && pathname.startsWith('/_expo')) files.push(pathname);
  });
  const start = performance.now();
  await page.goto(sandbox.url, { waitUntil: 'commit' });
  await page.locator('#root :text-matches(".")').first().waitFor();
  const time = performance.now() - start;
  await page.waitForLoadState('networkidle').catch(() => {});
  await page.close();
  sandbox.stop();
  return { files, time };
};

const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} kB`;

const measure = async () => {
  await run('npx', ['expo', 'export', '-p', 'web', '--source-maps', '--output-dir', FOLDER], {
    env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  const browser = await launchChromium();
  for (const country of ['th', 'id'] as const) {
    const { files, time } = await firstFiles(browser, country);
    const paths = files.map((file) => join(root, FOLDER, file));
    const sizes = paths.map((path) => brotliCompressSync(new Uint8Array(readFileSync(path))).length);
    console.log(
      `\n"${country}": ${kilobytes(sizes.reduce((sum, size) => sum + size, 0))}, first text after ${Math.round(time)} ms`,
    );
    for (const [index, path] of paths.entries())
      console.log(`  ${kilobytes(sizes[index] ?? 0).padStart(8)}  ${basename(path)}`);

    const parts = new Map<string, number>();
    for (const path of paths) for (const [name, size] of partsOf(path)) parts.set(name, (parts.get(name) ?? 0) + size);
    console.log('  made of (before compression):');
    for (const [name, size] of [...parts].sort((a, b) => b[1] - a[1]).slice(0, 25)) {
      console.log(`  ${kilobytes(size).padStart(8)}  ${name}`);
    }
  }
  await browser.close();
};

measure();
