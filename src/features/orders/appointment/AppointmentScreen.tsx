import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { ApiRequestError } from '@/api/client/ApiRequestError';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import type { ReservationStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { BookingFrame } from '@/catalogue/booking/BookingFrame';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { RequestPermissionLocationModal } from '@/device/permissions/RequestPermissionLocationModal';
import { useVisit } from '@/elements/visit/VisitProvider';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { useLastDefined } from '@/elements/windows/useLastDefined';
import { withSignInGuard } from '@/entries/members/withSignInGuard';
import { SuccessSheet, type SuccessSheetRef } from '../list/SuccessSheet';
import { AppointmentForm } from './AppointmentForm';
import { refetchAppointments, useBookedAppointment, useNewAppointment } from './appointmentQueries';
import { SentAppointment } from './SentAppointment';

type Props = NativeStackScreenProps<ReservationStackParams, 'details'>;

/** The appointment for a purchased item: requests one, or shows the one that was requested. */
const Appointment = ({ route, navigation }: Props) => {
  const { i18n } = useI18n();
  const { id = '', mode, order_item_step_id, allow_same_day_booking = false } = route.params ?? {};
  const visit = useVisit();
  const sheet = useRef<SuccessSheetRef>(null);
  const isNew = mode === 'create';
  const booked = useBookedAppointment(id, toOptionalNumber(order_item_step_id), !isNew);
  // While the query is refetching, its 404 may be an old one, e.g. when a link opens this page again.
  const isGone = !booked.isFetching && booked.error instanceof ApiRequestError && booked.error.status === 404;
  const request = useNewAppointment(id, isNew);
  // Keep the typed values while a user whose session has expired signs in again.
  const blank = useLastDefined(request.data);
  // Keep the form until the appointment has loaded: after sending, or if a notification reopens this page meanwhile.
  const hadForm = useLastDefined(isNew || undefined);
  const branch_id = useLastDefined(route.params?.branch_id);
  const isForm = isNew || (hadForm && (booked.isPending || isGone));
  useOneSignalPageValueTrigger('reservation');

  // A list or a notification may lead to an appointment that the clinic has deleted: show an empty form instead.
  useEffect(() => {
    if (isGone) navigation.setParams({ mode: 'create' });
  }, [isGone, navigation]);

  const finish = () => {
    refetchAppointments(id);
    visit.runWhenInFront(() => {
      navigation.setParams({ mode: 'edit' });
      sheet.current?.open(false);
    });
  };

  return (
    <ShareableScreen
      screenName="reservation"
      title={i18n.t('texts.share_ecommerce_products_list_promo_text')}
      useImageTrim="half"
      useFooterTrim="full"
    >
      <BookingFrame title={i18n.t('texts.reservation')}>
        {isForm ? (
          <WhenLoaded query={{ ...request, data: blank }}>
            {({ data }) => (
              <AppointmentForm
                record={data.attributes}
                itemId={id}
                stepId={order_item_step_id ? String(order_item_step_id) : undefined}
                branchId={toOptionalNumber(branch_id)}
                allowsToday={allow_same_day_booking}
                onChooseBranch={(branch) => navigation.setParams({ branch_id: branch })}
                onRefresh={request.refetch}
                onSent={finish}
                isSent={!isNew}
              />
            )}
          </WhenLoaded>
        ) : (
          <WhenLoaded query={booked}>
            {({ data }) => <SentAppointment record={data.attributes} itemId={id} onRefresh={booked.refetch} />}
          </WhenLoaded>
        )}
      </BookingFrame>
      <PostHogScreenShot
        properties={{ screen_name: 'reservation', screen_type: 'reservation', reservation_id: id }}
        // A half-filled form isn't worth sharing.
        isShareable={!isForm}
      />
      {(blank ?? booked.data) && <RequestPermissionLocationModal />}
      <SuccessSheet ref={sheet} kind="appointment" />
    </ShareableScreen>
  );
};

export const AppointmentScreen = withSignInGuard(Appointment);
