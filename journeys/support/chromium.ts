import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome'];

const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder: string) => NAMES.map((name) => join(folder, name)))
    .find(existsSync);

/** The machine's own browser (or the one that CHROMIUM names), else the one that comes as a package. */
export const launchChromium = async (): Promise<Browser> => {
  const installed = process.env.CHROMIUM || onPath();
  const quiet = ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'];
  // A graphics card that is only played costs three times as much as none.
  const args = [...quiet, '--disable-gpu'];
  if (installed) return chromium.launch({ executablePath: installed, args });
  // The package holds a Linux program. On a Mac, Chrome stands in a folder that Playwright knows.
  if (process.platform !== 'linux') return chromium.launch({ channel: 'chrome', args });

  const { default: packed } = await import('@sparticuz/chromium');
  return chromium.launch({
    executablePath: await packed.executablePath(),
    args: [
      ...packed.args.filter((arg) => !/^--(single-process|use-gl|use-angle|.*(gpu|swiftshader))/.test(arg)),
      ...args,
    ],
  });
};
