import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/elements/Icon';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = { text: string; disabled: boolean; onPress: () => void };

export const ButtonCoupon = ({ text, disabled, onPress }: Props) => (
  <Pressable role="button" disabled={disabled} style={[styles.row, disabled && styles.dimmed]} onPress={onPress}>
    <Text text={text} size="lg" weight="medium" variant="error" numberOfLines={1} style={styles.text} />
    <Icon name="arrowRight" size={15} variant="error" />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: moderateScale(50),
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: colors.fillLightestError,
  },
  dimmed: { opacity: 0.32 },
  text: { flex: 1 },
});
