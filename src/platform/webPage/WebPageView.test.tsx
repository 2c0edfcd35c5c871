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

const render = (page: Partial<WebPageProps>) => {
  let screen: ReactTestRenderer | undefined;
  act(() => {
    screen = create(<WebPageView url={URL} {...page} />);
  });
  return <Answer,>(event: string, payload: object) => {
    let answer: Answer | undefined;
    act(() => {
      answer = screen?.root.findByType(MockWebView).props[event](payload);
    });
    return answer;
  };
};

test.each([
  ['Android has ended its process', 'onRenderProcessGone', URL, { pages: 2, failures: 0 }],
  ['it fails to load a link to another app', 'onError', 'bank://confirm?id=1', { pages: 2, failures: 0 }],
  ['the phone is offline', 'onError', URL, { pages: 1, failures: 1 }],
])('reloads the page or reports an error when %s', (_, event, url, expected) => {
  pages = 0;
  const onError = jest.fn();
  render({ onError })(event, { nativeEvent: { url }, preventDefault: () => {} });
  expect({ pages, failures: onError.mock.calls.length }).toEqual(expected);
});

test('calls `onLeaveFirstPage` once the user can go back', () => {
  const onLeaveFirstPage = jest.fn();
  const emit = render({ onLeaveFirstPage });
  const calls = [false, true].map((canGoBack) => {
    emit('onNavigationStateChange', { canGoBack });
    return onLeaveFirstPage.mock.calls.length;
  });
  expect(calls).toEqual([0, 1]);
});

test('follows a short link to a partner’s page, which then stays on its own site', () => {
  const emit = render({ url: 'https://short.test/1' });
  const mayLoad = (url: string) => emit<boolean>('onShouldStartLoadWithRequest', { url });
  expect(mayLoad('https://partner.test/offer')).toBe(true);
  emit('onLoad', { nativeEvent: { url: 'https://partner.test/offer' } });
  expect(['https://www.partner.test', 'https://short.test/2'].map(mayLoad)).toEqual([true, false]);
  expect(jest.mocked(openLink).mock.calls).toEqual([['https://short.test/2']]);
});

test('reports an error and renders nothing if Android’s web view is unavailable', () => {
  isAvailable.mockReturnValueOnce(false);
  pages = 0;
  const onError = jest.fn();
  render({ onError });
  expect({ pages, failures: onError.mock.calls.length }).toEqual({ pages: 0, failures: 1 });
});
