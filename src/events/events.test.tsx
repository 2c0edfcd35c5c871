import type { CartResponse } from '@/api/cart/schemas';
import type { OrderResponse } from '@/api/orders/schemas';
import type { ProductResponse } from '@/api/packages/fetchProduct';
import type { UserResponse } from '@/api/users/schemas';
import { mockServices } from '@/base/analytics/testing/mockServices';
import { renderHook } from '@/base/analytics/testing/renderHook';

/** A response with only those attributes that the events use. */
const body = <Response,>(attributes: object, id = '1') => ({ data: { id, type: '', attributes } }) as Response;

const BOTOX = { id: '11', attributes: { name: 'Botox', category: 'Beauty', brand_name: 'Glow', price: 900 } };

const product = (attributes: object = {}) =>
  body<ProductResponse>(
    {
      title: 'Botox',
      category: 'Beauty',
      brand_name: 'Glow',
      brand_image: 'logo.png',
      full_url: 'https://shop.test/botox',
      price: { price: 900, price_with_rebate: 700 },
      media: { package: [], brand: [{ image: 'brand.png' }] },
      similar_brand_packages: [{ id: '12' }, { id: '13' }],
      similar_packages: [{ id: '13' }, { id: '14' }],
      ...attributes,
    },
    '11',
  );

const cart = (lines: { id: string; selected: boolean; count?: number; price?: number }[], total = 900) =>
  body<CartResponse>({
    selected_price: 1000,
    selected_discounted_price: total,
    brands: [
      {
        id: '1',
        name: 'Glow',
        packages: lines.map(({ id, selected, count = 1, price = 900 }) => ({
          id,
          attributes: { ...BOTOX.attributes, price, price_with_rebate: 0, selected, count },
        })),
      },
      { id: '2', name: 'Smile', packages: [] },
    ],
  });

const order = (attributes: object = {}) =>
  body<OrderResponse>({
    slug: 'order-1',
    cart_slug: 'cart-1',
    amount: 1500,
    payment_mode: 'qr_code',
    order_items: [
      { attributes: { ...BOTOX.attributes, package_id: 11, original_price: 1000 } },
      { attributes: { package_id: 12, name: 'Filler', brand_name: 'Glow', price: 600 } },
    ],
    ...attributes,
  });

const load = (settings?: Record<string, string>) => {
  const services = mockServices(settings);
  jest.doMock('@react-navigation/native', () => ({
    useFocusEffect: (effect: () => void) => require('react').useEffect(effect, [effect]),
  }));
  return {
    ...services,
    ...(require('./cartEvents') as typeof import('./cartEvents')),
    ...(require('./chatEvents') as typeof import('./chatEvents')),
    ...(require('./checkoutEvents') as typeof import('./checkoutEvents')),
    ...(require('./listEvents') as typeof import('./listEvents')),
    ...(require('./logSelectItem') as typeof import('./logSelectItem')),
    ...(require('./productEvents') as typeof import('./productEvents')),
    ...(require('./purchaseEvents') as typeof import('./purchaseEvents')),
    ...(require('./searchEvents') as typeof import('./searchEvents')),
    ...(require('./shareEvents') as typeof import('./shareEvents')),
  };
};

const CONTENT = { CONTENT_ID: '11', CONTENT_NAME: 'Botox', BRAND: 'Glow', PRICE: 900, QUANTITY: 1 };
const PRODUCT = {
  brand: 'Glow',
  category: 'Beauty',
  price: 900,
  product_id: '11',
  product_name: 'Botox',
  product_web_url: null,
};
const FIREBASE_ITEM = { item_id: '11', item_name: 'Botox', item_category: 'Beauty', item_brand: 'Glow', price: 900 };

