import { createSpotPause, isPressIgnored, pausePresses, prolongPause, shouldIgnorePress } from './pressPause';

const HERE = { x: 200, y: 700 };
const NEAR = { x: 212, y: 690 };
const ELSEWHERE = { x: 60, y: 300 };

let now = 0;

beforeEach(() => {
  // Later than any pause of the test before.
  now += 100_000;
  jest.spyOn(performance, 'now').mockImplementation(() => now);
});

afterEach(() => jest.restoreAllMocks());

/** The taps that aren't ignored, in milliseconds since the start. */
const acceptedTaps = (taps: number[], place = HERE) => {
  const start = now;
  return taps.filter((time) => {
    now = start + time;
    if (!shouldIgnorePress({ ...place, time: now })) return true;
    // A finger stays down for a moment.
    prolongPause(now + 80);
    return false;
  });
};

const tapsEvery = (apart: number, until: number) =>
  Array.from({ length: until / apart }, (_, turn) => (turn + 1) * apart);

test.each<[name: string, openingMs: number, taps: number[], accepted: number[]]>([
  ['ignores the second tap of a double tap', 0, [200], []],
  ['ignores further quick taps', 0, [250, 500, 750], []],
  ['accepts slow taps', 0, [400, 600], [400, 600]],
  ['ignores taps while a window is opening', 370, [450, 700], []],
  ['accepts a tap once a window has been open for a moment', 370, [730], [730]],
  ['accepts quick taps again after a limit', 0, tapsEvery(250, 2000), [1500, 1750, 2000]],
])('%s', (_, openingMs, taps, accepted) => {
  pausePresses(openingMs);
  expect(acceptedTaps(taps)).toEqual(accepted);
});

test('after a press has finished its work, ignores taps near it, but not elsewhere', () => {
  expect(acceptedTaps([0])).toEqual([0]);
  const end = createSpotPause();
  now += 60;
  end();
  expect(acceptedTaps([100], ELSEWHERE)).toEqual([100]);
  expect(acceptedTaps([140, 390], NEAR)).toEqual([]);
  expect(acceptedTaps([450], NEAR)).toEqual([450]);
});

test('scrolling doesn’t extend the pause', () => {
  pausePresses();
  now += 300;
  expect(shouldIgnorePress({ ...HERE, time: now })).toBe(true);
  expect(acceptedTaps([100])).toEqual([100]);
});

test('a gesture is still ignored if the app was busy when its tap came', () => {
  pausePresses();
  expect(acceptedTaps([200])).toEqual([]);
  now += 900;
  expect(isPressIgnored()).toBe(true);
  expect(acceptedTaps([0])).toEqual([0]);
  expect(isPressIgnored()).toBe(false);
});
