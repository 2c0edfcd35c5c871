import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Loader } from '@/elements/Loader';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

/** Covers the page while the price range is loading. */
export const WorkingOverlay = () => {
  const { t } = useI18n('salon');
  return (
    <View style={[StyleSheet.absoluteFill, styles.veil]}>
      <View role="status" style={styles.card}>
        <Loader size="large" />
        <Text text={t('labels.working_hard')} weight="medium" />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.glassDark },
  card: { alignItems: 'center', gap: 12, padding: 24, borderRadius: 16, backgroundColor: colors.fillLight },
});
