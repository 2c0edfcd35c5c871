import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebPageProps } from '@/platform/webPage/types';
import { WebPageView as Page } from '@/platform/webPage/WebPageView';
import { NotLoaded } from './placeholders/NotLoaded';

/** As long as fingers go on tapping that have opened it. The page itself would take these taps, a payment's "Pay" too. */
const IGNORE_TAPS_MS = 1000;

/** A page of the web inside the app; another try where it can't be had. */
export const WebPage = ({ onError, style, ...page }: WebPageProps) => {
  const [isLost, setLost] = useState(false);
  const [ignoresTaps, setIgnoresTaps] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIgnoresTaps(false), IGNORE_TAPS_MS);
    return () => clearTimeout(timer);
  }, []);
  const lose = () => {
    setLost(true);
    onError?.();
  };
  return (
    <View style={[styles.page, style, ignoresTaps && styles.deaf]}>
      {/* A link may ask for another address in the same place: nothing of the first page stays. */}
      {isLost ? <NotLoaded onRetry={() => setLost(false)} /> : <Page key={page.url} {...page} onError={lose} />}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 }, deaf: { pointerEvents: 'none' } });
