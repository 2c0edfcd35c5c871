import { StyleSheet, View } from 'react-native';
import type { ProductCampaignSchema } from '@/api/packages/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { Countdown } from '@/catalogue/product/Countdown';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';

const MARKS = {
  Exclusive: { icon: 'crown', color: '#338BFF' },
  'One Price': { icon: 'badge', color: '#E59731' },
  Campaign: { icon: 'lighting', color: '#FF5D12' },
} as const;

const isMarked = (type: string): type is keyof typeof MARKS => type in MARKS;

/** What makes a package a special one; a flash deal ticks. */
export const VisualType = ({ type, campaign }: { type: string; campaign?: ProductCampaignSchema }) => {
  const { i18n } = useI18n();
  if (!isMarked(type)) return null;
  const labels = { Exclusive: 'tavoro exclusive', 'One Price': 'One Price', Campaign: campaign?.name ?? '' };
  const { icon, color } = MARKS[type];
  return (
    <View style={styles.row}>
      <Icon name={icon} size={16} color={color} />
      <Text text={labels[type]} size="sm" weight="semibold" />
      {type === 'Campaign' && campaign?.flash_deal && (
        <Countdown
          endtime={campaign.end_date}
          label={`· ${i18n.t('texts.ends_in')}`}
          timeSize="sm"
          timeWeight="medium"
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, marginHorizontal: 12, marginBottom: 10 },
});
