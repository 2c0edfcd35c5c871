/**
 * Users tap twice where once is enough, and keep tapping while nothing seems to happen. If a page, a window or another button
 * appears under the finger meanwhile, these taps weren't meant for it. So presses are ignored until it has stopped moving and
 * was visible for a moment. Each ignored tap extends this pause, as more may follow, but only up to a limit.
 */

/** The longest time between the taps of a double tap. Nobody reacts faster to something new, either. */
const DOUBLE_TAP_MS = 350;

/** Ignored taps can extend a pause by this much. */
const MAX_EXTENSION_MS = 1000;

/** In points: repeated taps are no further apart. */
const REACH = 48;

type Point = { x: number; y: number };

type Press = Point & { time: number };

/** With `place`, only presses near it are ignored. */
type Pause = { end: number; latestEnd: number; place?: Point };

let pauses: Pause[] = [];
let lastPlace: Point | undefined;
/** The pauses because of which the last press was ignored. */
let reasons: Pause[] = [];

const begin = (openingMs: number, place?: Point) => {
  const now = performance.now();
  const end = now + openingMs + DOUBLE_TAP_MS;
  pauses = [...pauses.filter((pause) => pause.end > now), { end, latestEnd: end + MAX_EXTENSION_MS, place }];
};

const isAround = (place: Point | undefined, { x, y }: Point) => !place || Math.hypot(place.x - x, place.y - y) <= REACH;

/** Call this when a page, a window or its next step appears. `openingMs` is the duration of its animation in milliseconds. */
export const pausePresses = (openingMs = 0) => begin(openingMs);

const pauseAt = (place: Point | undefined) => {
  if (place) begin(0, place);
};

/**
 * Call this when a press changes what is under the finger, such as "apply" to "cancel". Further presses on that spot are ignored
 * for a moment, while the rest of the page keeps working.
 */
export const pausePressesHere = () => pauseAt(lastPlace);

/** The same for a press that starts some work: call the function that this returns when the work ends. */
export const createSpotPause = () => {
  const place = lastPlace;
  return () => pauseAt(place);
};

let prepare = () => {};

/** Sets a function to run before each press: a new page is visible a moment before the app is notified of it. */
export const beforeEachPress = (run: () => void) => {
  prepare = run;
};

/** Also remembers the press, for `pausePressesHere`, `createSpotPause` and `prolongPause`. */
export const shouldIgnorePress = (press: Press) => {
  prepare();
  reasons = pauses.filter(({ end, place }) => press.time < end && isAround(place, press));
  if (reasons.length > 0) return true;
  lastPlace = { x: press.x, y: press.y };
  return false;
};

/** Whether the press that is going on, or the last one, is ignored. For gestures: a busy app hears of them late. */
export const isPressIgnored = () => reasons.length > 0;

/** Call this when the finger of an ignored press is lifted: only then was it a tap, and not the start of scrolling. */
export const prolongPause = (time: number) => {
  for (const pause of reasons) pause.end = Math.min(Math.max(pause.end, time + DOUBLE_TAP_MS), pause.latestEnd);
};
