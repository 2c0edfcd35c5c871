import { createMeal } from './meals';

jest.mock('@/platform/storage/fastKeyValueStore', () => ({ fastKeyValueStore: { getBoolean: () => undefined } }));

test('a list whose last meal has no id is read to there, and not from its start again', async () => {
  let reads = 0;
  globalThis.fetch = async (_, { method = 'GET' } = {}) => {
    if (method !== 'GET') return Response.json({});
    reads += 1;
    if (reads > 9) throw new TypeError('Nobody asks so often');
    return Response.json({ meals: [{ id: '', timestamp: '2026-03-14T08:00:00Z' }] });
  };
  await createMeal({
    userId: 'mali',
    name: 'Rice',
    nameEn: 'Rice',
    nameTh: 'ข้าว',
    imageName: 'rice.jpg',
    thumbnailName: 'rice_small.jpg',
    comments: '',
    timestamp: '2026-03-14T12:00:00Z',
    calories: 200,
    carbs: 45,
    fats: 0,
    protein: 4,
    sugar: 0,
  });
  expect(reads).toBe(1);
});
