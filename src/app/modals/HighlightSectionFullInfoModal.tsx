import { type RouteProp, useRoute } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { apiClient } from '@/api/client/apiClient';
import { cacheFor } from '@/api/keepPrevious';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { goBack } from '@/base/routes/navigation';
import type { RootRoutes } from '@/base/routes/RootRoutes';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { WebPage } from '@/elements/WebPage';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { WebViewModalHeader } from '../webPages/WebViewModalHeader';

/** The long description of one section of a campaign page. */
const HighlightSectionFullInfoModal = () => {
  const { top } = useSafeAreaInsets();
  const { params } = useRoute<RouteProp<RootRoutes, 'section_full_info_modal'>>();
  const id = toOptionalNumber(params.section_id) ?? 0;
  const info = useQuery({
    queryKey: ['section_full_info', String(id)],
    queryFn: ({ signal }) => apiClient.get('/api/v3/sections/:id/full_info', { params: { id }, signal }),
    ...cacheFor(300_000),
  });

  return (
    <SafeAreaViewFixed edges={['top']} style={styles.screen}>
      <WebViewModalHeader onPressClose={goBack} top={top + 18} />
      <WhenLoaded query={info}>
        {({ product_introduction }) =>
          product_introduction && <WebPage html={product_introduction} style={styles.page} />
        }
      </WhenLoaded>
    </SafeAreaViewFixed>
  );
};

export default HighlightSectionFullInfoModal;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.fillLight },
  /** Leaves room for the close button. */
  page: { flex: 1, marginTop: 48 },
});
