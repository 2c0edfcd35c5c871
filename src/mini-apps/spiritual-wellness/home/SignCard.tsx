import { Pressable, StyleSheet } from 'react-native';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { moderateScale } from '@/elements/scaling';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { SignPicture } from '../SignPicture';
import { formatSign, type SignKey } from '../signs';

export const SignCard = ({ sign, onPress }: { sign: SignKey; onPress: (sign: SignKey) => void }) => {
  const { i18n } = useI18n();
  const { name, dates } = formatSign(sign, i18n);
  return (
    <Pressable role="button" style={dimWhenPressed(styles.card)} onPress={() => onPress(sign)}>
      <SignPicture sign={sign} size={moderateScale(60)} />
      <Text text={name} weight="semibold" textAlign="center" numberOfLines={1} style={styles.name} />
      <Text text={dates} size="xs" variant="secondary" textAlign="center" numberOfLines={1} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    width: (DEVICE_WIDTH - 32) / 3 - 8,
    paddingVertical: 12,
    paddingHorizontal: 4,
    borderRadius: 16,
    backgroundColor: colors.fillLight,
    ...softShadow(6),
  },
  name: { marginTop: 8 },
});
