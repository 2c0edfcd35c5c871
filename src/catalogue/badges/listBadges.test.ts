import { listBadges, type SellingPoints } from './listBadges';

test.each<[string, SellingPoints, string[]]>([
  ['nothing', { topProduct: 0, coupon: '', labels: [{ text: '' }] }, []],
  [
    'all, in one order',
    {
      labels: [{ text: '' }, { text: 'No pain' }],
      freebie: 'Toothbrush',
      review: 'Gentle',
      coupon: '100',
      topProduct: 3,
    },
    ['topProduct 3', 'coupon 100', 'review Gentle', 'freebie Toothbrush', 'label No pain'],
  ],
])('%s', (_, points, expected) => {
  const told = listBadges(points).map((badge) => `${badge.kind} ${'text' in badge ? badge.text : badge.position}`);
  expect(told).toEqual(expected);
});
