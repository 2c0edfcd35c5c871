/*
 * Shows a web page below a floating back button, and covers it while it is loading or after it has
 * failed. The page's callbacks move `state` from 'coming' to 'there' or 'lost', and a retry sets
 * it back to 'coming' and reloads the same page.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { LightTheme } from '@/elements/theme';
import { WebPage, type WebPageRef } from '@/platform/webPage/WebPage';
import { BackHeader } from './BackHeader';
import { HighlightShimmerLoader } from './HighlightShimmerLoader';

/** A campaign that has a page of its own on the shop's site. */
export const CampaignWebPage = ({ url, title }: { url: string; title: string }) => {
  const { top } = useSafeAreaInsets();
  const page = useRef<WebPageRef>(null);
  const [state, setState] = useState<'coming' | 'there' | 'lost'>('coming');
  const retry = () => {
    // Replaces the error layer with the shimmer at once. The web page stays mounted beneath both
    // layers in every state, so the ref still points to it for the reload.
    setState('coming');
    page.current?.reload();
  };
  return (
    <View style={styles.page}>
      <View style={[styles.area, { marginTop: top + 50 }]}>
        <WebPage
          ref={page}
          isPrivate
          url={url}
          title={title}
          onLoad={() => setState('there')}
          onError={() => setState('lost')}
          style={styles.area}
        />
        {state === 'coming' && <HighlightShimmerLoader />}
        {state === 'lost' && (
          <View style={styles.lost}>
            <NotLoaded onRetry={retry} />
          </View>
        )}
      </View>
      <BackHeader style={[styles.header, { top }]} />
    </View>
  );
};

/**
 * Taken from the light theme by name, so the page and its error layer share one background.
 */
const { fillLight } = LightTheme.colors;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: fillLight },
  area: { flex: 1 },
  lost: { ...StyleSheet.absoluteFill, backgroundColor: fillLight },
  header: { position: 'absolute', left: 0 },
});
