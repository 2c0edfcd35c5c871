import { parseRecord, serializeRecord } from './parseRecord';

const SETTINGS = { goal: 2000, cups: ['mug'], body: { weight: 60 } };

test.each([
  ['a whole record', '{"goal":1800,"cups":[],"body":{"weight":70}}', { goal: 1800, cups: [], body: { weight: 70 } }],
  ['one from before cups were known', '{"goal":1800}', { ...SETTINGS, goal: 1800 }],
  ['a part of another kind', '{"goal":"1800"}', SETTINGS],
  ['a damaged inner part', '{"body":{}}', SETTINGS],
  ['a list', '[]', SETTINGS],
  ['null', 'null', SETTINGS],
  ['half a record', '{"goal":18', SETTINGS],
  ['nothing', null, SETTINGS],
])('%s reads as itself or as the default', (_, text, record) => {
  expect(parseRecord(text, SETTINGS)).toEqual(record);
});

test('what may be missing is a record, if it is there', () => {
  expect(parseRecord('{"unit":"ml"}', null)).toEqual({ unit: 'ml' });
  expect(parseRecord('5', null)).toBeNull();
});

test.each(['sk-12', '12', '', 'null'])('a text is kept as it is: "%s"', (text) => {
  expect(parseRecord(serializeRecord(text), 'default')).toBe(text);
});
