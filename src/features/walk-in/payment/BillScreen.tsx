/*
 * Lets a user enter the amount and branch of a clinic bill, add a receipt and go on to payment.
 * useBillSync holds the amount, branch and id of the bill; typing and choosing go to it, and its
 * id loads the record with the final price and coupon discount. Route params give the starting
 * values and a status: 'reset' starts another bill, 'failed' shows a sheet whose closing starts
 * over. Paying saves the receipt, creates an order and pushes the details page for it.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { ScrollView, StyleSheet } from 'react-native';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useCreateOfflinePaymentOrder } from '@/api/walkIn/useCreateOfflinePaymentOrder';
import { useOfflinePayment } from '@/api/walkIn/useOfflinePayment';
import { useUpdateOfflinePayment } from '@/api/walkIn/useUpdateOfflinePayment';
import { useOneSignalPageValueTrigger } from '@/base/analytics/pageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { canGoBack, goBack, open, returnTo } from '@/base/routes/moves';
import type { OfflinePaymentStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { Button } from '@/elements/Button';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { rulesResolver } from '@/elements/inputs/rulesResolver';
import { showServerError } from '@/elements/inputs/showServerError';
import { useSubmit } from '@/elements/inputs/useSubmit';
import { Loader } from '@/elements/Loader';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { LightTheme } from '@/elements/theme';
import { membersOnly } from '@/entries/members/membersOnly';
import './texts';
import { BillBar } from './bill/BillBar';
import { BillFields } from './bill/BillFields';
import type { BillForm } from './bill/BillForm';
import { BillInfo } from './bill/BillInfo';
import { billRules } from './bill/billRules';
import { useChosenBranch } from './bill/SelectedBranch';
import { useBillSync } from './bill/useBillSync';
import { BranchListSheet } from './branch/BranchListSheet';
import { LocationQuestion } from './branch/LocationQuestion';
import { NearestBranchSheet } from './branch/NearestBranchSheet';
import { useFollowedPosition } from './branch/useFollowedPosition';
import { FailedSheet } from './FailedSheet';

const PROPERTIES = { screen_name: 'create_offline_payment', screen_type: 'offline_payment' };
/** Until the sheet before has gone. */
const PAUSE = 350;

type Props = NativeStackScreenProps<OfflinePaymentStackParams, 'create'>;

/**
 * Without a page to go back to, the profile tab is opened, so the back button works in that case
 * too.
 */
const leave = () => (canGoBack() ? goBack() : returnTo('tabs', { screen: 'tab_profile' }));

