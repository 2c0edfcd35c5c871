import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { buildBrowserApp, install, root, run } from './build.mjs';

/** Plays the journeys side by side, or only those whose file name holds one of the given words. */
const words = process.argv.slice(2);
const files = readdirSync(join(root, 'journeys'))
  .filter((name) => name.endsWith('.journey.ts') && (words.length === 0 || words.some((word) => name.includes(word))))
  .map((name) => join('journeys', name));

if (files.length === 0) {
  console.error(`No journey is named like "${words.join('" or "')}".`);
  process.exit(1);
}

await install();
const appFolder = process.env.APP_DIR ?? (await buildBrowserApp());
await run(process.execPath, ['--import', 'tsx', 'journeys/support/unpackBrowser.ts']);

const atOnce = `--test-concurrency=${process.env.JOURNEYS_AT_ONCE ?? 6}`;
const options = ['--import', 'tsx', '--test', '--test-force-exit', atOnce, '--test-reporter=spec'];
await run(process.execPath, [...options, ...files], { show: true, env: { APP_DIR: appFolder } }).catch(() =>
  process.exit(1),
);
