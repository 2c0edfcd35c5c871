import { dropNulls } from './dropNulls';

const read = (text: string) => JSON.parse(text, dropNulls);

test.each([
  ['fields', '{"a":null,"b":{"c":null,"d":0},"e":""}', { b: { d: 0 }, e: '' }],
  ['records of a list', '{"data":[null,{"id":"1","name":"","tags":null},null]}', { data: [{ id: '1', name: '' }] }],
  ['texts of a list', '["a",null,""]', ['a', '']],
  [
    'records of which nothing is left',
    '[{"id":"1","type":"brands","attributes":null},{"id":"2","name":"A"}]',
    [{ id: '2', name: 'A' }],
  ],
  ['records that all are empty', '{"data":[{"id":"1"}],"meta":{"data":[]}}', { meta: { data: [] } }],
  ['lists of lists', '[[null,{"a":null}],null]', [[]]],
  ['nothing of a list of numbers, which have their places', '{"pm25":[null,12,null,0]}', { pm25: [null, 12, null, 0] }],
  ['no answer that is nothing else', 'null', null],
  ['no other empty answer', '[]', []],
])('null takes away %s', (_, text, expected) => {
  expect(read(text)).toStrictEqual(expected);
});
