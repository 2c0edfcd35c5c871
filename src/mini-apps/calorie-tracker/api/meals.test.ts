import { queryClient } from '@/api/queryClient';
import { createMeal } from './meals';

jest.mock('@/platform/storage/fastKeyValueStore', () => ({ fastKeyValueStore: { getBoolean: () => undefined } }));

const TIME = '2026-03-14T12:00:00Z';
const rice = {
  userId: 'mali',
  name: 'Rice',
  nameEn: 'Rice',
  nameTh: 'ข้าว',
  imageName: 'rice.jpg',
  thumbnailName: 'rice_small.jpg',
  comments: '',
  timestamp: TIME,
  calories: 200,
  carbs: 45,
  fats: 0,
  protein: 4,
  sugar: 0,
};

test('stops the search for a new meal at a page whose last meal has no id', async () => {
  let reads = 0;
  globalThis.fetch = async (_, { method = 'GET' } = {}) => {
    if (method !== 'GET') return Response.json({});
    reads += 1;
    if (reads > 9) throw new TypeError('Nobody asks so often');
    return Response.json({ meals: [{ id: '', timestamp: '2026-03-14T08:00:00Z' }] });
  };
  await createMeal(rice);
  expect(reads).toBe(1);
});

const old = Array.from({ length: 300 }, (_, index) => ({ id: `${index}`, imageName: '', timestamp: TIME }));
const made = { id: 'made', imageName: 'rice.jpg', timestamp: TIME };

test.each([
  ['first', 'whole', [made, ...old], [old, []], 1],
  ['last', 'whole', [...old, made], [old, []], 2],
  ['first', 'cut off', [made, ...old], [old.slice(0, 60)], 1],
  // The new meal is on a page that isn't loaded yet.
  ['last', 'cut off', [...old, made], [old.slice(0, 60)], 10],
])(
  'finds a new meal without loading the whole list again: %s in the list, cache %s',
  async (_, state, all, pages, most) => {
    let reads = 0;
    globalThis.fetch = async (address, { method = 'GET' } = {}) => {
      if (method !== 'GET') return Response.json({});
      reads += 1;
      const start =
        all.findIndex(({ id }) => id === new URL(`${address}`, 'http://box').searchParams.get('lastDocId')) + 1;
      return Response.json({ meals: all.slice(start, start + 30) });
    };
    const queryKey = ['calorie_tracker_meals', 'mali'];
    queryClient.setQueryData(queryKey, { pages, pageParams: pages.map(() => '') });
    await createMeal(rice);
    expect(reads).toBe(most);
    expect(queryClient.getQueryState(queryKey)?.isInvalidated).toBe(state === 'cut off');
    queryClient.clear();
  },
);
