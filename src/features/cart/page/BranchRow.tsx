import { Pressable, StyleSheet } from 'react-native';
import type { CartProductsSelectedLocationSchema } from '@/api/cart/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { useFormatDistance } from '@/catalogue/branches/DistanceText';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = { branch: CartProductsSelectedLocationSchema | undefined; onPress: () => void };

/** The branch where the package will be used. A press changes it. */
export const BranchRow = ({ branch, onPress }: Props) => {
  const { i18n } = useI18n();
  const distance = useFormatDistance()(branch?.distance);
  const color = branch ? 'primary' : 'attention';
  const iconColor = branch ? colors.textPrimary : colors.textAttention;
  return (
    <Pressable role="button" style={[styles.row, !branch && styles.missing]} onPress={onPress}>
      <Icon name="kiosk" size={16} color={iconColor} />
      <Text
        text={branch ? [distance, branch.name].filter(Boolean).join(' · ') : i18n.t('texts.havent_chosen_branch')}
        size="sm"
        variant={color}
        numberOfLines={1}
        style={styles.text}
      />
      <Icon name="pencil" size={14} color={iconColor} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: colors.fillPrimary,
  },
  missing: { backgroundColor: '#FFF7E8' },
  text: { flex: 1 },
});
