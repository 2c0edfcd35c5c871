import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { openExternalLink } from '@/contact/openExternalLink';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { reportError } from '@/platform/errorReports/reportError';
import { openInAppBrowser } from '@/platform/inAppBrowser/openInAppBrowser';
import { ItemCard, ItemRow } from './ItemCard';

const showDocument = async (url: string) => {
  try {
    await openInAppBrowser(url);
  } catch (error) {
    reportError(error);
    await openExternalLink(url);
  }
};

type OptionalText = string | undefined;

type Props = {
  /** The id that users know as the order id. */
  orderId: string;
  paidAt?: OptionalText;
  expireAt?: OptionalText;
  daysLeft?: number;
  facCodes?: OptionalText;
  couponCode?: OptionalText;
  taxInvoiceUrl?: OptionalText;
};

/** The purchase date, the expiry date and the reference numbers of a purchase. */
export const PurchaseCard = ({ orderId, paidAt, expireAt, daysLeft, facCodes, couponCode, taxInvoiceUrl }: Props) => {
  const { i18n } = useI18n();
  const { run, isBusy } = useOneAtATime();
  return (
    <ItemCard title={i18n.t('texts.purchased_details')}>
      {paidAt && <ItemRow label={i18n.t('texts.date_of_purchase')} value={paidAt} />}
      {expireAt && (
        <ItemRow label={i18n.t('texts.expiration_date')}>
          <View style={styles.expiry}>
            {daysLeft !== undefined && daysLeft > 0 && (
              <View style={styles.pill}>
                <Text text={i18n.t('texts.expires_in_days', { count: daysLeft })} size="xs" variant="warning" />
              </View>
            )}
            <Text text={expireAt} variant="warning" />
          </View>
        </ItemRow>
      )}
      <ItemRow label={i18n.t('texts.order_id')} value={orderId} />
      {facCodes && <ItemRow label={i18n.t('texts.fac_code')} value={facCodes} />}
      {couponCode && <ItemRow label={i18n.t('texts.coupon_code')} value={couponCode} />}
      {taxInvoiceUrl && (
        <Button
          text={i18n.t('buttons.download_order_confirmation')}
          variant="light_gray"
          size="lg"
          textSize="lg"
          before={<Icon name="download" />}
          disabled={isBusy}
          onPress={() => run(() => showDocument(taxInvoiceUrl))}
        />
      )}
    </ItemCard>
  );
};

const styles = StyleSheet.create({
  expiry: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  pill: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 20,
    backgroundColor: colors.fillLightWarning,
  },
});
