import { StyleSheet, View } from 'react-native';
import { parseMarketplaceTime } from '@/api/orders/parseMarketplaceTime';
import { useI18n } from '@/base/texts/useI18n';
import { useNow } from '@/base/time/useNow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { AppointmentRecord } from './appointmentValues';

/** The purchased package, its brand and its expiry date. */
export const ReservationProductCard = ({ name, brand_name, expire_at, expire_date }: AppointmentRecord) => {
  const { i18n } = useI18n();
  const end = parseMarketplaceTime(expire_date);
  const now = useNow(() => end);
  const isExpired = end !== undefined && end <= now;
  return (
    <View style={styles.card}>
      <Text text={name} size="lg" weight="semibold" />
      <View style={styles.facts}>
        {brand_name && (
          <>
            <Text text={brand_name} size="sm" variant="secondary" numberOfLines={1} style={styles.brand} />
            <View style={styles.divider} />
          </>
        )}
        {expire_at && (
          <>
            <Text
              text={i18n.t(isExpired ? 'texts.expired_on' : 'texts.expires_in')}
              size="sm"
              variant="secondary"
              style={styles.end}
            />
            <Text text={expire_at} size="sm" variant="coupon" style={styles.end} />
          </>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 4, marginVertical: 6 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  brand: { flexShrink: 1 },
  end: { flexShrink: 0 },
  divider: { width: 1, height: 17, backgroundColor: colors.borderDefault },
});