describe('a release build', () => {
  const app = load();

  test('tells every service about a package that was added to the cart', async () => {
    const change = {
      item_id: 11,
      response: cart(
        [
          { id: '10', selected: true },
          { id: '11', selected: true },
        ],
        1600,
      ),
    };
    app.trackAddToCart(change);

    expect(await app.takeCalls()).toEqual([
      [
        'firebase',
        'logEvent',
        'add_to_cart',
        { currency: 'THB', value: 1600, items: [{ ...FIREBASE_ITEM, quantity: 1 }] },
      ],
      [
        'facebook',
        'logStandardEvent',
        'AddedToCart',
        { ContentType: 'product', ContentID: '11', Currency: 'THB', Description: 'Botox' },
        900,
      ],
      [
        'tiktok',
        'trackContentEvent',
        'ADD_TO_CART',
        { CURRENCY: 'THB', VALUE: 900, CONTENT_TYPE: 'product', DESCRIPTION: 'Botox purchase', CONTENTS: [CONTENT] },
      ],
      [
        'appsflyer',
        'logEvent',
        'af_added_to_cart',
        {
          af_content_id: '11',
          af_content_type: 'Beauty',
          af_currency: 'THB',
          af_price: 900,
          af_content_name: 'Botox',
          af_brand: 'Glow',
          af_quantity: 1,
        },
      ],
      ['onesignal', 'addOutcome', 'added_to_cart', 900],
      ['posthog', 'capture', 'add_to_cart_button_click', PRODUCT],
    ]);
  });

  test('tracks a removal only while units of the package are left in the cart', async () => {
    app.trackRemoveFromCart({ item_id: '11', response: cart([{ id: '11', selected: true }]) });
    app.trackRemoveFromCart({ item_id: '11', response: cart([{ id: '12', selected: true }]) });
    expect((await app.takeCalls()).map(([, , event]) => event)).toEqual(['remove_from_cart']);
  });

  test('tracks a cart once, and its ticked lines as soon as there are any', async () => {
    const show = renderHook(app.useTrackCartView, {});
    expect(await app.takeCalls()).toEqual([]);

    show({ response: cart([{ id: '11', selected: false, count: 2 }]) });
    expect(await app.takeCalls()).toEqual([
      [
        'firebase',
        'logEvent',
        'view_cart',
        { currency: 'THB', value: 900, items: [{ ...FIREBASE_ITEM, quantity: 2 }] },
      ],
    ]);

    show({
      response: cart([
        { id: '11', selected: true },
        { id: '12', selected: true, price: 0 },
      ]),
    });
    show({ response: cart([{ id: '11', selected: true }], 800) });
    expect(await app.takeCalls()).toEqual([
      [
        'tiktok',
        'trackContentEvent',
        'VIEW_CONTENT',
        {
          CURRENCY: 'THB',
          VALUE: 900,
          CONTENT_TYPE: 'cart',
          DESCRIPTION: 'Cart content view',
          CONTENTS: [
            { ...CONTENT, CONTENT_CATEGORY: 'Beauty' },
            { ...CONTENT, CONTENT_CATEGORY: 'Beauty', CONTENT_ID: '12', PRICE: undefined },
          ],
        },
      ],
      [
        'appsflyer',
        'logEvent',
        'af_view_cart',
        {
          af_content_id: '11,12',
          af_content_type: 'Beauty, Beauty',
          af_currency: 'THB',
          af_price: 900,
          af_content_name: 'Botox, Botox',
          af_brand: 'Glow, Smile',
          cart_size: 2,
        },
      ],
      ['posthog', 'screen', 'cart', { cart_total_items: 2, cart_value: 900 }],
    ]);
  });

  const ORDER_CONTENTS = [
    { ...CONTENT, CONTENT_CATEGORY: 'Beauty', PRICE: 1000 },
    { CONTENT_ID: '12', CONTENT_NAME: 'Filler', BRAND: 'Glow', QUANTITY: 1 },
  ];
  const FIREBASE_ITEMS = [
    { ...FIREBASE_ITEM, item_id: 11 },
    { item_id: 12, item_name: 'Filler', item_brand: 'Glow', price: 600 },
  ];
  const FILLER = { ...PRODUCT, product_id: '12', product_name: 'Filler', category: null, price: null };
  const APPSFLYER_ORDER = {
    af_price: 1500,
    af_currency: 'THB',
    af_content_id: '11, 12',
    af_content_type: 'Beauty, ',
    af_quantity: '1, 1',
  };

  test('tracks an order when its payment begins', async () => {
    app.trackCheckout({ response: order() });
    expect(await app.takeCalls()).toEqual([
      ['firebase', 'logEvent', 'begin_checkout', { currency: 'THB', value: 1500, items: FIREBASE_ITEMS }],
      [
        'facebook',
        'logStandardEvent',
        'InitiatedCheckout',
        { ContentType: 'product', ContentID: 'cart-1', Currency: 'THB', NumItems: 2 },
        1500,
      ],
      [
        'tiktok',
        'trackContentEvent',
        'CHECK_OUT',
        { CURRENCY: 'THB', VALUE: 1500, CONTENT_TYPE: 'product', CONTENTS: ORDER_CONTENTS },
      ],
      ['appsflyer', 'logEvent', 'af_initiated_checkout', APPSFLYER_ORDER],
      [
        'posthog',
        'capture',
        'checkout_button_click_from_cart_screen',
        {
          cart_id: 'cart-1',
          cart_value: 1500,
          cart_items_count: 2,
          cart_payment_method: 'QR',
          cart_promo_code_discount_value: null,
          cart_promo_code_applied: null,
        },
      ],
      ['posthog', 'capture', 'order_item_checked_out', { cart_id: 'cart-1', quantity: 1, ...PRODUCT, price: 1000 }],
      ['posthog', 'capture', 'order_item_checked_out', { cart_id: 'cart-1', quantity: 1, ...FILLER }],
    ]);
  });

  test('tracks an order when it is paid', async () => {
    app.trackPurchase({ response: order() });
    expect(await app.takeCalls()).toEqual([
      [
        'firebase',
        'logEvent',
        'purchase',
        {
          transaction_id: 'order-1',
          affiliation: 'Google Store',
          currency: 'THB',
          value: 1500,
          items: FIREBASE_ITEMS,
        },
      ],
      [
        'facebook',
        'logStandardEvent',
        'Purchased',
        { ContentType: 'product', ContentID: 'order-1', Currency: 'THB', NumItems: 2 },
        1500,
      ],
      [
        'tiktok',
        'trackContentEvent',
        'PURCHASE',
        { CURRENCY: 'THB', VALUE: 1500, CONTENT_TYPE: 'product', CONTENTS: ORDER_CONTENTS },
      ],
      [
        'appsflyer',
        'logEvent',
        'af_purchase',
        { ...APPSFLYER_ORDER, af_content: 'order-1', af_receipt_id: 'order-1', af_revenue: 1500 },
      ],
      ['onesignal', 'addOutcome', 'purchase', 1500],
      [
        'posthog',
        'capture',
        'order_submitted',
        {
          order_id: 'order-1',
          order_value: 1500,
          item_count: 2,
          payment_method: 'QR',
          order_promo_code_discount_value: null,
          order_promo_code_applied: null,
        },
      ],
      ['posthog', 'capture', 'order_item_submitted', { order_id: 'order-1', quantity: 1, ...PRODUCT, price: 1000 }],
      ['posthog', 'capture', 'order_item_submitted', { order_id: 'order-1', quantity: 1, ...FILLER }],
    ]);
  });

  test.each([
    [
      'doesn’t report a free order as a purchase to advertising services',
      app.trackPurchase,
      order({ amount: 0 }),
      ['firebase', 'posthog'],
    ],
    [
      'reports the checkout of a free order',
      app.trackCheckout,
      order({ amount: 0 }),
      ['firebase', 'facebook', 'tiktok', 'appsflyer', 'posthog'],
    ],
    ['reports only the value of an order without items', app.trackPurchase, order({ order_items: [] }), ['onesignal']],
    ['doesn’t report the checkout of an order without items', app.trackCheckout, order({ order_items: undefined }), []],
  ])('%s', async (_, tell, response, services) => {
    tell({ response });
    expect([...new Set((await app.takeCalls()).map(([service]) => service))]).toEqual(services);
  });

  test('tracks a bill that was paid at the branch, and who has paid it', async () => {
    const person = { first_name: 'Mali', mobile: '0812345678' };
    app.captureWalkInOrderSubmitted({
      response: order({ location: { attributes: { name: 'Asok', brand_name: 'Glow' } }, promo_code_applied: 'NEW' }),
      profile_response: body<UserResponse>(person),
    });
    expect(await app.takeCalls()).toEqual([
      [
        'posthog',
        'capture',
        'walkin_order_submitted',
        {
          ...person,
          last_name: null,
          order_id: 'order-1',
          order_value: 1500,
          payment_method: 'Beam',
          order_promo_code_discount_value: null,
          order_promo_code_applied: 'NEW',
          brand: 'Glow',
          branch: 'Asok',
        },
      ],
    ]);
  });

  test('tracks a product view only once', async () => {
    const show = renderHook(app.useTrackProductView, {});
    show({ response: product() });
    const calls = await app.takeCalls();
    show({ response: product({ title: 'Filler' }) });

    expect(await app.takeCalls()).toEqual([]);
    expect(calls).toEqual([
      ['firebase', 'logEvent', 'view_item', { currency: 'THB', items: [{ ...FIREBASE_ITEM, price: 700 }] }],
      [
        'facebook',
        'logStandardEvent',
        'ViewedContent',
        { ContentType: 'product', ContentID: '11', Currency: 'THB', Description: 'Botox' },
        700,
      ],
      [
        'facebook',
        'logProductItem',
        {
          id: '11',
          description: '',
          imageLink: 'brand.png',
          link: 'https://shop.test/botox',
          title: 'Botox',
          price: 700,
          currency: 'THB',
          brand: 'Glow',
        },
      ],
      [
        'tiktok',
        'trackContentEvent',
        'VIEW_CONTENT',
        {
          CURRENCY: 'THB',
          VALUE: 700,
          CONTENT_TYPE: 'product',
          DESCRIPTION: 'Botox content view',
          CONTENTS: [{ ...CONTENT, CONTENT_CATEGORY: 'Beauty', PRICE: 700 }],
        },
      ],
      [
        'appsflyer',
        'logEvent',
        'af_content_view',
        {
          af_content_id: '11',
          af_content_type: 'Beauty',
          af_currency: 'THB',
          af_price: 700,
          af_content_name: 'Botox',
          af_brand: 'Glow',
        },
      ],
      ['appsflyer', 'logEvent', 'af_list_view', { af_content_type: 'related', af_content_list: '12, 13, 14' }],
      ['posthog', 'screen', 'product', { ...PRODUCT, price: 700, product_web_url: 'https://shop.test/botox' }],
    ]);
  });

  test('tracks the view of a product without related products only once', async () => {
    const alone = { similar_brand_packages: [], similar_packages: [] };
    const show = renderHook(app.useTrackProductView, { response: product(alone) });
    show({ response: product(alone) });
    const calls = (await app.takeCalls()).filter(([service]) => service === 'appsflyer');
    expect(calls.map(([, , event]) => event)).toEqual(['af_content_view']);
  });

  test('tracks a list as soon as it has packages, each of them once', async () => {
    const card = (id: string, category?: string) => ({ id, type: 'package', attributes: { category } });
    type Input = Parameters<typeof app.useHomeListAnalytics>[0];
    const show = renderHook(app.useHomeListAnalytics, { recommendations: [] });
    show({
      home_screen: {
        data: {
          attributes: {
            category_tags: { data: [{ attributes: { packages: { data: [card('1', 'Skin'), card('2')] } } }] },
          },
        },
      },
      recommendations: [card('2'), { id: '9', type: 'article', attributes: {} }, card('3', 'Eyes')],
    } as Input);
    show({ recommendations: [card('4')] } as Input);
    expect(await app.takeCalls()).toEqual([
      ['appsflyer', 'logEvent', 'af_list_view', { af_content_type: 'Skin, , Eyes', af_content_list: '1, 2, 3' }],
    ]);
  });

  test.each([
    ['no name', {}, undefined],
    ['only a name', { item_list_name: 'feed' }, 'feed'],
    ['a name and an id', { item_list_name: 'feed', item_list_id: 'feed_home' }, 'feed_home'],
  ])('tracks a pressed card if its list has a name: %s', async (_, list, item_list_id) => {
    const item = { item_id: '11', item_name: 'Botox', price: 900 };
    app.logSelectItem({ ...item, ...list });
    expect(await app.takeCalls()).toEqual(
      item_list_id
        ? [['firebase', 'logEvent', 'select_item', { item_list_name: 'feed', item_list_id, items: [item] }]]
        : [],
    );
  });

  test.each([
    ['shared', ['share', 'Share', 'af_share', 'product_shared'], {}],
    ['dismissed', ['share_dismissed', 'ShareDismissed', 'af_share_dismissed', 'product_share_dismissed'], {}],
    ['error', ['share_error', 'ShareError', 'af_share_error', 'product_share_error'], { error: 'unknown' }],
  ] as const)('tracks the outcome of a share sheet: %s', async (status, names, failure) => {
    const share = { status, product: product({ title: '', category: undefined, price: { price: 0 } }).data };
    app.trackShare(share);
    const told = await app.takeCalls();
    const calls = told.filter(([service]) => service !== 'onesignal');
    expect(calls.map(([, , name]) => name)).toEqual(names);

    const record = {
      content_type: 'product',
      content_id: '11',
      content_title: 'Shared Content',
      method: 'native_share_sheet',
      source: 'product_detail',
      price: 0,
      timestamp: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/),
      ...failure,
    };
    expect(calls[0]?.[3]).toEqual(record);
    expect(calls[1]?.[3]).toEqual({ ...record, product_category: '' });
    expect(calls[3]?.[3]).toStrictEqual(record);

    expect(told.filter(([service]) => service === 'onesignal')).toEqual(
      status === 'shared'
        ? [
            ['onesignal', 'addTags', { last_shared_content: 'product', last_share_method: 'native_share_sheet' }],
            ['onesignal', 'addOutcome', 'product_shared', 1],
          ]
        : [],
    );
  });

  test('doesn’t throw if the cart is incomplete', async () => {
    const response = body<CartResponse>({});
    expect(() => app.trackAddToCart({ item_id: '11', response })).not.toThrow();
    expect(await app.takeCalls()).toEqual([]);
  });
});

test.each([
  ['a staging build', { API_URL: 'https://staging.test' }, ['onesignal']],
  ['the Indonesian build', { ENV: 'id' }, ['firebase', 'facebook', 'tiktok', 'onesignal', 'posthog']],
  [
    'a build without keys',
    { POST_HOG_KEY: '', APPSFLYER_DEV_KEY: '' },
    ['firebase', 'facebook', 'tiktok', 'onesignal'],
  ],
])('sends events only to some services: %s', async (_, settings, services) => {
  const app = load(settings);
  const change = { item_id: '11', response: cart([{ id: '11', selected: true }]) };
  app.trackAddToCart(change);
  expect((await app.takeCalls()).map(([service]) => service)).toEqual(services);
});
