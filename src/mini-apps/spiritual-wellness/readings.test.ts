import { toTarotReading } from './readings';

const cards = ['Past', 'Present', ''].map((position) => ({ name: 'The Sun', position, imageUrl: '' }));

test('what the service leaves out of a reading is an empty text, and each meaning has a title', () => {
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

test('where a card’s text is missing, the others are given to no card', () => {
  const interpretation = { cardMeanings: ['a', 'c'] };
  const reading = toTarotReading({ success: true, spreadType: 'three-card', cards, interpretation });
  expect(reading.interpretations).toEqual([
    { title: '', content: 'a' },
    { title: '', content: 'c' },
  ]);
});
