import { readdirSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { run as play } from 'node:test';
import { spec } from 'node:test/reporters';
import { buildBrowserApp, install, root, run } from './build.mjs';

/**
 * Runs the journeys in parallel, or only those whose file name contains one of the given words. The largest files start first, so
 * that no long journey runs alone at the end. `node --test` would start them by name.
 */
const words = process.argv.slice(2);
const files = readdirSync(join(root, 'journeys'))
  .filter((name) => name.endsWith('.journey.ts') && (words.length === 0 || words.some((word) => name.includes(word))))
  .map((name) => join('journeys', name))
  .sort((one, other) => statSync(other).size - statSync(one).size);

if (files.length === 0) {
  console.error(`No journey is named like "${words.join('" or "')}".`);
  process.exit(1);
}

await install();
process.env.APP_DIR ??= await buildBrowserApp();
await run(process.execPath, ['--import', 'tsx', 'journeys/support/unpackBrowser.ts']);

process.env.NODE_OPTIONS = '--import tsx';
// With more browsers than cores, pages are so slow that journeys fail.
const atOnce = Number(process.env.JOURNEYS_AT_ONCE ?? Math.min(6, availableParallelism()));
play({ files, concurrency: atOnce, forceExit: true })
  .on('test:fail', () => {
    process.exitCode = 1;
  })
  .compose(new spec())
  .pipe(process.stdout);
