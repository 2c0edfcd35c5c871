import { TurboModuleRegistry } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';
import { openLink } from '@/platform/links/links';
import { WebPage } from './WebPage';

function MockWebView() {
  return null;
}
jest.mock('react-native-webview', () => ({ WebView: MockWebView }));
jest.mock('@/platform/links/links', () => ({ openLink: jest.fn(async () => {}) }));
jest.mock('./placeholders/NotLoaded', () => ({ NotLoaded: () => null }));
const webViews: object = { isAvailable: () => true };
jest.spyOn(TurboModuleRegistry, 'getEnforcing').mockReturnValue(webViews);

test('after its URL changes, links within the new site still open in the page', () => {
  jest.useFakeTimers();
  let screen: ReactTestRenderer | undefined;
  const page = () => screen?.root.findByType(MockWebView).props;
  for (const url of ['https://first.test/', 'https://second.test/']) {
    const drawn = <WebPage url={url} />;
    act(() => {
      if (screen) screen.update(drawn);
      else screen = create(drawn);
    });
    act(() => page()?.onLoad({ nativeEvent: { url } }));
    expect(page()?.onShouldStartLoadWithRequest({ url: `${url}more` })).toBe(true);
  }
  expect(openLink).not.toHaveBeenCalled();
});
