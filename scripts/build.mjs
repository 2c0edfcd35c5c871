import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));

/** Expo must not read `.env` here: its settings are for phone builds, not for the sandbox. */
export const EXPO_ENV = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1' };

/** Runs a command and returns its output. The output is printed if the command fails, or immediately with `show`. */
export const run = (command, args, { env = {}, show = false, cwd = root } = {}) =>
  new Promise((done, fail) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...process.env, ...env },
      stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe'],
    });
    const output = [];
    for (const stream of [child.stdout, child.stderr]) stream?.on('data', (text) => output.push(text));
    child.on('error', fail);
    child.on('close', (code) => {
      const text = Buffer.concat(output).toString();
      if (code === 0) return done(text);
      process.stderr.write(text);
      const error = new Error(`"${command} ${args.join(' ')}" failed`);
      // Not enumerable: Node would print the output once more with the error.
      fail(Object.defineProperty(error, 'output', { value: text }));
    });
  });

/** Installs the packages, if the lock file has changed since the last time. */
export const install = async () => {
  const stamp = join(root, 'node_modules', '.installed');
  const wanted = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  console.log('Installing packages (a few minutes the first time) ...');
  await run('npm', ['install', '--no-audit', '--no-fund', '--loglevel=error'], { show: true });
  writeFileSync(stamp, wanted);
};

const exportApp = (args, settings) =>
  run('npx', ['expo', 'export', ...args], { env: { ...EXPO_ENV, ...settings } }).catch((error) => {
    // How the React Compiler begins its list of errors, which doesn't say what to do.
    if (/Found \d+ errors?:/.test(error.output))
      console.error(
        'The React Compiler can\'t compile this code. "Building and testing" in KNOWN.md says what to rewrite.',
      );
    throw error;
  });

const newest = (path) => {
  const stat = statSync(path);
  if (!stat.isDirectory()) return stat.mtimeMs;
  return Math.max(stat.mtimeMs, ...readdirSync(path).map((name) => newest(join(path, name))));
};

const SOURCES = [
  'src',
  'public',
  'index.ts',
  'app.config.ts',
  'metro.config.js',
  'babel.config.js',
  'package-lock.json',
];

/** Each port has its own build, so that several developers or tools can work side by side. */
const port = Number(process.env.PORT ?? 4000);
const BROWSER_APP = port === 4000 ? '.build/web' : `.build/web-${port}`;

/** Builds the browser app, one bundle for both countries, and returns its folder. Does nothing if no source has changed. */
export const buildBrowserApp = async (folder = BROWSER_APP) => {
  const stamp = join(root, folder, '.built');
  const changed = Math.max(...SOURCES.map((path) => newest(join(root, path))));
  if (existsSync(stamp) && Number(readFileSync(stamp, 'utf8')) >= changed) return folder;
  console.log('Building the browser app ...');
  mkdirSync(join(root, folder), { recursive: true });
  await exportApp(['-p', 'web', '--output-dir', folder]);
  writeFileSync(stamp, String(changed));
  return folder;
};

/** Builds one country's JavaScript bundle for phones, without the native app around it. */
export const bundleForAndroid = (folder, settings) =>
  exportApp(['-p', 'android', '--output-dir', folder, '--no-bytecode', '--no-minify'], settings);
