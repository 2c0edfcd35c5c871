import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';

export const EmptyState = () => {
  const { t } = useI18n('period_tracker');
  return (
    <View style={styles.column}>
      <Text text="💗" style={styles.heart} />
      <Text text={t('messages.welcome')} size="xl" weight="bold" textAlign="center" />
      <Text text={t('add_log.empty_text_primary')} variant="secondary" textAlign="center" />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 32 },
  heart: { fontSize: moderateScale(64), lineHeight: moderateScale(90) },
});
