import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));

/** The settings in a phone build's `.env` aren't for the sandbox. */
export const QUIET = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1' };

/** Runs a command to its end; its output is shown when it fails, or as it comes when `show` is set. */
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
      // Hidden, as Node would show it once more.
      fail(Object.defineProperty(error, 'output', { value: text }));
    });
  });

/** Installs the packages that the lock file names, when they aren't there yet. */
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

/** Whoever works beside others on a port of their own has a build of their own, too. */
const port = Number(process.env.PORT ?? 4000);
const BROWSER_APP = port === 4000 ? '.build/web' : `.build/web-${port}`;

/** The browser app, one bundle for both countries; built again only when something it is made of changed. */
export const buildBrowserApp = async (folder = BROWSER_APP) => {
  const stamp = join(root, folder, '.built');
  const changed = Math.max(...SOURCES.map((path) => newest(join(root, path))));
  if (existsSync(stamp) && Number(readFileSync(stamp, 'utf8')) >= changed) return folder;
  console.log('Building the browser app ...');
  mkdirSync(join(root, folder), { recursive: true });
  await run('npx', ['expo', 'export', '-p', 'web', '--output-dir', folder], { env: QUIET });
  writeFileSync(stamp, String(changed));
  return folder;
};

/** The phone's bundle of one country, without the native part around it. */
export const bundleForAndroid = (folder, settings) =>
  run('npx', ['expo', 'export', '-p', 'android', '--output-dir', folder, '--no-bytecode', '--no-minify'], {
    env: { ...QUIET, ...settings },
  });
