import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = { customMl: string; onOpenModal: () => void; onLogWater: () => void };

export const CustomAmountSection = ({ customMl, onOpenModal, onLogWater }: Props) => {
  const { t } = useI18n('drink_water_reminder');
  return (
    <View style={styles.section}>
      <Heading text={t('log_modal.custom_amount_title')} size="lg" />
      <Pressable role="button" style={styles.field} onPress={onOpenModal}>
        <Text
          text={customMl || t('log_modal.custom_amount_placeholder')}
          variant={customMl ? 'primary' : 'secondary'}
          numberOfLines={1}
          style={styles.value}
        />
        <Text text={t('log_modal.unit_ml')} variant="secondary" />
      </Pressable>
      <Button text={t('log_modal.log_water_button')} size="lg" onPress={onLogWater} />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: 12 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: moderateScale(40),
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.borderDefault,
    borderRadius: 20,
    backgroundColor: colors.fillLight,
  },
  value: { flex: 1 },
});
