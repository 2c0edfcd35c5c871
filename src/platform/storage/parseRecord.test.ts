/*
 * Checks that parseRecord returns a usable value whatever was stored, and that texts survive the
 * way through serializeRecord and back.
 */
import { parseRecord, serializeRecord } from './parseRecord';

const SETTINGS = { goal: 2000, cups: ['mug'], body: { weight: 60 } };

// Missing fields are filled in at the top level only: the empty body replaces the default one,
// fails the check for weight, and so the whole default comes back.
test.each([
  ['a complete record', '{"goal":1800,"cups":[],"body":{"weight":70}}', { goal: 1800, cups: [], body: { weight: 70 } }],
  ['an older record without some of the fields', '{"goal":1800}', { ...SETTINGS, goal: 1800 }],
  ['a field of the wrong type', '{"goal":"1800"}', SETTINGS],
  ['a nested record without its fields', '{"body":{}}', SETTINGS],
  ['a list', '[]', SETTINGS],
  ['null', 'null', SETTINGS],
  ['a truncated record', '{"goal":18', SETTINGS],
  ['a missing record', null, SETTINGS],
])('parses %s, or returns the default', (_, text, record) => {
  expect(parseRecord(text, SETTINGS)).toEqual(record);
});

test('accepts only a record if the default is null', () => {
  expect(parseRecord('{"unit":"ml"}', null)).toEqual({ unit: 'ml' });
  expect(parseRecord('5', null)).toBeNull();
});

// With a text as the default nothing is parsed, so "12" doesn't become a number, nor "null" null.
test.each(['sk-12', '12', '', 'null'])('keeps a text as it is: "%s"', (text) => {
  expect(parseRecord(serializeRecord(text), 'default')).toBe(text);
});
