import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { openRoute, returnTo } from '@/base/routes/navigation';
import type { OfflineReservationStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { BookingFrame } from '@/catalogue/booking/BookingFrame';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { useVisit } from '@/elements/visit/VisitProvider';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { useLastDefined } from '@/elements/windows/useLastDefined';
import { withSignInGuard } from '@/entries/members/withSignInGuard';
import { showAlert } from '@/platform/alerts/showAlert';
import { useCouponCheck } from './couponQueries';
import { OfflineReservationForm } from './OfflineReservationForm';

const PROPERTIES = { screen_name: 'offline_reservation', screen_type: 'offline_reservation' };

type Props = NativeStackScreenProps<OfflineReservationStackParams, 'details'>;

/** Books a visit to a clinic with a walk-in coupon, if the coupon can be used for one. */
const OfflineReservationDetails = ({ route, navigation }: Props) => {
  const { i18n } = useI18n();
  const visit = useVisit();
  const { coupon_id, location_id, brand_id } = route.params;
  const couponId = toOptionalNumber(coupon_id);
  const locationId = toOptionalNumber(location_id);
  const check = useCouponCheck(couponId, locationId);
  // Keep the typed values while a user whose session has expired signs in again.
  const coupon = useLastDefined(check.isSuccess ? (couponId ?? null) : undefined);
  // Keep the chosen branch when a link opens this page again: it names none.
  const branchId = useLastDefined(toOptionalNumber(route.params.selected_branch_id));
  useScreenEvent('offline_reservation');
  useOneSignalPageValueTrigger('offline_reservation');

  const finish = () => {
    // No list shows this booking: users who have left the page are told by an alert, or they would book again.
    if (visit.signal.aborted) {
      showAlert(i18n.t('texts.reservation_submitted'), i18n.t('texts.reservation_submitted_description'));
    }
    visit.runWhenInFront(() => {
      returnTo('tabs', { screen: 'tab_profile' });
      openRoute('order', { screen: 'list', params: { is_booked: true } });
    });
  };

  return (
    <ShareableScreen
      screenName="offline_reservation"
      title={i18n.t('texts.share_ecommerce_products_list_promo_text')}
      useImageTrim="half"
      useFooterTrim="full"
    >
      <BookingFrame title={i18n.t('texts.make_appointment_at')}>
        <WhenLoaded query={{ ...check, data: coupon }}>
          {(id) => (
            <>
              <OfflineReservationForm
                couponId={id}
                locationId={locationId}
                brandId={toOptionalNumber(brand_id)}
                branchId={branchId}
                onChooseBranch={(branch) => navigation.setParams({ selected_branch_id: branch })}
                onBooked={finish}
              />
              <PostHogScreenShot properties={PROPERTIES} />
            </>
          )}
        </WhenLoaded>
      </BookingFrame>
    </ShareableScreen>
  );
};

export const OfflineReservationDetailsScreen = withSignInGuard(OfflineReservationDetails);
