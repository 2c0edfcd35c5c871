import { openLink } from '../links/links';

process.env.EXPO_PUBLIC_SITE_URL = 'https://shop.test';
jest.mock('../links/links', () => ({ openLink: jest.fn(async () => {}) }));

const { handleNavigation }: typeof import('./handleNavigation') = require('./handleNavigation');

const OURS = { url: 'https://shop.test/c/terms' };
const PARTNER = { url: 'https://chat.partner.co.th/room' };
const BANK = { url: 'https://pay.gateway.test', goesAnywhere: true };

test.each([
  ['ours to ours', OURS, 'https://www.shop.test/c/reward', true],
  ['ours to a stranger’s', OURS, 'https://spy.test/?from=shop.test', false],
  ['ours to one with a similar name', OURS, 'https://spyshop.test', false],
  ['a text’s to a stranger’s', {}, 'https://spy.test', false],
  ['a partner’s to their own sign-in', PARTNER, 'https://login.partner.co.th', true],
  ['a partner’s to somebody else in the country', PARTNER, 'https://spy.co.th', false],
  ['a partner’s to ours', PARTNER, 'https://shop.test/', true],
  ['a gateway’s to the bank’s', BANK, 'https://bank.test/confirm', true],
  ['a gateway’s to the bank’s app', BANK, 'bank://confirm', false],
  ['any to a script', BANK, 'javascript:alert(1)', false],
])('from a page %s', (_, page, next, isStaying) => {
  jest.mocked(openLink).mockClear();
  const onLeaveFirstPage = jest.fn();
  expect(handleNavigation(next, { ...page, onLeaveFirstPage })).toBe(isStaying);
  expect(onLeaveFirstPage).toHaveBeenCalledTimes(isStaying ? 0 : 1);
  expect(jest.mocked(openLink).mock.calls).toEqual(isStaying ? [] : [[next]]);
});
