import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { frameRights } from './frameRights';
import { handleNavigation } from './handleNavigation';
import { type FrameMessage, htmlPage } from './htmlPage';
import { injectIntoPage } from './injectIntoPage';
import { parseHttpUrl } from './parseHttpUrl';
import type { WebPageProps } from './types';

/** The window of a page of our own origin. The browser gives access to no others, except for its own error pages. */
const windowOf = (frame: HTMLIFrameElement | null) =>
  frame?.contentDocument?.URL.startsWith(location.origin)
    ? (frame.contentWindow as (Window & typeof globalThis) | null)
    : null;

/** A web page inside the app. Features use `WebPage` of the elements, which adds a retry. */
export const WebPageView = ({
  url,
  html,
  title,
  injectedStyle,
  injectedScript,
  onMessage,
  onLoad,
  onError,
  goesAnywhere,
  onNavigate,
  onLeaveFirstPage,
  style,
}: WebPageProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoading, setIsLoading] = useState(true);
  const address = parseHttpUrl(url);
  const sandbox = frameRights(address);
  /** Whether the next page to load is of our own origin, so that its window can be accessed. */
  const isOwn = useRef(!sandbox);
  const navigationProps = { url, goesAnywhere, onNavigate, onLeaveFirstPage };

  const handleMessage = useEffectEvent(({ source, origin, data }: MessageEvent<FrameMessage>) => {
    const expected = address ? new URL(address).origin : 'null';
    if (!source || source !== frame.current?.contentWindow || origin !== expected) return;
    if (typeof data !== 'object' || data === null) return;
    if ('text' in data) onMessage?.(String(data.text));
    else if ('link' in data) handleNavigation(String(data.link), navigationProps);
  });

  useEffect(() => {
    const listen = (event: MessageEvent) => handleMessage(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  const finishLoading = () => {
    if (!isLoading) onLeaveFirstPage?.();
    setIsLoading(false);
    const page = windowOf(frame.current);
    // If a page of our own origin can't be loaded, the browser shows an error page, whose window isn't ours.
    if (isOwn.current && !page) {
      onError?.();
      return;
    }
    if (page) {
      injectIntoPage(page, {
        style: injectedStyle,
        script: injectedScript,
        onText: (text) => onMessage?.(text),
        handleNavigation: (next) => {
          const isAllowed = handleNavigation(next, navigationProps);
          if (isAllowed) isOwn.current = !frameRights(next);
          return isAllowed;
        },
      });
    }
    onLoad?.();
  };

  if (!address && html === undefined) return null;
  return (
    <View style={[styles.page, style]}>
      <iframe
        ref={frame}
        src={address}
        srcDoc={address ? undefined : htmlPage(html ?? '', injectedStyle, injectedScript)}
        sandbox={sandbox}
        title={title}
        allow="autoplay; fullscreen; clipboard-write"
        style={frameStyle}
        onLoad={finishLoading}
      />
      {isLoading && <ActivityIndicator style={StyleSheet.absoluteFill} />}
    </View>
  );
};

const frameStyle = { flex: 1, width: '100%', border: 0, background: '#fff' };

const styles = StyleSheet.create({ page: { flex: 1 } });
