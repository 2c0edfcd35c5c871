import { apiPaths } from '@/api/paths';
import { type Sandbox, startSandbox } from '../journeys/support/sandbox';
import { marketplaceRoutes } from './marketplace/marketplace';
import { createTestClient, type TestClient } from './testClient';
import { DEMO_PHONE } from './world/accounts';

const PHONE = { device_id: 'phone-1' };
const [CLEANING, WISDOM_TOOTH, BRACES, MASSAGE] = [200101, 200104, 200107, 200701];

let sandbox: Sandbox;
let guest: TestClient;

beforeAll(async () => {
  sandbox = await startSandbox();
  guest = createTestClient(sandbox.url);
}, 30_000);
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.stop());

const signIn = async () => {
  const { token } = await guest.ask('authCheckOtp', { params: { mobile: DEMO_PHONE }, queries: { code: '1234' } });
  return createTestClient(sandbox.url, token);
};

let ahead = 0;

/** Moves the clock on, until the services have done their delayed work. */
const wait = () => {
  ahead += 5000;
  return sandbox.moveClock(new Date(Date.now() + ahead));
};

/** Presses a button on the gateway's page, and reads the order's status before and after the bank has answered. */
const settle = async (member: TestClient, slug: string, outcome: 'paid' | 'declined') => {
  const read = async () => (await member.ask('getOrder', { params: { id: slug } })).data.attributes.status;
  await fetch(`${sandbox.url}/gateway/${slug}/${outcome}`, { method: 'POST' });
  const [before, stillBefore] = [await read(), await read()];
  expect([before, stillBefore]).toEqual(['initiated', 'initiated']);
  await wait();
  return read();
};

test('implements every endpoint', () => {
  expect(marketplaceRoutes.map(({ name }) => name).sort()).toEqual(Object.keys(apiPaths).sort());
});

test('a new user signs in with a code that works only once, and changes their number', async () => {
  const queries = { country_code: 'th' };
  const params = { mobile: '0812345678' };
  expect(await guest.ask('authSendOtp', { params, queries })).toMatchObject({ user: false, ref: expect.any(String) });
  await guest.ask('authRegistration', { queries: { ...queries, mobile: params.mobile } });
  const code = await sandbox.lastCode(params.mobile);
  const wrong = code === '0000' ? '1111' : '0000';
  expect((await guest.refusal('authCheckOtp', { params, queries: { ...queries, code: wrong } }))[0]).toBe(422);
  const { token, user } = await guest.ask('authCheckOtp', { params, queries: { ...queries, code } });
  expect((await guest.refusal('authCheckOtp', { params, queries: { ...queries, code } }))[0]).toBe(422);
  expect((await guest.refusal('authSendOtp', { params: { mobile: '12' }, queries }))[0]).toBe(422);

  const member = createTestClient(sandbox.url, token);
  const own = { params: { id: user.id } };
  const account = { gender: 'female', birthday_date: '1990-02-01' };
  await member.ask('updateUserInfo', { ...own, body: { user: { first_name: 'Ann', my_account_attributes: account } } });
  const { data } = await member.ask('getUser', own);
  expect(data.attributes).toMatchObject({ first_name: 'Ann', birthday_date: '1990-02-01', mobile: params.mobile });
  expect((await member.refusal('getUser', { params: { id: 7001 } }))[0]).toBe(404);

  const mobile = '0898765432';
  await member.ask('userSendOtp', { ...own, queries: { ...queries, mobile } });
  const changed = await member.ask('updateUserInfo', {
    ...own,
    queries: { code: await sandbox.lastCode(mobile) },
    body: { user: { mobile, ...queries } },
  });
  const renewed = createTestClient(sandbox.url, changed.new_token ?? '');
  expect((await member.ask('getUser', own)).data.attributes.mobile).toBe(mobile);
  expect((await renewed.ask('getUser', own)).data.attributes.mobile).toBe(mobile);
  expect((await member.refusal('getUser', own))[0]).toBe(401);
  await renewed.ask('authLogout', { params: { mobile } });
  expect((await renewed.refusal('getHome'))[0]).toBe(401);
});

