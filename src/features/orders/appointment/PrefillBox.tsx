import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { pausePressesHere } from '@/platform/gestures/pressPause';

type Props = {
  /** The data comes from the last appointment, not from the account. */
  isFromLast: boolean;
  disabled: boolean;
  onPress: () => void;
};

/** Offers to fill in the data that the shop already has. */
export const PrefillBox = ({ isFromLast, disabled, onPress }: Props) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.box}>
      <Text
        text={i18n.t(isFromLast ? 'inputs.use_last_information' : 'inputs.prefill_owner_information')}
        size="sm"
        variant="brand"
        style={styles.text}
      />
      <Button
        text={i18n.t(isFromLast ? 'buttons.use' : 'buttons.prefill')}
        size="sm"
        fullWidth={false}
        disabled={disabled}
        onPress={() => {
          // The first field moves to this spot: the second tap of a double tap would clear it.
          pausePressesHere();
          onPress();
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.fillSecondary,
  },
  text: { flex: 1 },
});
