import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useAnnouncement } from '@/elements/useAnnouncement';

/** Shown above a list that may be incomplete or out of date because a request failed. */
export const RetryRow = ({ onRetry }: { onRetry: () => void }) => {
  const { i18n, t } = useI18n('calories');
  useAnnouncement(t('incomplete'));
  return (
    <View role="alert" style={styles.row}>
      <Text text={t('incomplete')} size="sm" style={styles.text} />
      <Button
        text={i18n.t('buttons.retry_loading')}
        size="sm"
        variant="light_flat"
        fullWidth={false}
        onPress={onRetry}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: colors.fillLightWarning,
  },
  text: { flex: 1 },
});
