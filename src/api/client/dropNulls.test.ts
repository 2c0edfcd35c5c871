import { dropNulls } from './dropNulls';

const read = (text: string) => JSON.parse(text, dropNulls);

test.each([
  ['removes null fields', '{"a":null,"b":{"c":null,"d":0},"e":""}', { b: { d: 0 }, e: '' }],
  [
    'removes null records from a list',
    '{"data":[null,{"id":"1","name":"","tags":null},null]}',
    { data: [{ id: '1', name: '' }] },
  ],
  ['removes null texts from a list', '["a",null,""]', ['a', '']],
  [
    'removes records that have only an id and a type',
    '[{"id":"1","type":"brands","attributes":null},{"id":"2","name":"A"}]',
    [{ id: '2', name: 'A' }],
  ],
  [
    'removes a `data` list whose records are all empty',
    '{"data":[{"id":"1"}],"meta":{"data":[]}}',
    { meta: { data: [] } },
  ],
  ['cleans nested lists', '[[null,{"a":null}],null]', [[]]],
  ['keeps null in a list of numbers', '{"pm25":[null,12,null,0]}', { pm25: [null, 12, null, 0] }],
  ['keeps a response that is just null', 'null', null],
  ['keeps an empty list', '[]', []],
])('%s', (_, text, expected) => {
  expect(read(text)).toStrictEqual(expected);
});
