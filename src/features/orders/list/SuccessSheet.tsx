import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { returnTo } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { requestNotificationsPermissions } from '@/device/permissions/requestNotificationsPermissions';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { AppointmentPicture } from '@/elements/pictures/AppointmentPicture';
import { Text } from '@/elements/Text';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { BottomSheet, type BottomSheetRef } from '@/elements/windows/BottomSheet';
import { ReviewModal, type ReviewModalRef } from '@/entries/ReviewModal';
import { reportError } from '@/platform/errorReports/reportError';
import { openNotificationSettings } from '@/platform/links/links';
import { checkPermission } from '@/platform/permissions/permissions';
import { PaidPicture } from './PaidPicture';

export type SuccessSheetRef = { open: (withReview: boolean) => void };

const REVIEW_DELAY_MS = 1000;

const TEXTS = {
  payment: ['texts.payment_successful', 'texts.payment_successful_description', 'buttons.view_my_purchase'],
  booking: ['texts.reservation_submitted', 'texts.reservation_submitted_description', 'buttons.view_my_purchase'],
  appointment: ['texts.reservation_submitted', 'texts.reservation_submitted_description', 'buttons.go_to_profile'],
} as const;

/** "booking": a clinic visit with a coupon, over the list of orders. "appointment": for a bought item, over its own page. */
type Kind = keyof typeof TEXTS;

const Content = ({ kind, withReview, onClose }: { kind: Kind; withReview: boolean; onClose: () => void }) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const review = useRef<ReviewModalRef>(null);
  const [title, description, next] = TEXTS[kind];
  const [canNotify, setCanNotify] = useState(kind === 'payment');
  const { run } = useOneAtATime();

  useEffect(() => {
    if (kind === 'payment') return;
    checkPermission('notifications').then((status) => setCanNotify(status === 'granted'), reportError);
  }, [kind]);

  useEffect(() => {
    if (!withReview) return;
    const timer = setTimeout(() => review.current?.open(), REVIEW_DELAY_MS);
    return () => clearTimeout(timer);
  }, [withReview]);

  /** The clinic's answer comes as a notification. */
  const enableNotifications = async () => {
    if ((await checkPermission('notifications')) === 'denied') await requestNotificationsPermissions();
    else await openNotificationSettings();
    onClose();
  };

  const goOn = () => {
    onClose();
    if (kind === 'appointment') returnTo('tabs', { screen: 'tab_profile' });
  };

  return (
    <View style={[styles.content, { paddingBottom: bottom + 24 }]}>
      {kind === 'payment' ? <PaidPicture /> : <AppointmentPicture />}
      <Heading text={i18n.t(title)} textAlign="center" />
      <Text text={i18n.t(description)} textAlign="center" variant="secondary" />
      <Button
        text={i18n.t(canNotify ? next : 'buttons.turn_on_notifications')}
        size="lg"
        onPress={() => (canNotify ? goOn() : run(enableNotifications))}
      />
      {kind !== 'appointment' && <ReviewModal ref={review} />}
    </View>
  );
};

type Props = { kind: Kind; onDismiss?: () => void; ref: Ref<SuccessSheetRef> };

/** Confirms a purchase or a requested appointment. */
export const SuccessSheet = ({ kind, onDismiss, ref }: Props) => {
  const sheet = useRef<BottomSheetRef>(null);
  const [withReview, setWithReview] = useState(false);
  useImperativeHandle(ref, () => ({
    open: (isReviewWanted) => {
      setWithReview(isReviewWanted);
      sheet.current?.present();
    },
  }));
  const close = () => {
    // Don't ask a user who is leaving to rate the app.
    setWithReview(false);
    sheet.current?.dismiss();
  };
  return (
    <BottomSheet ref={sheet} onDismiss={onDismiss}>
      <Content kind={kind} withReview={withReview} onClose={close} />
    </BottomSheet>
  );
};

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 14, paddingTop: 24, paddingHorizontal: 20 } });
