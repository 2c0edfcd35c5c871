/*
 * Shows a campaign's web page below a floating back button, with a shimmer on top until the page
 * reports that it has loaded or failed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/elements/theme';
import { WebPage } from '@/elements/WebPage';
import { BackHeader } from './BackHeader';
import { HighlightShimmerLoader } from './HighlightShimmerLoader';

/** A campaign that has a page of its own on the shop's site. */
export const HighlightWebPage = ({ url, title }: { url: string; title: string }) => {
  const { top } = useSafeAreaInsets();
  // Goes from true to false once and never back, so another campaign needs a new instance of this
  // component. An error ends the shimmer too; otherwise it would cover the web page for good.
  const [isLoading, setLoading] = useState(true);
  // The area starts 50 below the top inset to leave room for the header, which is placed at the
  // inset and drawn last.
  return (
    <View style={styles.page}>
      <View style={[styles.area, { marginTop: top + 50 }]}>
        <WebPage
          isPrivate
          url={url}
          title={title}
          onLoad={() => setLoading(false)}
          onError={() => setLoading(false)}
          style={styles.area}
        />
        {isLoading && <HighlightShimmerLoader />}
      </View>
      <BackHeader style={[styles.header, { top }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillLight },
  area: { flex: 1 },
  header: { position: 'absolute', left: 0 },
});
