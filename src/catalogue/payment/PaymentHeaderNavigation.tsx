import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { ProgressStep } from '@/elements/ProgressStep';
import { ProgressStepSeparator } from '@/elements/ProgressStepSeparator';
import { Text } from '@/elements/Text';

type Props = {
  onPressBack?: () => void;
  isPaymentIndicatorVisible?: boolean;
  /** What comes after the payment. */
  reserveIndicatorText?: string;
};

export const PaymentHeaderNavigation = ({
  onPressBack,
  isPaymentIndicatorVisible = true,
  reserveIndicatorText,
}: Props) => {
  const { i18n } = useI18n();
  return (
    <HeaderNavigation onPressBack={onPressBack}>
      {isPaymentIndicatorVisible && (
        <View style={styles.steps}>
          <ProgressStepSeparator width={500} style={styles.line} />
          <ProgressStep icon="pending">
            <Text text={i18n.t('texts.payment')} size="lg" weight="bold" variant="brand" />
          </ProgressStep>
          <ProgressStep variant="default">
            <Text text={reserveIndicatorText || i18n.t('buttons.reserve')} size="lg" variant="quinary" />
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
