import { getTarotCardImageUrl } from './pictures';

test.each([
  ['The Fool', 'tarot-cards/0%20-%20The%20Fool.png'],
  [' the fool ', 'tarot-cards/0%20-%20The%20Fool.png'],
  ['9 of Cups', 'tarot-cards/VIIII%20-%20Nine%20of%20Cups.png'],
  ['Ace of Pentacles', 'tarot-cards/I%20-%20Ace%20of%20Pentacles.png'],
  ['King of Swords', 'tarot-cards/XIV%20-%20King%20of%20Swords.png'],
  ['Nine of Cups', 'tarot-cards.png'],
])('returns the picture of the card "%s"', (name, file) => {
  expect(getTarotCardImageUrl(name)).toMatch(`/spiritual-wellness-mini-app/${file}`);
});
