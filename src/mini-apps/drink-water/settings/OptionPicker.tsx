import { Pressable, StyleSheet, View } from 'react-native';
import { Heading } from '@/elements/Heading';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Option<Value> = { value: Value; icon: string; label: string; description?: string };

type Props<Value> = {
  name: string;
  options: Option<Value>[];
  value: Value | undefined;
  /** Also called for the option that is already chosen, so that a press can clear it. */
  onPress: (value: Value) => void;
};

/** Options side by side, of which at most one is chosen. */
export const OptionPicker = <Value extends string>({ name, options, value, onPress }: Props<Value>) => (
  <View style={styles.section}>
    <Heading text={name} size="base" />
    <View role="radiogroup" aria-label={name} style={styles.row}>
      {options.map((option) => {
        const isChosen = option.value === value;
        return (
          <Pressable
            key={option.value}
            role="radio"
            aria-checked={isChosen}
            aria-label={option.label}
            style={[styles.option, isChosen && styles.chosen]}
            onPress={() => onPress(option.value)}
          >
            <Text text={option.icon} size="xxl" textAlign="center" />
            <Text
              text={option.label}
              size="sm"
              weight="medium"
              variant={isChosen ? 'brand' : 'primary'}
              textAlign="center"
            />
            {option.description && <Text text={option.description} size="xss" variant="secondary" textAlign="center" />}
          </Pressable>
        );
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 10 },
  row: { flexDirection: 'row', gap: 10 },
  option: {
    flex: 1,
    alignItems: 'center',
    gap: 2,
    minHeight: moderateScale(72),
    paddingVertical: 10,
    paddingHorizontal: 6,
    borderWidth: 1.5,
    borderColor: colors.borderDefault,
    borderRadius: 14,
    backgroundColor: colors.fillLight,
  },
  chosen: { borderColor: colors.borderBrand, backgroundColor: colors.fillSecondary },
});
