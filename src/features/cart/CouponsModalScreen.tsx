import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CouponContext } from '@/api/coupons/useCoupons';
import { itemsOf } from '@/api/itemsOf';
import { queryClient } from '@/api/queryClient';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import type { CouponsModalParams } from '@/base/routes/params';
import type { RootRoutes } from '@/base/routes/RootRoutes';
import { useI18n } from '@/base/texts/useI18n';
import { sheetStyles } from '@/catalogue/sheetStyles';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { AbsoluteLoader } from '@/elements/AbsoluteLoader';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { SearchForm } from '@/elements/inputs/SearchForm';
import { VerticalFlatListLoader } from '@/elements/lists/VerticalFlatListLoader';
import { OptionalPart } from '@/elements/OptionalPart';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useVisit } from '@/elements/visit/VisitProvider';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { ModalHeader } from '@/elements/windows/ModalHeader';
import { withSignInGuard } from '@/entries/members/withSignInGuard';
import { CouponCard } from './coupons/CouponCard';
import type { Coupon } from './coupons/CouponInfo';
import { useWallet } from './coupons/useWallet';

const contextOf = ({ cart_id = '', ...bill }: CouponsModalParams): CouponContext => {
  const location_id = toOptionalNumber(bill.location_id);
  const consumption = toOptionalNumber(bill.consumption);
  if (cart_id || !location_id || !consumption) return { kind: 'cart', cart_id };
  return { kind: 'bill', location_id, consumption, payment_id: toOptionalNumber(bill.payment_id) };
};

const isUsable = ({ attributes }: Coupon) => attributes.active && attributes.available;

/** The coupons for one cart, or for one bill at a branch. */
const CouponsModal = () => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const { params = {} } = useRoute<RouteProp<RootRoutes, 'coupons_modal'>>();
  const context = contextOf(params);
  const list = useRef<SectionList<Coupon>>(null);
  const { coupons, addedCouponId, isPending, press, search } = useWallet(context, () =>
    list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: true }),
  );
  const { close } = useVisit();
  useScreenEvent('coupons');
  useOneSignalPageValueTrigger('coupons');

  // Refetch the cart however this page is closed, so that it shows the new total.
  useEffect(() => () => void queryClient.invalidateQueries({ queryKey: ['cart'] }), []);

  const sectionsOf = (all: Coupon[]) =>
    [
      {
        title: i18n.t('texts.available_coupons'),
        hint: i18n.t('texts.available_coupons_info'),
        data: all.filter(isUsable),
      },
      {
        title: i18n.t('texts.other_coupons'),
        hint: i18n.t('texts.other_coupons_info'),
        data: all.filter((coupon) => !isUsable(coupon)),
      },
    ].filter(({ data }) => data.length > 0);

  return (
    <ShareableScreen screenName="coupons" variant="ecommerce" useImageTrim="half" useFooterTrim="full">
      <SafeAreaViewFixed edges={['top']} style={styles.page}>
        <ModalHeader title={i18n.t('texts.coupons')} onPressClose={close} />
        <SearchForm placeholder={i18n.t('inputs.enter_coupon_code')} onSearch={search} style={styles.search} />
        <View style={sheetStyles.list}>
          <WhenLoaded query={coupons} loader={<VerticalFlatListLoader variant="transparent" />}>
            {(answer) => (
              <SectionList
                ref={list}
                sections={sectionsOf(itemsOf([answer]))}
                keyExtractor={({ id }) => String(id)}
                keyboardShouldPersistTaps="handled"
                stickySectionHeadersEnabled={false}
                renderSectionHeader={({ section: { title, hint } }) => (
                  <View style={styles.heading}>
                    <Heading text={title} size="lg" />
                    <Text text={hint} size="sm" variant="secondary" />
                  </View>
                )}
                renderItem={({ item }) => (
                  <OptionalPart resetKey={item}>
                    <CouponCard
                      coupon={item}
                      context={context}
                      onPress={isUsable(item) ? press : undefined}
                      isPending={isPending}
                      isHighlighted={isUsable(item) && String(item.id) === addedCouponId}
                    />
                  </OptionalPart>
                )}
                ListEmptyComponent={
                  <NoContentPlaceholder useTitle={false} description={i18n.t('texts.not_found_coupons')} />
                }
                contentContainerStyle={styles.list}
              />
            )}
          </WhenLoaded>
        </View>
        {isPending && !coupons.isLoading && <AbsoluteLoader style={{ bottom: bottom + 90 }} />}
        <View style={[sheetStyles.footer, { paddingBottom: bottom + 12 }]}>
          <Button text={i18n.t('buttons.confirm')} size="lg" onPress={() => close()} />
        </View>
        <PostHogScreenShot
          properties={{
            screen_name: 'coupons',
            screen_type: 'coupons',
            cart_id: params.cart_id ?? null,
            branch_id: context.kind === 'bill' ? context.location_id : null,
          }}
        />
      </SafeAreaViewFixed>
    </ShareableScreen>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillPrimary },
  search: { paddingHorizontal: 14 },
  list: { flexGrow: 1, paddingTop: 12 },
  heading: { gap: 2, paddingHorizontal: 14, paddingVertical: 10 },
});

export default withSignInGuard(CouponsModal);
