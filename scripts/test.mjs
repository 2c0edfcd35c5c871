import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildBrowserApp, EXPO_ENV, install, root, run } from './build.mjs';
import { compileKotlin } from './kotlin/compile.mjs';

/**
 * Runs every check that needs no phone. At the end it prints how many tests have passed and failed, and which journeys only
 * passed on the second try: the machine may have been busy, but race conditions look the same.
 */

const step = async (name, work) => {
  const start = Date.now();
  try {
    await work();
    console.log(`ok      ${name} (${Math.round((Date.now() - start) / 1000)} s)`);
    return true;
  } catch (error) {
    console.error(`FAILED  ${name}: ${error.message}`);
    return false;
  }
};

const npm = (script, ...args) => run('npm', ['run', '--silent', script, '--', ...args]);

/** Generates the native project of one country in a temporary copy, not among the sources. */
const prebuildAndroid = async (country) => {
  const copy = mkdtempSync(join(tmpdir(), `tavoro-${country}-`));
  try {
    for (const name of ['app.config.ts', 'native', 'package.json', 'tsconfig.json', 'index.ts', 'src']) {
      cpSync(join(root, name), join(copy, name), { recursive: true });
    }
    symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'));
    await run('npx', ['expo', 'prebuild', '-p', 'android', '--no-install'], {
      cwd: copy,
      env: { ...EXPO_ENV, EXPO_PUBLIC_ENV: country },
    });
  } finally {
    rmSync(copy, { recursive: true, force: true });
  }
};

const kotlin = async () => {
  const hasJava = await run('java', ['-version']).then(
    () => true,
    () => false,
  );
  if (hasJava) return step("the app's own Kotlin", compileKotlin);
  console.log("LEFT OUT  the app's own Kotlin: only Java can compile it, and there is none");
  return true;
};

/** Bundles one country's phone app, and opens each of its pages without a phone. */
const simulatePhone = (country) => run(process.execPath, ['--import', 'tsx', 'scripts/simulatePhone.mjs', country]);

const count = { passed: 0, failed: 0 };

const unitTests = async () => {
  const report = join(root, '.build', 'unit.json');
  // Jest may fail before it writes a report: then the last run's must not be counted.
  rmSync(report, { force: true });
  try {
    await run('npx', ['jest', '--silent', '--json', `--outputFile=${report}`]);
  } finally {
    if (existsSync(report)) {
      const { numPassedTests, numFailedTests, numFailedTestSuites } = JSON.parse(readFileSync(report, 'utf8'));
      count.passed += numPassedTests;
      count.failed += numFailedTests || numFailedTestSuites;
    }
  }
};

const JOURNEYS_OUTPUT = '.build/journeys.txt';
let flaky = [];

const journeys = async () => {
  const read = (output = '') => {
    writeFileSync(join(root, JOURNEYS_OUTPUT), output);
    flaky = [...output.matchAll(/Only at the second try: (.*)/g)].map(([, name]) => name);
    count.passed += Number(/^ℹ pass (\d+)/m.exec(output)?.[1] ?? 0);
    count.failed += Number(/^ℹ fail (\d+)/m.exec(output)?.[1] ?? 0);
  };
  await run(process.execPath, ['scripts/journeys.mjs']).then(read, (error) => {
    read(error.output);
    throw error;
  });
};

await install();

const checks = await Promise.all([
  step('browser app', () => buildBrowserApp()),
  (async () => [
    await step('types', () => npm('types')),
    await step('lint', () => npm('lint')),
    await step('unit tests', unitTests),
  ])(),
]);

const builds = await Promise.all([
  step('journeys', journeys),
  (async () => {
    const done = [await kotlin()];
    for (const country of ['th', 'id']) {
      done.push(await step(`pages on a simulated phone "${country}"`, () => simulatePhone(country)));
      done.push(await step(`native project "${country}"`, () => prebuildAndroid(country)));
    }
    return done;
  })(),
]);

const results = [...checks, ...builds].flat();
// A build or a check that failed counts as a failed test, so that the last line never looks better than it is.
const other = results.filter((ok) => !ok).length;
if (flaky.length > 0) {
  console.log(`${flaky.length} only at the second try; ${JOURNEYS_OUTPUT} holds what they said at first:`);
  for (const name of flaky) console.log(`  ${name}`);
}
console.log(`${count.passed} passed, ${Math.max(count.failed, other)} failed`);
process.exit(other > 0 ? 1 : 0);
