import { decodeHtmlEntities } from './decodeHtmlEntities';
import { linksIn, splitLinks } from './splitLinks';

test.each([
  ['&lt;b&gt; &quot;x&quot;', '<b> "x"'],
  ['&#65;&#x41;&#X41;&#128512;', 'AAA😀'],
  ['&LT; &eacute; &', '&LT; &eacute; &'],
  ['&amp;lt; &amp;quot; &amp;#39;', `&lt; " '`],
  ['&#1114112; &#xD800;', '&#1114112; &#xD800;'],
])('decodes %s as %s', (text, decoded) => {
  expect(decodeHtmlEntities(text)).toBe(decoded);
});

test.each<[text: string, links: string[]]>([
  ['Buy it: https://shop.test/packages/1. Good!', ['https://shop.test/packages/1']],
  ['(see http://localhost:4005/packages/1?a=b&c=d).', ['http://localhost:4005/packages/1?a=b&c=d']],
  ['แพ็กเกจ https://shop.test/packages/1ราคาดี', ['https://shop.test/packages/1']],
  ['www.shop.test, https://shop.test/a www.shop.test', ['www.shop.test', 'https://shop.test/a']],
  ['https://wiki.test/Tooth_(human)!', ['https://wiki.test/Tooth_(human)']],
  ['Write http:// or www. in front', []],
])('finds the links in “%s”', (text, links) => {
  expect(linksIn(text)).toEqual(links);
  expect(
    splitLinks(text)
      .map((part) => part.text)
      .join(''),
  ).toBe(text);
});

test('handles thousands of punctuation marks behind a link', () => {
  expect(linksIn(`https://shop.test/a${'.)'.repeat(50_000)}`)).toEqual(['https://shop.test/a']);
});
