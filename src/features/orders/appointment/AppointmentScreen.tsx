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

/** An appointment for something bought: asks for one, and shows what was asked for. */
const Appointment = ({ route, navigation }: Props) => {
  const { i18n } = useI18n();
  const { id = '', mode, order_item_step_id, allow_same_day_booking = false } = route.params ?? {};
  const visit = useVisit();
  const sheet = useRef<SuccessSheetRef>(null);
  const isNew = mode === 'create';
  const booked = useBookedAppointment(id, toOptionalNumber(order_item_step_id), !isNew);
  // A page that is led to again asks again, and may know an answer from before.
  const isGone = !booked.isFetching && booked.error instanceof ApiRequestError && booked.error.status === 404;
  const request = useNewAppointment(id, isNew);
  // What was typed stays while a member whose session has ended signs in again.
  const blank = useLastDefined(request.data);
  // What was sent, or typed when a notice led here once more, stays in sight until the marketplace says what there is.
  const hadForm = useLastDefined(isNew || undefined);
  const branch_id = useLastDefined(route.params?.branch_id);
  const isForm = isNew || (hadForm && (booked.isPending || isGone));
  useOneSignalPageValueTrigger('reservation');

  // The clinic may have dropped an appointment that a list or a notice still leads to.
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
        // A half-filled form is nothing to share.
        isShareable={!isForm}
      />
      {(blank ?? booked.data) && <RequestPermissionLocationModal />}
      <SuccessSheet ref={sheet} kind="appointment" />
    </ShareableScreen>
  );
};

export const AppointmentScreen = withSignInGuard(Appointment);
