import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { ScrollView, StyleSheet } from 'react-native';
import type { BegunOrder } from '@/api/orders/begunOrders';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { orderBill, updateBill, useBill } from '@/api/walkIn/bill';
import { open } from '@/base/routes/moves';
import type { OfflinePaymentStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { Button } from '@/elements/Button';
import { rulesResolver } from '@/elements/inputs/rulesResolver';
import { showServerError } from '@/elements/inputs/showServerError';
import { useSubmit } from '@/elements/inputs/useSubmit';
import { Loader } from '@/elements/Loader';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { useVisit } from '@/elements/visit/Place';
import { BillFields } from '../bill/BillFields';
import type { BillForm } from '../bill/BillForm';
import { BillInfo } from '../bill/BillInfo';
import { billRules } from '../bill/billRules';
import { readAmount } from '../bill/readAmount';
import { BranchListSheet } from '../branch/BranchListSheet';
import { LocationQuestion } from '../branch/LocationQuestion';
import { NearestBranchSheet } from '../branch/NearestBranchSheet';
import { useBranch } from '../branch/useBranch';
import { TillBar } from './TillBar';
import { useTill } from './useTill';

const PROPERTIES = { screen_name: 'create_offline_payment', screen_type: 'offline_payment' };
/** Until the sheet before has gone. */
const SHEET_LEAVES = 350;

export type TillProps = NativeStackScreenProps<OfflinePaymentStackParams, 'create'>;

type Props = TillProps & {
  /** The first one here: whether the person stands at the nearest branch is asked once. */
  isFirst: boolean;
  start: { billId?: number; consumption: number; location_id?: number };
  /** The last one that was made from this bill. */
  order: BegunOrder | undefined;
  /** Unknown at first. */
  isPositionAllowed: boolean | undefined;
  /** The marketplace has it under this id. */
  onBill: (id: number | undefined) => void;
};

/** One bill. */
export const TillBill = ({ route, navigation, isFirst, start, order, isPositionAllowed, onBill }: Props) => {
  const { i18n } = useI18n();
  const params = route.params ?? {};
  const { skipBranchSelection = false, preventConsumptionChange = false, isCouponAvailable = true } = params;
  const brandId = toOptionalNumber(params.brand_id);
  const orderItemId = toOptionalNumber(params.associated_order_id);
  const stepId = toOptionalNumber(params.order_item_step_id);
  const [isListOpen, setListOpen] = useState(false);

  const form = useForm<BillForm>({
    defaultValues: {
      consumption: start.consumption ? String(start.consumption) : '',
      branch_id: start.location_id,
      receipt: undefined,
    },
    resolver: rulesResolver(billRules(i18n)),
  });
  const { till, isBusy, payableBill, type, chooseBranch } = useTill({
    start,
    orderItemId,
    stepId,
    onAmountRefused: (message) =>
      message ? form.setError('consumption', { message }) : form.clearErrors('consumption'),
  });
  const { billId, wanted, failed } = till;
  const branchId = wanted.location_id;
  const branch = useBranch({ location_id: branchId, order_item_id: orderItemId }, branchId !== undefined);
  const { sums, isPending } = useBill(billId);
  const isWaiting = isBusy || isPending;
  useEffect(() => onBill(billId), [onBill, billId]);

  /** What would be charged for the amount in the field, as far as that is certain. */
  const findTotal = () => {
    const { consumption } = wanted;
    if (isWaiting || failed || till.typing || !consumption) return undefined;
    if (!sums) return consumption;
    return (sums.consumption ?? consumption) === consumption ? sums.final_price || consumption : undefined;
  };
  const total = findTotal();

  /** The payment that is open is for just this. Another amount or branch is another thing to pay. */
  const isPaying =
    order?.state === 'open' &&
    (order.bill?.location_id ?? branchId) === branchId &&
    (total ?? order.answer.data.attributes.amount) === order.answer.data.attributes.amount;

  const choose = (id: number) => {
    setListOpen(false);
    chooseBranch(id);
    form.setValue('branch_id', id, { shouldValidate: form.formState.isSubmitted });
  };

  const visit = useVisit();
  const showPayment = (id: string) => navigation.navigate('details', { id });
  const pay = useSubmit(form, async ({ receipt }) => {
    const bill = payableBill();
    if (!bill) return;
    try {
      if (receipt) await updateBill({ params: { id: bill.id }, body: { receipt } });
      visit.check();
      const slug = await orderBill({ ...bill, itemId: orderItemId, stepId });
      if (visit.isInFront()) showPayment(slug);
    } catch (error) {
      showServerError(form, error, 'updateOfflinePayment', 'createOfflinePaymentOrder');
    }
  });

  if (failed === 'forGood') return <NotLoaded />;
  if (orderItemId && branch.isLoading) return <Loader size="large" style={styles.loader} />;
  if (orderItemId && branch.isError && !branch.data) {
    const message = i18n.t('texts.issue_with_pay_now_order', { order_id: params.associated_order_item_id });
    return (
      <NoContentPlaceholder description={message}>
        <Button
          text={i18n.t('buttons.contact_us_now')}
          size="lg"
          fullWidth={false}
          onPress={() => open('chat', { screen: 'details', params: { message } })}
        />
      </NoContentPlaceholder>
    );
  }
  return (
    <FormProvider {...form}>
      <PostHogScreenShot properties={PROPERTIES} />
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.page} contentContainerStyle={styles.content}>
        <BillInfo isForOrderItem={orderItemId !== undefined} />
        <BillFields
          branchId={branchId}
          billId={billId}
          orderItemId={orderItemId}
          canChangeBranch={!skipBranchSelection}
          isAmountFixed={preventConsumptionChange}
          hasCoupons={isCouponAvailable}
          amount={wanted.consumption}
          isPending={isWaiting}
          onTypeAmount={(text) => type(readAmount(text))}
          onPressBranch={() => setListOpen(true)}
        />
      </ScrollView>
      <TillBar
        total={total}
        saved={sums?.coupon_discount ?? 0}
        payText={i18n.t(isPaying ? 'buttons.see_payment' : orderItemId ? 'buttons.pay_bill_now' : 'buttons.pay_now')}
        isPending={isWaiting}
        disabled={failed !== undefined}
        onPress={isPaying ? () => showPayment(order.slug) : pay}
      />
      <LocationQuestion isOpen={branchId === undefined && isPositionAllowed === false} />
      {isFirst && !stepId && isPositionAllowed && (
        <NearestBranchSheet
          hasBranch={branchId !== undefined}
          brandId={brandId}
          onPressYes={choose}
          onPressNo={() => setTimeout(() => setListOpen(true), SHEET_LEAVES)}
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
    </FormProvider>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 12, padding: 12, paddingBottom: 24 },
  loader: { flex: 1, justifyContent: 'center' },
});
