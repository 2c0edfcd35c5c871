import { normalizeDeal } from './normalizeDeal';

test.each<[what: string, sent: Record<string, unknown>, read: object]>([
  [
    'little, with numbers as text',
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
  ['no price at all', { name: 'Lotus' }, { discountedPrice: undefined, discount: undefined }],
  ['nothing to pay', { price: 0, marketPrice: 500 }, { discountedPrice: 0, discount: 100 }],
  ['no price of its own', { marketPrice: 500 }, { discountedPrice: 500, discount: 0 }],
  ['a higher price than before', { price: 900, marketPrice: 500 }, { discount: 0 }],
  ['its own word on the savings', { price: 900, marketPrice: 1000, savings: { percentage: 25 } }, { discount: 25 }],
  [
    'its position in two places',
    { latitude: '13.7', coordinates: { longitude: 100.6 } },
    { coordinates: { latitude: 13.7, longitude: 100.6 } },
  ],
  [
    'other names',
    { salon_id: 7, providerName: 'Lotus', opening_hours: '10:00 - 20:00', is_open: true },
    { salonId: 7, name: 'Lotus', openingHours: '10:00 - 20:00', isOpen: true },
  ],
])('a deal with %s', (_, sent, read) => {
  expect(normalizeDeal(sent)).toMatchObject(read);
});
