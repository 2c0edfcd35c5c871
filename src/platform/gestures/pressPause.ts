/**
 * Fingers tap twice where once is enough, and go on tapping while nothing seems to happen. Whatever comes up under them
 * meanwhile was not what they meant. So it is deaf until it stands and has been seen for a moment; a tap that it leaves
 * out prolongs this, as more may follow, but not for ever.
 */

/** Two taps of a double tap come no further apart, and nobody answers sooner to what they have just seen. */
const DOUBLE_TAP_MS = 350;

/** After this time more whoever goes on tapping is heard. */
const MAX_EXTENSION_MS = 1000;

/** A finger that taps again comes down no further away. */
const REACH = 48;

type Point = { x: number; y: number };

type Press = Point & { time: number };

/** Everywhere, or only around the place where something changed. */
type Pause = { end: number; last: number; place?: Point };

let pauses: Pause[] = [];
let lastPlace: Point | undefined;
/** What left out the last press. */
let reasons: Pause[] = [];

const begin = (standsIn: number, place?: Point) => {
  const now = performance.now();
  const end = now + standsIn + DOUBLE_TAP_MS;
  pauses = [...pauses.filter((pause) => pause.end > now), { end, last: end + MAX_EXTENSION_MS, place }];
};

const isAround = (place: Point | undefined, { x, y }: Point) => !place || Math.hypot(place.x - x, place.y - y) <= REACH;

/** Something else comes up: a page, a window, its next step. `standsIn` is how long it moves until it stands there. */
export const pausePresses = (standsIn = 0) => begin(standsIn);

/**
 * Called when a press begins some work; what it returns is called when the work ends. By then something else may stand at
 * that place, "cancel" instead of "apply" for instance. The rest of the page goes on listening.
 */
export const createSpotPause = () => {
  const place = lastPlace;
  return () => {
    if (place) begin(0, place);
  };
};

let look = () => {};

/** Called before each press: a page is on the screen a moment before the app hears that it has changed. */
export const beforeEachPress = (lookNow: () => void) => {
  look = lookNow;
};

/** Whether a press is left out. */
export const shouldIgnorePress = (press: Press) => {
  look();
  reasons = pauses.filter(({ end, place }) => press.time < end && isAround(place, press));
  if (reasons.length > 0) return true;
  lastPlace = { x: press.x, y: press.y };
  return false;
};

/** The press that was left out was a tap, and not the beginning of scrolling: the finger is up again. */
export const prolongPause = (time: number) => {
  for (const pause of reasons) pause.end = Math.min(Math.max(pause.end, time + DOUBLE_TAP_MS), pause.last);
};
