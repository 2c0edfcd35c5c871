import { useEffect, useEffectEvent, useState } from 'react';
import { type TurboModule, TurboModuleRegistry } from 'react-native';
import { WebView } from 'react-native-webview';
import { handleNavigation } from './handleNavigation';
import { parseHttpUrl } from './parseHttpUrl';
import type { WebPageProps } from './types';
import { wrapHtml } from './wrapHtml';

const styleScript = (style: string) =>
  `{ const style = document.createElement('style'); style.textContent = ${JSON.stringify(style)}; document.head.append(style); }`;

/** Android's web view may be disabled or being updated: creating one would then crash the app. */
const isWebViewAvailable = () =>
  TurboModuleRegistry.getEnforcing<TurboModule & { isAvailable: () => boolean }>('WebViews').isAvailable();

/** Passes every URL to `onShouldStartLoadWithRequest`, which decides. */
const EVERYWHERE = ['*'];

/** A web page inside the app. Features use `WebPage` of the elements, which adds a retry. */
export const WebPageView = ({
  url,
  referrer,
  html,
  title,
  injectedStyle,
  injectedScript = '',
  onMessage,
  onLoad,
  onError,
  goesAnywhere,
  onNavigate,
  onLeaveFirstPage,
  isPart = false,
  isPrivate = isPart,
  style,
}: WebPageProps) => {
  const [turn, setTurn] = useState(0);
  const beginAnew = () => setTurn((last) => last + 1);
  /** The first URL that has loaded. A short link leads to another site, and the page then has to stay on that one. */
  const [landed, setLanded] = useState<string>();

  const [isPossible] = useState(isWebViewAvailable);
  const giveUp = useEffectEvent(() => onError?.());
  useEffect(() => {
    if (!isPossible) giveUp();
  }, [isPossible]);

  const address = parseHttpUrl(url);
  if (!isPossible || (!address && html === undefined)) return null;
  return (
    <WebView
      // Android ends a page's process when it needs the memory, for instance while the user is in their bank's app.
      key={turn}
      onRenderProcessGone={beginAnew}
      source={
        address
          ? { uri: address, headers: referrer ? { Referer: referrer } : undefined }
          : { html: wrapHtml(html ?? '') }
      }
      accessibilityLabel={title}
      injectedJavaScript={`${injectedStyle ? styleScript(injectedStyle) : ''}${injectedScript}; true;`}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoad={({ nativeEvent }) => {
        setLanded((first) => first ?? parseHttpUrl(nativeEvent.url));
        onLoad?.();
      }}
      onNavigationStateChange={({ canGoBack }) => canGoBack && onLeaveFirstPage?.()}
      onError={(event) => {
        // Otherwise the package shows an error page of its own.
        event.preventDefault();
        // If the app decides too late, the web view tries to load a link to another app itself, and fails.
        if (parseHttpUrl(event.nativeEvent.url)) onError?.();
        else beginAnew();
      }}
      originWhitelist={EVERYWHERE}
      onShouldStartLoadWithRequest={({ url: next }) =>
        handleNavigation(next, {
          url: landed,
          goesAnywhere: goesAnywhere || (Boolean(address) && !landed),
          onNavigate,
          onLeaveFirstPage,
        })
      }
      // By default, Android tells every page the user's position once the app may know it.
      geolocationEnabled={false}
      scrollEnabled={!isPart}
      // `incognito` would delete the cookies of all other pages.
      cacheEnabled={!isPrivate}
      startInLoadingState
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      setSupportMultipleWindows={false}
      style={style}
    />
  );
};
