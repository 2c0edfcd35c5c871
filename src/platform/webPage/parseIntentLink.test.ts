import { parseIntentLink } from './parseIntentLink';

test.each([
  ['intent://pay?id=1#Intent;scheme=bank;package=com.bank;end', { url: 'bank://pay?id=1' }],
  [
    'intent://ti/p/@clinic#Intent;scheme=line;S.browser_fallback_url=https%3A%2F%2Fline.example%2Fget%3Fa%3D1;end',
    { url: 'line://ti/p/@clinic', fallback: 'https://line.example/get?a=1' },
  ],
  ['intent://pay#Intent;scheme=bank;S.browser_fallback_url=%E0%A4;end', { url: 'bank://pay' }],
  ['intent://pay#Intent;scheme=bank;S.browser_fallback_url=file%3A%2F%2F%2Fx;end', { url: 'bank://pay' }],
  ['intent://pay#Intent;package=com.bank;end', { url: 'intent://pay#Intent;package=com.bank;end' }],
  ['bank://pay#Intent;scheme=other;end', { url: 'bank://pay#Intent;scheme=other;end' }],
])('parses %s', (address, expected) => {
  expect(parseIntentLink(address)).toEqual(expected);
});
