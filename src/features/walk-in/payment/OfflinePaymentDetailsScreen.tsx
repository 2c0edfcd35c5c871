import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { markOutcomeShown, useOwnPayments, wasOrderedHere } from '@/api/orders/ownPayments';
import type { PaymentPurpose } from '@/api/orders/payments';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { canGoBack, goBack, openRoute, returnTo } from '@/base/routes/navigation';
import type { OfflinePaymentStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { OrderPaymentContent } from '@/catalogue/payment/OrderPaymentContent';
import { PaymentHeaderNavigation } from '@/catalogue/payment/PaymentHeaderNavigation';
import { useOrderPayment } from '@/catalogue/payment/useOrderPayment';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';
import { SheetGradient } from '@/elements/windows/SheetGradient';
import { withSignInGuard } from '@/entries/members/withSignInGuard';
import { ReviewModal, type ReviewModalRef } from '@/entries/ReviewModal';
import { reportError } from '@/platform/errorReports/reportError';
import { PaidBill } from './PaidBill';
import { trackWalkInPurchase } from './trackWalkInPurchase';

const REVIEW_DELAY_MS = 650;

/** The parameters for trying a failed payment again: with the same purpose, and a step with its fixed price. */
const retryParamsOf = ({ bill, branch, amount, item, itemSlug, step, isFixed }: PaymentPurpose = {}) => ({
  payment_id: bill,
  branch_id: branch,
  consumption: amount,
  associated_order_id: item,
  associated_order_item_id: itemSlug,
  order_item_step_id: step,
  skipBranchSelection: item !== undefined,
  preventConsumptionChange: isFixed,
  isCouponAvailable: step === undefined,
});

type Props = NativeStackScreenProps<OfflinePaymentStackParams, 'details'>;

/** The payment page for a bill at a branch. Once it is paid, the page is shown to the cashier. */
const OfflinePaymentDetails = ({ route, navigation }: Props) => {
  const { i18n } = useI18n();
  const { id = '', status, source_order_item_slug } = route.params ?? {};
  const own = useOwnPayments().find(({ slug }) => slug === id);
  const review = useRef<ReviewModalRef>(null);
  useScreenEvent('offline_payment');
  useOneSignalPageValueTrigger('offline_payment');

  /** The form also tells the user that the payment has failed. */
  const goToForm = () => {
    if (navigation.getState().index > 0) navigation.goBack();
    else navigation.replace('create', retryParamsOf(own?.purpose));
  };

  const payment = useOrderPayment({
    id,
    hasReturned: status === 'inprogress',
    onSettled: async (state, order, slug) => {
      if (state === 'failed') return goToForm();
      markOutcomeShown(slug).catch(reportError);
      if (!wasOrderedHere(slug)) return;
      const isReviewWanted = await trackWalkInPurchase(order, payment.profile.data);
      if (isReviewWanted) setTimeout(() => review.current?.open(), REVIEW_DELAY_MS);
    },
  });
  const order = payment.order.data;
  const isPaid = payment.state === 'paid';

  const leave = () => {
    if (source_order_item_slug) returnTo('order', { screen: 'details', params: { id: source_order_item_slug } });
    else if (canGoBack() || !order || isPaid) goBack();
    else goToForm();
  };
  const showOrder = (slug: string) => {
    if (!source_order_item_slug && canGoBack()) goBack();
    openRoute('order', { screen: 'offline_details', params: { id: slug, source_order_item_slug } });
  };

  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      {isPaid && <SheetGradient />}
      <PaymentHeaderNavigation isPaid={isPaid} nextStep={i18n.t('texts.complete')} onPressBack={leave} />
      {isPaid && order ? (
        <>
          <PostHogScreenShot
            properties={{ screen_name: 'offline_payment', screen_type: 'offline_payment', offline_payment_id: id }}
          />
          <PaidBill
            branch={order.data.attributes.location?.attributes?.name}
            amount={order.data.attributes.amount}
            saved={order.data.attributes.promo_code_discount_value ?? 0}
            // Orders have no time of payment.
            paidAt={order.data.attributes.created_at}
            onPressOrder={() => showOrder(order.data.attributes.slug)}
            onPressHome={() => returnTo('tabs', { screen: 'tab_home' })}
          />
          <ReviewModal ref={review} />
        </>
      ) : (
        <OrderPaymentContent payment={payment} />
      )}
    </SafeAreaViewFixed>
  );
};

export const OfflinePaymentDetailsScreen = withSignInGuard(OfflinePaymentDetails);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.fillPrimary } });
