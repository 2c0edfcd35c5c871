import { fitHonorific, honorificsFor } from './honorifics';

const now = new Date('2025-03-14T12:00');

test.each([
  ['a person without a birthdate', '', ['Mr.', 'Mrs.', 'Ms.'], 'Mr.', 'Mrs.'],
  ['a baby', '2024-12-01', ['Master', 'Miss'], 'Master', 'Miss'],
  ['a person who turns 15 tomorrow', '2010-03-15', ['Master', 'Miss'], 'Master', 'Miss'],
  ['a person who turns 15 today', '2010-03-14', ['Mr.', 'Mrs.', 'Ms.'], 'Mr.', 'Mrs.'],
])('offers and corrects the honorifics for %s', (_, birthdate, offered, man, woman) => {
  expect(honorificsFor(birthdate, now)).toEqual(offered);
  expect(['Mr.', 'Master'].map((honorific) => fitHonorific(honorific, birthdate, now))).toEqual([man, man]);
  expect(['Mrs.', 'Miss'].map((honorific) => fitHonorific(honorific, birthdate, now))).toEqual([woman, woman]);
  expect(fitHonorific('Ms.', birthdate, now)).toBe('Ms.');
});
