import { setTimeout } from 'node:timers/promises';
import type { Locator, Page } from 'playwright-core';

/** Nobody presses a thing sooner after it has come to stand. */
const REACTION_MS = 600;

/** Where it stands, once it has stopped moving. */
const placeOf = async (target: Locator) => {
  await target.scrollIntoViewIfNeeded();
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  return { x: x + width / 2, y: y + height / 2 };
};

/** Looks at it first: what still moves, because something above it has come, is looked at again. */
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
 * Taps as a finger does: on the screen, where the thing stood at first, whatever has come up there since. A script's
 * double click has no pause, so that nothing can come up in between.
 */
export const tap = async (target: Locator, { times = 1, apart = 220 }: Taps = {}) => {
  const page = target.page();
  const { x, y } = await aimAt(target);
  const screen = await page.context().newCDPSession(page);
  const start = Date.now();
  // The finger doesn't wait for an app that is busy, and a busy machine doesn't make it slower.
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

/** The phone's own button. Nobody goes back before they have looked, either. */
export const pressBack = async (page: Page) => {
  await page.waitForTimeout(REACTION_MS);
  await page.keyboard.press('Escape');
};

/** Stays on it until it has been felt, and longer. */
export const longPress = async (target: Locator) => {
  const page = target.page();
  const place = await aimAt(target);
  const screen = await page.context().newCDPSession(page);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [place] });
  await page.waitForTimeout(1200);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await screen.detach();
};
