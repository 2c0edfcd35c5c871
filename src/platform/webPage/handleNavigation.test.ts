import { openLink } from '../links/links';

process.env.EXPO_PUBLIC_SITE_URL = 'https://shop.test';
jest.mock('../links/links', () => ({ openLink: jest.fn(async () => {}) }));

const { handleNavigation }: typeof import('./handleNavigation') = require('./handleNavigation');

const OURS = { url: 'https://shop.test/c/terms' };
const PARTNER = { url: 'https://chat.partner.co.th/room' };
const BANK = { url: 'https://pay.gateway.test', goesAnywhere: true };

test.each([
  ['our page to our site', OURS, 'https://www.shop.test/c/reward', true],
  ['our page to another site', OURS, 'https://spy.test/?from=shop.test', false],
  ['our page to a site with a similar name', OURS, 'https://spyshop.test', false],
  ['an HTML text to another site', {}, 'https://spy.test', false],
  ['a partner’s page to their own sign-in', PARTNER, 'https://login.partner.co.th', true],
  ['a partner’s page to another site in the same country', PARTNER, 'https://spy.co.th', false],
  ['a partner’s page to our site', PARTNER, 'https://shop.test/', true],
  ['a gateway’s page to the bank’s site', BANK, 'https://bank.test/confirm', true],
  ['a gateway’s page to the bank’s app', BANK, 'bank://confirm', false],
  ['a gateway’s page to a script', BANK, 'javascript:alert(1)', false],
])('loads the link, or leaves it to the system: from %s', (_, page, next, isStaying) => {
  jest.mocked(openLink).mockClear();
  const onLeaveFirstPage = jest.fn();
  expect(handleNavigation(next, { ...page, onLeaveFirstPage })).toBe(isStaying);
  expect(onLeaveFirstPage).toHaveBeenCalledTimes(isStaying ? 0 : 1);
  expect(jest.mocked(openLink).mock.calls).toEqual(isStaying ? [] : [[next]]);
});
