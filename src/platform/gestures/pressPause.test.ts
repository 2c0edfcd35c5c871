import { createSpotPause, pausePresses, prolongPause, shouldIgnorePress } from './pressPause';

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
const heardOf = (taps: number[], place = HERE) => {
  const start = now;
  return taps.filter((time) => {
    now = start + time;
    if (!shouldIgnorePress({ ...place, time: now })) return true;
    // A finger stays down for a moment.
    prolongPause(now + 80);
    return false;
  });
};

const drum = (apart: number, until: number) => Array.from({ length: until / apart }, (_, turn) => (turn + 1) * apart);

test.each<[who: string, openingMs: number, taps: number[], heard: number[]]>([
  ['the second tap of a double tap', 0, [200], []],
  ['three and four taps', 0, [250, 500, 750], []],
  ['a calm person', 0, [400, 600], [400, 600]],
  ['a window that still slides', 370, [450, 700], []],
  ['a calm person before a window that stands', 370, [730], [730]],
  ['whoever goes on and on', 0, drum(250, 2000), [1500, 1750, 2000]],
])('%s: something else came up', (_, openingMs, taps, heard) => {
  pausePresses(openingMs);
  expect(heardOf(taps)).toEqual(heard);
});

test('where a press has ended something else may stand, the rest of the page listens', () => {
  expect(heardOf([0])).toEqual([0]);
  const end = createSpotPause();
  now += 60;
  end();
  expect(heardOf([100], ELSEWHERE)).toEqual([100]);
  expect(heardOf([140, 390], NEAR)).toEqual([]);
  expect(heardOf([450], NEAR)).toEqual([450]);
});

test('a finger that begins to scroll prolongs nothing', () => {
  pausePresses();
  now += 300;
  expect(shouldIgnorePress({ ...HERE, time: now })).toBe(true);
  expect(heardOf([100])).toEqual([100]);
});
