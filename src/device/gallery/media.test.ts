import { transformMediaData } from './media';

test('groups media in the given order, without null entries and empty groups', () => {
  const media = {
    review: [{ video: 'clip' }, null, { image: 'a.jpg', video: 'clip', width: 20 }],
    brand: [{ image: 'b.jpg', width: 20 }],
    package: [],
    branch: null,
  };
  expect(transformMediaData(media, ['package', 'branch', 'brand', 'review'])).toEqual([
    { type: 'brand', data: [{ image: 'b.jpg' }] },
    { type: 'review', data: [{ video: 'clip' }, { image: 'a.jpg' }] },
  ]);
  expect(transformMediaData({ brand: [null] }, ['brand', 'review'])).toEqual([]);
});
