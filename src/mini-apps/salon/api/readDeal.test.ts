/*
 * Runs `readDeal` on raw deals together with a place, and expects complete values where the deal
 * has gaps. A missing rating is read as 0, and missing coordinates come from the place.
 */
import { readDeal } from './readDeal';

/**
 * The fallback position, passed as the second argument in each case.
 */
const PLACE = { latitude: 13.7563, longitude: 100.5018 };

// In the "half a position" row the latitude "north" can't be read, so 13.7563 from `PLACE` is
// expected beside the deal's own longitude of 100.6. A `null` price must give way to the next
// price field, here 900.
test.each<[what: string, sent: Record<string, unknown>, read: object]>([
  [
    'little, with numbers as text',
    { salonId: 's1', price: '850', marketPrice: '1000' },
    {
      name: 'Salon',
      discountedPrice: 850,
      originalPrice: 1000,
      discount: 15,
      rating: 0,
      coordinates: PLACE,
      address: '',
    },
  ],
  ['null for a price', { price: null, tavoroPrice: 900 }, { discountedPrice: 900 }],
  ['nothing to pay', { price: 0, marketPrice: 500 }, { discountedPrice: 0, discount: 100 }],
  ['no price of its own', { marketPrice: 500 }, { discountedPrice: 500, discount: 0 }],
  ['a higher price than before', { price: 900, marketPrice: 500 }, { discount: 0 }],
  ['its own word on the savings', { price: 900, marketPrice: 1000, savings: { percentage: 25 } }, { discount: 25 }],
  [
    'half a position',
    { latitude: 'north', coordinates: { longitude: 100.6 } },
    { coordinates: { ...PLACE, longitude: 100.6 } },
  ],
  [
    'other names',
    { salon_id: 7, providerName: 'Lotus', opening_hours: '10:00 - 20:00', is_open: true },
    { salonId: 7, name: 'Lotus', openingHours: '10:00 - 20:00', isOpen: true },
  ],
])('a deal with %s', (_, sent, read) => {
  expect(readDeal(sent, PLACE)).toMatchObject(read);
});
