import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { ProgressStep } from '@/elements/progress/ProgressStep';
import { ProgressStepSeparator } from '@/elements/progress/ProgressStepSeparator';
import { Text } from '@/elements/Text';

type Props = {
  onPressBack: () => void;
  isPaid?: boolean;
  /** The step after the payment: by default the appointment. */
  nextStep?: string;
};

/** The header of a payment page. Shows the current and the next step until the payment is done. */
export const PaymentHeaderNavigation = ({ onPressBack, isPaid = false, nextStep }: Props) => {
  const { i18n } = useI18n();
  return (
    <HeaderNavigation onPressBack={onPressBack}>
      {!isPaid && (
        <View style={styles.steps}>
          <ProgressStepSeparator width={500} style={styles.line} />
          <ProgressStep icon="pending">
            <Text text={i18n.t('texts.payment')} size="lg" weight="bold" variant="brand" />
          </ProgressStep>
          <ProgressStep variant="default">
            <Text text={nextStep ?? i18n.t('buttons.reserve')} size="lg" variant="quinary" />
          </ProgressStep>
        </View>
      )}
    </HeaderNavigation>
  );
};

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', alignSelf: 'center', gap: 40, overflow: 'hidden' },
  line: { position: 'absolute', top: 7 },
});