/** A bill of a clinic, on its way to being paid with the phone. */
const Bill = ({ route, navigation }: Props) => {
  const { i18n } = useI18n();
  const params = route.params ?? {};
  // The default covers only a missing isCouponAvailable; an explicit false stays false.
  const { status, skipBranchSelection, preventConsumptionChange, isCouponAvailable = true } = params;
  const brandId = toOptionalNumber(params.brand_id);
  const orderItemId = toOptionalNumber(params.associated_order_id);
  const stepId = toOptionalNumber(params.order_item_step_id);
  const givenBranch = toOptionalNumber(params.branch_id);
  const givenAmount = params.consumption ?? 0;
  // An amount of 0 or none shows as an empty field rather than '0'; an amount of 350 shows as
  // '350'.
  const emptyForm: BillForm = {
    consumption: givenAmount ? String(givenAmount) : '',
    branch_id: givenBranch,
    receipt: undefined,
  };

  const form = useForm<BillForm>({ defaultValues: emptyForm, resolver: rulesResolver(billRules(i18n)) });
  // The params only start the bill off. From then on, read amount, branch and id from bill, as
  // they change with what the user does.
  const { bill, isPending, typeAmount, chooseBranch, restart } = useBillSync({
    amount: givenAmount,
    branchId: givenBranch,
    billId: toOptionalNumber(params.payment_id),
    orderItemId,
    stepId,
    // A message puts an error on the amount field; a call without one takes it away again.
    onAmountRefused: (message) =>
      message ? form.setError('consumption', { message }) : form.clearErrors('consumption'),
  });
  const { billId, branchId } = bill;
  const record = useOfflinePayment({ params: { id: billId } });
  const branch = useChosenBranch(branchId, orderItemId);
  const [isListOpen, setListOpen] = useState(false);
  const { mutateAsync: update } = useUpdateOfflinePayment();
  const { mutateAsync: createOrder } = useCreateOfflinePaymentOrder();
  useScreenEvent('create_offline_payment');
  useOneSignalPageValueTrigger('create_offline_payment');
  useFollowedPosition();

  // The branch is kept both in the synced bill and in the form, so both must be told. Validation
  // runs only after a first attempt to pay: before that a choice brings up no errors, afterwards
  // it clears an outdated one at once.
  const choose = (id: number) => {
    setListOpen(false);
    chooseBranch(id);
    form.setValue('branch_id', id, { shouldValidate: form.formState.isSubmitted });
  };

  /** The next bill; after a payment that failed, the same one once more if a purchase waits for it. */
  const startOver = (isForSameItem: boolean) => {
    // Clearing status closes the failed sheet and makes a second 'reset' count as a change;
    // without that, the effect below would not run again.
    navigation.setParams({ payment_id: undefined, status: undefined });
    // For a purchase opened with branch 12 and an amount of 500, closing the failed sheet brings
    // back branch 12 and '500' in the form.
    const next = isForSameItem ? givenBranch : undefined;
    if (!next) navigation.setParams({ branch_id: undefined });
    form.reset({ ...emptyForm, consumption: isForSameItem ? emptyForm.consumption : '', branch_id: next });
    restart({ amount: givenAmount, branchId: next });
  };
  // An effect event sees the values of the latest render, so startOver need not be a dependency
  // and the effect runs on a change of status alone.
  const startNext = useEffectEvent(() => startOver(false));
  useEffect(() => {
    if (status === 'reset') startNext();
  }, [status]);

  const { consumption, final_price, coupon_discount } = record.data?.data.attributes ?? {};
  // The record's fetch counts only when there is a bill to fetch.
  const isWaiting = isPending || (billId !== undefined && record.isFetching);
  // With 1000 entered and a final price of 900, the total is 900. Until the record has loaded, it
  // is the amount from the route.
  const total = final_price || consumption || givenAmount;

  const pay = useSubmit(form, async ({ receipt }) => {
    if (!billId) return;
    try {
      // The receipt goes first: if saving it fails, the catch is reached before an order is
      // created.
      if (receipt) await update({ params: { id: billId }, body: { receipt } });
      const { data } = await createOrder({ params: { id: billId } });
      // A user who has moved on while the order was being created is not pulled to the payment
      // page.
      if (!navigation.isFocused()) return;
      // The keys identify this very page and the stack it is in, which a route name alone could
      // not do if the page is open twice.
      navigation.push('details', {
        id: data.attributes.slug,
        offline_payment_route_key: route.key,
        offline_payment_target_key: navigation.getState().key,
      });
    } catch (error) {
      showServerError(form, error, 'updateOfflinePayment', 'createOfflinePaymentOrder');
    }
  });

  const content = () => {
    // The order of these cases matters: a bill that could not be created replaces the whole page,
    // and an order item's branch must be known before the form appears. Without an order item, the
    // form does not wait for the branch.
    if (bill.failed === 'create') return <NoContentPlaceholder variant="transparent" />;
    if (orderItemId && branch.isLoading) return <Loader size="large" style={styles.loader} />;
    // A failed refetch does not count while earlier data is there, so the form stays on screen.
    // The same message is shown here and passed on to the chat.
    if (orderItemId && branch.isError && !branch.data) {
      const message = i18n.t('texts.issue_with_pay_now_order', { order_id: params.associated_order_item_id });
      return (
        <NoContentPlaceholder variant="transparent" description={message}>
          <Button
            text={i18n.t('buttons.contact_us_now')}
            size="lg"
            fullWidth={false}
            onPress={() => open('chat', { screen: 'details', params: { message } })}
          />
        </NoContentPlaceholder>
      );
    }
    // The bar gets no total while something is loading, after a failure or without an amount. A
    // failed update only disables paying; the fields stay, so the amount or branch can be changed.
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
            isAmountFixed={preventConsumptionChange ?? false}
            hasCoupons={isCouponAvailable}
            amount={consumption || bill.amount}
            isPending={isWaiting}
            onTypeAmount={typeAmount}
            onPressBranch={() => setListOpen(true)}
          />
        </ScrollView>
        <BillBar
          total={isWaiting || bill.failed || !bill.amount ? undefined : total}
          saved={coupon_discount ?? 0}
          payText={i18n.t(orderItemId ? 'buttons.pay_bill_now' : 'buttons.pay_now')}
          isPending={isWaiting}
          disabled={bill.failed === 'update'}
          onPress={pay}
        />
      </FormProvider>
    );
  };

  // The nearest branch is not suggested when the bill belongs to an order step. Answering no opens
  // the full list after PAUSE, 350 ms later, and a choice from either sheet ends in choose.
  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      <HeaderNavigation onPressBack={leave} />
      {content()}
      <LocationQuestion hasBranch={branchId !== undefined} />
      {!stepId && (
        <NearestBranchSheet
          hasBranch={branchId !== undefined}
          brandId={brandId}
          onPressYes={choose}
          onPressNo={() => setTimeout(() => setListOpen(true), PAUSE)}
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
      <FailedSheet visible={status === 'failed'} onClose={() => startOver(orderItemId !== undefined)} />
    </SafeAreaViewFixed>
  );
};

/**
 * Bill itself is not exported, so other modules reach it only through this wrapper.
 */
export const BillScreen = membersOnly(Bill);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightTheme.colors.fillPrimary },
  content: { gap: 12, padding: 12, paddingBottom: 24 },
  loader: { flex: 1, justifyContent: 'center' },
});
