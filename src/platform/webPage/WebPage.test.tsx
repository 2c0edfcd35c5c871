import { useEffect } from 'react';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';
import type { WebPageProps } from './types';
import { WebPage } from './WebPage';

let pages = 0;
function MockWebView() {
  useEffect(() => {
    pages += 1;
  }, []);
  return null;
}
jest.mock('react-native-webview', () => ({ WebView: MockWebView }));

const URL = 'https://pay.gateway.test/order';

const draw = (page: Partial<WebPageProps>) => {
  let screen: ReactTestRenderer | undefined;
  act(() => {
    screen = create(<WebPage url={URL} {...page} />);
  });
  return (event: string, told: object) => act(() => screen?.root.findByType(MockWebView).props[event](told));
};

test.each([
  ['the phone has ended its process', 'onRenderProcessGone', URL, { pages: 2, failures: 0 }],
  ['it has tried to load a link to the bank’s app', 'onError', 'bank://confirm?id=1', { pages: 2, failures: 0 }],
  ['the line is down', 'onError', URL, { pages: 1, failures: 1 }],
])('a page of the web when %s', (_, event, url, expected) => {
  pages = 0;
  const onError = jest.fn();
  draw({ onError })(event, { nativeEvent: { url }, preventDefault: () => {} });
  expect({ pages, failures: onError.mock.calls.length }).toEqual(expected);
});

test('a page tells when it has led on from the first one', () => {
  const onGoOn = jest.fn();
  const tell = draw({ onGoOn });
  const calls = [false, true].map((canGoBack) => {
    tell('onNavigationStateChange', { canGoBack });
    return onGoOn.mock.calls.length;
  });
  expect(calls).toEqual([0, 1]);
});
