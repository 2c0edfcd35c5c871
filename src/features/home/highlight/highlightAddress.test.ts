import { highlightAddress } from './highlightAddress';

const PAGE = 'https://shop.example/c/week';

test.each([
  ['no query', PAGE, undefined, `${PAGE}?in_app=true`],
  ['a query and a fragment', `${PAGE}?b=2&a=1#top`, undefined, `${PAGE}?a=1&b=2&in_app=true#top`],
  [
    'a link with a query of its own',
    `${PAGE}?b=2&a=1&in_app=false`,
    'https://shop.example/campaigns/week?utm_source=line&b=3#end',
    `${PAGE}?a=1&b=3&in_app=true&utm_source=line`,
  ],
  ['a link that is encoded still', PAGE, 'https%3A%2F%2Fshop.example%2F%3Fq%3Da%2526b', `${PAGE}?in_app=true&q=a%26b`],
  ['an encoded sign in a link', PAGE, 'https://shop.example/?q=a%26b+c', `${PAGE}?in_app=true&q=a%26b%20c`],
  ['keys twice, keys alone, signs', `${PAGE}?t=2&t=1&new&x=(a*)`, '', `${PAGE}?in_app=true&new&t=2&t=1&x=%28a%2A%29`],
  ['a link that can’t be read', `${PAGE}?b=2`, 'https://shop.example/?off=50%', `${PAGE}?b=2`],
])('%s', (_, page, link, expected) => {
  expect(highlightAddress(page, link)).toBe(expected);
});
