import { StyleSheet, View } from 'react-native';
import type { ProductCampaignSchema } from '@/api/packages/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { useRemainingTime } from '@/catalogue/product/useRemainingTime';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';

const MARKS = {
  Exclusive: { icon: 'crown', color: '#338BFF' },
  'One Price': { icon: 'badge', color: '#E59731' },
  Campaign: { icon: 'lighting', color: '#FF5D12' },
} as const;

/** If more days are left, only the days are shown. */
const DAYS_LIMIT = 3;

/** The time until the deal ends. Draws nothing after that. */
const Countdown = ({ end }: { end: string | undefined }) => {
  const { i18n } = useI18n();
  const left = useRemainingTime(end);
  if (!left || left.isOver) return null;
  const time = left.days > DAYS_LIMIT ? `${left.days} ${i18n.t('texts.days')}` : left.clock();
  return (
    <View style={styles.countdown}>
      <Text text={`· ${i18n.t('texts.ends_in')}`} size="sm" weight="medium" />
      <Text text={time} size="sm" weight="medium" style={styles.time} />
    </View>
  );
};

const isMarked = (type: string): type is keyof typeof MARKS => type in MARKS;

/** Marks a package as exclusive, as "One Price" or as part of a campaign. Flash deals have a countdown. */
export const VisualType = ({ type, campaign }: { type: string; campaign?: ProductCampaignSchema }) => {
  if (!isMarked(type)) return null;
  const labels = { Exclusive: 'tavoro exclusive', 'One Price': 'One Price', Campaign: campaign?.name ?? '' };
  const { icon, color } = MARKS[type];
  return (
    <View style={styles.row}>
      <Icon name={icon} size={16} color={color} />
      <Text text={labels[type]} size="sm" weight="semibold" />
      {type === 'Campaign' && campaign?.flash_deal && <Countdown end={campaign.end_date} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, marginHorizontal: 12, marginBottom: 10 },
  countdown: { flexDirection: 'row', gap: 4 },
  time: { fontVariant: ['tabular-nums'] },
});
