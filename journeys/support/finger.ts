import { setTimeout } from 'node:timers/promises';
import type { Locator, Page } from 'playwright-core';

/** How long a person needs to react to something new. The app may ignore earlier presses. */
const REACTION_MS = 600;

/** The element's middle, once it has stopped moving. */
const placeOf = async (target: Locator) => {
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  return { x: x + width / 2, y: y + height / 2 };
};

/** Waits until the element stays in place: content that loads above it may still move it. */
const aimAt = async (target: Locator) => {
  let place = await placeOf(target);
  for (let look = 0; look < 10; look += 1) {
    await target.page().waitForTimeout(REACTION_MS);
    const now = await placeOf(target);
    if (Math.hypot(now.x - place.x, now.y - place.y) < 2) break;
    place = now;
  }
  return place;
};

type Taps = { times?: number; apart?: number };

/**
 * Taps like a finger: always on the same spot of the screen, whatever appears there meanwhile. Playwright's double click has no
 * pause in which something could appear.
 */
export const tap = async (target: Locator, { times = 1, apart = 220 }: Taps = {}) => {
  const page = target.page();
  const { x, y } = await aimAt(target);
  const screen = await page.context().newCDPSession(page);
  const start = Date.now();
  // The taps don't wait for a busy app, and a busy machine doesn't slow them down.
  const taps = Array.from({ length: times }, async (_, turn) => {
    await setTimeout(turn * apart);
    const timestamp = (start + turn * apart) / 1000;
    await Promise.all([
      screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }], timestamp }),
      screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp: timestamp + 0.03 }),
    ]);
  });
  await Promise.all(taps);
  await screen.detach();
};

/** Presses the phone's back button, after a moment in which a person would look at the page. */
export const pressBack = async (page: Page) => {
  await page.waitForTimeout(REACTION_MS);
  await page.keyboard.press('Escape');
};

/** Presses for longer than any long press needs. */
export const longPress = async (target: Locator) => {
  const page = target.page();
  const place = await aimAt(target);
  const screen = await page.context().newCDPSession(page);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [place] });
  await page.waitForTimeout(1200);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await screen.detach();
};
