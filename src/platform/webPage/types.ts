import type { StyleProp, ViewStyle } from 'react-native';

export type WebPageProps = {
  /** An absolute http or https URL. Any other is ignored. */
  url?: string;
  /** The `Referer` for the service. A browser sends the app's own URL instead. */
  referrer?: string;
  /** The page is drawn at its full height, as part of a page that scrolls. */
  isPart?: boolean;
  /** The page is never cached. In a browser its own headers decide. */
  isPrivate?: boolean;
  /** An HTML text to show in place of an address. It has no access to anything of ours. */
  html?: string;
  /** The title for screen readers. */
  title?: string;
  /** CSS for each page that loads. */
  injectedStyle?: string;
  /** Runs in each page once it has loaded. */
  injectedScript?: string;
  /** Called with each message that the page sends by `ReactNativeWebView.postMessage`. */
  onMessage?: (message: string) => void;
  onLoad?: () => void;
  /** Called when the page can't be loaded. */
  onError?: () => void;
  /** The page may lead to other sites, as payments do. Otherwise links to them open in the browser. */
  goesAnywhere?: boolean;
  /** Called before the page leads anywhere, also to another app. Return false to stay. */
  onNavigate?: (url: string) => boolean;
  /** Called when the first page has led to another one, or to another app. */
  onLeaveFirstPage?: () => void;
  style?: StyleProp<ViewStyle>;
};