test('keeps a guest’s cart private, merges it at the sign-in, and accepts its payment', async () => {
  const created = await guest.ask('createCart', { body: { ...PHONE, package_ids: [CLEANING] } });
  const params = { id: created.data.attributes.slug };
  await guest.ask('updatePackageCart', { params: { ...params, package_id: MASSAGE }, queries: PHONE });
  const more = await guest.ask('updatePackageCart', { params: { ...params, package_id: MASSAGE }, queries: PHONE });
  expect(more.data.attributes).toMatchObject({
    selected_discounted_price: 790 + 2 * 750,
    selected_qr_price: 750 + 2 * 750,
  });
  expect((await guest.refusal('getCart', { params }))[0]).toBe(422);
  expect((await guest.refusal('getCart', { params, queries: { device_id: 'another' } }))[0]).toBe(422);

  const one = { params: { ...params, package_id: MASSAGE }, queries: PHONE };
  await guest.ask('deletePackageCart', one);
  const ticked = await guest.ask('deletePackageCart', { ...one, queries: { ...PHONE, selected: false } });
  expect(ticked.data.attributes.selected_discounted_price).toBe(790);
  await guest.ask('updateBrandCart', { params: { ...params, brand_id: 2007 }, queries: { ...PHONE, selected: true } });
  const chosen = await guest.ask('updatePackageOptionsOrBranchCart', {
    params: { ...params, package_id: CLEANING },
    queries: { ...PHONE, location_id: 101 },
  });
  expect(chosen.data.attributes.brands[0]?.packages[0]?.attributes.selected_location?.id).toBe(101);
  expect((await guest.ask('getInstallments', { queries: PHONE })).data.attributes.left_to_installment?.left).toBe(1460);
  expect((await guest.ask('getInstallmentsPackages', { queries: PHONE })).data).toHaveLength(2);

  const member = await signIn();
  await member.ask('createCart', { body: { package_ids: [WISDOM_TOOTH] } });
  const body = { cart_url: params.id, ...PHONE };
  const merged = (await member.ask('updateCart', { body })).data.attributes;
  expect(merged.slug).not.toBe(params.id);
  expect(merged.selected_discounted_price).toBe(790 + 750);
  expect((await member.refusal('getCart', { params, queries: PHONE }))[0]).toBe(422);
  const quantity = await member.ask('getCartQuantity', { params: { url: merged.slug }, queries: PHONE });
  expect(quantity).toEqual({ quantity: 3 });

  await member.ask('deletePackageCart', {
    params: { id: merged.slug, package_id: MASSAGE },
    queries: { selected: false },
  });
  const cart_url = merged.slug;
  const declined = (await member.ask('createOrder', { queries: { cart_url } })).data.attributes;
  expect(await settle(member, declined.slug, 'declined')).toBe('failed');

  const order = (await member.ask('createOrder', { queries: { cart_url, payment_mode: 'qr_code' } })).data.attributes;
  expect(order).toMatchObject({ status: 'initiated', amount: 750, payment_mode: 'qr_code' });
  expect(await settle(member, order.slug, 'paid')).toBe('complete');
  const { cart_slug, payment_link } = (await member.ask('getOrder', { params: { id: order.slug } })).data.attributes;
  expect(cart_slug).toBe(cart_url);
  expect(await (await fetch(payment_link ?? '')).text()).toContain(
    `korvelle://payment/details/${order.slug}/inprogress`,
  );

  const left = (await member.ask('getCurrentCart')).data.attributes;
  expect(left.slug).not.toBe(cart_url);
  expect(left.brands.flatMap(({ packages }) => packages.map(({ id }) => id))).toEqual(
    [MASSAGE, WISDOM_TOOTH].map(String),
  );
  const { data: orders } = await member.ask('getOrders', { queries: { order_url: order.slug } });
  expect(orders[0]?.attributes).toMatchObject({
    slug: order.slug,
    amount: 750,
    order_items: [{ attributes: { price: 750 } }],
  });
  await member.ask('deleteCart', { params: { id: left.slug } });
}, 30_000);

test('withdrawn add-ons block the cart and the order until they are reselected or dismissed', async () => {
  const member = await signIn();
  const { slug } = (await member.ask('createCart', { body: { package_ids: [WISDOM_TOOTH] } })).data.attributes;
  const choose = (ids: number[]) =>
    member.ask('updatePackageOptionsOrBranchCart', {
      params: { id: slug, package_id: WISDOM_TOOTH },
      body: { selected_package_addon_ids: { 1: [12], 2: ids } },
    });
  expect((await choose([21])).data.attributes.selected_discounted_price).toBe(3900 + 3900 + 990);

  await sandbox.withdrawAddon(WISDOM_TOOTH, 21);
  const reselect = [422, 'reselect addons'];
  expect(await member.refusal('getCart', { params: { id: slug } })).toEqual(reselect);
  expect(await member.refusal('createOrder', { queries: { cart_url: slug } })).toEqual(reselect);
  const { data } = await member.ask('getRemovedProductOptions', { params: { cart_url: slug } });
  expect(data[0]?.attributes).toMatchObject({
    reselect_required: true,
    selected_package_addon_ids: { 1: [12], 2: [] },
  });
  expect((await choose([21, 22])).data.attributes.selected_discounted_price).toBe(3900 + 3900 + 250);

  for (const id of [12, 22, 11]) await sandbox.withdrawAddon(WISDOM_TOOTH, id);
  const seen = { cart_url: slug, package_id: WISDOM_TOOTH };
  expect(await member.ask('deleteRemovedProductOptions', { params: seen })).toEqual({ success: true });
  expect((await member.ask('getCart', { params: { id: slug } })).data.attributes.brands).toEqual([]);
});

