import { StyleSheet, View } from 'react-native';
import type { OrderItemSummarySchema } from '@/api/orders/schemas';
import { REVIEW_LINK } from '@/base/config';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { openExternalLink } from '@/contact/openExternalLink';
import { Button } from '@/elements/Button';
import type { TextVariant } from '@/elements/colors/variantColor';
import { ProgressStep } from '@/elements/progress/ProgressStep';
import { ProgressStepSeparator } from '@/elements/progress/ProgressStepSeparator';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { reservationLookOf } from './reservationLook';

type Item = OrderItemSummarySchema['attributes'];

type StepProps = {
  title: string;
  description: string | undefined;
  icon: string | undefined;
  look: 'primary' | 'warning' | 'default';
  color: TextVariant;
};

const Step = ({ title, description, icon, look, color }: StepProps) => (
  <ProgressStep icon={icon} variant={look} style={styles.step}>
    <Text text={title} size="sm" weight="semibold" variant={color} textAlign="center" />
    <Text text={description || ' '} size="xs" variant={color} textAlign="center" />
  </ProgressStep>
);

const ACTION_TEXTS = {
  reserve: 'buttons.reserve',
  view: 'buttons.view_reservation',
  review: 'buttons.write_review',
} as const;

export const openReviewPage = () => openExternalLink(REVIEW_LINK ?? '');

/** Whether an item is paid and booked, and the next thing to do with it. */
export const OrderItemStatus = ({ item, onReserve }: { item: Item; onReserve: (item: Item) => void }) => {
  const { i18n } = useI18n();
  const { slug: id, reservation_status, reservation_id } = item;
  const look = reservationLookOf(reservation_status, Boolean(reservation_id));
  const openItem = () => openRoute('order', { screen: 'details', params: { id } });

  if (item.complex_package) {
    return (
      <View style={styles.card}>
        <Text text={i18n.t('texts.requires_doctor_evaluation')} weight="semibold" variant="brand" textAlign="center" />
        <Text
          text={i18n.t('texts.tap_to_see_details_and_next_steps')}
          size="xs"
          weight="medium"
          variant="brand"
          textAlign="center"
        />
        <Button text={i18n.t('buttons.item_details')} textSize="sm" onPress={openItem} />
      </View>
    );
  }

  const actions = {
    reserve: () => {
      if (item.branches?.length) onReserve(item);
      else openRoute('reservation', { screen: 'details', params: { id, mode: 'create' } });
    },
    view: () => openRoute('reservation', { screen: 'details', params: { id } }),
    review: openReviewPage,
  };

  const isOver = look.step === 'default' && look.payment === 'default';
  return (
    <View style={styles.card}>
      <View style={styles.steps}>
        <Step
          title={i18n.t('texts.payment')}
          description={item.status_description}
          icon={item.status}
          look={look.payment}
          color={isOver ? 'secondary' : 'primary'}
        />
        <Step
          title={look.title ? i18n.t(look.title) : ' '}
          description={item.reservation_status_description}
          icon={look.icon}
          look={look.step}
          color={look.text}
        />
        <ProgressStepSeparator style={styles.line} />
      </View>
      <View style={styles.buttons}>
        <Button
          text={i18n.t('buttons.item_details')}
          variant="light_flat"
          size="sm"
          compactHorizontal
          style={[styles.button, styles.plain]}
          onPress={openItem}
        />
        {look.action && (
          <Button
            text={i18n.t(ACTION_TEXTS[look.action])}
            variant={look.action === 'reserve' ? 'warning' : 'brand'}
            size="sm"
            compactHorizontal
            style={styles.button}
            onPress={actions[look.action]}
          />
        )}
        {!look.action && !isOver && <View style={styles.button} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 10, padding: 12, borderRadius: 10, backgroundColor: colors.fillPrimary },
  steps: { flexDirection: 'row', justifyContent: 'center' },
  step: { flex: 1 },
  // Connects the circles, across both steps.
  line: { position: 'absolute', top: 7 },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
  plain: { borderWidth: 0 },
});
