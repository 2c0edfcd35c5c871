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
  ['a cart with something in it', {}, 'cart'],
  ['one without anything', { brands: 0 }, 'empty'],
  ['a guest’s page without any', { id: '', isMember: false }, 'empty'],
  ['that of a member whose cart isn’t known yet', { id: '' }, 'searching'],
  ['that of a member who has none', { id: '', hasNone: true }, 'empty'],
  ['one that did not load', { brands: undefined, error: slow }, 'cart'],
  ['a guest’s own, which is gone', { isMember: false, error: gone }, 'empty'],
  ['that of the member who was here until now', { isMember: false, ownId: undefined, error: gone }, 'waiting'],
  ['a member’s, which is gone', { error: gone }, 'searching'],
  ['one that is hidden while it waits for its payment', { error: gone, isOrdered: true }, 'cart'],
  ['the same, opened anew', { error: gone, isOrdered: true, brands: undefined }, 'searching'],
  ['one that was just paid, as it was read before', { paid: { isTold: false } }, 'paid'],
  ['one that was just paid, and is gone', { paid: { isTold: false }, error: gone }, 'paid'],
  ['an agent’s offer that was paid before, while it loads', { paid: { isTold: true }, brands: undefined }, 'cart'],
  ['one that was paid, which they know, and can’t be read anew', { paid: { isTold: true }, error: slow }, 'searching'],
])('%s', (_, seen, view) => {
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