test('applies one coupon at a time to the cart, and uses it up with the order', async () => {
  const member = await signIn();
  const { slug } = (await member.ask('createCart', { body: { package_ids: [200106] } })).data.attributes;
  const totals = async () => (await member.ask('getCart', { params: { id: slug } })).data.attributes;
  const change = (coupon_id: number, status: string) =>
    member.ask('changeCartsCouponStatus', { params: { cart_id: slug, coupon_id }, queries: { status } });
  const statuses = async () => {
    const { data } = await member.ask('getCartsCoupons', { params: { cart_id: slug }, queries: { lang: 'en' } });
    return Object.fromEntries(data.map(({ id, attributes }) => [id, attributes.status]));
  };

  expect(await statuses()).toMatchObject({ 901: 'collected', 902: 'collect' });
  expect((await totals()).suggested_coupon).toMatchObject({ coupon_applied: false, potential_discount: 432 });
  await change(901, 'apply');
  expect(await totals()).toMatchObject({ selected_discounted_price: 3500, suggested_coupon: { discount: 100 } });
  await change(902, 'claim');
  await change(902, 'apply');
  expect(await statuses()).toMatchObject({ 901: 'collected', 902: 'applied' });
  expect(await totals()).toMatchObject({ selected_discounted_price: 3600 - 432 });
  await change(902, 'apply');
  expect((await totals()).selected_discounted_price).toBe(3600);

  const search = { queries: { promocode: 'healthy250' } };
  expect(await member.ask('searchCoupon', search)).toEqual({ status: 'ok', id: 905 });
  expect(await member.ask('searchCoupon', search)).toEqual({ status: 'ok' });
  expect((await member.refusal('searchCoupon', { queries: { promocode: 'NOPE' } }))[0]).toBe(422);
  await change(905, 'apply');
  const order = (await member.ask('createOrder', { queries: { cart_url: slug } })).data.attributes;
  expect(order.amount).toBe(3350);
  await sandbox.settleNewestOrder('complete');
  const { data } = await member.ask('getCombinedCoupons', { queries: { sort: 'online', brand_id: 2001 } });
  expect(data.map(({ id }) => id)).not.toContain(905);

  const coupon_id = 903;
  await member.ask('changeCombinedCouponStatus', {
    params: { combined_coupon_id: coupon_id },
    queries: { status: 'claim' },
  });
  const { available_products } = await member.ask('getCombinedCouponDetails', { params: { coupon_id } });
  const inCart = await member.ask('getCouponOnlineDetails', { params: { cart_id: slug, coupon_id } });
  expect(inCart.available_products).toEqual(available_products);
});

test.each([
  ['a dental package', 200106, 1400],
  ['a massage', 200704, undefined],
])('the spending gap of the dental coupon for a cart with %s', async (_, packageId, gap) => {
  const member = await signIn();
  const { slug } = (await member.ask('createCart', { body: { package_ids: [packageId] } })).data.attributes;
  const params = { cart_id: slug, coupon_id: 902 };
  await member.ask('changeCartsCouponStatus', { params, queries: { status: 'claim' } });
  await member.ask('changeCartsCouponStatus', { params, queries: { status: 'apply' } });
  const { data } = await member.ask('getCart', { params: { id: slug } });
  const { coupon_applied, min_spending_gap } = data.attributes.suggested_coupon;
  expect([coupon_applied, min_spending_gap]).toEqual([true, gap]);
});

