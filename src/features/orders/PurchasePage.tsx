import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { usePullToRefresh } from '@/elements/lists/usePullToRefresh';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { ScrollView } from '@/elements/ScrollView';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { WhenLoaded } from '@/elements/WhenLoaded';
import type { ContactSubject } from './contact/contactLinks';
import { PurchaseHeader } from './PurchaseHeader';

type Props<Data> = {
  /** The page's name in analytics events. */
  name: 'order' | 'offline_order';
  /** The purchase's id in the route. */
  id: string;
  /** The subject of a chat with the shop's agents. */
  subject: ContactSubject;
  query: { data: Data; isError: boolean; refetch: () => unknown };
  onPressBack: () => void;
  /** Sheets and dialogs over the page. */
  windows?: ReactNode;
  children: (data: NonNullable<Data>) => ReactNode;
};

/** The page around a single purchase. */
export const PurchasePage = <Data,>({ name, id, subject, query, onPressBack, windows, children }: Props<Data>) => {
  const { i18n } = useI18n();
  const padding = useBottomPadding();
  const refreshControl = usePullToRefresh(query.refetch);
  const isShown = query.data !== undefined && query.data !== null;
  return (
    <ShareableScreen
      screenName={name}
      code="orders"
      title={i18n.t('texts.share_ecommerce_products_list_promo_text')}
      useImageTrim="half"
      useFooterTrim="full"
    >
      <SafeAreaViewFixed edges={['top']} style={styles.page}>
        <PurchaseHeader subject={subject} onPressBack={onPressBack} />
        <WhenLoaded query={query}>
          {(data) => (
            <ScrollView
              key={id}
              refreshControl={refreshControl}
              style={styles.background}
              contentContainerStyle={padding}
            >
              {children(data)}
            </ScrollView>
          )}
        </WhenLoaded>
        <PostHogScreenShot
          properties={isShown ? { screen_name: name, screen_type: 'orders', order_id: id } : undefined}
        />
      </SafeAreaViewFixed>
      {windows}
    </ShareableScreen>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillLight },
  background: { backgroundColor: colors.fillPrimary },
});
