import { requiredText, rulesResolver } from './rulesResolver';

type Values = { name: string; address: { town: string } };

const validate = (values: Values) =>
  rulesResolver<Values>({
    name: requiredText('Who?'),
    'address.town': (town, { name }) => (town === name ? 'Really?' : undefined),
  })(values, undefined, { fields: {}, shouldUseNativeValidation: false });

test('reports each error under the path of its value', () => {
  expect(validate({ name: '', address: { town: '' } })).toEqual({
    values: {},
    errors: {
      name: { type: 'rule', message: 'Who?' },
      address: { town: { type: 'rule', message: 'Really?' } },
    },
  });
});

test('returns valid values unchanged', () => {
  const values = { name: 'Malee', address: { town: 'Trang' } };
  expect(validate(values)).toEqual({ values, errors: {} });
});
