import { readdirSync } from 'node:fs';
import { run } from 'node:test';
import { spec } from 'node:test/reporters';
import { buildBrowserApp } from './build.mjs';

/** Plays the journeys side by side, or only those whose file name holds one of the given words. */
const words = process.argv.slice(2);
const files = readdirSync('journeys')
  .filter((name) => name.endsWith('.journey.ts'))
  .filter((name) => words.length === 0 || words.some((word) => name.includes(word)))
  .map((name) => `journeys/${name}`);

process.env.APP_DIR ??= await buildBrowserApp();

let failed = 0;
let passed = 0;
run({ files, concurrency: Number(process.env.JOURNEYS_AT_ONCE ?? 4) })
  .on('test:fail', ({ details }) => {
    if (details.type !== 'suite') failed += 1;
  })
  .on('test:pass', ({ details }) => {
    if (details.type !== 'suite') passed += 1;
  })
  .on('end', () => {
    process.exitCode = failed > 0 || passed === 0 ? 1 : 0;
  })
  .compose(new spec())
  .pipe(process.stdout);
