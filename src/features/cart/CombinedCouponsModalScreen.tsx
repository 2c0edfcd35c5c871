import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CouponContext } from '@/api/coupons/useCoupons';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import type { RootRoutes } from '@/base/routes/RootRoutes';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { AbsoluteLoader } from '@/elements/AbsoluteLoader';
import { Button } from '@/elements/Button';
import { haptics } from '@/elements/haptics';
import { SearchForm } from '@/elements/inputs/SearchForm';
import { PlainList } from '@/elements/lists/PlainList';
import { VerticalFlatListLoader } from '@/elements/lists/VerticalFlatListLoader';
import { OptionalPart } from '@/elements/OptionalPart';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { useVisit } from '@/elements/visit/VisitProvider';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { ModalHeader } from '@/elements/windows/ModalHeader';
import { withSignInGuard } from '@/entries/members/withSignInGuard';
import { AppointmentPrompt } from './coupons/AppointmentPrompt';
import { CouponCard } from './coupons/CouponCard';
import type { Coupon } from './coupons/CouponInfo';
import { useWallet } from './coupons/useWallet';

const TABS = [
  { sort: 'online', text: 'buttons.for_in_app_packages' },
  { sort: 'offline', text: 'buttons.for_payment_at_clinic' },
] as const;

/** All coupons that can be claimed: for packages in the app, and for bills at a clinic. */
const CombinedCouponsModal = () => {
  const { i18n } = useI18n();
  const padding = useBottomPadding();
  const navigation = useNavigation<NavigationProp<RootRoutes, 'combined_coupons_modal'>>();
  const visit = useVisit();
  const { params = {} } = useRoute<RouteProp<RootRoutes, 'combined_coupons_modal'>>();
  const sort = params.sort || 'online';
  const location_id = toOptionalNumber(params.location_id);
  const brand_id = toOptionalNumber(params.brand_id);
  const context: CouponContext = { kind: 'wallet', sort, location_id, brand_id };
  const { coupons, addedCouponId, isPending, press, search } = useWallet(context);
  const [claimed, setClaimed] = useState<number>();
  const list = useRef<PlainList<Coupon>>(null);
  useScreenEvent('coupons');
  useOneSignalPageValueTrigger('coupons');

  const showTab = (next: typeof sort) => {
    if (next === sort) return;
    haptics.selectionChange();
    navigation.setParams({ sort: next });
    list.current?.scrollToOffset({ offset: 0, animated: true });
  };

  const claim = (coupon: Coupon) =>
    press(coupon, () => {
      if (sort === 'offline') setClaimed(Number(coupon.id));
    });

  return (
    <ShareableScreen screenName="coupons" variant="ecommerce" useImageTrim="half" useFooterTrim="full">
      <SafeAreaViewFixed edges={['top']} style={styles.page}>
        <ModalHeader title={i18n.t('texts.coupons')} onPressClose={visit.close} />
        <Text
          text={i18n.t('texts.after_receiving_use_in_shopping_cart')}
          size="sm"
          variant="secondary"
          style={[styles.row, styles.hint]}
        />
        <SearchForm placeholder={i18n.t('inputs.enter_coupon_code')} onSearch={search} style={styles.row} />
        <View role="tablist" style={[styles.row, styles.tabs]}>
          {TABS.map((tab) => (
            <Button
              key={tab.sort}
              accessibilityRole="tab"
              aria-selected={tab.sort === sort}
              text={i18n.t(tab.text)}
              variant={tab.sort === sort ? 'brand_flat' : 'light_flat'}
              size="sm"
              textSize="sm"
              compactHorizontal
              style={styles.tab}
              onPress={() => showTab(tab.sort)}
            />
          ))}
        </View>
        <View style={styles.page}>
          <WhenLoaded query={coupons} loader={<VerticalFlatListLoader variant="transparent" />}>
            {({ data }) => (
              <PlainList
                ref={list}
                data={data}
                keyExtractor={({ id }) => String(id)}
                renderItem={({ item }) => (
                  <OptionalPart resetKey={item}>
                    <CouponCard
                      coupon={item}
                      context={context}
                      onPress={claim}
                      isPending={isPending}
                      isHighlighted={String(item.id) === addedCouponId}
                    />
                  </OptionalPart>
                )}
                ListEmptyComponent={<NoContentPlaceholder onPress={coupons.refetch} />}
                contentContainerStyle={[styles.list, padding]}
              />
            )}
          </WhenLoaded>
        </View>
        {coupons.isRefetching && <AbsoluteLoader style={styles.loader} />}
        <AppointmentPrompt
          couponId={claimed}
          location_id={location_id}
          brand_id={brand_id}
          onClose={() => setClaimed(undefined)}
        />
        <PostHogScreenShot
          properties={{
            screen_name: 'coupons',
            screen_type: 'coupons',
            ...(location_id && { branch_id: location_id }),
            ...(brand_id && { brand_id }),
          }}
        />
      </SafeAreaViewFixed>
    </ShareableScreen>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillPrimary },
  row: { paddingHorizontal: 14 },
  hint: { paddingBottom: 8 },
  tabs: { flexDirection: 'row', gap: 10, paddingVertical: 12 },
  tab: { flex: 1 },
  list: { flexGrow: 1 },
  loader: { bottom: 60 },
});

export default withSignInGuard(CombinedCouponsModal);
