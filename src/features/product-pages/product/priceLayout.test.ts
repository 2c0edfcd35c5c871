import { priceLayoutOf } from './priceLayout';

type Input = Parameters<typeof priceLayoutOf>[0];

const layoutOf = (
  price: Partial<Input['price']>,
  { cart = true, chat = '', ask = '', qr = false, isSurgery = false } = {},
) =>
  priceLayoutOf({
    isSurgery,
    price: { price: 1000, ...price },
    call_to_actions: {
      primary: { add_to_cart: cart, chat },
      secondary: { chat: ask, action_type: qr ? 'qr_prompt_pay' : undefined },
    },
  });

test('chooses the price layout by how the package is sold', () => {
  const cash = { cash_price_with_rebate: 800 };
  expect(layoutOf({ deposit_fee: 100, ...cash }, { isSurgery: true, qr: true })).toBe('surgery');
  expect(layoutOf({ deposit_fee: 0, ...cash }, { qr: true })).toBe('deposit');
  expect(layoutOf(cash, { qr: true })).toBe('qr_prompt');
  expect(layoutOf({ cash_price_with_rebate: 0, price_with_rebate: 900 }, { qr: true })).toBe('discounted');
  expect(layoutOf(cash, { ask: 'tavoro_chat' })).toBe('cash_and_online');
  expect(layoutOf(cash, { cart: false, chat: 'tavoro_chat' })).toBe('cash');
  expect(layoutOf(cash)).toBe('original');
});
