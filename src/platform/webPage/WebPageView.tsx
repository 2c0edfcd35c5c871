import { useEffect, useEffectEvent, useState } from 'react';
import { type TurboModule, TurboModuleRegistry } from 'react-native';
import { WebView } from 'react-native-webview';
import { handleNavigation } from './handleNavigation';
import { parseHttpUrl } from './parseHttpUrl';
import type { WebPageProps } from './types';
import { wrapHtml } from './wrapHtml';

const styleScript = (style: string) =>
  `{ const style = document.createElement('style'); style.textContent = ${JSON.stringify(style)}; document.head.append(style); }`;

/** The phone's part that shows pages may be off, or being updated: drawing one would end the app. */
const isWebViewAvailable = () =>
  TurboModuleRegistry.getEnforcing<TurboModule & { areThere: () => boolean }>('WebViews').areThere();

/** Lets each address come to `onShouldStartLoadWithRequest`, which decides. */
const EVERYWHERE = ['*'];

/** A page of the web inside the app. */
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
  /** The first address that has loaded. A short link leads on to another site, which the page then keeps to. */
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
      // The phone ends a page's process when it needs the room, as while somebody is in their bank's app.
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
        // Else the package draws an error page of its own.
        event.preventDefault();
        // If the app decides too late, the view tries to load a link to another app itself, and fails.
        if (parseHttpUrl(event.nativeEvent.url)) onError?.();
        else beginAnew();
      }}
      originWhitelist={EVERYWHERE}
      onShouldStartLoadWithRequest={({ url: next }) =>
        handleNavigation(next, {
          url: landed,
          goesAnywhere: goesAnywhere || (Boolean(address) && !landed),
          onNavigate,
          onLeaveFirstPage: onLeaveFirstPage,
        })
      }
      // Unless told so, Android lets every page know where the person is as soon as the app may know.
      geolocationEnabled={false}
      scrollEnabled={!isPart}
      // "incognito" would take away the cookies of all other pages.
      cacheEnabled={!isPrivate}
      startInLoadingState
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      setSupportMultipleWindows={false}
      style={style}
    />
  );
};
