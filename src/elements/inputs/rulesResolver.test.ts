import { requiredText, rulesResolver } from './rulesResolver';

type Values = { name: string; address: { town: string } };

const judge = (values: Values) =>
  rulesResolver<Values>({
    name: requiredText('Who?'),
    'address.town': (town, { name }) => (town === name ? 'Really?' : undefined),
  })(values, undefined, { fields: {}, shouldUseNativeValidation: false });

test('each wrong value gets its message at its place in the record', () => {
  expect(judge({ name: '', address: { town: '' } })).toEqual({
    values: {},
    errors: {
      name: { type: 'rule', message: 'Who?' },
      address: { town: { type: 'rule', message: 'Really?' } },
    },
  });
});

test('values that are right pass as they are', () => {
  const values = { name: 'Malee', address: { town: 'Trang' } };
  expect(judge(values)).toEqual({ values, errors: {} });
});
