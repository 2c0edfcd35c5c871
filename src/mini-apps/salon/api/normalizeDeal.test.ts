/*
 * Runs `normalizeDeal` on small raw deals, each about one rule: text as numbers, missing or zero
 * prices, the source of the discount, split coordinates and alternative field names.
 */
import { normalizeDeal } from './normalizeDeal';

// The first row expects 15 because (1000 - 850) / 1000 is 15%. A price of 0 must survive as a real
// price, while a missing one falls back to the market price.
test.each<[what: string, sent: Record<string, unknown>, read: object]>([
  [
    'few fields, and numbers as text',
    { salonId: 's1', price: '850', marketPrice: '1000' },
    {
      name: 'Salon',
      discountedPrice: 850,
      originalPrice: 1000,
      discount: 15,
      rating: undefined,
      coordinates: undefined,
      address: '',
    },
  ],
  ['no price', { name: 'Lotus' }, { discountedPrice: undefined, discount: undefined }],
  ['a price of 0', { price: 0, marketPrice: 500 }, { discountedPrice: 0, discount: 100 }],
  ['only a market price', { marketPrice: 500 }, { discountedPrice: 500, discount: 0 }],
  ['a price above the market price', { price: 900, marketPrice: 500 }, { discount: 0 }],
  ['a discount from the service', { price: 900, marketPrice: 1000, savings: { percentage: 25 } }, { discount: 25 }],
  [
    'coordinates in two places',
    { latitude: '13.7', coordinates: { longitude: 100.6 } },
    { coordinates: { latitude: 13.7, longitude: 100.6 } },
  ],
  [
    'alternative field names',
    { salon_id: 7, providerName: 'Lotus', opening_hours: '10:00 - 20:00', is_open: true },
    { salonId: 7, name: 'Lotus', openingHours: '10:00 - 20:00', isOpen: true },
  ],
])('normalizes a deal with %s', (_, sent, read) => {
  // Compares only the fields that a row lists; a listed `undefined` is checked too.
  expect(normalizeDeal(sent)).toMatchObject(read);
});
