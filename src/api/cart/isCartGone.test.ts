import { ApiRequestError } from '../client/ApiRequestError';
import type { EndpointAlias } from '../paths';
import { isCartGone } from './isCartGone';

const refusal = (status: number, description = 'No such cart', alias: EndpointAlias = 'getCart') =>
  new ApiRequestError({ alias, status, body: { status, error: 'refused', description } });

test.each([
  ['the cart doesn’t exist', refusal(404), true],
  ['the cart belongs to another user', refusal(403), true],
  ['add-ons have to be chosen again', refusal(422, 'reselect addons'), false],
  ['the cart was paid', refusal(422, 'Not available'), true],
  ['the cart was deleted', refusal(410), true],
  [
    'a 404 comes without a description',
    new ApiRequestError({ alias: 'getCart', status: 404, body: { error: 'None' } }),
    true,
  ],
  ['a guest’s cart can’t be merged into the member’s', refusal(422, 'Not yours', 'updateCart'), true],
  ['the user isn’t signed in', refusal(401), false],
  ['the marketplace reports a timeout', refusal(408), false],
  ['there were too many requests', refusal(429), false],
  ['the marketplace has a server error', refusal(500), false],
  ['there is no response', new ApiRequestError({ alias: 'getCart' }), false],
  ['a proxy refuses the request', new ApiRequestError({ alias: 'getCart', status: 404, body: undefined }), false],
  ['a package could not be added', refusal(404, 'Sold out', 'updatePackageCart'), false],
  ['the request was cancelled', new DOMException('Aborted', 'AbortError'), false],
])('tells whether the cart is gone when %s', (_, error, isGone) => {
  expect(isCartGone(error)).toBe(isGone);
});
