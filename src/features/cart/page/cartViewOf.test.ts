import { ApiRequestError } from '@/api/client/ApiRequestError';
import { cartViewOf } from './cartViewOf';

const gone = new ApiRequestError({
  alias: 'getCart',
  status: 404,
  body: { status: 404, error: 'gone', description: 'Gone' },
});
const slow = new ApiRequestError({ alias: 'getCart' });

type Seen = Parameters<typeof cartViewOf>[0];

test.each<[what: string, seen: Partial<Seen>, view: ReturnType<typeof cartViewOf>]>([
  ['a cart with packages', {}, 'cart'],
  ['an empty cart', { brands: 0 }, 'empty'],
  ['a guest without a cart', { id: '', isMember: false }, 'empty'],
  ['a member whose cart isn’t known yet', { id: '' }, 'searching'],
  ['a member without a cart', { id: '', hasNone: true }, 'empty'],
  ['a cart that failed to load', { brands: undefined, error: slow }, 'cart'],
  ['a guest’s cart that is gone', { isMember: false, error: gone }, 'empty'],
  ['the cart of a member whose session has expired', { isMember: false, ownId: undefined, error: gone }, 'waiting'],
  ['a member’s cart that is gone', { error: gone }, 'searching'],
  ['a loaded cart that is hidden while its order waits for the payment', { error: gone, isOrdered: true }, 'cart'],
  ['a hidden cart that hasn’t loaded before', { error: gone, isOrdered: true, brands: undefined }, 'searching'],
  ['a loaded cart that was just paid', { paid: { isTold: false } }, 'paid'],
  ['a cart that was just paid and is gone', { paid: { isTold: false }, error: gone }, 'paid'],
  ['an agent’s offer that was paid earlier, while it loads', { paid: { isTold: true }, brands: undefined }, 'cart'],
  [
    'a paid cart that can’t be refreshed, after the user was told',
    { paid: { isTold: true }, error: slow },
    'searching',
  ],
])('chooses the view for %s', (_, seen, view) => {
  const usual = {
    id: 'x',
    ownId: 'x',
    isMember: true,
    hasNone: false,
    error: null,
    brands: 1,
    isOrdered: false,
    paid: undefined,
  };
  expect(cartViewOf({ ...usual, ...seen })).toBe(view);
});