test('books an appointment, and returns its customer details for the next one', async () => {
  const member = await signIn();
  const { data: orders } = await member.ask('getOrders');
  const item = orders.flatMap(({ attributes }) => attributes.order_items ?? [])[0]?.attributes;
  const params = { id: item?.slug };
  expect(item?.reservation_status).toBe('not_exists');
  const fresh = (await member.ask('getReservationItemNew', { params })).data.attributes;
  const day = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);
  const customer = {
    first_name: 'Somchai',
    last_name: 'Dee',
    birthdate: '1985-05-05',
    email: 'somchai@mail.example',
    honorific: 'Mr.',
    mobile: '0812345678',
    question_answers: Object.fromEntries((fresh.questions ?? []).map((question) => [question, ''])),
  };
  const request = {
    customer_information_attributes: customer,
    location_id: Number(fresh.branches?.[0]?.id),
    primary_date: `${day(3)} 8:00`,
    secondary_date: `${day(4)} 15:00`,
  };
  const tooLate = { ...request, secondary_date: `${day(400)} 15:00` };
  expect((await member.refusal('reservationItemCreate', { params, body: tooLate }))[0]).toBe(422);
  await member.ask('reservationItemCreate', { params, body: request });
  expect((await member.refusal('reservationItemCreate', { params, body: request }))[0]).toBe(422);
  const reservation = async () => (await member.ask('getOrderItem', { params })).data.attributes.reservation;
  const asked = await reservation();
  expect([asked.status, asked.full_name, asked.start_date]).toEqual(['pending', 'Somchai Dee', undefined]);

  await sandbox.setReservation(item?.slug ?? '', { status: 'confirmed', start: `${day(4)} 15:00` });
  expect(await reservation()).toMatchObject({ status: 'confirmed', secondary_date_confirmed: true });
  const booked = (await member.ask('getReservationItem', { params })).data.attributes;
  expect(booked).toMatchObject({ start_date: `${day(4)} 15:00:00 +0700`, end_date: `${day(4)} 16:00:00 +0700` });
  await member.ask('createReservationFeedback', { params });
  expect((await member.ask('getReservationItemNew', { params })).data.attributes.previous_info?.attributes?.email).toBe(
    customer.email,
  );
});

test('completes treatment steps after a confirmed appointment and a payment at the branch', async () => {
  const member = await signIn();
  const { slug: cart_url } = (await member.ask('createCart', { body: { package_ids: [BRACES] } })).data.attributes;
  const order = (await member.ask('createOrder', { queries: { cart_url } })).data.attributes;
  expect(order).toMatchObject({ amount: 0, status: 'complete' });
  const slug = order.order_items?.[0]?.attributes.slug ?? '';
  const read = async () => (await member.ask('getOrderItem', { params: { id: slug } })).data;
  const statuses = async () =>
    (await read()).attributes.complex_journey?.steps.map(({ attributes }) => attributes.status);
  const { id, attributes } = await read();
  const [visit, payment] = attributes.complex_journey?.steps ?? [];
  expect(await statuses()).toEqual(['pending', 'pending', 'pending', 'pending']);

  await sandbox.setReservation(slug, { status: 'confirmed', stepId: Number(visit?.id) });
  const payStep = async (order_item_step_id: number | string | undefined, consumption: number) => {
    const queries = {
      consumption,
      location_id: attributes.branch_id ?? 0,
      associated_order_item_id: id,
      order_item_step_id,
      platform: 'android',
    };
    const bill = await member.ask('createOfflinePayment', { queries });
    await member.ask('createOfflinePaymentOrder', { params: { id: bill.data.id } });
    await sandbox.settleNewestOrder('complete');
  };
  await payStep(payment?.id, payment?.attributes.price ?? 0);
  expect(await statuses()).toEqual(['completed', 'pending', 'pending', 'pending']);
  await wait();
  expect(await statuses()).toEqual(['completed', 'completed', 'pending', 'pending']);
  expect((await read()).attributes.complex_journey?.total_payment?.total_paid).toBe(5000);

  const { last_step_id } = await member.ask('skipComplexJourneySteps', { params: { order_item_url: slug } });
  expect(String(last_step_id)).toBe(attributes.complex_journey?.steps[3]?.id);
  expect((await read()).attributes.complex_journey?.skipped_steps).toBe(true);
  await member.ask('getFreebieImages', { params: { url: slug } });
});

