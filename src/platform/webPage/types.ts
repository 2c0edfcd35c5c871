import type { StyleProp, ViewStyle } from 'react-native';

export type WebPageProps = {
  /** Absolute and http or https; anything else counts as none. */
  url?: string;
  /** The page that the service is told it was opened from; a browser names the app's own. */
  referrer?: string;
  /** It is drawn at its full height, as a part of a page that scrolls. */
  isPart?: boolean;
  /** Always loaded anew, and never kept. In a browser the page's own headers decide. */
  isPrivate?: boolean;
  /** An HTML text to show in place of an address. It has no access to anything of ours. */
  html?: string;
  /** What it is, for screen readers. */
  title?: string;
  /** Rules added to each page that loads. */
  injectedStyle?: string;
  /** Runs in each page once it has loaded. */
  injectedScript?: string;
  /** What the page says through `ReactNativeWebView.postMessage`. */
  onMessage?: (message: string) => void;
  onLoad?: () => void;
  /** The page can't be had. */
  onError?: () => void;
  /** It may lead on to other sites, as payments do. Those of any other page open in the browser. */
  goesAnywhere?: boolean;
  /** Asked when the page wants to go elsewhere, to another app's link too: false keeps it where it is. */
  onNavigate?: (url: string) => boolean;
  /** It has led on from its first page, to another one or into another app. */
  onLeaveFirstPage?: () => void;
  style?: StyleProp<ViewStyle>;
};
