import { Pressable, StyleSheet, View } from 'react-native';
import { numberFormatter } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { showAlert } from '@/platform/alerts/showAlert';
import { copyText } from '@/platform/share/copyText';
import { shareText } from '@/platform/share/share';
import { Card } from '../Card';
import { FullSheet } from '../FullSheet';
import { trackBabyCryAnalyzer } from '../trackBabyCryAnalyzer';
import type { Referral } from '../useCreditAccount';
import { BatteryPicture, chargeOf } from './BatteryPicture';

const formatCredits = numberFormatter(String);

type Props = { credits: number; dailyUsageCount?: number; referral: Referral; onClose: () => void };

/** The user's credits: how many analyses are left, and how to earn more. The tool has no other settings. */
export const BabyCryAnalyzerSettingsModal = ({ credits, dailyUsageCount, referral, onClose }: Props) => {
  const { i18n, t } = useI18n('baby_cry_analyzer');
  const { run } = useOneAtATime();
  const visit = useVisit();

  const copy = async () => {
    if (!referral.link) return;
    await copyText(referral.link);
    visit.runWhenInFront(() =>
      showAlert(t('settings.referral_link_copied_title'), t('settings.referral_link_copied_message'), [
        { text: i18n.t('buttons.ok') },
      ]),
    );
    trackBabyCryAnalyzer.settingsModalReferralLinkCopied(referral);
  };

  const share = async () => {
    trackBabyCryAnalyzer.settingsModalReferralLinkShareIconClick(referral);
    const link = referral.link || t('settings.default_referral_link');
    await shareText({ message: t('settings.share_message', { link }) });
  };

  return (
    <FullSheet title={t('settings.title')} onClose={onClose}>
      <Heading text={t('settings.section_title')} size="lg" />
      <Card style={styles.credits}>
        <BatteryPicture charge={chargeOf(credits)} size={moderateScale(84)} />
        <View style={styles.grow}>
          <Text text={t('settings.credits_label')} variant="secondary" />
          <Text text={formatCredits(credits)} size="xxxl" weight="bold" variant="brand" />
          {dailyUsageCount !== undefined && (
            <Text
              text={
                dailyUsageCount > 0
                  ? t('settings.credits_used_today', { count: dailyUsageCount })
                  : t('settings.no_usage_today')
              }
              size="sm"
            />
          )}
        </View>
      </Card>

      <Heading text={t('settings.earn_credits_title')} size="lg" />
      <Card style={styles.earn}>
        <BatteryPicture charge="full" isShared size={moderateScale(84)} />
        <Text text={t('settings.earn_credits_subtitle')} size="lg" weight="semibold" textAlign="center" />
        <Text text={t('settings.earn_credits_description')} textAlign="center" />
        <View style={styles.row}>
          <Pressable role="button" style={dimWhenPressed(styles.link)} onPress={() => run(copy)}>
            <Text
              text={referral.link || t('settings.referral_link_placeholder')}
              size="sm"
              numberOfLines={1}
              variant={referral.link ? 'primary' : 'secondary'}
            />
          </Pressable>
          <Pressable
            role="button"
            aria-label={t('settings.share')}
            style={dimWhenPressed(styles.share)}
            onPress={() => run(share)}
          >
            <Icon name="share" size={24} variant="brand" />
          </Pressable>
        </View>
        <Text text={t('settings.tap_to_copy')} size="xs" variant="secondary" />
      </Card>

      <View style={styles.row}>
        <Icon name="informationCircleOutline" color={colors.textSecondary} />
        <Text text={t('settings.info_text')} size="sm" variant="secondary" style={styles.grow} />
      </View>
    </FullSheet>
  );
};

const HEIGHT = 48;

const styles = StyleSheet.create({
  grow: { flex: 1 },
  credits: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  earn: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 10 },
  link: {
    flex: 1,
    height: HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.borderDefault,
  },
  share: { ...disc(HEIGHT, 12), backgroundColor: colors.fillSecondary },
});
