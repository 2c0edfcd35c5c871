import { useEffect } from 'react';
import { TurboModuleRegistry } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';
import { openLink } from '../links/links';
import type { WebPageProps } from './types';
import { WebPageView } from './WebPageView';

let pages = 0;
function MockWebView() {
  useEffect(() => {
    pages += 1;
  }, []);
  return null;
}
jest.mock('react-native-webview', () => ({ WebView: MockWebView }));
jest.mock('../links/links', () => ({ openLink: jest.fn(async () => {}) }));

const isAvailable = jest.fn(() => true);
const webViews: object = { isAvailable };
jest.spyOn(TurboModuleRegistry, 'getEnforcing').mockReturnValue(webViews);

const URL = 'https://pay.gateway.test/order';

const draw = (page: Partial<WebPageProps>) => {
  let screen: ReactTestRenderer | undefined;
  act(() => {
    screen = create(<WebPageView url={URL} {...page} />);
  });
  return <Answer,>(event: string, told: object) => {
    let answer: Answer | undefined;
    act(() => {
      answer = screen?.root.findByType(MockWebView).props[event](told);
    });
    return answer;
  };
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
  const onLeaveFirstPage = jest.fn();
  const tell = draw({ onLeaveFirstPage });
  const calls = [false, true].map((canGoBack) => {
    tell('onNavigationStateChange', { canGoBack });
    return onLeaveFirstPage.mock.calls.length;
  });
  expect(calls).toEqual([0, 1]);
});

test('a short link leads on to the page of a partner, which keeps to its own site', () => {
  const tell = draw({ url: 'https://short.test/1' });
  const mayLoad = (url: string) => tell<boolean>('onShouldStartLoadWithRequest', { url });
  expect(mayLoad('https://partner.test/offer')).toBe(true);
  tell('onLoad', { nativeEvent: { url: 'https://partner.test/offer' } });
  expect(['https://www.partner.test', 'https://short.test/2'].map(mayLoad)).toEqual([true, false]);
  expect(jest.mocked(openLink).mock.calls).toEqual([['https://short.test/2']]);
});

test('a phone that can’t show pages right now says so, and isn’t made to draw one', () => {
  isAvailable.mockReturnValueOnce(false);
  pages = 0;
  const onError = jest.fn();
  draw({ onError });
  expect({ pages, failures: onError.mock.calls.length }).toEqual({ pages: 0, failures: 1 });
});
