import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Loader } from '@/elements/Loader';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { CardWindow } from '@/elements/windows/CardWindow';

/** Blocks the screen while a photo is analysed. */
export const AnalyzingOverlay = ({ visible }: { visible: boolean }) => {
  const { t } = useI18n('period_tracker');
  return (
    <CardWindow visible={visible}>
      <View role="status" style={styles.content}>
        <Loader size="large" />
        <Text text={t('discharge_analyzer.analyzing')} size="lg" weight="semibold" textAlign="center" />
        <LinearGradient colors={colors.gradientPinkButton} angle={90} style={styles.banner}>
          <Icon name="informationCircleOutline" variant="light" />
          <Text
            text={t('discharge_analyzer.analyzing_warning')}
            size="sm"
            weight="medium"
            variant="light"
            style={styles.words}
          />
        </LinearGradient>
      </View>
    </CardWindow>
  );
};

const styles = StyleSheet.create({
  content: { gap: 16 },
  banner: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12, borderRadius: 12 },
  words: { flex: 1 },
});
