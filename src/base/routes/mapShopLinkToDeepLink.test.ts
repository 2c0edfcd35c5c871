process.env.EXPO_PUBLIC_SHOP_DOMAIN_TH = 'https://shop.test';

const SHOP = 'https://shop.test';

test.each([
  [{ id: 12, type: 'package' }, undefined, 'product/details/12'],
  [{ id: 12, type: 'shopping_page' }, undefined, 'category/details/12'],
  [{ id: 3, type: 'category_tag' }, undefined, 'category/details/3/true'],
  [{ id: 'tavoro-day', type: 'brand' }, `${SHOP}/tavoro-day`, 'brand/details/tavoro-day'],
  [{ id: 7, type: 'highlight' }, undefined, 'highlight/details/7'],
  [{ id: 7, type: 'highlight' }, `${SHOP}/h/7?a=1`, 'highlight/details/7/https%3A%2F%2Fshop.test%2Fh%2F7%3Fa%3D1'],
  [{ id: 7, type: 'highlight' }, `${SHOP}/\ud800`, 'highlight/details/7'],
  [{ id: 12, type: 'package' }, `${SHOP}/blog/teeth`, 'tab_home/https%3A%2F%2Fshop.test%2Fblog%2Fteeth'],
  [{ id: 12, type: 'package' }, `${SHOP}/brands`, 'tab_categories'],
  [{ id: 'not_found', type: 'package' }, `${SHOP}/gone`, 'tab_home'],
  [undefined, undefined, 'tab_home'],
])('maps %j at %s to %s', async (target, address, path) => {
  const { mapShopLinkToDeepLink } = await import('./mapShopLinkToDeepLink');
  expect(mapShopLinkToDeepLink(target, address)).toBe(`korvelle://${path}`);
});
