import { useEffect } from 'react';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';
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

test.each([
  ['the phone has ended its process', 'onRenderProcessGone', URL, { pages: 2, failures: 0 }],
  ['it has tried to load a link to the bank’s app', 'onError', 'bank://confirm?id=1', { pages: 2, failures: 0 }],
  ['the line is down', 'onError', URL, { pages: 1, failures: 1 }],
])('a page of the web when %s', (_, event, url, expected) => {
  pages = 0;
  const onError = jest.fn();
  let screen: ReactTestRenderer | undefined;
  act(() => {
    screen = create(<WebPage url={URL} onError={onError} />);
  });
  act(() => screen?.root.findByType(MockWebView).props[event]({ nativeEvent: { url }, preventDefault: () => {} }));
  expect({ pages, failures: onError.mock.calls.length }).toEqual(expected);
});
