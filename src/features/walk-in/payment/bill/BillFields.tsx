import { useFormContext, useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { BookingCard } from '@/catalogue/booking/BookingStep';
import { useCurrencyLabel } from '@/catalogue/useCurrencyLabel';
import { useNavigateToCoupons } from '@/catalogue/useNavigateToCoupons';
import { ButtonInput } from '@/elements/inputs/ButtonInput';
import { FormFieldError } from '@/elements/inputs/FormFieldError';
import { FormServerError } from '@/elements/inputs/FormServerError';
import { FormTextField } from '@/elements/inputs/FormTextField';
import { Text } from '@/elements/Text';
import { ButtonCoupon } from './ButtonCoupon';
import type { OfflinePaymentFormValues } from './billRules';
import { ReceiptField } from './ReceiptField';
import { SelectedBranch } from './SelectedBranch';

type Props = {
  branchId?: number;
  billId?: number;
  orderItemId?: number;
  canChangeBranch: boolean;
  isAmountFixed: boolean;
  hasCoupons: boolean;
  /** The amount of the bill, before any coupon. */
  amount: number;
  isPending: boolean;
  onTypeAmount: (text: string) => void;
  onPressBranch: () => void;
};

const Title = ({ text }: { text: string }) => <Text text={text} size="xl" weight="semibold" role="heading" />;

export const BillFields = ({
  branchId,
  billId,
  orderItemId,
  canChangeBranch,
  isAmountFixed,
  hasCoupons,
  amount,
  isPending,
  onTypeAmount,
  onPressBranch,
}: Props) => {
  const { i18n } = useI18n();
  const currency = useCurrencyLabel();
  const { control } = useFormContext<OfflinePaymentFormValues>();
  const { isSubmitting, errors } = useFormState({ control });
  const coupons = useNavigateToCoupons({ consumption: amount, location_id: branchId, payment_id: billId });

  return (
    <>
      <BookingCard>
        <Title text={i18n.t('texts.you_are_paying')} />
        {branchId ? (
          <SelectedBranch
            branchId={branchId}
            orderItemId={orderItemId}
            onPressChange={canChangeBranch ? onPressBranch : undefined}
            disabled={isSubmitting}
          />
        ) : (
          <View>
            <ButtonInput
              placeholder={i18n.t('buttons.please_select_branch')}
              invalid={Boolean(errors.branch_id)}
              onPress={onPressBranch}
            />
            <FormFieldError error={errors.branch_id} />
          </View>
        )}
      </BookingCard>
      <BookingCard style={styles.card}>
        <View style={styles.row}>
          <Title text={i18n.t('texts.consumption')} />
          <FormTextField<OfflinePaymentFormValues>
            name="consumption"
            aria-label={i18n.t('texts.consumption')}
            keyboardType="numeric"
            placeholder={i18n.t('inputs.please_input')}
            after={<Text text={currency} size="lg" weight="semibold" />}
            clearable={!isAmountFixed}
            compact
            selectTextOnFocus={false}
            spellCheck={false}
            disabled={isSubmitting || isAmountFixed}
            onChangeText={onTypeAmount}
          />
        </View>
        {hasCoupons && (
          <View style={styles.row}>
            <Title text={i18n.t(orderItemId ? 'texts.discounts_from_tavoro' : 'texts.apply_discount_coupon_now')} />
            <ButtonCoupon
              text={i18n.t(orderItemId ? 'texts.please_claim_use_coupon' : 'texts.extra_discount_coupon')}
              disabled={isSubmitting || isPending || !branchId || amount <= 0}
              onPress={coupons.onPress}
            />
          </View>
        )}
        <View style={styles.row}>
          <Title text={i18n.t('texts.receipt')} />
          <ReceiptField disabled={isSubmitting || isPending} />
          <FormServerError />
        </View>
      </BookingCard>
    </>
  );
};

const styles = StyleSheet.create({ card: { gap: 24 }, row: { gap: 12 } });
