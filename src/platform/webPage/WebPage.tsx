import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { mayLoad } from './mayLoad';
import { readable } from './readable';
import type { WebPageProps } from './types';
import { webAddress } from './webAddress';

export type { WebPageRef } from './types';

const styleScript = (style: string) =>
  `{ const style = document.createElement('style'); style.textContent = ${JSON.stringify(style)}; document.head.append(style); }`;

/** Each address is asked for below. */
const EVERYWHERE = ['*'];

/** A page of the web inside the app. */
export const WebPage = ({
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
  isPart = false,
  isPrivate = isPart,
  style,
  ref,
}: WebPageProps) => {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ reload: () => view.current?.reload() }), []);

  const address = webAddress(url);
  if (!address && html === undefined) return null;
  return (
    <WebView
      ref={view}
      source={
        address
          ? { uri: address, headers: referrer ? { Referer: referrer } : undefined }
          : { html: readable(html ?? '') }
      }
      accessibilityLabel={title}
      injectedJavaScript={`${injectedStyle ? styleScript(injectedStyle) : ''}${injectedScript}; true;`}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoad={onLoad}
      onError={onError}
      originWhitelist={EVERYWHERE}
      onShouldStartLoadWithRequest={({ url: next }) => mayLoad(next, { url, goesAnywhere, onNavigate })}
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
