import { parseHttpUrl } from './parseHttpUrl';

test.each(['https://shop.example/c/reward?x=1#top', 'http://localhost:4000/', 'HTTPS://SHOP.EXAMPLE'])(
  'accepts %s',
  (address) => {
    expect(parseHttpUrl(address)).toBe(address);
  },
);

test.each([
  undefined,
  '',
  'javascript:alert(1)',
  ' javascript://shop.example/%0aalert(1)',
  'data:text/html,<script>alert(1)</script>',
  'file:///data/data/com.korvelle.tavoro/databases/x',
  'korvelle://cart',
  'intent://x#Intent;scheme=https;end',
  '//shop.example',
  '/c/reward',
  'shop.example',
  'https://',
])('rejects %s', (address) => {
  expect(parseHttpUrl(address)).toBeUndefined();
});