test('applies a walk-in coupon to a bill and to its order', async () => {
  const member = await signIn();
  const nearest = await member.ask('getOfflinePaymentNearestLocation', {
    queries: { user_location: '13.7456,100.5341' },
  });
  const { data: found } = await member.ask('getOfflinePaymentLocations', {
    queries: { q: 'siam', brand_id: 2001 },
  });
  const location_id = Number(found[0]?.id);
  expect([Number(nearest.data.id), location_id]).toEqual([221, 101]);

  const queries = { location_id, consumption: 0, platform: 'android' };
  const { id } = (await member.ask('createOfflinePayment', { queries })).data;
  const params = { id };
  expect((await member.refusal('createOfflinePaymentOrder', { params }))[0]).toBe(422);
  expect(
    (await member.refusal('updateOfflinePayment', { params, queries: { consumption: 9_000_000 }, body: {} }))[0],
  ).toBe(422);
  await member.ask('updateOfflinePayment', { params, queries: { consumption: 2000 } });

  const coupon = { location_id, coupon_id: 913 };
  const { data: coupons } = await member.ask('getOfflineCoupons', {
    params: { location_id },
    queries: { consumption: 2000 },
  });
  expect(coupons.map((one) => one.id)).toEqual(['911', '913']);
  await member.ask('changeOfflinePaymentCouponStatus', {
    params: coupon,
    queries: { consumption: 2000, status: 'apply' },
  });
  const { attributes } = (await member.ask('getOfflinePayment', { params })).data;
  expect(attributes).toMatchObject({ consumption: 2000, coupon_discount: 300, final_price: 1700 });

  const form = new FormData();
  form.append('receipt', new File(['bill'], 'bill.jpg', { type: 'image/jpeg' }));
  await member.ask('updateOfflinePayment', { params, body: form });
  const order = (await member.ask('createOfflinePaymentOrder', { params })).data.attributes;
  expect((await member.ask('getOrder', { params: { id: order.slug } })).data.attributes).toMatchObject({
    amount: 1700,
    offline_payment_id: Number(id),
    location: { id: '101' },
  });
  await sandbox.settleNewestOrder('complete');
  const paid = (await member.ask('getOfflineOrderItem', { params: { id: order.slug } })).data.attributes;
  expect(paid).toMatchObject({ price: 1700, original_price: 2000, coupon_discount: 300 });
  expect((await member.ask('getOrders')).data[0]?.attributes).toMatchObject({
    slug: order.slug,
    offline_payment: true,
  });

  const where = { params: coupon };
  const { available_branches } = await member.ask('getCouponOfflineDetails', where);
  const queriesOffline = { coupon_type: 'offline' };
  const ofBrand = await member.ask('getBrandCouponOfflineDetails', {
    params: { brand_id: 2001, coupon_id: 913 },
    queries: queriesOffline,
  });
  const ofBranch = await member.ask('getBranchCouponOfflineDetails', {
    params: { branch_id: 101, coupon_id: 913 },
    queries: queriesOffline,
  });
  expect([ofBrand.available_branches, ofBranch.available_branches]).toEqual([available_branches, available_branches]);
});

test('accepts an appointment request with a walk-in coupon only after it is collected', async () => {
  const member = await signIn();
  const queries = { coupon_id: 912, location_id: 131 };
  expect((await member.refusal('getOfflineReservationValidateCoupon', { queries }))[0]).toBe(422);
  await member.ask('changeCombinedCouponStatus', { params: { combined_coupon_id: 912 }, queries: { status: 'claim' } });
  await member.ask('getOfflineReservationValidateCoupon', { queries });
  await member.ask('createOfflineAppointmentItem', { queries });
  const { data: branches } = await member.ask('getOfflineReservationBranches', { queries: { coupon_id: 912 } });
  const body = {
    coupon_id: 912,
    allow_feedback: true,
    details: '',
    primary_date: '2099-03-01 8:00',
    secondary_date: '2099-03-02 13:00',
    selected_location_id: Number(branches?.[0]?.id),
  };
  await member.ask('createOfflineAppointmentItemCreate', { body });
  expect((await sandbox.appointmentRequests()).map(({ isDeclined }) => isDeclined)).toEqual([true, false]);
});

test('maps shop URLs in their order, and opens the pharmacy chat only for members', async () => {
  const urls = [
    `${sandbox.url}/packages/${CLEANING}?utm=1`,
    'https://elsewhere.example/x',
    `${sandbox.url}/clinics/nalinda-skin`,
  ];
  const answers = await guest.ask('getMapping', { body: urls.map((url) => ({ url })) });
  expect(answers).toEqual([
    { id: String(CLEANING), type: 'package', url: urls[0]?.split('?')[0] },
    { id: 'not_found', url: urls[1] },
    { id: '2004', type: 'brand', url: urls[2] },
  ]);
  expect(await guest.ask('getMapping', { body: [] })).toEqual([]);

  expect((await guest.refusal('getPharmacyChat'))[0]).toBe(401);
  const member = await signIn();
  const { access_url } = await member.ask('getPharmacyChat', { queries: { disclaimer_accepted: true } });
  expect((await fetch(access_url)).status).toBe(200);
  expect(await member.ask('reportPharmacyProblem', { queries: { message: 'No answer' } })).toEqual({ status: 'ok' });
});
