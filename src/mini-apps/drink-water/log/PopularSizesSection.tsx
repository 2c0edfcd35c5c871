import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { moderateScale } from '@/elements/scaling';
import { POPULAR_CUP_SIZES } from './cups';

export const PopularSizesSection = ({ onSizeTap }: { onSizeTap: (ml: number) => void }) => {
  const { t } = useI18n('drink_water_reminder');
  return (
    <View style={styles.section}>
      <Heading text={t('log_modal.popular_sizes_title')} size="lg" />
      <View style={styles.sizes}>
        {POPULAR_CUP_SIZES.map((ml) => (
          <Button
            key={ml}
            text={`${ml} ${t('log_modal.unit_ml')}`}
            variant="light"
            size="lg"
            fullWidth={false}
            style={styles.size}
            onPress={() => onSizeTap(ml)}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: 12 },
  sizes: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(12) },
  size: { width: '30.67%' },
});
