import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebPageProps } from './types';
import { webAddress } from './webAddress';

export type { WebPageProps, WebPageRef } from './types';

/** A page of the web inside the app. */
export const WebPage = ({
  url,
  html,
  title,
  injectedStyle,
  injectedScript,
  onMessage,
  onLoad,
  onError,
  onNavigate,
  style,
  ref,
}: WebPageProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const address = webAddress(url);

  useImperativeHandle(ref, () => ({ reload: () => frame.current?.contentWindow?.location.reload() }), []);
  const hear = useEffectEvent((message: string) => onMessage?.(message));

  useEffect(() => {
    const onWindowMessage = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') hear(data);
    };
    window.addEventListener('message', onWindowMessage);
    return () => window.removeEventListener('message', onWindowMessage);
  }, []);

  if (!address && html === undefined) return null;
  return (
    <View style={[styles.page, style]}>
      <iframe ref={frame} src={address} title={title} style={{ flex: 1, border: 0 }} onLoad={onLoad} />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
