import { fetchTarotReading, toTarotReading } from './readings';

jest.mock('@/platform/storage/fastKeyValueStore', () => ({ fastKeyValueStore: { getBoolean: () => undefined } }));

const cards = ['Past', 'Present', ''].map((position) => ({ name: 'The Sun', position, imageUrl: '' }));

test('replaces missing texts by empty ones, and gives each card’s meaning a title', () => {
  expect(toTarotReading({ success: true, spreadType: 'three-card', cards })).toMatchObject({
    id: '',
    overallMessage: '',
    guidance: '',
    affirmation: '',
    astrologicalConnections: '',
    interpretations: [],
  });
  const interpretation = {
    overall: 'Well.',
    cardMeanings: ['a', 'b', 'c', 'd'],
    astrologicalConnections: '',
    guidance: 'Rest.',
    affirmation: 'I rest.',
  };
  const reading = toTarotReading({ success: true, spreadType: 'three-card', cards, interpretation });
  expect(reading.overallMessage).toBe('Well.');
  expect(reading.interpretations.map(({ title }) => title)).toEqual(['Past', 'Present', 'Card 3', 'Card 4']);
});

test('keeps each text with its card if another card has none', async () => {
  const answer = { success: true, spreadType: 'three-card', cards, interpretation: { cardMeanings: [null, 'b'] } };
  globalThis.fetch = async () => Response.json(answer);
  const { interpretations } = await fetchTarotReading('mali', 'three-card');
  expect(interpretations).toEqual([
    { title: 'Past', content: '' },
    { title: 'Present', content: 'b' },
  ]);
});
