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
  const [reloadCount, setReloadCount] = useState(0);
  const reload = () => setReloadCount((last) => last + 1);
  /** The first URL that has loaded. A short link leads to another site, and the page then has to stay on that one. */
  const [firstUrl, setFirstUrl] = useState<string>();

  const [isAvailable] = useState(isWebViewAvailable);
  const reportFailure = useEffectEvent(() => onError?.());
  useEffect(() => {
    if (!isAvailable) reportFailure();
  }, [isAvailable]);

  const address = parseHttpUrl(url);
  if (!isAvailable || (!address && html === undefined)) return null;
  return (
    <WebView
      // Android ends a page's process when it needs the memory, for instance while the user is in their bank's app.
      key={reloadCount}
      onRenderProcessGone={reload}
      source={
        address
          ? { uri: address, headers: referrer ? { Referer: referrer } : undefined }
          : { html: wrapHtml(html ?? '') }
      }
      accessibilityLabel={title}
      injectedJavaScript={`${injectedStyle ? styleScript(injectedStyle) : ''}${injectedScript}; true;`}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoad={({ nativeEvent }) => {
        setFirstUrl((first) => first ?? parseHttpUrl(nativeEvent.url));
        onLoad?.();
      }}
      onNavigationStateChange={({ canGoBack }) => canGoBack && onLeaveFirstPage?.()}
      onError={(event) => {
        // Otherwise the package shows an error page of its own.
        event.preventDefault();
        // If the app decides too late, the web view tries to load a link to another app itself, and fails.
        if (parseHttpUrl(event.nativeEvent.url)) onError?.();
        else reload();
      }}
      originWhitelist={EVERYWHERE}
      onShouldStartLoadWithRequest={({ url: next }) =>
        handleNavigation(next, {
          url: firstUrl,
          goesAnywhere: goesAnywhere || (Boolean(address) && !firstUrl),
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
