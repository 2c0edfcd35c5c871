import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';
import { buildBrowserApp, install, root } from './build.mjs';

const port = Number(process.env.PORT ?? 4000);
const isDev = process.argv.includes('--dev');

const startSandbox = (env) => {
  const sandbox = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts'], {
    cwd: root,
    env: { ...process.env, PORT: String(port), ...env },
    stdio: ['inherit', 'inherit', 'inherit', 'ipc'],
  });
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => sandbox.kill(signal));
  sandbox.on('close', (code) => process.exit(code ?? 0));
};

await install();

if (isDev) {
  // Not 5000, where macOS has a service of its own.
  const bundlerPort = port + 10_000;
  console.log('Starting the bundler: the app reloads while you write ...');
  // Not through npx: the bundler would go on running after npx is killed.
  const bundler = spawn('node_modules/.bin/expo', ['start', '--web', '--port', String(bundlerPort)], {
    cwd: root,
    env: {
      ...process.env,
      BROWSER: 'none',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      // Otherwise Expo would change tsconfig.json.
      EXPO_NO_TYPESCRIPT_SETUP: '1',
    },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // Hides the bundler's own address, where there is no sandbox.
  createInterface({ input: bundler.stdout }).on('line', (line) => {
    if (!line.startsWith('Waiting on')) console.log(line);
  });
  bundler.on('close', () => process.exit(1));
  process.on('exit', () => bundler.kill());
  startSandbox({ DEV_BUNDLER: `http://localhost:${bundlerPort}` });
} else {
  const folder = await buildBrowserApp();
  console.log('Starting the sandbox ...');
  startSandbox({ APP_DIR: folder });
}
