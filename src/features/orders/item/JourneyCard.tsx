import { Pressable, StyleSheet, View } from 'react-native';
import { apiClient } from '@/api/client/apiClient';
import { requireValue } from '@/api/client/writeOnce';
import type { ComplexJourneySchema } from '@/api/orders/journeySchemas';
import { useI18n } from '@/base/texts/useI18n';
import { remainderOf } from '@/catalogue/remainderOf';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { CancelledCard, ExpiredCard } from './AppointmentCard';
import { ItemCard } from './ItemCard';
import type { ItemActions } from './itemActions';
import { type ItemBills, openOfflinePayment } from './itemBills';
import { JourneyStep } from './JourneyStep';
import { markPaidSteps, stepStates } from './journeyRules';
import { useBillPayment } from './useBillPayment';

type Props = {
  journey: ComplexJourneySchema;
  slug: string;
  name: string;
  actions: ItemActions;
  bills: ItemBills;
  readAt: number;
};

/** The steps of a treatment (visits and payments), and a shortcut to its last payment. */
export const JourneyCard = ({ journey, slug, name, actions, bills, readAt }: Props) => {
  const { i18n } = useI18n();
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();
  const { booking_status } = journey;
  const { paid } = useBillPayment(bills.rest, readAt);
  const steps = markPaidSteps(journey.steps ?? [], paid);
  const isDisabled = isBusy || (paid !== undefined && !remainderOf({ ...journey, steps }));
  if (booking_status === 'expired') return <ExpiredCard onPress={() => actions.contact('expired')} />;
  if (booking_status === 'cancelled') return <CancelledCard />;

  const skip = async () => {
    const { last_step_id } = await apiClient.post('/api/v3/order_items/:order_item_url/skip_steps', undefined, {
      params: { order_item_url: slug },
    });
    visit.runWhenInFront(() => openOfflinePayment(bills.remainder(requireValue(last_step_id))));
  };
  const states = stepStates(steps);

  return (
    <ItemCard title={i18n.t('texts.service_flow_follow_process')}>
      <View>
        {steps.map((step, index) => (
          <JourneyStep
            key={step.id}
            step={step}
            state={states[index] ?? 'pending'}
            isLast={index === steps.length - 1}
            slug={slug}
            name={name}
            actions={actions}
            bills={bills}
            readAt={readAt}
          />
        ))}
      </View>
      <View style={styles.or}>
        <View style={styles.line} />
        <Text text={i18n.t('texts.or')} size="sm" variant="secondary" />
        <View style={styles.line} />
      </View>
      <Pressable
        role="button"
        disabled={isDisabled}
        style={[styles.skip, isDisabled && styles.busy]}
        onPress={() => run(skip)}
      >
        <View style={styles.texts}>
          <Text text={i18n.t('texts.service_flow_skip_steps')} weight="semibold" />
          <Text text={i18n.t('texts.service_flow_skip_steps_description')} size="xs" variant="secondary" />
        </View>
        <Icon name="arrowStrokeRight" size={14} />
      </Pressable>
    </ItemCard>
  );
};

const styles = StyleSheet.create({
  or: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: colors.borderDefault },
  skip: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  busy: { opacity: 0.4 },
  texts: { flex: 1, gap: 2 },
});
