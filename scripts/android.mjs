import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { install, root, run } from './build.mjs';

// Expo reads this file by itself, but the checks below need its values, too.
const settings = join(root, '.env');
if (existsSync(settings)) process.loadEnvFile(settings);

const { ANDROID_HOME, ANDROID_SDK_ROOT, EXPO_PUBLIC_ENV, EXPO_PUBLIC_API_URL } = process.env;
const sdk = ANDROID_HOME ?? ANDROID_SDK_ROOT;

const refuse = (reason) => {
  console.error(reason);
  process.exit(1);
};
if (!sdk || !existsSync(sdk)) refuse('No Android SDK found: install it and set ANDROID_HOME.');
if (!['th', 'id'].includes(EXPO_PUBLIC_ENV))
  refuse('Set EXPO_PUBLIC_ENV to "th" or "id": the country that the app is built for.');
if (EXPO_PUBLIC_ENV === 'th' && !EXPO_PUBLIC_API_URL)
  refuse('Set EXPO_PUBLIC_API_URL to the address of the marketplace: without it the shop stays closed.');

await install();
// The existing native project may be for the other country or have other settings.
await run('npx', ['expo', 'prebuild', '-p', 'android', '--clean', '--no-install'], { show: true });
await run('npx', ['expo', 'run:android'], { show: true });
