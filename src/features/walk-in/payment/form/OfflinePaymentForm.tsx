import { useEffect, useRef, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { markOutcomeShown } from '@/api/orders/ownPayments';
import type { Debt } from '@/api/orders/payments';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { updateBill, useBill } from '@/api/walkIn/bill';
import { openRoute } from '@/base/routes/navigation';
import type { CreateOfflinePaymentParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { useNow } from '@/base/time/useNow';
import { beginPayment } from '@/catalogue/payment/beginPayment';
import { PaymentFailedModal } from '@/catalogue/payment/PaymentFailedModal';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { usePermission } from '@/device/permissions/usePermission';
import { Button } from '@/elements/Button';
import { rulesResolver } from '@/elements/inputs/rulesResolver';
import { showServerError } from '@/elements/inputs/showServerError';
import { useSubmit } from '@/elements/inputs/useSubmit';
import { Loader } from '@/elements/Loader';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { ScrollView } from '@/elements/ScrollView';
import { useVisit } from '@/elements/visit/VisitProvider';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import type { LocalFile } from '@/platform/files/types';
import { BillFields } from '../bill/BillFields';
import { BillInfo } from '../bill/BillInfo';
import { billRules, type OfflinePaymentFormValues } from '../bill/billRules';
import { parseBillAmount } from '../bill/parseBillAmount';
import { BranchListSheet } from '../branch/BranchListSheet';
import { LocationPermissionPrompt } from '../branch/LocationPermissionPrompt';
import { NearestBranchSheet } from '../branch/NearestBranchSheet';
import { useBranch } from '../branch/useBranch';
import { OfflinePaymentBar } from './OfflinePaymentBar';
import { useBillDraft } from './useBillDraft';
import { useOfflinePaymentStatus } from './useOfflinePaymentStatus';

const PROPERTIES = { screen_name: 'create_offline_payment', screen_type: 'offline_payment' };
/** How long the previous sheet takes to close. */
const SHEET_CLOSES_MS = 350;

/** The form for paying one bill: its branch, amount, coupon and receipt. */
export const OfflinePaymentForm = ({ params }: { params: CreateOfflinePaymentParams }) => {
  const { i18n } = useI18n();
  const { skipBranchSelection = false, preventConsumptionChange = false, isCouponAvailable = true } = params;
  const brandId = toOptionalNumber(params.brand_id);
  const orderItemId = toOptionalNumber(params.associated_order_id);
  const stepId = toOptionalNumber(params.order_item_step_id);
  const { consumption: firstAmount = 0 } = params;
  const firstBranch = toOptionalNumber(params.branch_id);
  const { data: permission } = usePermission('location');
  const isPositionAllowed = permission === 'granted';
  const [isListOpen, setListOpen] = useState(false);

  const form = useForm<OfflinePaymentFormValues>({
    defaultValues: {
      consumption: firstAmount ? String(firstAmount) : '',
      branch_id: firstBranch,
      receipt: undefined,
    },
    resolver: rulesResolver(billRules(i18n)),
  });
  const { draft, isBusy, payableBill, typeAmount, chooseBranch } = useBillDraft({
    start: { billId: toOptionalNumber(params.payment_id), consumption: firstAmount, location_id: firstBranch },
    orderItemId,
    stepId,
    onRefused: (message) => (message ? form.setError('consumption', { message }) : form.clearErrors('consumption')),
  });
  const { billId, wanted, hasFailed } = draft;
  const branchId = wanted.location_id;
  const branch = useBranch({ location_id: branchId, order_item_id: orderItemId }, branchId !== undefined);
  const { sums, isPending } = useBill(billId);
  const isWaiting = isBusy || isPending;

  /** The price of a journey's step comes from the marketplace. */
  const amount = (preventConsumptionChange && sums?.consumption) || wanted.consumption;
  useEffect(() => {
    if (preventConsumptionChange) form.setValue('consumption', String(amount));
  }, [form, preventConsumptionChange, amount]);

  /** The amount that would be charged, or `undefined` while it isn't certain. */
  const findTotal = () => {
    if (isWaiting || hasFailed || draft.typing !== undefined || !amount) return undefined;
    if (!sums) return amount;
    if ((sums.consumption ?? amount) !== amount) return undefined;
    // A final price of 0 is real only if the coupon covers the whole amount.
    return sums.final_price || (Number(sums.coupon_discount) >= amount ? 0 : amount);
  };
  const total = findTotal();

  /** When the form was opened: since then the user knows from the clinic's bill how much they owe. */
  const [openedAt] = useState(useNow(() => undefined));
  const debtBy = (bill: number | undefined): Debt => ({
    purpose: {
      bill,
      branch: branchId,
      amount,
      isFixed: preventConsumptionChange,
      item: orderItemId,
      itemSlug: params.associated_order_item_id?.toString(),
      step: stepId,
    },
    sum: total ?? amount,
    readAt: openedAt.getTime(),
  });
  const { toShow, failed: declined } = useOfflinePaymentStatus(debtBy(billId));

  const choose = (id: number) => {
    setListOpen(false);
    chooseBranch(id);
    form.setValue('branch_id', id, { shouldValidate: form.formState.isSubmitted });
  };

  const visit = useVisit();
  const sent = useRef<{ receipt: LocalFile; to: number }>(undefined);
  const order = async ({ receipt }: OfflinePaymentFormValues) => {
    const bill = payableBill();
    if (!bill) return;
    if (receipt && (receipt !== sent.current?.receipt || bill.id !== sent.current.to)) {
      await updateBill({ params: { id: bill.id }, body: { receipt } });
      sent.current = { receipt, to: bill.id };
    }
    visit.throwIfEnded();
    const slug = await beginPayment(debtBy(bill.id), visit);
    if (slug) visit.runWhenInFront(() => openRoute('offline_payment', { screen: 'details', params: { id: slug } }));
  };
  const pay = useSubmit(form, (values) =>
    order(values).catch((error) => {
      const message = showServerError(form, error);
      // The form shows the message below the receipt, which is out of sight on a small phone.
      if (message) visit.runWhenInFront(() => showAlert(i18n.t('texts.error'), message));
    }),
  );
  const closeFailure = () => declined && markOutcomeShown(declined.slug).catch(reportError);

  if (orderItemId && branchId && !branch.data) {
    // The query goes on retrying: show the loader only until its first failure.
    if (branch.errorUpdateCount === 0) return <Loader size="large" style={styles.loader} />;
    const message = i18n.t('texts.issue_with_pay_now_order', { order_id: params.associated_order_item_id });
    return (
      <NoContentPlaceholder description={message}>
        <Button
          text={i18n.t('buttons.contact_us_now')}
          size="lg"
          fullWidth={false}
          onPress={() => openRoute('chat', { screen: 'details', params: { message } })}
        />
      </NoContentPlaceholder>
    );
  }
  return (
    <FormProvider {...form}>
      <PostHogScreenShot properties={PROPERTIES} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <BillInfo isForOrderItem={orderItemId !== undefined} />
        <BillFields
          branchId={branchId}
          billId={billId}
          orderItemId={orderItemId}
          canChangeBranch={!skipBranchSelection}
          isAmountFixed={preventConsumptionChange}
          hasCoupons={isCouponAvailable}
          amount={amount}
          isPending={isWaiting}
          onTypeAmount={(text) => typeAmount(parseBillAmount(text))}
          onPressBranch={() => setListOpen(true)}
        />
      </ScrollView>
      <OfflinePaymentBar
        total={total}
        saved={sums?.coupon_discount ?? 0}
        payText={i18n.t(toShow ? 'buttons.see_payment' : orderItemId ? 'buttons.pay_bill_now' : 'buttons.pay_now')}
        isPending={isWaiting}
        disabled={hasFailed}
        onPress={pay}
      />
      <LocationPermissionPrompt isOpen={branchId === undefined && permission !== undefined && !isPositionAllowed} />
      {!stepId && isPositionAllowed && (
        <NearestBranchSheet
          hasBranch={branchId !== undefined}
          brandId={brandId}
          onPressYes={choose}
          onPressNo={() => setTimeout(() => setListOpen(true), SHEET_CLOSES_MS)}
        />
      )}
      <BranchListSheet
        visible={isListOpen}
        onClose={() => setListOpen(false)}
        branchId={branchId}
        brandId={brandId}
        orderItemId={orderItemId}
        onChoose={choose}
      />
      <PaymentFailedModal visible={declined !== undefined} onTryAgain={closeFailure} onClose={closeFailure} />
    </FormProvider>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 12, padding: 12, paddingBottom: 24 },
  loader: { flex: 1, justifyContent: 'center' },
});
