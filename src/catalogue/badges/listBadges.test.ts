import { listBadges, type SellingPoints } from './listBadges';

test.each<[string, SellingPoints, string[]]>([
  ['leaves out empty selling points', { topProduct: 0, coupon: '', labels: [{ text: '' }] }, []],
  [
    'lists all selling points in a fixed order',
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
  const listed = listBadges(points).map((badge) => `${badge.kind} ${'text' in badge ? badge.text : badge.position}`);
  expect(listed).toEqual(expected);
});
