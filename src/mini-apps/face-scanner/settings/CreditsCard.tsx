import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { UNKNOWN } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { Loader } from '@/elements/Loader';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import { creditColor, formatNextMonth, remainingFraction } from './credits';

/** The number of generations that the user has left this month. */
export const CreditsCard = ({ userId }: { userId: string }) => {
  const { t } = useI18n('face_skin_scanner');
  const { data: status, isFetching } = useQuery({
    queryKey: ['faceSkinScanner', 'settingsCredits', userId],
    queryFn: () => requireSuccess(faceSkinScannerApiClient.checkCredits({ userId })),
    gcTime: 0,
  });

  if (isFetching) return <Loader style={styles.loader} />;
  if (status?.isTestUser) {
    return (
      <>
        <View style={styles.badge}>
          <Icon name="infinite" size={16} color={colors.faceSkinScannerSuccessBadgeIcon} />
          <Text text={t('settings_test_user')} size="sm" weight="semibold" style={styles.tester} />
        </View>
        <Text
          text={t('settings_unlimited')}
          size="xxxl"
          weight="bold"
          style={{ color: colors.faceSkinScannerSuccess }}
        />
        <Text text={t('settings_test_user_desc')} variant="secondary" />
      </>
    );
  }

  const { credits, maxCredits } = status ?? {};
  const share = credits === undefined || maxCredits === undefined ? undefined : remainingFraction(credits, maxCredits);
  const color = colors[creditColor(share)] as string;
  const date = formatNextMonth(status?.currentMonth);
  return (
    <>
      <Text text={t('settings_available_credits')} variant="secondary" />
      <View style={styles.count}>
        <Text text={String(credits ?? UNKNOWN)} size="xxxl" weight="bold" style={{ color }} />
        <Text text={`/ ${maxCredits ?? UNKNOWN}`} size="lg" variant="secondary" />
      </View>
      <View style={styles.track}>
        <View style={[styles.bar, { width: `${(share ?? 0) * 100}%`, backgroundColor: color }]} />
      </View>
      <Text
        text={date ? t('settings_credits_reset', { date }) : t('settings_credits_reset_monthly')}
        size="sm"
        variant="secondary"
      />
      <View style={styles.tip}>
        <Icon name="informationCircleOutline" size={18} color={colors.faceSkinScannerBlue} />
        <Text text={t('settings_credits_info')} size="sm" style={styles.tipText} />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  loader: { minHeight: 120 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: colors.faceSkinScannerSuccessBadgeBackground,
  },
  tester: { color: colors.faceSkinScannerSuccessBadgeText },
  count: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  track: { height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: colors.faceSkinScannerCardBackgroundDark },
  bar: { height: '100%', borderRadius: 4 },
  tip: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.faceSkinScannerBlueLight,
  },
  tipText: { flex: 1 },
});
