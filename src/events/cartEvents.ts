import type { CartResponse } from '@/api/cart/schemas';
import { CURRENCY } from '@/base/config';
import { combineEmitters } from './emitter';
import {
  appsFlyerContent,
  FIREBASE_CURRENCY,
  firebaseItem,
  joinValues,
  posthogProduct,
  tikTokContent,
} from './itemFormats';
import { type AnalyticsItem, itemOf } from './items';
import {
  toAppsFlyer,
  toFacebook,
  toFirebase,
  toOneSignalOutcome,
  toPostHog,
  toPostHogScreen,
  toTikTok,
} from './services';
import { useTrackOnce } from './useTrackOnce';

type Cart = CartResponse['data']['attributes'];
type CartInput = { response?: CartResponse };
type Change = CartInput & { item_id?: string | number };

const linesOf = ({ brands }: Cart) => brands.flatMap(({ packages = [] }) => packages);

/** The total price of the ticked lines. */
const costOf = ({ selected_discounted_price, selected_price }: Cart) =>
  selected_discounted_price || selected_price || 0;

/** Describes the package whose line has changed. Nothing is sent if it is no longer in the cart. */
const withChangedLine =
  <Call>(describe: (item: AnalyticsItem, cart: Cart) => Call) =>
  ({ response, item_id }: Change) => {
    const cart = response?.data.attributes;
    const line = cart && linesOf(cart).find(({ id }) => Number(id) === Number(item_id));
    return line && describe(itemOf(line), cart);
  };

const toFirebaseAs = (event: 'add_to_cart' | 'remove_from_cart') =>
  toFirebase(
    withChangedLine((item, cart) => [
      event,
      { currency: FIREBASE_CURRENCY, value: costOf(cart), items: [{ ...firebaseItem(item), quantity: 1 }] },
    ]),
  );

/** Only Firebase needs this event. */
export const trackRemoveFromCart = toFirebaseAs('remove_from_cart');

/** A package was added to the cart, or one more of it. */
export const trackAddToCart = combineEmitters(
  toFirebaseAs('add_to_cart'),
  toPostHog(withChangedLine((item) => ['add_to_cart_button_click', posthogProduct(item)])),
  toFacebook(
    withChangedLine(({ id, name, price }) => [
      'AddedToCart',
      { ContentType: 'product', ContentID: id, Currency: CURRENCY, Description: name },
      price,
    ]),
  ),
  toTikTok(
    withChangedLine((item) => [
      'ADD_TO_CART',
      {
        CURRENCY,
        VALUE: item.price ?? 0,
        CONTENT_TYPE: 'product',
        DESCRIPTION: `${item.name} purchase`,
        CONTENTS: [{ ...tikTokContent({ ...item, category: undefined }), PRICE: item.price }],
      },
    ]),
  ),
  toAppsFlyer(withChangedLine((item) => ['af_added_to_cart', { ...appsFlyerContent(item), af_quantity: 1 }])),
  toOneSignalOutcome(withChangedLine(({ price }) => [{ name: 'added_to_cart', value: price }])),
);

/** Describes the ticked lines of the cart. Nothing is sent while there are none. */
const withTickedLines =
  <Call>(describe: (items: AnalyticsItem[], cart: Cart) => Call) =>
  ({ response }: CartInput) => {
    const cart = response?.data.attributes;
    const ticked = cart ? linesOf(cart).filter(({ attributes }) => attributes.selected) : [];
    return cart && ticked.length > 0 ? describe(ticked.map(itemOf), cart) : undefined;
  };

const logViewCart = toFirebase(({ response }: CartInput) => {
  const cart = response?.data.attributes;
  const items = cart
    ? linesOf(cart).map((line) => ({ ...firebaseItem(itemOf(line)), quantity: line.attributes.count }))
    : [];
  return cart && items.length > 0
    ? ['view_cart', { currency: FIREBASE_CURRENCY, value: costOf(cart), items }]
    : undefined;
});

const captureCartScreen = toPostHogScreen(
  withTickedLines((items, cart) => ['cart', { cart_total_items: items.length, cart_value: costOf(cart) }]),
);

const trackTikTokCart = toTikTok(
  withTickedLines((items, cart) => [
    'VIEW_CONTENT',
    {
      CURRENCY,
      VALUE: costOf(cart),
      CONTENT_TYPE: 'cart',
      DESCRIPTION: 'Cart content view',
      CONTENTS: items.map(tikTokContent),
    },
  ]),
);

const logAppsFlyerCart = toAppsFlyer(
  withTickedLines((items, cart) => [
    'af_view_cart',
    {
      af_content_id: items.map(({ id }) => id).join(','),
      af_content_type: joinValues(items.map(({ category }) => category)),
      af_currency: CURRENCY,
      af_price: costOf(cart),
      af_content_name: joinValues(items.map(({ name }) => name)),
      af_brand: joinValues(cart.brands.map(({ name }) => name)),
      cart_size: items.length,
    },
  ]),
);

export const useTrackCartView = (input: CartInput) =>
  useTrackOnce(input, logViewCart, captureCartScreen, trackTikTokCart, logAppsFlyerCart);
