import { Pressable, StyleSheet, View } from 'react-native';
import type { ComplexJourneyStepSchema } from '@/api/orders/journeySchemas';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { HtmlText } from '@/catalogue/HtmlText';
import { useFormatMoney } from '@/catalogue/useCurrencyLabel';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import type { ItemActions } from './itemActions';
import type { ItemBills } from './itemBills';
import type { StepState } from './journeyRules';
import { PayButton } from './PayButton';
import { StepAppointment } from './StepAppointment';
import { StepMark } from './StepMark';
import { useBillPayment } from './useBillPayment';

type PriceProps = { step: ComplexJourneyStepSchema['attributes']; slug: string };

/** The price of a step. Once it is paid, a press opens its payment. */
const StepPrice = ({ step, slug }: PriceProps) => {
  const { i18n } = useI18n();
  const money = useFormatMoney();
  const { price, status, step_type, payment } = step;
  if (!price || price < 0) {
    if (step_type === 'appointment') return null;
    return <Text text={i18n.t('texts.service_flow_price_will_be_determined')} size="sm" variant="secondary" />;
  }
  const isDone = status === 'completed';
  const text = `${i18n.t(isDone ? 'texts.payment_received' : 'texts.payment_pending')}: ${money(price)}`;
  if (!isDone || step_type !== 'payment' || !payment?.slug) return <Text text={text} weight="medium" />;
  const id = payment.slug;
  return (
    <Pressable
      role="link"
      style={styles.payment}
      onPress={() => openRoute('offline_payment', { screen: 'details', params: { id, source_order_item_slug: slug } })}
    >
      <Text text={text} weight="medium" />
      <Icon name="arrowStrokeRight" size={14} />
    </Pressable>
  );
};

type Props = {
  step: ComplexJourneyStepSchema;
  state: StepState;
  isLast: boolean;
  /** The purchased item's slug. */
  slug: string;
  name: string;
  actions: ItemActions;
  bills: ItemBills;
  readAt: number;
};

export const JourneyStep = ({ step, state, isLast, slug, name, actions, bills, readAt }: Props) => {
  const { i18n } = useI18n();
  const { label, description, price, step_type, appointment, expire_at } = step.attributes;
  const bill = useBillPayment(bills.step(step.id, price ?? 0), readAt);
  const isCurrent = state === 'current' && !bill.paid;
  return (
    <View style={styles.row}>
      <StepMark state={state} isLast={isLast} />
      <View style={[styles.content, isLast && styles.last]}>
        {label && <Text text={label} weight="semibold" style={styles.label} />}
        {description && (
          <View style={styles.description}>
            <HtmlText text={description} />
          </View>
        )}
        <StepPrice step={step.attributes} slug={slug} />
        {step_type === 'appointment' && appointment && (
          <StepAppointment stepId={step.id} appointment={appointment} slug={slug} name={name} actions={actions} />
        )}
        {isCurrent && step_type === 'appointment' && !appointment && (
          <>
            {expire_at && (
              <Text text={`${i18n.t('texts.reserve_before')} ${expire_at}`} size="sm" variant="secondary" />
            )}
            <Button text={i18n.t('buttons.reserve')} onPress={() => actions.reserve(step)} />
          </>
        )}
        {isCurrent && step_type === 'payment' && price !== undefined && price > 0 && <PayButton payment={bill} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  content: { flex: 1, gap: 8, paddingBottom: 28 },
  last: { paddingBottom: 16 },
  // Centres the label on the mark beside it.
  label: { paddingTop: 2 },
  /** Cancels the margins of HTML texts, as the card has its own. */
  description: { marginVertical: -10, marginHorizontal: -16 },
  payment: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 32 },
});
