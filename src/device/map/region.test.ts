import { DEFAULT_MAP_REGION, placesOf, regionAround, viewportOf } from './region';

test('formats a viewport south-west first, and uses the default region for a position of 0, 0', () => {
  expect(viewportOf({ latitude: 13.5, longitude: 100.5, latitudeDelta: 0.5, longitudeDelta: 0.25 })).toBe(
    '13.25, 100.375, 13.75, 100.625',
  );
  expect(regionAround(0, 0)).toEqual(DEFAULT_MAP_REGION);
  expect(regionAround(13.7, 100.6)).toMatchObject({ latitude: 13.7, longitude: 100.6, latitudeDelta: 0.068 });
});

test('placesOf removes duplicates and invalid coordinates', () => {
  const [siam, ari] = [
    [13.7449, 100.5332],
    [13.7801, 100.5432],
  ];
  expect(placesOf([siam, ari, siam, [0, 100.5], [13.7, 0], []])).toEqual([
    { lat: 13.7449, lng: 100.5332 },
    { lat: 13.7801, lng: 100.5432 },
  ]);
  expect(placesOf()).toEqual([]);
});
