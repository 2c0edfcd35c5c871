/*
 * Checks the calorie tracker in two ways: the meal list through real requests to its handler, and
 * the dish recognition and daily need by direct calls. The steps of the first test build on each
 * other, as they share one world and a meal is deleted midway.
 */
import { createRequestHandler } from '../../requestHandler';
import { createWorld } from '../../world/world';
import { calorieTracker } from './calorieTracker';
import { dailyNeed } from './dailyNeed';
import { recognise } from './recognise';

const world = createWorld('th');
const { answer } = createRequestHandler(calorieTracker.routesNamed('calorieTracker'), world);
const ask = async (method: string, path: string) => {
  const request = new Request(`http://box/functions/calorieTrackerMealDataHandler${path}`, { method });
  const text = await (await answer(request, new URL(request.url))).text();
  // A successful deletion answers with an empty text, on which `JSON.parse` would throw.
  return text && JSON.parse(text);
};

const amounts = { calories: 100, carbs: 1, protein: 2, fats: 3, sugar: 4 };
const names = { name: 'Rice', nameEn: 'Rice', nameTh: 'ข้าว', nameId: 'Nasi' };
const rest = { comments: '', imageName: '', thumbnailName: '', userId: 'mali' };

test('continues the list after a deleted meal, and uses the days of Bangkok', async () => {
  // 0:30 on 9 March in Bangkok, and an hour earlier for each further meal.
  world.tools.calorieTracker.meals = ['c', 'b', 'a'].map((id, hours) => {
    // The stored list starts with the newest meal, "c", while the answers are expected oldest
    // first, so the sorting is tested as well.
    const timestamp = new Date(Date.UTC(2026, 2, 8, 17 - hours, 30)).toISOString();
    return { id, ...amounts, ...names, ...rest, timestamp };
  });
  const idsAfter = async (id: string) =>
    (await ask('GET', `?userId=mali&limit=2&lastDocId=${id}`)).meals.map((meal: { id: string }) => meal.id);

  expect(await idsAfter('')).toEqual(['a', 'b']);
  // Another user's request must leave the meal alone. The total of 200 below proves it: "a" and
  // "b" lie on 8 March with 100 each, and "c" on the 9th.
  await ask('DELETE', '?id=b&userId=somebody');
  expect(await ask('GET', '/daily-totals?userId=mali&date=2026-03-08')).toMatchObject({ calories: 200 });
  await ask('DELETE', '?id=b&userId=mali');
  // The deleted "b" still marks the place in the list, so "c" follows.
  expect(await idsAfter('b')).toEqual(['c']);
  expect(await idsAfter('c')).toEqual([]);
  // The end is 23:59:59.999 on 9 March in Bangkok, so that day still counts. The 8th remains
  // because of "a".
  expect(await ask('GET', '/dates?userId=mali&startDate=2026-03-08&endDate=2026-03-09T16:59:59.999Z')).toEqual({
    dates: ['2026-03-09', '2026-03-08'],
  });
});

test('recognises dishes by photo and comment, and adapts the daily need to the body', () => {
  const dishes = Array.from({ length: 40 }, (_, byte) => recognise(Uint8Array.of(byte), '').englishName);
  expect(new Set(dishes).size).toBeGreaterThan(8);
  const photo = Uint8Array.of(1);
  // The photo stays the same, so only the comment can double the calories.
  expect(recognise(photo, 'two plates').calories).toBe(2 * (recognise(photo, '').calories ?? 0));
  const body = { gender: 'male', age: 30, weightKg: 70, heightCm: 170, workoutHoursPerWeek: 3 };
  expect(dailyNeed({ ...body, weightKg: 90 }).calories).toBeGreaterThan(dailyNeed(body).calories);
  expect(dailyNeed({ ...body, workoutHoursPerWeek: 10 }).calories).toBeGreaterThan(dailyNeed(body).calories);
});
