/*
 * Checks how a page's address and the link that led to it are merged into one URL, with one table
 * row per rule.
 */
import { highlightAddress } from './highlightAddress';

const PAGE = 'https://shop.example/c/week';

// Each row holds a name, the page, the link and the expected URL. In the link encoded twice,
// `%2526` first becomes `%26`, is then read as `&`, and is written as `%26` again, so it doesn't
// split the query.
test.each([
  ['adds in_app=true to an address without a query', PAGE, undefined, `${PAGE}?in_app=true`],
  ['sorts the query and keeps the fragment', `${PAGE}?b=2&a=1#top`, undefined, `${PAGE}?a=1&b=2&in_app=true#top`],
  [
    'replaces the page’s query parameters with those of the link',
    `${PAGE}?b=2&a=1&in_app=false`,
    'https://shop.example/campaigns/week?utm_source=line&b=3#end',
    `${PAGE}?a=1&b=3&in_app=true&utm_source=line`,
  ],
  [
    'decodes a link that was encoded twice',
    PAGE,
    'https%3A%2F%2Fshop.example%2F%3Fq%3Da%2526b',
    `${PAGE}?in_app=true&q=a%26b`,
  ],
  ['keeps encoded characters of a link', PAGE, 'https://shop.example/?q=a%26b+c', `${PAGE}?in_app=true&q=a%26b%20c`],
  [
    'keeps repeated keys, keys without a value and special characters',
    `${PAGE}?t=2&t=1&new&x=(a*)`,
    '',
    `${PAGE}?in_app=true&new&t=2&t=1&x=%28a%2A%29`,
  ],
  [
    'returns the page’s address unchanged if the link can’t be decoded',
    `${PAGE}?b=2`,
    'https://shop.example/?off=50%',
    `${PAGE}?b=2`,
  ],
])('%s', (_, page, link, expected) => {
  expect(highlightAddress(page, link)).toBe(expected);
});
