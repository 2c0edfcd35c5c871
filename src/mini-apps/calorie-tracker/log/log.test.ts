import { namesOf, toNewMeal } from './toNewMeal';
import { toPhotoFile, toUploadFile } from './toPhotoFile';

test.each([
  ['file:///cache/My Photo (1).JPG', 'My Photo (1).JPG', 'image/jpeg'],
  ['file:///cache/lunch.heic', 'lunch.heic', 'image/heic'],
  ['blob:http://localhost:8081/3f2a-77', '3f2a-77', 'image/jpeg'],
  ['file:///cache.d/plate', 'plate', 'image/jpeg'],
  ['file:///cache/', 'photo_2026-03-09T05-00-00-000Z.jpg', 'image/jpeg'],
])('%s is sent as %s', (uri, name, mimeType) => {
  expect(toPhotoFile(uri, new Date('2026-03-09T05:00:00Z'))).toEqual({ uri, name, mimeType });
});

test('replaces special characters in the file name of an upload', () => {
  expect(toUploadFile('file:///cache/My Photo (1).jpg', 'mali', new Date(17)).name).toMatch(
    /^mali_17_[0-9a-z]+_My_Photo__1_\.jpg$/,
  );
});

test('fills in the missing names and amounts of a new meal', () => {
  const thaiName = 'ผัดไทย';
  expect(namesOf({ thaiName })).toEqual({ nameEn: thaiName, nameTh: thaiName, nameId: 'Unknown Meal', name: thaiName });
  const rest = { comments: '', imageName: 'a', thumbnailName: 'b', userId: 'mali' };
  expect(toNewMeal({ calories: 512.5, macros: {} }, rest, new Date(0))).toEqual({
    ...rest,
    nameEn: 'Unknown Meal',
    nameTh: 'Unknown Meal',
    nameId: 'Unknown Meal',
    name: 'Unknown Meal',
    calories: 512.5,
    carbs: 0,
    protein: 0,
    fats: 0,
    sugar: 0,
    timestamp: '1970-01-01T00:00:00.000Z',
  });
});
