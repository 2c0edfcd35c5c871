import { existsSync } from 'node:fs';
import { install, run } from './build.mjs';

const { ANDROID_HOME, ANDROID_SDK_ROOT, EXPO_PUBLIC_ENV } = process.env;
const sdk = ANDROID_HOME ?? ANDROID_SDK_ROOT;

const refusal =
  !sdk || !existsSync(sdk)
    ? 'No Android SDK found: install it and set ANDROID_HOME.'
    : !['th', 'id'].includes(EXPO_PUBLIC_ENV)
      ? 'Set EXPO_PUBLIC_ENV to "th" or "id": the country that the app is built for.'
      : undefined;

if (refusal) {
  console.error(refusal);
  process.exit(1);
}

await install();
await run('npx', ['expo', 'run:android'], { show: true });
