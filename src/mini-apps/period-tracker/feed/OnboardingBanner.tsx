import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { LinearGradient } from '@/elements/LinearGradient';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

/** Shown above the examples. Offers to set up predictions. */
export const OnboardingBanner = ({ onSetupPress }: { onSetupPress: () => void }) => {
  const { t } = useI18n('period_tracker');
  const press = () => {
    captureAnalyticsEvent('period_tracker_feed_onboarding_banner_button_click');
    onSetupPress();
  };
  return (
    <View style={styles.strip}>
      <View style={styles.words}>
        <Text text={t('prediction.banner_title')} size="sm" weight="semibold" />
        <Text text={t('prediction.banner_description')} size="xs" variant="secondary" />
      </View>
      <LinearGradient colors={[colors.gradientPinkStart, colors.gradientPinkEnd]} style={styles.button}>
        <Button variant="transparent" fullWidth={false} onPress={press}>
          <Text text={t('prediction.setup_button')} weight="semibold" variant="light" />
        </Button>
      </LinearGradient>
    </View>
  );
};

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: colors.periodTrackerPeriodLight,
  },
  words: { flex: 1, gap: 2 },
  button: { borderRadius: 50 },
});
