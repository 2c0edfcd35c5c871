import { mkdirSync, readFileSync } from 'node:fs';
import { toFile } from 'qrcode';
import { countries } from '@/base/country';

/**
 * Draws the QR codes for shared screenshots: `npx tsx scripts/share-codes.mts`. Each opens the app's page in the store, and tells
 * the store which kind of screen was shared.
 */
const FOLDER = 'src/assets/images/share';

/** The source file that names the pictures. */
const source = readFileSync('src/device/capture/shareCodes.ts', 'utf8');

/** Greyscale without filters: a third of the size. */
const SMALL = { deflateStrategy: 0, colorType: 0, filterType: 0 };

for (const [country, { androidAppId }] of Object.entries(countries)) {
  mkdirSync(`${FOLDER}/${country}`, { recursive: true });
  for (const [, code] of source.matchAll(new RegExp(`${country}/qr_code_(\\w+)\\.png`, 'g'))) {
    const link = `https://play.google.com/store/apps/details?id=${androidAppId}&referrer=share_${code}`;
    await toFile(`${FOLDER}/${country}/qr_code_${code}.png`, link, {
      errorCorrectionLevel: 'L',
      margin: 3,
      scale: 6,
      rendererOpts: SMALL,
    });
  }
}
