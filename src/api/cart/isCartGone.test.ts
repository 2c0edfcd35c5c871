import { ApiRequestError } from '../client/ApiRequestError';
import type { EndpointAlias } from '../paths';
import { isCartGone } from './isCartGone';

const refusal = (status: number, description = 'No such cart', alias: EndpointAlias = 'getCart') =>
  new ApiRequestError({ alias, status, body: { status, error: 'refused', description } });

test.each([
  ['there is no such cart', refusal(404), true],
  ['it belongs to somebody else', refusal(403), true],
  ['add-ons have to be chosen again', refusal(422, 'reselect addons'), false],
  ['it was paid', refusal(422, 'Not available'), true],
  ['it was taken away for good', refusal(410), true],
  [
    'the service says so in its own words',
    new ApiRequestError({ alias: 'getCart', status: 404, body: { error: 'None' } }),
    true,
  ],
  ['a guest’s can’t go into the member’s', refusal(422, 'Not yours', 'updateCart'), true],
  ['nobody is signed in', refusal(401), false],
  ['the marketplace was too slow', refusal(408), false],
  ['there were too many requests', refusal(429), false],
  ['the marketplace has a fault', refusal(500), false],
  ['no answer came', new ApiRequestError({ alias: 'getCart' }), false],
  ['something on the way refused', new ApiRequestError({ alias: 'getCart', status: 404, body: undefined }), false],
  ['a package could not be added', refusal(404, 'Sold out', 'updatePackageCart'), false],
  ['the request was cancelled', new DOMException('Aborted', 'AbortError'), false],
])('when %s, the cart is gone: %#', (_, error, isGone) => {
  expect(isCartGone(error)).toBe(isGone);
});
