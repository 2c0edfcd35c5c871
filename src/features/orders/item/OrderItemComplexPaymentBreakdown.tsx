import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { ComplexJourneySchema } from '@/api/orders/journeySchemas';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { remainderOf } from '@/catalogue/remainderOf';
import { useFormatMoney } from '@/catalogue/useCurrencyLabel';
import { CircleIcon } from '@/elements/CircleIcon';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { ItemCard } from './ItemCard';
import type { ItemBills } from './itemBills';
import { shownPayments, totalPaid } from './journeyRules';
import { PayButton } from './PayButton';
import { useBillPayment } from './useBillPayment';

type RemainderProps = { bill: ReturnType<ItemBills['remainder']>; readAt: number };

const Remainder = ({ bill, readAt }: RemainderProps) => {
  const payment = useBillPayment(bill, readAt);
  return !payment.paid && <PayButton payment={payment} />;
};

type Props = {
  journey: ComplexJourneySchema | undefined;
  slug: string;
  startsOpen: boolean;
  bills: ItemBills;
  readAt: number;
};

/** The payments of a journey with their total, and a button to pay the remainder. */
export const OrderItemComplexPaymentBreakdown = ({ journey, slug, startsOpen, bills, readAt }: Props) => {
  const { i18n } = useI18n();
  const money = useFormatMoney();
  const [isOpen, setOpen] = useState(startsOpen);
  const { paid } = useBillPayment(bills.rest, readAt);
  // The marketplace's total doesn't include a payment made just now: hide it until it is up to date.
  const total = paid ? undefined : totalPaid(journey);
  // A user who skipped the steps, but left the form without paying, still has to pay the remainder.
  const remainder = journey?.skipped_steps ? remainderOf(journey) : undefined;
  return (
    <ItemCard title={i18n.t('texts.total_payment')}>
      <Pressable role="button" aria-expanded={isOpen} style={styles.row} onPress={() => setOpen(!isOpen)}>
        <Text
          text={total === undefined ? i18n.t('texts.see_details') : money(total)}
          weight="medium"
          style={styles.label}
        />
        <CircleIcon name={isOpen ? 'arrowStrokeTop' : 'arrowStrokeBottom'} buttonSize={18} iconSize={9} />
      </Pressable>
      {isOpen && (
        <View style={styles.list}>
          {shownPayments(journey).map(({ step, label, price, slug: id }, index) => {
            // The first payment was made in the app with the order: it has no page of its own.
            const openPayment =
              id && index > 0
                ? () =>
                    openRoute('offline_payment', { screen: 'details', params: { id, source_order_item_slug: slug } })
                : undefined;
            const amount = price === undefined ? i18n.t('texts.service_flow_confirm_price_in_person') : money(price);
            return (
              <Pressable
                key={step}
                role={openPayment ? 'link' : undefined}
                disabled={!openPayment}
                style={styles.row}
                onPress={openPayment}
              >
                <Text text={label ?? ''} size="sm" variant="secondary" style={styles.label} />
                <Text text={amount} size="sm" variant="secondary" />
                {openPayment && <Icon name="arrowStrokeRight" size={14} variant="secondary" />}
              </Pressable>
            );
          })}
        </View>
      )}
      {remainder && <Remainder bill={bills.remainder(remainder.id)} readAt={readAt} />}
    </ItemCard>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  label: { flex: 1 },
  list: { paddingTop: 8, borderTopWidth: 1, borderColor: colors.borderDefault },
});
