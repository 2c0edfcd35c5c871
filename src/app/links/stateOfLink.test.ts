import type { InitialState } from '@react-navigation/native';

process.env.EXPO_PUBLIC_SHOP_DOMAIN_TH = 'https://shop.test';

/** The pages of a state, the one in front last: "search > input, result {text}". */
const read = (state?: InitialState): string =>
  state?.routes
    .map(({ name, params, state: inner }) => {
      const given = Object.entries(params ?? {}).filter(([, value]) => value !== undefined);
      const own = given.length > 0 ? `${name} ${JSON.stringify(Object.fromEntries(given))}` : name;
      return inner ? `${own} > ${read(inner)}` : own;
    })
    .join(', ') ?? 'nothing';

test.each([
  ['korvelle://', 'tabs'],
  ['korvelle://tab_home', 'tabs > tab_home'],
  [
    'korvelle://tab_home/https%3A%2F%2Fshop.test%2Fblog%3Fa%3D1',
    'tabs > tab_home {"url":"https://shop.test/blog?a=1"}',
  ],
  ['korvelle://tab_profile', 'tabs > tab_home, tab_profile'],
  ['korvelle://product/details/42', 'product > details {"id":"42"}'],
  ['korvelle:///product/details/42/', 'product > details {"id":"42"}'],
  ['https://shop.test/product/details/42', 'product > details {"id":"42"}'],
  ['korvelle://category/details/7', 'category > details {"id":"7"}'],
  ['korvelle://category/details/7/true/map', 'category > details {"id":"7","category_tag":"true","view":"map"}'],
  ['korvelle://search/result/shoes', 'search > input, result {"text":"shoes"}'],
  ['korvelle://search/result/50% off', 'search > input, result {"text":"50% off"}'],
  ['korvelle://profile/information', 'profile > settings, information'],
  [
    'korvelle://cart/details/a/failed/qr_code',
    'cart > details {"id":"a","status":"failed","payment_method":"qr_code"}',
  ],
  ['korvelle://payment/details/a/inprogress', 'payment > details {"id":"a","status":"inprogress"}'],
  ['korvelle://order/list', 'order > list'],
  ['korvelle://chat/pediatrics', 'chat > pediatrics'],
  ['korvelle://chat/details/Hello%20there%3F', 'chat > details {"message":"Hello there?"}'],
  ['korvelle://sign_in', 'sign_in_modal'],
  [
    'korvelle://packages_modal/1/2/3/4/5',
    'packages_modal {"brand_id":"1","branch_id":"2","category_id":"3","section_id":"4","category_tag_id":"5"}',
  ],
  ['korvelle://packages_modal/1/2/3', 'not_found'],
  ['korvelle://product', 'not_found'],
  ['korvelle://product/details', 'not_found'],
  ['korvelle://brand/details/x', 'not_found'],
  ['korvelle://product/details/42/more', 'not_found'],
  ['korvelle://tab_articles', 'not_found'],
  ['korvelle://unknown/1', 'not_found'],
  ['korvelle://%E0%A4%A', 'not_found'],
  // Links open only our own web pages inside the app.
  ['korvelle://web_view_modal/https%3A%2F%2Fshop.test%2Fc%2Fa', 'web_view_modal {"url":"https://shop.test/c/a"}'],
  ['korvelle://web_view_modal/https%3A%2F%2Fwww.shop.test', 'web_view_modal {"url":"https://www.shop.test"}'],
  ['korvelle://web_view_modal/https%3A%2F%2Fspy.test%2Fa', 'tabs > tab_home {"url":"https://spy.test/a"}'],
  ['korvelle://web_view_full_screen_modal/https%3A%2F%2Fspy.test', 'tabs > tab_home {"url":"https://spy.test"}'],
  [
    'korvelle://web_view_modal/HTTPS%3A%2F%2Fshop.test%40spy.test',
    'tabs > tab_home {"url":"HTTPS://shop.test@spy.test"}',
  ],
  [
    'korvelle://web_view_modal/https%3A%2F%2Fshop.test.spy.test',
    'tabs > tab_home {"url":"https://shop.test.spy.test"}',
  ],
  ['korvelle://web_view_modal/https%3A%2F%2Fspyshop.test', 'tabs > tab_home {"url":"https://spyshop.test"}'],
  // A query string never becomes a parameter of a page.
  ['korvelle://sign_in?source=pharmacy_chat&cart_route_key=x', 'sign_in_modal'],
  ['korvelle://product/details/42?id=7&url=x', 'product > details {"id":"42"}'],
  ['https://elsewhere.test/product/details/42', 'nothing'],
  ['javascript:alert(1)', 'nothing'],
])('%s opens %s', async (url, pages) => {
  const { stateOfLink } = await import('./stateOfLink');
  expect(read(stateOfLink(url))).toBe(pages);
});
