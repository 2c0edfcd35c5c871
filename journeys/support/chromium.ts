import { existsSync, mkdirSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome'];

const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder: string) => NAMES.map((name) => join(folder, name)))
    .find(existsSync);

/** Starts the browser named in `CHROMIUM`, or else an installed one, or else the one from the npm package. */
export const launchChromium = async (): Promise<Browser> => {
  const installed = process.env.CHROMIUM || onPath();
  const quiet = ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'];
  // Without this, Chromium emulates a graphics card, which is three times slower.
  const args = [...quiet, '--disable-gpu'];
  if (installed) return chromium.launch({ executablePath: installed, args });
  // The package only has a Linux program. On a Mac, Playwright finds Chrome by itself.
  if (process.platform !== 'linux') return chromium.launch({ channel: 'chrome', args });

  // The package unpacks the browser into `TMPDIR`. On a shared machine, another user's may be there, which can't be started.
  process.env.TMPDIR = join(tmpdir(), `tavoro-${process.getuid?.()}`);
  mkdirSync(process.env.TMPDIR, { recursive: true });
  const { default: packed } = await import('@sparticuz/chromium');
  return chromium.launch({
    executablePath: await packed.executablePath(),
    args: [
      ...packed.args.filter((arg) => !/^--(single-process|use-gl|use-angle|.*(gpu|swiftshader))/.test(arg)),
      ...args,
    ],
  });
};
