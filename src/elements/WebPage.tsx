import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebPageProps } from '@/platform/webPage/types';
import { WebPageView as Page } from '@/platform/webPage/WebPageView';
import { NotLoaded } from './placeholders/NotLoaded';

/** Users may go on tapping after they opened the page: those taps must not press anything on it, such as "Pay". */
const IGNORE_TAPS_MS = 1000;

/** A web page inside the app, with a retry if it can't be loaded. */
export const WebPage = ({ onError, style, ...page }: WebPageProps) => {
  const [hasFailed, setFailed] = useState(false);
  const [ignoresTaps, setIgnoresTaps] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIgnoresTaps(false), IGNORE_TAPS_MS);
    return () => clearTimeout(timer);
  }, []);
  const fail = () => {
    setFailed(true);
    onError?.();
  };
  return (
    <View style={[styles.page, style, ignoresTaps && styles.deaf]}>
      {/* The key: a link may open another address in the same place, and nothing of the first page must stay. */}
      {hasFailed ? <NotLoaded onRetry={() => setFailed(false)} /> : <Page key={page.url} {...page} onError={fail} />}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 }, deaf: { pointerEvents: 'none' } });
