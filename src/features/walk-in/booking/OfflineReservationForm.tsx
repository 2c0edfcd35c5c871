/*
 * Collects a branch, preferred dates and a description for a clinic visit and posts them together
 * with the coupon. The branch is not a form value: it comes in as branchId and a choice goes out
 * through onChooseBranch, while the later steps wait until it is set. The other values live in one
 * react-hook-form form, which FormProvider shares with the fields and the resolver checks. The
 * handler given to useBooking turns them into the request, and onBooked follows once the post has
 * succeeded.
 */
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '@/api/client/apiClient';
import { toClinicTime } from '@/api/orders/parseMarketplaceTime';
import { slotOf } from '@/api/orders/slots';
import { useI18n } from '@/base/texts/useI18n';
import { toIsoDay } from '@/base/time/days';
import { nextHour, useNow } from '@/base/time/useNow';
import { BookingBar } from '@/catalogue/booking/BookingBar';
import { BookingBranchStep } from '@/catalogue/booking/BookingBranchStep';
import { BookingCard, BookingStep } from '@/catalogue/booking/BookingStep';
import { DatesStep } from '@/catalogue/booking/DatesStep';
import { preferredDateRules } from '@/catalogue/booking/preferredDateRules';
import {
  firstSameDayBooking,
  noPreferredDates,
  type PreferredDates,
  toAppointmentRequest,
} from '@/catalogue/booking/preferredDates';
import { useBooking } from '@/catalogue/booking/useBooking';
import { Icon } from '@/elements/Icon';
import { FormRadioButton } from '@/elements/inputs/FormRadioButton';
import { FormServerError } from '@/elements/inputs/FormServerError';
import { FormTextField } from '@/elements/inputs/FormTextField';
import { RadioButtons } from '@/elements/inputs/RadioButtons';
import { maxLength, rulesResolver } from '@/elements/inputs/rulesResolver';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { useCouponBranches } from './couponQueries';

/**
 * The chosen branch is missing here on purpose of the props: resetting or validating this form
 * does not touch it.
 */
type BookingValues = PreferredDates & { details: string; allow_feedback: boolean };

/**
 * Applied by the resolver's rule for details. The text field is given no limit, so longer text can
 * be typed and is refused by the rule.
 */
const MAX_DETAILS_LENGTH = 500;

/** Clinics accept these visits on the same day: then the current time slot is preselected. */
const startOf = (now: Date) => {
  const minDate = firstSameDayBooking(now);
  // The current slot makes sense only if the first bookable day is today. At 15:00, a minDate of
  // today gives the slot of 15:00, while a minDate of tomorrow gives 'morning'.
  return { minDate, defaultSlot: minDate === toIsoDay(now) ? slotOf(now) : 'morning' } as const;
};

type Props = {
  couponId: number;
  /** The branch and the brand for which the coupon was claimed. */
  locationId?: number;
  brandId?: number;
  /** The branch to visit. */
  branchId?: number;
  /**
   * The owner must pass the new id back as branchId, since the form keeps no copy.
   */
  onChooseBranch: (id: number) => void;
  /**
   * Called after the request has succeeded; a rejected request never gets that far.
   */
  onBooked: () => void;
};

export const OfflineReservationForm = ({
  couponId,
  locationId,
  brandId,
  branchId,
  onChooseBranch,
  onBooked,
}: Props) => {
  const { i18n } = useI18n();
  const { data, isPending, isLoadingError, refetch } = useCouponBranches(couponId);
  // Day and slot are taken from clinic time, because a phone in another time zone may already be
  // on a different day.
  const { minDate, defaultSlot } = startOf(toClinicTime(useNow(nextHour)));
  // React Hook Form reads defaultValues on the first render only. A later minDate or defaultSlot
  // reaches the page through the props of DatesStep.
  const form = useForm<BookingValues>({
    defaultValues: { ...noPreferredDates(defaultSlot), details: '', allow_feedback: true },
    resolver: rulesResolver({ ...preferredDateRules(i18n), details: maxLength(i18n, MAX_DETAILS_LENGTH) }),
  });
  const { isSubmitting } = form.formState;
  // Empty while the branches load and after a failed first load.
  const branches = data?.data ?? [];
  // Ids are compared as numbers, so an id of '12' matches a branchId of 12. Nothing is found
  // without a branchId or before the list is there, so the name read from it below is optional.
  const chosen = branches.find(({ id }) => Number(id) === branchId);

  // What is left after taking out details and allow_feedback is the preferred dates, which
  // toAppointmentRequest converts for the server.
  const { page, submit } = useBooking(form, async ({ details, allow_feedback, ...dates }) => {
    // No branch, no request. The check also narrows branchId to a number for the code below.
    if (!branchId) return;
    const request = {
      allow_feedback,
      coupon_id: couponId,
      brand_id: brandId,
      details,
      location_id: locationId,
      selected_location_id: branchId,
      ...toAppointmentRequest(dates),
    };
    // The clinic's name falls back to the page title, as a branchId can be set before its branch
    // is in the loaded list.
    await apiClient.post('/api/v3/appointment_questionnaires', request, {
      findResult: 'cannot_tell',
      about: chosen?.attributes.name ?? i18n.t('texts.make_appointment_at'),
    });
    onBooked();
  });

  return (
    <FormProvider {...form}>
      <ScrollView ref={page} style={styles.page} contentContainerStyle={styles.content}>
        <BookingBranchStep
          branches={branches}
          isLoading={isPending}
          onRetry={isLoadingError ? refetch : undefined}
          chosenId={branchId}
          onChoose={onChooseBranch}
          disabled={isSubmitting}
        />
        <DatesStep isWaiting={!branchId} minDate={minDate} defaultSlot={defaultSlot} />
        <BookingStep number={3} title={i18n.t('texts.describe_your_symptoms')} isWaiting={!branchId}>
          <FormTextField<BookingValues>
            name="details"
            label={i18n.t('inputs.details')}
            placeholder={i18n.t('inputs.details')}
            clearable
            compact
            spellCheck={false}
            selectTextOnFocus={false}
            disabled={isSubmitting}
          />
        </BookingStep>
        {branchId && (
          <BookingCard>
            <View style={styles.title}>
              <Icon name="phone" size={20} />
              <Text
                text={i18n.t('texts.let_clinic_contact_you', { name: chosen?.attributes.name })}
                size="xl"
                weight="semibold"
                role="heading"
                style={styles.text}
              />
            </View>
            <RadioButtons>
              <FormRadioButton name="allow_feedback" value text={i18n.t('buttons.yes')} disabled={isSubmitting} />
              <FormRadioButton
                name="allow_feedback"
                value={false}
                text={i18n.t('buttons.no')}
                disabled={isSubmitting}
              />
            </RadioButtons>
            <FormServerError />
          </BookingCard>
        )}
      </ScrollView>
      <BookingBar hasBranch={branchId !== undefined} onPress={submit} />
    </FormProvider>
  );
};

/**
 * The flex on text lets a long clinic name wrap beside the icon instead of running off the card.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 8, padding: 12 },
  title: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
});
