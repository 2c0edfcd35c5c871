import { isForOtherApp } from './isForOtherApp';

test.each([
  ['line://ti/p/@vuduza', true],
  ['tel:021234567', true],
  ['https://line.me/R/ti/p/@vuduza', true],
  ['https://page.line.me/vuduza', true],
  ['https://shop.example/surgeries?from=line.me&call=tel:02', false],
  ['https://online.menu.example/', false],
  ['not an address', false],
])('%s opens another app: %s', (address, expected) => {
  expect(isForOtherApp(address)).toBe(expected);
});
